/** @jest-environment <rootDir>/jest/withBackend.js */
import { pop, push } from '#/navigation/navigationService';
import { store } from '#/redux/store';
import { control, read, signIn, until, watchCalls } from '../../../jest/session';
import { createCarUnmount, updateCarRequest } from '../createCar/slice';
import { oauthLogout } from '../oauth/slice';
import { isSaving } from '../saving';
import { getUserProfileRequest, updateAppDataRequest } from '../userProfile/slice';
import type { UserProfile } from '../userProfile/types';
import {
  carSelector,
  carsByIdRequest,
  carsByIdSelect,
  convertToCarDetails,
  getCarDetail,
  selectNextCar,
  userSelectCar,
  withName,
} from './slice';
import type { Car } from './types';

// The three functions become mocks whose calls can be counted; the rest of the module stays real.
jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  pop: jest.fn(),
  push: jest.fn(),
  reset: jest.fn(),
}));

const state = () => store.getState();
const currentCarId = () => state().carsById.selectedCarById;

/**
 * Stores the choice on the server and loads the profile before the cars, because the
 * `selectedCarId` in the profile decides which car the list opens with.
 */
async function load(selectedCarId?: number) {
  await control('user/ben', { mobile_app_settings: { selectedCarId } });
  store.dispatch(getUserProfileRequest());
  await until(() => state().userProfile.success && !state().userProfile.fetching);
  store.dispatch(carsByIdRequest());
  await until(() => !state().carsById.fetching);
}

// The backend is reset before the sign-in, so no changed car or planned failure is left from the
// test before. The mocks are cleared because the tests count their calls.
beforeEach(async () => {
  await control('reset');
  jest.clearAllMocks();
  await signIn('ben');
});

// The tests share one store. Waiting until no car is selected keeps the logout from reaching into
// the next test.
afterEach(async () => {
  store.dispatch(oauthLogout());
  await until(() => currentCarId() === undefined);
});

// The user's cars include 21, the first, and 22. No car has the id 99, so the choice falls back to
// 21.
test.each([
  ['the car that the user chose last', 22, 22],
  ['the first one when that car is gone', 99, 21],
])('opens with %s', async (_, stored, expected) => {
  await load(stored);
  expect(currentCarId()).toBe(expected);
});

// A description of blanks counts as none, so make and model take its place. Without a trim those
// are unknown as well, and the general word is left.
test.each([
  [{ description: ' ' }, 'Volkswagen ID.3'],
  [{ description: undefined, trim: undefined }, 'Vehicle'],
])('a car with %j goes by what is known of it', async (changes, expected) => {
  await load();
  const car = state().carsById.cars?.[0];
  expect(withName({ ...car, ...changes } as Car).description).toBe(expected);
});

test('the last car is followed by the first', async () => {
  await load(22);
  const { cars } = state().carsById;
  store.dispatch(selectNextCar({ cars, currentCarId: cars?.at(-1)?.id }));
  expect(currentCarId()).toBe(cars?.[0].id);
  // An id that isn't in the list leads to the first car too, rather than to none.
  store.dispatch(selectNextCar({ cars, currentCarId: 99 }));
  expect(currentCarId()).toBe(cars?.[0].id);
});

test('a choice that could not be stored outlives the next load', async () => {
  await load(21);
  // Fails repeatedly, so that a second try at storing can't succeed either. The server still has
  // 21, and the load of the list must not bring it back.
  await control('next', { path: '/users/userprofile', status: 500, times: 9 });
  store.dispatch(carsByIdSelect({ carId: 22 }));
  store.dispatch(carsByIdRequest());
  await until(() => !state().carsById.fetching);
  expect(currentCarId()).toBe(22);
});

