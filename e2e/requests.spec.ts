import { expect, leaveFor, openAs, test, watchRequests } from './app.ts';

const expectOnce = (asked: string[], most: number) => {
  expect(asked).toEqual([...new Set(asked)]);
  expect(asked.length, asked.join('\n')).toBeLessThanOrEqual(most);
};

test('the app asks for what it shows, once', async ({ page, backend }) => {
  const untilQuiet = watchRequests(page);
  await page.clock.install();
  await openAs(page, 'anna');
  // The messages of a car follow its state.
  const MESSAGES = 'GET /devices/11/errors/';
  await untilQuiet(MESSAGES);

  await page.reload();
  expectOnce(await untilQuiet(MESSAGES), 20);
  await leaveFor(page, '00:05');
  expectOnce(await untilQuiet(MESSAGES), 3);
  await leaveFor(page, '01:00:00');
  expectOnce(await untilQuiet(MESSAGES), 15);

  // What the server has refused is asked for again, with a new token: one request, not all.
  await backend.control('expire');
  await leaveFor(page, '01:00:00');
  expect((await untilQuiet(MESSAGES)).length).toBeLessThanOrEqual(15);
});

test('a return asks for what is on the screen, and for the rest when it is shown', async ({
  page,
}) => {
  const untilQuiet = watchRequests(page);
  await page.clock.install();
  await openAs(page, 'anna');
  const SESSIONS = 'GET /v2/charging_sub_sessions';
  await untilQuiet(SESSIONS);
  const screens = [
    { id: 'tab-Smart', last: 'GET /v2/inverters/' },
    { id: 'tab-Stats', last: 'GET /devices/11/roundal-data/' },
    { id: 'tab-Rewards', last: 'GET /rewards/offers/' },
  ];
  for (const { id, last } of screens) {
    await page.getByTestId(id).click();
    await untilQuiet(last);
    await leaveFor(page, '01:00:00');
    const asked = await untilQuiet(last);
    expectOnce(asked, 15);
    expect(asked.join()).not.toContain(SESSIONS);
  }
  await page.getByTestId('button-rewards-modalOverlay').click();
  await page.getByTestId('tab-Dashboard').click();
  await untilQuiet(SESSIONS);

  const STATE = 'GET /devices/11/dashboard/';
  await page.getByTestId('button-settings').click();
  await page.getByTestId('vehicles').click();
  await page.getByTestId('row-car-11').click();
  await untilQuiet(STATE);
  await leaveFor(page, '00:05');
  expectOnce(await untilQuiet(STATE), 3);
});

test('a tab that was looked at before loads again when it shows, not each time the app returns', async ({
  page,
}) => {
  const untilQuiet = watchRequests(page);
  const BONUSES = 'GET /api/v1/bill-credits-transactions/monthly/';
  const MESSAGES = 'GET /devices/61/errors/';
  await page.clock.install();
  await openAs(page, 'fay');
  await untilQuiet(MESSAGES);
  await page.getByTestId('tab-Incentives').click();
  await untilQuiet(BONUSES);
  await page.getByTestId('tab-Dashboard').click();
  await leaveFor(page, '01:00:00');
  expect((await untilQuiet(MESSAGES)).join()).not.toContain(BONUSES);
  await page.getByTestId('tab-Incentives').click();
  await untilQuiet(BONUSES);
});

test('a choice that the server refuses to keep is asked for once, and nothing after it', async ({
  page,
  backend,
}) => {
  const untilQuiet = watchRequests(page);
  await page.clock.install();
  await openAs(page, 'ben');
  await untilQuiet('GET /devices/21/errors/');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  const refusal = { path: '/users/userprofile', method: 'PATCH', status: 504, times: 99 };
  await backend.control('next', refusal);
  await page.getByTestId('car-selector-button').click();
  await page.getByTestId('car-item').nth(1).click();
  expectOnce(await untilQuiet('GET /devices/22/errors/'), 12);
  // In longer leaps, the look at the network would have no time for its answer.
  for (let leap = 0; leap < 30; leap += 1) {
    await page.clock.runFor(10_000);
    expect(await untilQuiet()).toEqual([]);
  }
});
