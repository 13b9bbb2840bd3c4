import { expect, openAs, test } from './app.ts';

test('a new tariff ends the old price limit, and solar panels bring their inverter', async ({
  page,
}) => {
  await openAs(page, 'anna');
  await page.getByTestId('tab-Smart').click();
  const priceLimit = page.getByTestId('button-price-limit');
  await expect(priceLimit).toBeVisible();

  await page.getByTestId('card-tariff').click();
  await page.getByTestId('update-button').click();
  await page.getByTestId('supplier-search-input-input').fill('wayfarer');
  await page.getByTestId('Wayfarer Power-supplier-item').click();
  await page.getByTestId('text-tariff-EV Overnight').click();
  await page.getByRole('button', { name: 'Select this rate' }).click();
  await expect(page.getByText('Your tariff has been updated.')).toBeVisible();
  await expect(page.getByText('Wayfarer Power', { exact: true }).last()).toBeVisible();
  await page.getByTestId('back-button').last().click();
  await expect(priceLimit).toHaveCount(0);

  await page.getByTestId('card-solar').click();
  await page.getByTestId('solar-set-up').click();
  await page.getByTestId('array-size-input').fill('4.5');
  await page.getByTestId('array-size-save').click();
  await page.getByRole('button', { name: 'Connect inverter' }).click();
  await page.getByTestId('Helio-supplier-item').click();
  const maker = page.frameLocator('iframe');
  await maker.getByText('Allow access', { exact: true }).click();
  await maker.getByText('Continue').click();
  await expect(page.getByText('Helio Sunny 5')).toBeVisible();

  await page.reload();
  await page.getByTestId('tab-Smart').click();
  await expect(priceLimit).toHaveCount(0);
  await page.getByTestId('card-tariff').click();
  await expect(page.getByText('EV Overnight')).toBeVisible();
  await page.getByTestId('back-button').click();
  await page.getByTestId('card-solar').click();
  await expect(page.getByText('4.5 kW')).toBeVisible();
  await expect(page.getByTestId('inverter-card')).toBeVisible();
});
