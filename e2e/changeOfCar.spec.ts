import type { Page } from '@playwright/test';
import { expect, openAs, test } from './app.ts';

const TABS = {
  Smart: 'screen-smart',
  Stats: 'screen-stats',
  Dashboard: 'scrollView-dashboard',
};

async function choose(phone: Page, car: string) {
  await phone.getByTestId('tab-Dashboard').click();
  await phone.getByTestId('car-selector-button').click();
  await phone.getByTestId('car-item').filter({ hasText: car }).click();
  await expect(phone.getByTestId('car-selector-button')).toContainText(car);
}

/** Compares the tabs of a phone that stays open with those of one that has just started. */
async function compareTabs(open: Page, started: Page) {
  for (const [tab, screen] of Object.entries(TABS)) {
    await open.getByTestId(`tab-${tab}`).click();
    await expect(async () => {
      await started.goto(`/?open=TabStack&screen=${tab}`);
      await expect(started.getByTestId(screen)).toBeVisible();
      await started.waitForLoadState('networkidle');
      const text = await started.getByTestId(screen).innerText();
      expect(await open.getByTestId(screen).innerText()).toBe(text);
    }).toPass();
  }
}

test('who changes cars sees on each tab what a fresh start with that car shows', async ({
  page,
  secondPhone,
  backend,
}) => {
  await backend.control('user/ben', { tariff: 'tariff-night' });
  // Its missing key would be asked for over everything.
  await backend.control('car/22', { removed: true });
  await openAs(page, 'ben');
  await openAs(secondPhone, 'ben');
  for (const tab of Object.keys(TABS)) await page.getByTestId(`tab-${tab}`).click();

  // The first car's switch is saved once the second car has shown.
  let save = () => {};
  const isSecondSeen = new Promise<void>((resolve) => {
    save = resolve;
  });
  await page.route('**/devices/21/', async (route, request) => {
    if (request.method() === 'PATCH') await isSecondSeen;
    await route.fallback();
  });
  await page.getByTestId('tab-Smart').click();
  await page.getByRole('switch', { name: 'Only charge off-peak' }).click();

  await choose(page, 'Audi Q4 e-tron');
  await compareTabs(page, secondPhone);
  save();

  await choose(page, 'Volkswagen ID.3');
  await compareTabs(page, secondPhone);
  await page.getByTestId('tab-Smart').click();
  await expect(page.getByText('Price limit')).toBeVisible();
});
