import { act, renderHook } from '@testing-library/react-native';
import { changeAppState, reopenApp } from '../../../jest/appState';
import { MINUTE, passTime } from '../../../jest/clock';
import { netInfoStore } from '../stores/netInfoStore';
import { sendAway, useReturn } from './useReturn';

const setNetwork = (isInternetReachable: boolean) =>
  act(async () => netInfoStore.setState({ isInternetReachable }));

async function loseNetwork(seconds: number) {
  await setNetwork(false);
  passTime(seconds);
  await setNetwork(true);
}

test.each([
  ['another app, for a moment', () => reopenApp(5), [true]],
  ['another app, for a while', () => reopenApp(2 * MINUTE), [false]],
  ['no network, for a moment', () => loseNetwork(5), [true]],
  ['no network, for a while', () => loseNetwork(2 * MINUTE), [false]],
  [
    'a page to which the app has led',
    async () => [sendAway(() => {}), await reopenApp(5), await reopenApp(5)],
    [false, true],
  ],
  [
    'one app after the other for eleven minutes',
    async () => {
      for (let minute = 0; minute < 11; minute += 1) {
        await reopenApp(5);
        passTime(MINUTE);
      }
    },
    [...Array(10).fill(true), false],
  ],
  [
    'the pocket, and nothing could be loaded at first',
    async () => {
      await changeAppState('background');
      passTime(2 * MINUTE);
      await setNetwork(false);
      await changeAppState('active');
      await setNetwork(true);
    },
    [false, false],
  ],
])('a user returns from %s', async (_, happens, expected) => {
  const onReturn = jest.fn();
  const { unmount } = await renderHook(() => useReturn(onReturn));
  await reopenApp(2 * MINUTE);
  onReturn.mockClear();
  await happens();
  expect(onReturn.mock.calls.flat()).toEqual(expected);
  await unmount();
});
