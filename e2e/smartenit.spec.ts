import type { Page } from '@playwright/test';
import { expect, openAs, test } from './app.ts';

test.use({ permissions: ['geolocation'] });

/** Begins the pairing, and lets the page's clock run until the charger has opened its hotspot. */
async function pair(page: Page) {
  await page.getByTestId('button-smartenit-pair').click();
  await expect(page.getByText("We're connecting")).toBeVisible();
  await page.clock.fastForward(10_000);
}

test('a newcomer puts a Smartenit charger on the Wi-Fi at home', async ({ page, backend }) => {
  await page.clock.install();
  await openAs(page, 'cleo', '/?open=ChargerList');
  await page.getByText('Smartenit', { exact: true }).click();
  await page.getByTestId('Willow Lane-item').click();

  const password = page.getByTestId('input-password-input');
  const next = page.getByTestId('button-smartenit-next');
  await password.fill('invalid');
  await next.click();
  await expect(next).toHaveText('Try again');
  await password.fill('under-the-willow');
  // Buttons drop a second quick press.
  await page.clock.fastForward(1000);
  await next.click();
  await page.getByText('Continue', { exact: true }).click();

  await backend.control('next', { path: '/v2/ping', status: 503 });
  await pair(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await pair(page);
  await expect(page.getByText('Finding charger on system...')).toBeVisible();
  expect(await backend.read('cleo', '/EVSEs/')).toEqual([]);
  await page.clock.fastForward(60_000);
  await expect(page.getByText("We're setting up your")).toBeVisible();
  expect(await backend.read('cleo', '/EVSEs/')).toMatchObject([{ make: 'Smartenit' }]);
});

test('a password that the charger couldn’t use is corrected in its field', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openAs(page, 'cleo', '/?open=SmartenItPasswordEntry&selectedNetwork=Home');
  const password = page.getByTestId('input-password-input');
  await password.fill('under-the-wilow');
  await page.getByTestId('button-smartenit-next').click();
  await page.getByText('Continue', { exact: true }).click();
  await backend.control('next', { path: '/EVSEs/import/Smartenit', status: 404 });
  await pair(page);
  await expect(page.getByText('Finding charger on system...')).toBeVisible();
  await page.clock.fastForward(60_000);
  await expect(page.getByText(/^Your charger hasn’t joined your Wi-\W?Fi/)).toBeVisible();
  await page.getByText('Try again', { exact: true }).click();
  await expect(password).toHaveValue('under-the-wilow');
});

test('a charger that nobody knows is said to be missing', async ({ page, backend }) => {
  await page.clock.install();
  await openAs(page, 'cleo', '/?open=SmartenItPairing&ssid=Home&password=under-the-willow');
  await backend.control('next', { path: '/EVSEs/import/Smartenit', status: 404 });
  await pair(page);
  await expect(page.getByText('Finding charger on system...')).toBeVisible();
  await page.clock.fastForward(60_000);
  await expect(page.getByTestId('text-ChargerNotFound-title')).toBeVisible();
});
