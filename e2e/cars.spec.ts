import { expect, openAs, test } from './app.ts';

test('a second car is found by its plate and linked to its maker', async ({ page }) => {
  await openAs(page, 'anna');
  await page.getByTestId('car-selector-button').click();
  await page.getByTestId('add-car-button').click();
  await page.getByTestId('input-setUpEV-input').fill('vw22 abc');
  await page.getByTestId('button-setUpEV-submit').click();

  const connect = page.getByTestId('button-car-api-continue');
  const maker = page.frameLocator('iframe');
  await connect.click();
  await maker.getByText('Refuse access').click();
  await expect(page.getByText('Unfortunately something went wrong')).toBeVisible();
  await connect.click();
  await maker.getByText('Allow access', { exact: true }).click();
  await expect(page.getByText('Connected', { exact: true })).toBeVisible();
  await page.getByTestId('button-carDetail-continue').click();

  const cars = page.getByTestId('car-item');
  await page.getByTestId('car-selector-button').click();
  await expect(cars).toHaveText(['Tesla Model 3', 'Volkswagen ID.3']);
  await page.reload();
  await page.getByTestId('car-selector-button').click();
  await expect(cars).toHaveText(['Tesla Model 3', 'Volkswagen ID.3']);
});

test('a maker’s page that never comes leaves the way back', async ({ page }) => {
  await page.route('**/vehicle-authorization/sign-in**', () => {});
  await openAs(page, 'anna', '/?open=CarApiInfo&carMakeName=Volkswagen&trimId=30');
  const connect = page.getByTestId('button-car-api-continue');
  await connect.click();
  await expect(connect).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(connect).toBeVisible();
});
