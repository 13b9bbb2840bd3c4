import { expect, login, test } from './app.ts';

test('a newcomer finds the home address and goes on to the next step', async ({
  backend,
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'cleo');
  await page.getByTestId('button-welcome-continue').click();
  await page.getByTestId('need-help-button').click();
  await page.getByTestId('suggested-address-input-field-input').fill('downing');
  await page.getByText('10 Downing Street').click();

  const city = page.getByTestId('city-input-field-input');
  await expect(city).toHaveValue('London');
  await city.fill('london');
  await page.getByTestId('submit-form-button').click();
  await page.getByTestId('use-suggested-address-tile').click();
  await page.getByTestId('address-capture-continue').waitFor();
  expect(await backend.read('cleo', '/users/address/')).toMatchObject({
    address1: '10 Downing Street',
    city: 'London',
    postal_code: 'SW1A 2AA',
    location: { latitude: '51.50354', longitude: '-0.12768' },
  });

  await page.getByTestId('address-capture-continue').click();
  await expect(page.getByTestId('address-capture-continue')).toBeHidden();
  await expect(page.getByTestId('button-welcome-continue')).toBeHidden();
});
