import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listen = jest.spyOn(AppState, 'addEventListener');

/** Takes the app out of the front, or back to it. Import this before anything listens. */
export const changeAppState = (state: AppStateStatus) =>
  act(async () => {
    for (const [, listener] of listen.mock.calls) listener(state as never);
  });
