/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { moment } from '#/i18n/dates';
import { type AlertButton, showAlert } from '#/platform/alert';
import { requestStoreReview } from '#/platform/storeReview';
import { oauthLogout } from '#/redux/oauth/slice';
import { store } from '#/redux/store';
import { openSession, renderHookInApp } from '../../../jest/render';
import { control, read, until } from '../../../jest/session';
import { useAppRating } from './useAppRating';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/storeReview', () => ({ requestStoreReview: jest.fn(async () => {}) }));

const alerts = () => jest.mocked(showAlert).mock.calls;
const inSeconds = (seconds: number) => moment().add(seconds, 'seconds').toISOString();

async function ask(profile: object = {}) {
  await control('user/anna', profile);
  await openSession('anna');
  const hook = await renderHookInApp(useAppRating);
  await act(async () => {
    hook.result.current.requestAppRating();
    hook.result.current.requestAppRating();
  });
  return hook;
}

const untilDue = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 1100)));

beforeEach(() => control('reset'));
afterEach(async () => {
  jest.clearAllMocks();
  store.dispatch(oauthLogout());
  await until(() => store.getState().carsById.cars === null);
});

test.each([
  ['Yes!', 'yes', 6],
  ['Not really', 'no', 3],
  ['Ask me later', 'skipped', 3],
])('"%s" is kept with the user, who rests for a while', async (label, enjoysApp, months) => {
  await ask();
  await untilDue();
  expect(alerts()).toHaveLength(1);
  const [[title, , buttons]] = alerts();
  expect(title).toBe('Enjoying Orvane?');
  await act(async () => buttons.find(({ text }: AlertButton) => text === label)?.onPress?.());

  const getSettings = () => store.getState().userProfile.profile.mobile_app_settings;
  await until(() => Boolean(getSettings()?.enjoysApp));
  const { mobile_app_settings } = await read<any>('/users/userprofile/');
  expect(mobile_app_settings.enjoysApp).toBe(enjoysApp);
  const next = moment(mobile_app_settings.nextAppRatingRequest);
  expect(Math.abs(next.diff(moment().add(months, 'months'), 'minutes'))).toBeLessThan(2);
  expect(jest.mocked(requestStoreReview).mock.calls.length).toBe(enjoysApp === 'yes' ? 1 : 0);
  expect(alerts()).toHaveLength(enjoysApp === 'no' ? 2 : 1);
  if (enjoysApp !== 'no') return;
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const [, [regret, request, answers]] = alerts();
  expect([regret, request]).toEqual([
    "We're sorry you're not enjoying Orvane",
    'Could you let us know how we can improve your experience?',
  ]);
  await act(async () => answers.find(({ text }) => text === 'Maybe later')?.onPress?.());
  expect(open).not.toHaveBeenCalled();
  await act(async () => answers.find(({ text }) => text === 'Send feedback')?.onPress?.());
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^mailto:/));
});

test.each([
  ['the time hasn’t come', { mobile_app_settings: { nextAppRatingRequest: inSeconds(60) } }],
  ['no first time was set', { mobile_app_settings: {} }],
  ['the server doesn’t want it', { show_review_prompt: false }],
  ['the account is to be closed', { pending_deletion: true }],
])('nobody is asked when %s', async (_, profile) => {
  await ask(profile);
  await untilDue();
  expect(alerts()).toEqual([]);
});

test('a screen that closes within the second asks nothing', async () => {
  const { unmount } = await ask();
  await unmount();
  await untilDue();
  expect(alerts()).toEqual([]);
});

test('a question that waits for its answer isn’t put a second time', async () => {
  const { result } = await ask();
  await untilDue();
  // Whoever comes back to the app sees a car whose state has just been loaded.
  await act(async () => result.current.requestAppRating());
  await untilDue();
  expect(alerts()).toHaveLength(1);
});
