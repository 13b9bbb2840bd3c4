/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { API_CONFIG } from '#/config/apiConfig';
import { navigationRef } from '#/navigation/navigationService';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import {
  getSubscriptionTiersSuccess,
  getSubscriptionUsageSuccess,
} from '#/redux/subscriptions/slice';
import { getOnboardingStatus } from '#/utils/devicePreferences';
import { post } from '#/utils/rest/client';
import { UTILITY_SERVICES } from '../../../backend/utilityServices';
import { reopenApp } from '../../../jest/appState';
import { MINUTE } from '../../../jest/clock';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { listStops } from '../../../jest/screenReader';
import { control, signIn, watchCalls } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

const SERVICES = '/hallix/subscription';

let settled: () => Promise<void>;
beforeEach(async () => {
  Object.assign(API_CONFIG, UTILITY_SERVICES);
  await control('reset');
  store.dispatch(resetStore());
  settled = watchCalls();
});
afterEach(() => settled());

test('without the current plan nobody is told that theirs begins later', async () => {
  await signIn('fay');
  await control('next', { path: `${SERVICES}/usage`, status: 500 });
  await renderScreen('SubscriptionPlan');
  expect(await screen.findByText('History')).toBeOnTheScreen();
  expect(screen.queryByText(/hasn’t started/)).toBeNull();
  await press('button-load-retry');
  expect(await screen.findByText(/^You’ve used \d+ kWh of 500 kWh this month$/)).toBeOnTheScreen();
  // What is used and what remains are rounded each by itself.
  const words = listStops().map(({ name }) => name);
  const [, left, used] = /(\d+)\skWh,remaining,You’ve used\s(\d+)/.exec(words.join()) ?? [];
  expect(Math.abs(500 - Number(left) - Number(used))).toBeLessThanOrEqual(1);
  expect(screen.getByTestId('bar-subscription-plan')).toHaveTextContent(
    'EverydayUS$34.50 for 500 kWh per monthUS$7.68 per month with a competitive supplierChange',
  );
  await waitFor(() =>
    expect(screen.root).toHaveTextContent(
      /ChangeLong distance.+Usage in \w+ 20\d\d\d+ kWhremaining/,
    ),
  );
  expect(screen.getByTestId('bar-next-plan')).toHaveTextContent(/^Long distanceBegins on \w+ 1$/);

  const usedUp = { tier_id: 1, period: 'May 2026', energy_allowance_used_kwh: 510 };
  const usage = getSubscriptionUsageSuccess({ current_subscription: usedUp });
  await act(async () => void store.dispatch(usage));
  await untilRead('Usage in May 2026', '0 kWh', 'remaining');
  await untilRead('You’ve used all the energy in your plan.', 'History', 'See all');

  await press('bar-subscription-plan');
  await untilScene('SubscriptionTierSelection');
  await act(async () => navigationRef.goBack());
  await press('button-plan-history');
  await untilRead('Plan history', 'Everyday');
  const month = '\\w+ 20\\d\\d';
  const row = `${month}\\d+ kWh`;
  const months = `From ${month}${row}.+${row}Enrollment incentiveUS\\$50.00${month}`;
  await waitFor(() => expect(screen.root).toHaveTextContent(new RegExp(months)));
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await pressText('Need help?');
  expect(openURL).toHaveBeenCalledWith(
    expect.stringMatching(/^mailto:support@.+Support%20Request/),
  );
});

