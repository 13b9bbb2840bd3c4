import { expect, openAs, test } from './app.ts';

test.use({ locale: 'en-US', timezoneId: 'America/New_York' });

test('a member of a program is paid another way from now on', async ({ page, backend }) => {
  await openAs(page, 'fay');
  await page.getByTestId('tab-Incentives').click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByTestId('payment-method-VENMO').click();

  await page.getByTestId('input-payment-account-input').fill('202 555 0123');
  const confirmation = page.getByTestId('input-payment-confirmation-input');
  await confirmation.fill('202 555 0124');
  await confirmation.blur();
  await expect(page.getByText('Please type the same number')).toBeVisible();
  await confirmation.fill('2025550123');
  await confirmation.press('Enter');

  const shown = page.getByTestId('screen-incentives').getByText('(202) 555-0123');
  await expect(shown).toBeVisible();
  expect(await backend.read('fay', '/users/payment-detail/')).toMatchObject({
    preferred_payment_method: 'VENMO',
    venmo_phone_number: '+12025550123',
  });

  await page.reload();
  await page.getByTestId('tab-Incentives').click();
  await expect(shown).toBeVisible();

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByTestId('payment-method-PAYPAL').click();
  await page.getByTestId('input-payment-account-input').fill('fay@pay.example');
  await confirmation.fill('fay@pay.example');
  await confirmation.press('Enter');
  await expect(page.getByTestId('screen-incentives').getByText('fay@pay.example')).toBeVisible();
  expect(await backend.read('fay', '/users/payment-detail/')).toMatchObject({
    preferred_payment_method: 'PAYPAL',
    paypal_email_address: 'fay@pay.example',
  });
});
