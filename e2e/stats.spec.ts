import type { Locator } from '@playwright/test';
import { expect, openAs, test } from './app.ts';

const numberIn = async (text: Locator) => Number((await text.innerText()).replace(/[^\d.]/g, ''));

test('a charge adds to the totals, stands first in the history, and costs the same everywhere', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openAs(page, 'anna');
  await page.getByTestId('tab-Stats').click();
  await page.getByRole('radio', { name: '24 hours' }).click();
  // Between two nights' charges there is a moment that has none in its last 24 hours.
  const total = page.getByTestId('stats-total');
  await expect(total.or(page.getByText('No charging stats'))).toBeVisible();
  const before = (await total.isVisible()) ? await numberIn(total) : 0;

  const sessions = '/v2/charging_sub_sessions?vehicle_id=11&page_size=1';
  const [earlier] = (await backend.read('anna', sessions)) as { id: string }[];
  await page.getByTestId('tab-Dashboard').click();
  await page.getByTestId('button-dashboard-boost').click();
  await expect(page.getByTestId('button-dashboard-boost')).toHaveText('End boost');
  const hours = 9;
  await backend.control('clock', { advance_seconds: hours * 3600 });
  const [session] = (await backend.read('anna', sessions)) as {
    id: string;
    cost: number;
    energy_delivered_watt_hours: number;
  }[];
  expect(session.id).not.toBe(earlier.id);
  const cost = `£${(session.cost / 100).toFixed(2)}`;

  // The ranges end by the phone's clock. The app stays open, as on a phone in a pocket.
  await page.clock.fastForward(hours * 3_600_000);
  await page.getByTestId('tab-Stats').click();
  const added = session.energy_delivered_watt_hours / 1000;
  expect(before).toBeLessThan(added - 1);
  await expect.poll(() => numberIn(total)).toBeGreaterThan(added - 0.2);

  await page.goto('/?open=ChargeHistory');
  const newest = page
    .getByRole('button', { name: /\d\skWh/ })
    .filter({ visible: true })
    .first();
  await expect(newest).toContainText(cost);
  await newest.click();
  await expect(page.getByTestId('session-headline')).toHaveText(cost);

  await page.goto('/');
  await page.getByTestId('tab-Stats').click();
  await page.getByTestId('button-stats-export').click();
  await page.getByTestId('export-last_month').click();
  await expect(page.getByText('anna@example.test')).toBeVisible();
  expect(backend.calls).toContain('POST /data-exports/charging_sessions/');
});
