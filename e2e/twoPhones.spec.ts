import type { Page } from '@playwright/test';
import { expect, openAs, test } from './app.ts';

async function editWeekend(phone: Page) {
  await phone.getByRole('button', { name: 'Back' }).click();
  await phone.getByTestId('tab-Smart').click();
  await phone.getByTestId('smart-schedule-card').click();
  await phone.getByTestId('row-schedule-SAT').click();
  await expect(phone.getByTestId('row-ready-by-time')).toContainText('09:00');
}

async function saveWeekend(phone: Page) {
  await phone.getByText('Done').click();
  await phone.getByText('Save', { exact: true }).click();
  await expect(phone.getByText('Schedule saved.')).toBeVisible();
}

test('two phones of a household change different things on the same screens, and both stay', async ({
  page: one,
  secondPhone: other,
  backend,
}) => {
  for (const phone of [one, other]) {
    await phone.context().grantPermissions(['notifications']);
    await openAs(phone, 'anna', '/?open=PushNotifications');
    await expect(phone.getByRole('switch', { name: 'Deals and offers' })).not.toBeChecked();
  }
  await one.getByRole('switch', { name: 'Deals and offers' }).click();
  await expect(one.getByText('Settings saved.')).toBeVisible();
  await other.getByRole('switch', { name: 'Charging issues' }).click();
  await expect(other.getByRole('switch', { name: 'Deals and offers' })).toBeChecked();
  expect(await backend.read('anna', '/users/notification-prefs/')).toEqual({
    groups: ['charging_optimisation', 'deals_and_offers'],
  });

  await editWeekend(one);
  await editWeekend(other);
  await one.getByTestId('row-ready-by-time').click();
  await one.getByTestId('time-picker').selectOption({ label: '10:30' });
  await one.getByTestId('button-set-time').click();
  await expect(one.getByTestId('row-ready-by-time')).toContainText('10:30');
  await other.getByRole('switch', { name: 'Precondition battery' }).click();
  await saveWeekend(one);
  await saveWeekend(other);
  await expect(other.getByTestId('row-schedule-SAT')).toContainText('10:30');
  const weekend = { days: ['SAT', 'SUN'], ready_by_time: '10:30', keep_battery_warm: true };
  expect(await backend.read('anna', '/devices/11/smart-schedule/')).toMatchObject({
    schedule_groups: expect.arrayContaining([weekend]),
  });
});
