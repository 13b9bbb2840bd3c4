import { expect, test } from './app.ts';

/** One bar of signal: each answer takes one to three seconds. */
test.use({ delay: 2000 });

/** Cars come home at six by their own clock, once they have been away for eight hours. */
function untilEvening() {
  const evening = new Date().setUTCHours(19, 30, 0, 0);
  const hours = (evening - Date.now()) / 3_600_000;
  return { advance_seconds: 3600 * (hours < 11 ? hours + 24 : hours) };
}

test('a newcomer gets from a new account to the first planned charge, at the house', async ({
  page,
  backend,
}) => {
  test.setTimeout(240_000);
  const press = (testID: string) => page.getByTestId(testID).click({ timeout: 30_000 });
  const fill = (testID: string, text: string) => page.getByTestId(testID).fill(text);

  await page.goto('/');
  await press('button-landing-createAccountInfo');
  await fill('input-register-username-input', 'Ivy Grant');
  await fill('input-register-email-input', 'ivy@example.test');
  await fill('input-register-password-input', 'Charge-me-8');
  await page.getByTestId('switch-register-privacy').click({ position: { x: 10, y: 10 } });
  await press('button-register-continue');
  await press('button-welcome-continue');

  await press('need-help-button');
  await fill('suggested-address-input-field-input', '10 Downing');
  await press('suggested-address-row');
  await press('submit-form-button');
  await press('address-capture-continue');

  await fill('input-setUpEV-input', 'VW22 ABC');
  await press('button-setUpEV-submit');
  await press('button-car-api-continue');
  await page.frameLocator('iframe').getByText('Allow access', { exact: true }).click();
  await press('button-carDetail-continue');
  await press('button-chargerAtHome-skip');
  await press('button-energySetup-skip');
  await press('skip-tariff-confirm');

  await expect(page.getByText('Smart charging is turned on')).toBeVisible({ timeout: 30_000 });
  await page.getByText('Got it').click();
  await backend.control('clock', untilEvening());
  await press('button-dashboard-refresh');
  await expect(page.getByText(/Next charge enabled from/)).toBeVisible({ timeout: 30_000 });

  expect(await backend.read('ivy', '/users/address/')).toMatchObject({
    address1: '10 Downing Street',
    location: { latitude: '51.50354', longitude: '-0.12768' },
  });
  // The charger has no other place.
  expect(await backend.read('ivy', '/users/locations/')).toEqual([]);
});
