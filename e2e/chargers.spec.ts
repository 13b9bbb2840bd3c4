import { expect, openAs, test } from './app.ts';

test('a newcomer connects one of several Zaptec chargers, and goes on to the tariff', async ({
  page,
  backend,
}) => {
  await openAs(page, 'cleo', '/?open=HowYouChargeAtHome');
  await page.getByTestId('button-chargerAtHome-homeCharger').click();
  await page.getByText('Zaptec').click();
  await page.getByText('Zaptec Home 22').click();
  await page.frameLocator('iframe').getByText('Allow access to several chargers').click();

  const serialNumber = page.getByTestId('input-confirmChargerSerialNumber-input');
  const find = page.getByTestId('button-confirmChargerSerialNumber-continue');
  await serialNumber.fill('ZAP000404');
  await find.click();
  await page.getByText('Try again').click();
  await expect(serialNumber).toHaveValue('ZAP000404');

  await serialNumber.fill('ZAP012345');
  await find.click();
  await expect(page.getByText("We're setting up your")).toBeVisible();
  expect(await backend.read('cleo', '/EVSEs/')).toMatchObject([
    { make: 'Zaptec', serial_number: 'ZAP012345' },
  ]);

  await page.getByTestId('button-chargerDetail-continue').click();
  await expect(page.getByText(/^EnergySetup$|tell us your electricity tariff/)).toBeVisible();
});

test('a newcomer whose car can’t be linked, and whose charger nobody knows, reaches the app', async ({
  page,
  backend,
}) => {
  await openAs(page, 'cleo', '/?open=EVSetup');
  await page.getByTestId('input-setUpEV-input').fill('RE33 NLT');
  await page.getByTestId('button-setUpEV-submit').click();
  await page.getByTestId('button-carDetail-continue').click();

  await page.getByTestId('button-chargerAtHome-homeCharger').click();
  await page.getByText('BG SyncEV').click();
  await page.getByTestId('input-confirmChargerSerialNumber-input').fill('ABCD404');
  await page.getByTestId('button-confirmChargerSerialNumber-continue').click();
  await expect(page.getByTestId('button-ChargerNotFound-continue')).toBeVisible();
  await page.getByText('Try again').click();
  await page.getByTestId('button-confirmChargerSerialNumber-back').click();

  await page.getByTestId('text-chargerList-footerTitle').click();
  await page.getByTestId('input-howYouCharge-input').fill('A socket in the garage');
  await page.getByTestId('button-howYouCharge-continue').click();
  await page.getByTestId('button-ChargerNotSupported-continue').click();

  await page.getByTestId('button-energySetup-skip').click();
  await page.getByTestId('skip-tariff-confirm').click();
  await expect(page.getByTestId('tab-Dashboard')).toBeVisible();
  await expect(page.getByText('Renault Zoe R110').first()).toBeVisible();
  expect(await backend.read('cleo', '/EVSEs/')).toEqual([]);
});
