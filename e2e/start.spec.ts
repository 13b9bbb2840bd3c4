import type { BrowserContext, Route } from '@playwright/test';
import { expect, login, openAs, test } from './app.ts';

const LANDING = 'button-landing-login';
const DASHBOARD = 'tab-Dashboard';

test('a user signs in and stays signed in after a restart, with the chosen units', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await page.getByTestId(LANDING).click();
  await login(page, 'anna', 'not-her-password');
  await expect(page.getByText('We don’t recognise that email or password.')).toBeVisible();

  await login(page, 'anna');
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();
  expect(backend.calls).toContain('GET /devices/vehicles/');

  await page.reload();
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();

  await page.goto('/?open=MeasurementUnits');
  await page.getByText('Imperial/US').click();
  await page.goto('/?open=Preferences');
  await expect(page.getByTestId('row-measurement-units')).toContainText('Imperial/US');
});

test('a new user is led into the onboarding, and may leave it', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId(LANDING).click();
  await login(page, 'cleo');
  await expect(page.getByText('Hello Cleo Marsh')).toBeVisible();
  await page.getByTestId('button-welcome-back').click();
  await page.getByText('Yes, log out').click();
  await expect(page.getByTestId(LANDING)).toBeVisible();
  await page.reload();
  await expect(page.getByTestId(LANDING)).toBeVisible();
});

test('a start without the server waits for it', async ({ page, context }) => {
  await page.goto('/');
  await page.getByTestId(LANDING).click();
  await login(page, 'anna');
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();

  await context.route('**/o/token/', (route) => route.abort());
  await page.reload();
  await expect(page.getByText('We couldn’t connect')).toBeVisible();
  await context.unroute('**/o/token/');
  await expect(page.getByTestId(DASHBOARD)).toBeVisible({ timeout: 20_000 });
});

test('an address opens its screen after the sign-in', async ({ page }) => {
  await openAs(page, 'anna', '/?open=ChargeLimit&vehicleId=11');
  await expect(page.getByTestId('save-charge-limit-button')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();

  await page.goto('/applinks/dashboard/charge-history');
  await expect(page.getByText('% added')).toBeVisible();
});

/** Holds every answer back until the test lets it through. */
async function holdAnswers(context: BrowserContext) {
  const held: { path: string; route: Route }[] = [];
  await context.route(
    ({ host }) => host === 'backend.test',
    (route, request) => {
      held.push({ path: new URL(request.url()).pathname, route });
    },
  );
  const isHeld = (path: string) => held.some((one) => one.path === path);
  /** A round: all of these are asked for before any of them has its answer. */
  return async (...paths: string[]) => {
    await expect.poll(() => paths.filter((path) => !isHeld(path))).toEqual([]);
    const round = held.filter(({ path }) => paths.includes(path));
    for (const one of round) held.splice(held.indexOf(one), 1);
    await Promise.all(round.map(({ route }) => route.fallback()));
  };
}

const TOKEN = '/o/token/';
const STATE = '/devices/11/dashboard/';
const SESSION = [
  '/rest-auth/user/',
  '/users/userprofile/',
  '/user-program-details/user/',
  '/app-config/user/',
  '/devices/vehicles/',
];

test('what the car does shows after three rounds of answers', async ({ page, context }) => {
  await page.goto('/');
  await page.getByTestId(LANDING).click();
  const answer = await holdAnswers(context);
  await login(page, 'anna');
  await answer(TOKEN);
  await answer(...SESSION);
  await answer(STATE);
  await expect(page.getByTestId('progress-bar')).toBeVisible();

  await page.reload();
  await answer(TOKEN);
  await answer(...SESSION, '/participation-agreements/latest/');
  await answer(STATE);
  await expect(page.getByTestId('progress-bar')).toBeVisible();
});