test('a choice that could not be stored is stored once the server can be reached', async () => {
  await load(21);
  // Fails just once, so the next attempt can get through.
  await control('next', { path: '/users/userprofile', status: 500 });
  store.dispatch(carsByIdSelect({ carId: 22 }));
  // Waits until the saving has ended, so that the profile request below is what sets off the new
  // attempt.
  await until(() => !isSaving(updateAppDataRequest)(state()));
  // Starts watching before the dispatch, so the calls that it causes are included.
  const untilAnswered = watchCalls();
  store.dispatch(getUserProfileRequest());
  await untilAnswered();
  // Asks the backend rather than the store, which had 22 from the moment of the choice.
  const { mobile_app_settings } = await read<UserProfile>('/users/userprofile/');
  expect(mobile_app_settings?.selectedCarId).toBe(22);
});

// The second choice equals what the server had at the start. If it were skipped as no change, the
// 22 of the first choice could remain stored.
test('who has only looked at another car finds the first one again after a restart', async () => {
  await load(21);
  const untilAnswered = watchCalls();
  store.dispatch(carsByIdSelect({ carId: 22 }));
  store.dispatch(carsByIdSelect({ carId: 21 }));
  await untilAnswered();
  const { mobile_app_settings } = await read<UserProfile>('/users/userprofile/');
  expect(mobile_app_settings?.selectedCarId).toBe(21);
});

test('a new name goes to the car that is open in the settings', async () => {
  await load(21);
  // Opens car 22 in the settings while 21 stays the selected one. The new name has to reach 22,
  // and the selected car must keep its own.
  store.dispatch(userSelectCar({ selectedCarId: 22 }));
  store.dispatch(updateCarRequest({ carData: { name: 'Blue one' } }));
  await until(() => state().statusByCarId.carSelectedStatus?.description === 'Blue one');
  await until(() => !state().carsById.fetching);
  expect(state().carsById.cars?.map(({ description }) => description)).toContain('Blue one');
  expect(carSelector(state())?.description).not.toBe('Blue one');
  expect(pop).toHaveBeenCalledTimes(1);
});

// The name is saved after about 100 ms, while the status of car 22 needs 300 ms. What follows the
// saving therefore falls into the middle of that load and must not cancel it.
test('a name that is saved late leaves the load of the next car’s status alone', async () => {
  await load(21);
  await control('next', { path: '/devices/21', method: 'PATCH', delay_ms: 100 });
  await control('next', { path: '/devices/22/dashboard', delay_ms: 300 });
  const untilAnswered = watchCalls();
  store.dispatch(updateCarRequest({ carData: { name: 'Blue one' } }));
  store.dispatch(carsByIdSelect({ carId: 22 }));
  await untilAnswered();
  expect(state().createCar.success).toBe(true);
  expect(state().statusByCarId[22]).toBeDefined();
});

test('a change without an answer is a failure, and stays on the screen', async () => {
  await load(21);
  store.dispatch(createCarUnmount());
  await until(() => state().smartSchedule.success);
  // The request succeeds but its answer has no body, so the app can't tell what was stored and
  // must not move on to the next screen.
  await control('next', { path: '/devices/21', empty: true });
  store.dispatch(updateCarRequest({ carData: { trimId: 3 } }));
  await until(() => !state().createCar.fetching);
  expect(state().createCar.error?.message).toMatch(/^An error occurred while updating/);
  expect(push).not.toHaveBeenCalled();
});

// The maker's answer is flat, with pairs such as `trim_id` and `trim`, while other cars hold `{
// id, name }` objects. `getCarDetail` has to read the converted car like any other.
test('a car from its maker’s account takes the form of the others', () => {
  const [car] = convertToCarDetails([
    {
      id: 7,
      description: 'My car',
      external_api_state: 'AUTHORISED',
      modified_at_externally: null,
      battery_size: 64,
      trim_id: 1,
      trim: 'Long range',
      model_id: 2,
      model: 'Model',
      make_id: 3,
      make: 'Maker',
    },
  ]);
  expect(getCarDetail(car, 'trim')).toEqual({ id: 1, name: 'Long range' });
  expect(getCarDetail(car, 'model')).toEqual({ id: 2, name: 'Model' });
  expect(getCarDetail(car, 'make')).toEqual({ id: 3, name: 'Maker' });
  // Without a car the result is an empty object, so a caller can read `.name` without a check.
  expect(getCarDetail(undefined, 'make')).toEqual({});
});