test('a newcomer chooses a plan, and sees when it begins', async () => {
  await signIn('dara');
  await renderScreen('SubscriptionPlan');
  await untilRead('Your plan', 'You haven’t chosen a plan yet.', 'Choose plan');
  await press('button-plan-choose');
  expect(await screen.findByTestId('button-plan-select')).toBeDisabled();
  await untilRead(
    'Choose your plan',
    'Choose the plan that fits how much you drive.',
    'Around town',
    '250 kWh for some 900 miles',
    'US$20.00 per month',
    'Everyday',
    '500 kWh for some 1,800 miles',
    'US$34.50 per month',
    'Long distance',
    '900 kWh for some 3,200 miles',
    'US$55.00 per month',
    'You can change your plan at any time.',
    'Choose plan',
  );
  await press('row-plan-0');
  await control('next', { path: `${SERVICES}/tiers`, method: 'POST', status: 500 });
  await press('button-plan-select');
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  await press('button-plan-select');
  expect(await screen.findByText(/^Your new plan begins on \w+ 1\b/)).toBeOnTheScreen();
  await untilRead('Around town', 'US$20 for 250 kWh per month', 'Plan chosen');
  await press('button-plan-confirmed');
  await untilScene('SubscriptionPlan');
  await screen.findByText(/^Begins on \w+ 1/);
  expect(screen.getByTestId('bar-subscription-plan')).toHaveTextContent(
    /^Around townBegins on \w+ 1/,
  );
  await untilRead('Change', 'Usage', '250 kWh', 'remaining', 'Your plan hasn’t started yet.');
});

test('who has a plan that is no longer offered can choose another one', async () => {
  await signIn('ida');
  await renderScreen('SubscriptionPlan');
  await untilRead('Your plan isn’t offered any more. You can choose another one.', 'Choose plan');
  await press('button-plan-choose');
  expect(await screen.findByTestId('button-plan-select')).toBeDisabled();
});

test('a plan that was saved before the app was closed is chosen after its start', async () => {
  await signIn('fay');
  await renderScreen('SubscriptionTierSelection', {});
  expect(await screen.findByTestId('radio-plan-2')).toBeChecked();
  await untilRead(
    'Do you buy your energy elsewhere?',
    'US$12.40 per month with a competitive supplier',
  );
  await press('button-plan-select');
  expect(await screen.findByTestId('button-plan-confirmed')).toBeOnTheScreen();
  // Whoever closes the app now isn't asked again.
  expect(await getOnboardingStatus()).toMatchObject({ SUBSCRIPTION_TIER_SELECTION: 'done' });
});

test('whoever comes back to the choice after a while finds the plan that another phone has chosen', async () => {
  await signIn('fay');
  await renderScreen('SubscriptionTierSelection', {});
  expect(await screen.findByTestId('radio-plan-2')).toBeChecked();
  const body = { selected_tier_id: 0 };
  await act(() => post({ endpoint: UTILITY_SERVICES.SUBSCRIPTION_TIERS_URL, body }));
  await reopenApp(5 * MINUTE);
  await waitFor(() => expect(screen.getByTestId('radio-plan-0')).toBeChecked());
});

test('plans that can’t be loaded can be asked for again', async () => {
  await signIn('dara');
  await control('next', { path: `${SERVICES}/tiers`, status: 500 });
  await renderScreen('SubscriptionTierSelection', {});
  expect(await screen.findByText('Continue')).toBeEnabled();
  await press('button-load-retry');
  expect(await screen.findByTestId('radio-plan-2')).not.toBeChecked();
});

test('a newcomer gets on without a plan when there is none', async () => {
  await openSession('cleo');
  await renderScreen('SubscriptionTierSelection', {});
  await screen.findByTestId('radio-plan-2');
  const none = getSubscriptionTiersSuccess({ selected_tier_id: null, tiers: [] });
  await act(async () => void store.dispatch(none));
  await press('button-plan-select');
  await untilScene('TabStack');
});

test('a build without the services says that there are no plans', async () => {
  API_CONFIG.SUBSCRIPTION_TIERS_URL = undefined;
  await signIn('fay');
  await renderScreen('SubscriptionPlan');
  expect(screen.getByText('There are no plans to choose from yet.')).toBeOnTheScreen();
  expect(screen.queryByTestId('subscription-plan-loader')).toBeNull();
});
