import type { Page } from '@playwright/test';
import { expect, login, openAs, test } from './app.ts';

/** The place that the tip of the pin points at, read from the square of the map below it. */
async function readTip(page: Page) {
  const pin = await page.getByTestId('view-location-homeIcon').locator('svg').boundingBox();
  if (!pin) throw new Error('There is no pin.');
  const tip = { x: pin.x + pin.width / 2, y: pin.y + (pin.height * 15) / 16 };
  const tiles = await page.locator('.leaflet-tile-loaded').evaluateAll((images) =>
    images.map((image) => {
      const { x, y, width } = image.getBoundingClientRect();
      return { x, y, width, address: (image as HTMLImageElement).src };
    }),
  );
  const tile = tiles.find(
    ({ x, y, width }) => tip.x >= x && tip.x < x + width && tip.y >= y && tip.y < y + width,
  );
  if (!tile) return { latitude: 0, longitude: 0 };
  const [zoom, column, row] = tile.address.split('/').slice(-3).map(Number);
  const right = (column + (tip.x - tile.x) / tile.width) / 2 ** zoom;
  const down = (row + (tip.y - tile.y) / tile.width) / 2 ** zoom;
  return {
    latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * down))) * 180) / Math.PI,
    longitude: right * 360 - 180,
  };
}

/** Presses the button, and reads what the backend then has as the user's charging locations. */
async function confirm(page: Page) {
  const isSaved = page.waitForResponse(
    (answer) => answer.request().method() !== 'GET' && answer.url().includes('/users/locations/'),
  );
  await page.getByTestId('continue-location-button').click();
  return (await isSaved).json();
}

test('a newcomer drags the map, and the home charger stands where the pin points', async ({
  page,
  backend,
}) => {
  await backend.control('user/cleo', { toggle_features: ['SHOW_ONBOARDING_MAP'] });
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'cleo');
  await page.getByTestId('button-welcome-continue').click();
  await page.getByTestId('need-help-button').click();
  await page.getByTestId('suggested-address-input-field-input').fill('downing');
  await page.getByText('10 Downing Street').click();
  await page.getByTestId('submit-form-button').click();

  const map = page.getByTestId('view-location-map');
  await expect(map.locator('.leaflet-tile-loaded').first()).toBeVisible();
  // The map opens at the house, which may be right as it is.
  await expect(page.getByTestId('continue-location-button')).toBeEnabled();
  await page.mouse.move(200, 400);
  await page.mouse.down();
  await page.mouse.move(130, 330, { steps: 4 });
  await page.mouse.up();
  let tip = { latitude: 0, longitude: 0 };
  await expect
    .poll(async () => {
      tip = await readTip(page);
      return tip.latitude;
    })
    .not.toBe(0);
  const home = await confirm(page);
  expect(Number(home.latitude)).toBeCloseTo(tip.latitude, 4);
  expect(Number(home.longitude)).toBeCloseTo(tip.longitude, 4);
  expect(home.smart_charge_location).toBe(true);
  await expect(page.getByTestId('address-capture-continue')).toBeVisible();
});

test('a user jumps to the own position, and has one home charger still', async ({
  page,
  backend,
  context,
}) => {
  const position = { latitude: 52.9601, longitude: -1.1502 };
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(position);
  await openAs(page, 'anna', '/applinks/settings/location/smart-location');
  await page.getByTestId('focus-location-button').click();
  await expect
    .poll(async () => {
      const { latitude, longitude } = await readTip(page);
      return [latitude.toFixed(4), longitude.toFixed(4)];
    })
    .toEqual(['52.9601', '-1.1502']);
  await confirm(page);
  const locations: any = await backend.read('anna', '/users/locations/');
  expect(locations).toHaveLength(1);
  expect(Number(locations[0].latitude)).toBeCloseTo(position.latitude, 4);
  expect(Number(locations[0].longitude)).toBeCloseTo(position.longitude, 4);
});
