import type { Page } from '@playwright/test';
import { serveBuild } from '../scripts/serveBuild.ts';
import { getTestBuild, refreshTestBuild } from '../scripts/testBuild.ts';
import { BUILD_TIME, expect, openAs, test, watchRequests } from './app.ts';

test.describe.configure({ mode: 'parallel' });

const FAILURE = /went wrong|try again|no internet|oh dear/i;
/** What a missing value leaves in a text that relies on it. */
const LEFTOVER = /\b(null|undefined|NaN)\b|Invalid date|%\{/;

/** How the server says that a user has no program, which the browser notes. */
const MEANS_NONE = /status of 404/;

/** Rows and buttons of the open tab that say nothing. */
const findEmptyRows = (page: Page) =>
  page.getByRole('button').evaluateAll((buttons) =>
    buttons
      .filter((button) => button.checkVisibility() && !button.textContent?.trim())
      .filter((button) => !button.matches('[aria-label], :has([aria-label])'))
      .map((button) => button.outerHTML),
  );

/** Opens each tab, and looks for what an odd account may have broken there. */
async function lookThroughTabs(page: Page, untilQuiet: () => Promise<unknown>) {
  for (const tab of await page.getByRole('tab').all()) {
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
    await untilQuiet();
    await expect(page.locator('[aria-busy=true]:visible')).toHaveCount(0);
    const text = page.locator('body');
    await expect(text).not.toContainText(FAILURE, { useInnerText: true });
    await expect(text).not.toContainText(LEFTOVER, { useInnerText: true });
    expect(await findEmptyRows(page)).toEqual([]);
    const close = page.getByRole('button', { name: 'Got it' });
    // A dialog that fades out takes no click any more.
    await expect(async () => {
      if (await close.isVisible()) await close.click({ timeout: 1000 });
    }).toPass();
  }
}

/** The way to a time zone leads through the plan, which shows without one. */
async function findTimeZone(page: Page) {
  await page.getByTestId('tab-Smart').click();
  await page.getByTestId('smart-schedule-card').click();
  await expect(page.getByTestId('row-timezone')).toBeVisible();
}

const ACCOUNTS = [
  { edition: 'orvane', name: 'ida', tabs: 8, shows: 'Tesla Model 3', andThen: findTimeZone },
  { edition: 'hallixny', name: 'ida', tabs: 8, shows: 'Tesla Model 3', andThen: findTimeZone },
  { edition: 'orvane', name: 'jon', tabs: 4, shows: 'No vehicle found', andThen: undefined },
];

for (const { edition, name, tabs, shows, andThen } of ACCOUNTS) {
  test(`each tab of ${edition} stands the account of ${name}`, async ({ page }) => {
    test.setTimeout(BUILD_TIME);
    await refreshTestBuild(edition);
    const server = await serveBuild(getTestBuild(edition));
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));
    page.on('console', (message) => {
      const isFault = message.type() === 'error' && !MEANS_NONE.test(message.text());
      if (isFault) faults.push(message.text());
    });

    const untilQuiet = watchRequests(page);
    await page.clock.install();
    await openAs(page, name, server.url);
    await expect(page.getByRole('tab')).toHaveCount(tabs);
    await expect(page.getByText(shows).first()).toBeVisible();
    await lookThroughTabs(page, untilQuiet);
    await andThen?.(page);
    expect(faults).toEqual([]);
    server.close();
  });
}
