import { CAR_REACTS_WITHIN } from '../app/config/constants.ts';
import { ANSWERED } from '../backend/accounts.ts';
import { expect, login, openAs, test } from './app.ts';

const DAY = 24 * 60 * 60 * 1000;

test('the warning of a tampered charger goes before the news of its firmware', async ({
  page,
  backend,
}) => {
  await backend.control('user/anna', {
    mobile_app_settings: {
      ...ANSWERED.mobile_app_settings,
      chargerLogNotifications: undefined,
      firmwareNotification: undefined,
    },
  });
  const told = async () => {
    const profile: any = await backend.read('anna', '/users/userprofile/');
    const { chargerLogNotifications, firmwareNotification } = profile.mobile_app_settings;
    return [Boolean(chargerLogNotifications), Boolean(firmwareNotification)];
  };
  await openAs(page, 'anna');
  const warning = page.getByText('Your charger tamper detection has been activated');
  await expect(warning).toBeVisible();
  expect(await told()).toEqual([false, false]);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(told).toEqual([true, false]);
  await expect(page.getByText('Charger update available')).toBeVisible();
  await expect(warning).toBeHidden();
});

test('what the dashboard tells and asks once doesn’t come back in another browser', async ({
  page,
  backend,
}) => {
  await backend.control('user/anna', {
    show_review_prompt: true,
    mobile_app_settings: {
      ...ANSWERED.mobile_app_settings,
      chargerLogNotifications: undefined,
      nextAppRatingRequest: new Date(Date.now() - DAY).toISOString(),
    },
  });
  const question = page.getByText('Enjoying Orvane?');
  const notice = page.getByText('Your charger tamper detection has been activated', {
    exact: true,
  });

  await openAs(page, 'anna');
  await page.getByRole('button', { name: 'Ask me later' }).click();
  await expect(question).toBeHidden();
  await notice.click();
  await expect(page.getByText(/activated on .+ at \d\d:\d\d\.$/)).toBeVisible();
  await page.getByRole('button', { name: 'View charger logs' }).click();
  await expect(page.getByText('The physical tamper detection sensor was triggered')).toBeVisible();
  await expect
    .poll(() => backend.read('anna', '/users/userprofile/'))
    .toMatchObject({
      mobile_app_settings: {
        enjoysApp: 'skipped',
        chargerLogNotifications: {
          lastSampleDates: { tamperDetectionActivated: expect.any(String) },
        },
      },
    });

  // Nothing of this one is left.
  await page.evaluate(() => localStorage.clear());
  await page.clock.install();
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'anna');
  await expect(page.getByText('Your partners')).toBeVisible();
  await page.waitForLoadState('networkidle');
  await page.clock.runFor(10_000);
  await expect(question).toHaveCount(0);
  await expect(notice).toHaveCount(0);
});

test('a boost shows as soon as the car, quick or slow, has begun it, and its cost once it has ended', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openAs(page, 'anna');
  const untilBegun = () => backend.control('clock', { advance_seconds: 11 });
  const later = () => page.clock.runFor(CAR_REACTS_WITHIN);
  const preparing = page.getByText('Preparing to boost');
  const boosting = page.getByText('Boost charging');
  const boost = page.getByTestId('button-dashboard-boost');

  await boost.click();
  await expect(preparing).toBeVisible();
  await untilBegun();
  await later();
  await expect(boosting).toBeVisible();

  const history = page.getByTestId('dashboard-timeline');
  const before = await history.innerText();
  await backend.control('clock', { advance_seconds: 1800 });
  await boost.click();
  await expect(boosting).toBeHidden();
  await expect.poll(() => history.innerText()).not.toBe(before);

  await later();
  await later();
  await backend.control('next', { path: '/devices/11/boost', lost: true });
  await boost.click();
  await expect(preparing).toBeVisible();
  await later();
  await untilBegun();
  await later();
  await expect(boosting).toBeVisible();
});
