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
  // Its missing key would be asked for over everything.
  await backend.control('car/22', { removed: true });
  await openAs(page, 'ben');
  await openAs(secondPhone, 'ben');
  for (const tab of Object.keys(TABS)) await page.getByTestId(`tab-${tab}`).click();

  // The first car's next charge is still being saved when the second one shows.
  const path = '/devices/21/smart-schedule';
  await backend.control('next', { path, method: 'PATCH', delay_ms: 10_000 });
  await page.getByTestId('tab-Smart').click();
  await page.getByTestId('smart-schedule-card').click();
  await page.getByTestId('button-override').click();
  await page.getByTestId('time-picker').selectOption({ label: '05:00' });
  await page.getByTestId('button-set-time').click();
  await page.getByText('Okay').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await choose(page, 'Audi Q4 e-tron');
  await compareTabs(page, secondPhone);

  await choose(page, 'Volkswagen ID.3');
  await compareTabs(page, secondPhone);
  await expect(page.getByText('Vehicle ready by 05:00')).toBeVisible();
});
