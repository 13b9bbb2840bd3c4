import { expect, leaveFor, openAs, test, watchRequests } from './app.ts';

test('the app asks for what it shows, once', async ({ page }) => {
  const untilQuiet = watchRequests(page);
  await page.clock.install();
  await openAs(page, 'anna');
  // The messages of a car follow its state.
  const MESSAGES = 'GET /devices/11/errors/';
  await untilQuiet(MESSAGES);

  const expectRequests = async (most: number) => {
    const asked = await untilQuiet(MESSAGES);
    expect(asked).toEqual([...new Set(asked)]);
    expect(asked.length, asked.join('\n')).toBeLessThanOrEqual(most);
  };
  await page.reload();
  await expectRequests(20);
  await leaveFor(page, '00:05');
  await expectRequests(3);
  await leaveFor(page, '01:00:00');
  await expectRequests(15);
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
  expect(await untilQuiet(MESSAGES)).not.toContain(BONUSES);
  await page.getByTestId('tab-Incentives').click();
  expect(await untilQuiet(BONUSES)).toContain(BONUSES);
});
