import { expect, openAs, test } from './app.ts';

test.use({ locale: 'en-US', timezoneId: 'Pacific/Honolulu' });

/** Each with a text that it shows once it is complete. */
const SCREENS = [
  ['/', 'See all'],
  ['/?open=ChargeHistory', 'Need help?'],
  ['/?open=TabStack&screen=Smart', 'What is smart charging?'],
  ['/?open=Stats', 'CARBON IMPACT'],
];

/** Anna has the newer dashboard, Gil the older one. */
for (const name of ['anna', 'gil']) {
  test(`${name}’s phone tells the times, days and months of the home when it is abroad`, async ({
    page: abroad,
    secondPhone: atHome,
  }) => {
    for (const phone of [abroad, atHome]) await openAs(phone, name);
    for (const [address, text] of SCREENS) {
      // The minute may change between the two.
      await expect(async () => {
        const [there, here] = await Promise.all(
          [abroad, atHome].map(async (phone) => {
            await phone.goto(address);
            await expect(phone.getByText(text).first()).toBeVisible();
            await phone.waitForLoadState('networkidle');
            return phone.locator('body').innerText();
          }),
        );
        expect(there).toBe(here);
      }).toPass();
    }
  });
}

test('an American phone sets another time for the next charge', async ({ page, backend }) => {
  await openAs(page, 'anna', '/?open=SmartSchedule');
  await page.getByTestId('button-override').click();
  await page.getByTestId('time-picker').selectOption({ label: '5:00 PM' });
  await page.getByTestId('button-set-time').click();
  await page.getByText('Okay').click();
  await expect(page.getByTestId('button-override')).toContainText('5:00 PM');
  expect(await backend.read('anna', '/devices/11/dashboard/')).toMatchObject({
    ready_by_time: '17:00:00',
  });
});
