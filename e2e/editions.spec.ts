import type { Page } from '@playwright/test';
import { serveBuild } from '../scripts/serveBuild.ts';
import { getTestBuild, refreshTestBuild } from '../scripts/testBuild.ts';
import { BUILD_TIME, expect, login, openAs, test } from './app.ts';

test.describe.configure({ mode: 'parallel' });

const WITH_DEMO = ['pellan', 'yorrin'];
const isWebPage = (call: string) => call.startsWith('GET /site/');
const TOUR = [
  'Welcome to your dashboard',
  'Smart charging saves money',
  'Boost to charge now',
  'Track your charging history',
];
const FAILURE = /went wrong|try again|no internet|oh dear/i;

/** Looks around without an account, then leaves. */
async function walkDemo(page: Page) {
  await page.getByTestId('button-openDemo').click();
  for (const title of TOUR) {
    const card = page.getByText(title);
    await expect(card).toBeVisible();
    // A second press right after the first counts as the same one.
    await expect(async () => {
      if (await card.isVisible()) await page.getByTestId('button-dashboard-tour').click();
      await expect(card).toBeHidden({ timeout: 1000 });
    }).toPass();
  }
  for (const name of ['Smart', 'Stats', 'Settings']) {
    await page.getByTestId(`tab-${name}`).click();
    await expect(page.getByTestId(`screen-${name.toLowerCase()}`)).toBeVisible();
    if (name !== 'Settings') await page.getByRole('button', { name: 'Got it' }).click();
    await expect(page.getByText(FAILURE)).toHaveCount(0);
  }
  const rows = page.getByTestId('screen-settings').getByRole('button');
  const count = await rows.count();
  expect(count).toBeGreaterThan(3);
  for (let index = 0; index < count - 1; index++) {
    await rows.nth(index).click();
    await expect(page.getByTestId('screen-settings')).toBeHidden();
    await expect(page.getByText(FAILURE)).toHaveCount(0);
    await page.getByRole('button', { name: 'Back' }).click();
  }
  await rows.last().click();
  await expect(page.getByTestId('button-openDemo')).toBeVisible();
}

/** A setting that an edition lacks often shows only when it runs. HallixNY has a file of its own. */
for (const edition of ['drusk', 'pellan', 'yorrin', 'hallixma']) {
  test(`${edition} starts, and each of its tabs opens`, async ({ page, backend }) => {
    test.setTimeout(BUILD_TIME);
    await refreshTestBuild(edition);
    const server = await serveBuild(getTestBuild(edition));
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));

    if (WITH_DEMO.includes(edition)) {
      await page.goto(server.url);
      await walkDemo(page);
      expect(backend.calls.filter((call) => !isWebPage(call))).toEqual([]);
      await page.getByTestId('button-landing-login').click();
      await login(page, 'fay');
    } else {
      await openAs(page, 'fay', server.url);
    }
    const tabs = page.getByRole('tab');
    await expect(tabs.first()).toBeVisible();
    for (const tab of await tabs.all()) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
    }
    expect(faults).toEqual([]);
    server.close();
  });
}
