/** @jest-environment <rootDir>/jest/withBackend.js */
import { AxiosError } from 'axios';
import { store } from '#/redux/store';
import { getOnboardingStatus, setOnboardingStatus } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { carsByIdRequest, carsByIdSelect } from '../carsById/slice';
import { startOnboarding } from '../onboarding/slice';
import { resetStore } from '../rootReducer';
import {
  createVehicleFromTrimRequest,
  getSetUpError,
  isSettingUpCar,
} from '../vehicleCreation/slice';
import {
  checkCarTrimForAuth,
  getSetUpEV,
  regLookUpRequest,
  setCarMake,
  setCarModel,
  setCarTrim,
} from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  push: jest.fn(),
  replaceFrom: jest.fn(),
  reset: jest.fn(),
}));
jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  LOOK_PAUSE: 1,
}));
const { push, replaceFrom } = jest.requireMock('#/navigation/navigationService');
const state = () => store.getState();
const createCar = jest.spyOn(apiService, 'createVehicleFromTrim');

async function load() {
  store.dispatch(carsByIdRequest());
  await until(() => state().carsById.success);
}
const names = () => state().carsById.cars?.map(({ description }) => description);

async function lookUp(regPlate: string) {
  store.dispatch(regLookUpRequest({ regPlate }));
  await until(() => !isSettingUpCar(state()));
}

function pick(make: string, trimId: number) {
  store.dispatch(setCarMake({ make: { id: 1, name: make } }));
  store.dispatch(setCarModel({ model: { id: 2, name: 'Zoe' } }));
  store.dispatch(setCarTrim({ trim: { id: trimId, name: 'R110' } }));
}

let settled: () => Promise<void>;
beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  jest.clearAllMocks();
  settled = watchCalls();
  await signIn('anna');
  await load();
});
afterEach(() => settled());

test.each([
  ['VW22ABC', { carMakeName: 'Volkswagen', trimId: 30 }],
  ['TE11SLA', { carMakeName: 'Tesla', secureCredentialService: false }],
])('the car of %s can be linked, so nothing is created yet', async (plate, params) => {
  await lookUp(plate);
  expect(push.mock.calls).toEqual([['CarApiInfo', params]]);
  expect(createCar).not.toHaveBeenCalled();
});

test('a car that can’t be linked is created at once, and nothing leads back to the form', async () => {
  await lookUp('RE33NLT');
  await until(() => names()?.length === 2);
  expect(names()).toContain('Renault Zoe R110');
  const forms = expect.arrayContaining(['EVSetup', 'EVManualDetails']);
  expect(replaceFrom).toHaveBeenCalledWith(forms, 'CarSettings');
  expect(state().carsById.selectedCar).toBe(state().carsById.cars?.[1].id);
});

test('a car is added, and has its name, also when the list fails to load again', async () => {
  await control('next', { path: '/devices/vehicles', status: 500, times: 2 });
  await lookUp('RE33NLT');
  await until(() => state().carsById.error !== null);
  expect(names()).toContain('Renault Zoe R110');
});

test('a plate is unknown, or the look-up has failed', async () => {
  await lookUp('AB12CDE');
  expect(getSetUpEV(state()).lookupFailed).toBe(true);
  const half = { make: { id: 1, name: 'Audi' }, model: { id: 2, name: 'Q4' }, trim: null };
  jest.spyOn(apiService, 'getVehicleFromRegPlate').mockResolvedValueOnce({ data: half } as any);
  await lookUp('VW22ABC');
  expect(getSetUpEV(state()).lookupFailed).toBe(true);

  await control('next', { path: '/vehicles/reg-lookup', status: 500 });
  await lookUp('VW22ABC');
  expect(getSetUpEV(state()).lookupFailed).toBe(false);
  expect(state().evSetup.error?.message).toMatch(/^Something went wrong. Enter your details/);
  expect(push).not.toHaveBeenCalled();
});

test('an answer that says nothing of the trim creates only a car from the list', async () => {
  const check = jest.spyOn(apiService, 'checkCarTrimForAuth');
  check.mockResolvedValue({ data: { in_beta: false } } as any);
  await lookUp('VW22ABC');
  expect(createCar).not.toHaveBeenCalled();
  expect(state().evSetup.error).not.toBeNull();

  pick('Renault', 60);
  const onSuccess = () => store.dispatch(createVehicleFromTrimRequest());
  store.dispatch(checkCarTrimForAuth({ trim: { id: 60 }, onSuccess }));
  await until(() => !isSettingUpCar(state()));
  expect(createCar.mock.calls).toEqual([[{ trimId: 60, description: 'Renault Zoe R110' }]]);
  check.mockRestore();
});

test('choosing a car only learns of its trim', async () => {
  await settled();
  await signIn('ben');
  store.dispatch(resetStore());
  await load();
  store.dispatch(carsByIdSelect({ carId: 23 }));
  await until(() => state().evSetup.inBeta === true);
  store.dispatch(carsByIdSelect({ carId: 24 }));
  await until(() => state().evSetup.inBeta === false);
  expect(state().evSetup.authSupportedTrim).toBe(false);
  expect(createCar).not.toHaveBeenCalled();
  expect(push).not.toHaveBeenCalled();
});

const refusal = new AxiosError('no', 'E', undefined, undefined, { status: 400 } as any);

test.each([
  ['refused', refusal, [['CarApiIntegrationError']]],
  ['never answered', new AxiosError('Network Error'), []],
  ['answered without a car', { status: 200, data: '' }, []],
])('a creation that is %s ends where it should', async (_, answer, opened) => {
  if (answer instanceof Error) createCar.mockRejectedValueOnce(answer);
  else createCar.mockResolvedValueOnce(answer as any);
  pick('Renault', 60);
  store.dispatch(createVehicleFromTrimRequest());
  await until(() => state().vehicleCreation.error !== null);
  expect(push.mock.calls).toEqual(opened);
  expect(isSettingUpCar(state())).toBe(false);
  store.dispatch(checkCarTrimForAuth({ trim: { id: 60 }, onSuccess: () => {} }));
  expect(getSetUpError(state())).toBeNull();
});

test('in the onboarding a created car ends its step', async () => {
  await setOnboardingStatus();
  store.dispatch(startOnboarding());
  await until(() => push.mock.calls.length > 0);
  await lookUp('RE33NLT');
  expect(push).toHaveBeenLastCalledWith('ConfirmCarDetails');
  expect(await getOnboardingStatus()).toMatchObject({ CAR_SETUP: 'done' });
});
