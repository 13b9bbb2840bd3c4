/** @jest-environment <rootDir>/jest/withBackend.js */
import { demoStore } from '#/demo/demoStore';
import { signIn, until } from '../../jest/session';
import { getAccount } from './accountView';
import { carsByIdRequest } from './carsById/slice';
import { store } from './store';

// `toEqual` ignores keys that are undefined, so an unset `codePushUpdateLabel` passes.
test('the account’s view: before the cars are there, with them, and in the demo', async () => {
  expect(getAccount(store.getState())).toEqual({ cars: [{}], status: { id: 0 } });
  await signIn('anna');
  store.dispatch(carsByIdRequest());
  // The name comes from the car's status, so waiting for the list would not be enough.
  await until(() => store.getState().statusByCarId[11] !== undefined);
  expect(getAccount(store.getState())).toMatchObject({ carId: 11, carName: 'Tesla Model 3' });
  demoStore.getState().setIsDemoMode(true);
  expect(getAccount(store.getState())).toMatchObject({ status: { description: 'Demo Tesla' } });
  // The demo flag is in a store of its own, which `signIn` isn't relied on to reset.
  demoStore.getState().setIsDemoMode(false);
});
