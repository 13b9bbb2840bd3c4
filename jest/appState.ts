import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { passTime } from './clock';

const listen = jest.spyOn(AppState, 'addEventListener');

/** Takes the app out of the front, or back to it. Import this before anything listens. */
export const changeAppState = (state: AppStateStatus) =>
  act(async () => {
    for (const [, listener] of listen.mock.calls) listener(state as never);
  });

/** Leaves the app for another, and comes back after so many seconds. */
export async function reopenApp(seconds: number) {
  await changeAppState('background');
  passTime(seconds);
  await changeAppState('active');
}
