import { store } from '#/redux/store';
import { resetStore } from '../rootReducer';
import { dialogClosed, dialogOpen, newIAM } from './slice';

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const canShow = () => store.getState().dialogs.canShowIAM;

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(resetStore());
});

test('an in-app message may show three seconds after the last dialog was closed', async () => {
  store.dispatch(dialogClosed());
  await wait(2);
  store.dispatch(dialogClosed());
  await wait(2.9);
  expect(canShow()).toBe(false);
  await wait(0.1);
  expect(canShow()).toBe(true);
});

test('a dialog that opens meanwhile, or is still open, keeps the message back', async () => {
  store.dispatch(dialogClosed());
  await wait(1);
  store.dispatch(dialogOpen());
  store.dispatch(newIAM({ inAppMessageProps: {} }));
  await wait(10);
  expect(canShow()).toBe(false);
});
