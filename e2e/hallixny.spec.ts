import { expect, openAs, test } from './app.ts';

test.use({ edition: 'hallixny' });

test('a customer changes the billing account and the plan for good', async ({ page }) => {
  await openAs(page, 'fay');
  await page.getByTestId('tab-Settings').click();
  await page.getByTestId('settings-billingAccount').click();
  await page.getByText('240 Summer Street').click();
  await page.getByTestId('billingAccounts-cta').click();
  await page.getByTestId('button-accountSuccess-buttonSupport').click();

  await page.getByTestId('tab-SubscriptionPlan').click();
  await page.getByTestId('bar-subscription-plan').click();
  await page.getByTestId('row-plan-0').click();
  await page.getByTestId('button-plan-select').click();
  await expect(page.getByText(/Your new plan begins on/)).toBeVisible();
  await page.getByTestId('button-plan-confirmed').click();

  await page.reload();
  await page.getByTestId('tab-SubscriptionPlan').click();
  await page.getByTestId('bar-subscription-plan').click();
  await expect(page.getByTestId('radio-plan-0')).toBeChecked();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('tab-Settings').click();
  await page.getByTestId('settings-billingAccount').click();
  await expect(page.getByTestId('radio-account-1000200031')).toBeChecked();
});
