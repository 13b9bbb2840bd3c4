import type { Page } from '@playwright/test';
import { expect, openAs, test } from './app.ts';

async function chooseTime(page: Page, time: string) {
  await page.getByTestId('time-picker').selectOption({ label: time });
  await page.getByTestId('button-set-time').click();
}

test('charging is planned, and the plan outlives a restart', async ({ page, backend }) => {
  await openAs(page, 'anna');
  await page.getByTestId('tab-Smart').click();

  await page.getByTestId('turn-off-smart-charging').click();
  await page.getByTestId('button-confirm-turn-off').click();
  await expect(page.getByText('Smart charging is off')).toBeVisible();
  await page.getByTestId('turn-on-smart-charging').click();
  await expect(page.getByText('Smart charging turned on')).toBeVisible();
  await page.getByText('Got it').click();

  await page.getByTestId('button-price-limit').click();
  await page.getByTestId('input-price-limit-input').fill('20,5');
  await page.getByTestId('button-save-price-limit').click();
  await expect(page.getByTestId('button-price-limit')).toHaveText('20.5p/kWh');

  await page.getByTestId('smart-schedule-card').click();
  await page.getByTestId('row-schedule-SAT').click();
  await page.getByRole('checkbox', { name: 'Sunday' }).click();
  await page.getByText('Remove', { exact: true }).click();
  await page.getByTestId('row-ready-by-time').click();
  await chooseTime(page, '09:30');
  await page.getByText('Done').click();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Schedule saved.')).toBeVisible();
  await expect(page.getByTestId('row-schedule-SAT')).toHaveText('Saturday09:30');

  await page.getByTestId('button-override').click();
  await chooseTime(page, '05:00');
  await page.getByText('Okay').click();
  await expect(page.getByTestId('button-override')).toContainText('05:00');

  await page.reload();
  await page.getByTestId('tab-Smart').click();
  await expect(page.getByTestId('button-price-limit')).toHaveText('20.5p/kWh');
  await expect(page.getByTestId('smart-schedule-card')).toContainText('05:00');
  await page.getByTestId('smart-schedule-card').click();
  await expect(page.getByTestId('row-schedule-SAT')).toHaveText('Saturday09:30');
  expect(backend.calls).toContain('PATCH /devices/11/smart-schedule/');
});

test('a setting that the server refuses goes back to what it was', async ({ page, backend }) => {
  await openAs(page, 'anna');
  await page.getByTestId('tab-Smart').click();
  const trickle = page.getByRole('switch', { name: 'Trickle charging' });
  await trickle.click();
  await page.getByText('Got it').click();
  await expect.poll(() => backend.calls).toContain('PATCH /users/userprofile/');
  await backend.control('next', { path: '/devices/11', method: 'PATCH', status: 500 });
  await trickle.click();
  await expect(page.getByText('Asked for by the control.')).toBeVisible();
  await expect(trickle).not.toBeChecked();
  await trickle.click();
  await expect(page.getByText('Settings saved.')).toBeVisible();
  await expect(trickle).toBeChecked();
});

test('a slow answer leaves the user where they are', async ({ page, backend }) => {
  await openAs(page, 'anna');
  await page.getByTestId('tab-Smart').click();
  await page.getByTestId('smart-schedule-card').click();
  await page.getByTestId('row-schedule-SAT').click();
  await page.getByRole('switch', { name: 'Precondition battery' }).click();
  await page.getByText('Done').click();
  await backend.control('next', { path: '/devices/11/smart-schedule', delay_ms: 1500 });
  await page.getByText('Save', { exact: true }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Schedule saved.')).toBeVisible();
  await expect(page.getByText('Add new time')).toBeVisible();
});

test('a boost starts at once and can be stopped', async ({ page }) => {
  await openAs(page, 'anna');
  const boost = page.getByTestId('button-dashboard-boost');
  await expect(boost).toHaveText('Boost');
  await boost.click();
  await expect(boost).toHaveText('End boost');
  // A second press within a moment is dropped, so it may take another.
  await expect(async () => {
    await boost.click();
    await expect(boost).toHaveText('Boost', { timeout: 1000 });
  }).toPass();
});
