/** @jest-environment <rootDir>/jest/withBackend.js */
import { push, rememberScreen, replace } from '#/navigation/navigationService';
import { resetStore } from '#/redux/rootReducer';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { clientV1, post } from '#/utils/rest/client';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { getUserProfileSuccess, patchUserProfileRequest } from '../userProfile/slice';
import type { UserProfile } from '../userProfile/types';
import {
  checkEVSESerialNumberRequest,
  evseLookupRequest,
  evseSetup,
  getEVSE,
  getEVSEFirmwareRequest,
  getEVSEMakesRequest,
  getEVSEsRequest,
  showFirmwareSettingsIndicatorSelector,
  startFirmwareUpdateRequest,
  updateChargerLockRequest,
} from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  push: jest.fn(),
  replace: jest.fn(),
  rememberScreen: jest.fn(() => () => true),
}));

const state = () => store.getState();
const chargers = () => state().evses;

async function loadChargers() {
  store.dispatch(getEVSEsRequest());
  await until(() => chargers().firmware.information !== null);
}

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  jest.clearAllMocks();
  await signIn('anna');
});

test.each([
  ['Wallbox', 404, ['ChargerNotFound', { selectedEVSE: 'wallbox' }]],
  ['Zaptec', 400, ['ChargerNotFound', { selectedEVSE: 'zaptec' }]],
  ['Easee', 404, ['ChargerNotFound']],
  // Whether there is such a charger, nobody has said.
  ['Wallbox', 500, []],
])('the import of a %s charger that ends in %i opens %j', async (provider, status, opened) => {
  await control('next', { path: '/EVSEs/import', status });
  const onCompletion = jest.fn(() => chargers().error);
  store.dispatch(checkEVSESerialNumberRequest({ provider, serialNumber: '1', onCompletion }));
  await until(() => onCompletion.mock.calls.length > 0);
  expect(jest.mocked(push).mock.calls.flat().filter(Boolean)).toEqual(opened);
  expect(onCompletion).toHaveBeenCalledTimes(1);
  expect(onCompletion).toHaveReturnedWith(expect.objectContaining({ status }));
  expect(chargers().fetching).toBe(false);
});

test('an imported charger takes the place of those before it', async () => {
  await loadChargers();
  store.dispatch(checkEVSESerialNumberRequest({ provider: 'EO', serialNumber: 'EO9' }));
  await until(() => getEVSE(state())?.serial_number === 'EO9');
  expect(chargers().evses).toHaveLength(1);
  expect(push).toHaveBeenCalledWith('ConfirmChargerDetails');
});

test('the firmware is asked for once, and again for another charger', async () => {
  await loadChargers();
  const { information } = chargers().firmware;
  const untilAnswered = watchCalls();
  store.dispatch(getEVSEsRequest());
  await untilAnswered();
  expect(clientV1.request).toHaveBeenCalledTimes(1);
  expect(chargers().firmware.information).toBe(information);
  await signIn('ben');
  store.dispatch(getEVSEsRequest());
  await untilAnswered();
  expect(clientV1.request).toHaveBeenLastCalledWith(
    expect.objectContaining({ url: '/EVSEs/evse-2/firmware/' }),
  );
});

test('a charger is asked for once the address under which it is found has been saved', async () => {
  await control('next', { path: '/users/userprofile', method: 'PATCH', delay_ms: 300 });
  store.dispatch(patchUserProfileRequest({ profile: { secondary_email: 'eo@example.test' } }));
  store.dispatch(checkEVSESerialNumberRequest({ provider: 'EO', serialNumber: 'EO9' }));
  await until(() => getEVSE(state())?.serial_number === 'EO9');
  expect(isSaving(patchUserProfileRequest)(state())).toBe(false);
});

test('the onboarding asks nobody for a charger that only failed to load', async () => {
  await control('next', { path: '/EVSEs', status: 500 });
  store.dispatch(getEVSEsRequest());
  await until(() => chargers().error !== null);
  store.dispatch(evseSetup());
  expect(push).toHaveBeenCalledWith('HowYouChargeAtHome');
  await until(() => jest.mocked(replace).mock.calls.length > 0);
  expect(replace).toHaveBeenCalledWith('ConfirmChargerDetails');
});

test('an import brings nobody back who has left meanwhile', async () => {
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  const onCompletion = jest.fn();
  store.dispatch(
    checkEVSESerialNumberRequest({ provider: 'EO', serialNumber: 'EO9', onCompletion }),
  );
  await until(() => onCompletion.mock.calls.length > 0);
  expect(getEVSE(state())?.serial_number).toBe('EO9');
  expect(push).not.toHaveBeenCalled();
});

test('an installer’s address finds the charger, also while the profile is being saved', async () => {
  await signIn('emil');
  await control('next', { path: '/users/userprofile', delay_ms: 100 });
  store.dispatch(patchUserProfileRequest({ profile: { gdpr_consent: true } }));
  store.dispatch(evseLookupRequest({ email: 'anna@example.test' }));
  await until(() => jest.mocked(push).mock.calls.length > 0);
  expect(push).toHaveBeenCalledWith('ConfirmChargerDetails');
});

test('makes that can’t be loaded are no failure of the user’s own chargers', async () => {
  await loadChargers();
  await control('next', { path: '/EVSEs/makes-user', status: 500 });
  store.dispatch(getEVSEMakesRequest());
  await until(() => chargers().makesRequest.error !== null);
  expect(chargers()).toMatchObject({ error: null, success: true });
});

test('a changed lock comes back with the chargers', async () => {
  await loadChargers();
  const onSuccess = jest.fn();
  store.dispatch(updateChargerLockRequest({ lockMode: 'SMART', onSuccess }));
  await until(() => getEVSE(state())?.lock_mode === 'SMART');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('an OK without a word means that the lock has changed', async () => {
  await loadChargers();
  await control('next', { path: '/EVSEs/evse-1', method: 'PATCH', empty: true });
  store.dispatch(updateChargerLockRequest({ lockMode: 'LOCKED' }));
  await until(() => getEVSE(state())?.lock_mode === 'LOCKED');
  expect(chargers().error).toBeNull();
});

test('only a plain OK means that the lock has changed', async () => {
  await loadChargers();
  await control('next', { path: '/EVSEs/evse-1', status: 202 });
  const onSuccess = jest.fn();
  store.dispatch(updateChargerLockRequest({ lockMode: 'SMART', onSuccess }));
  await until(() => chargers().error !== null);
  expect(chargers().fetching).toBe(false);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a firmware update starts once, and whoever asks for it on another phone sees it run', async () => {
  await loadChargers();
  const request = () => chargers().firmware.firmwareUpdateRequest;
  const status = () => chargers().firmware.information?.updateStatus;
  await post({ endpoint: '/EVSEs/evse-1/firmware/start/', body: {} });
  expect(status()).toBeUndefined();
  for (const _ of ['on the other phone', 'once more']) {
    store.dispatch(startFirmwareUpdateRequest());
    await until(() => !request().fetching);
    expect(request()).toMatchObject({ error: null, success: true });
    expect(status()?.status).toBe('IDLE');
  }
});

test('an update that another phone has brought to its end is done here, too', async () => {
  await loadChargers();
  await post({ endpoint: '/EVSEs/evse-1/firmware/start/', body: {} });
  await control('clock', { advance_seconds: 3600 });
  store.dispatch(startFirmwareUpdateRequest());
  await until(() => !chargers().firmware.firmwareUpdateRequest.fetching);
  expect(chargers().firmware).toMatchObject({
    firmwareUpdateRequest: { error: null, success: true },
    information: { updateAvailable: false, updateStatus: { status: 'SUCCESS' } },
  });
});

test('an update that has begun runs, also when the answer was lost', async () => {
  await loadChargers();
  await control('next', { path: '/EVSEs/evse-1/firmware/start', lost: true });
  store.dispatch(startFirmwareUpdateRequest());
  await until(() => !chargers().firmware.firmwareUpdateRequest.fetching);
  expect(chargers().firmware).toMatchObject({
    firmwareUpdateRequest: { error: null, success: true },
    information: { updateStatus: { status: 'IDLE' } },
  });
});

test.each([
  ['while an update runs, what is known stays', true],
  ['otherwise nothing is known any more', false],
])('when the firmware can’t be read: %s', async (_, isUpdating) => {
  await loadChargers();
  if (isUpdating) {
    store.dispatch(startFirmwareUpdateRequest());
    await until(() => chargers().firmware.firmwareUpdateRequest.success);
  }
  await control('next', { path: '/EVSEs/evse-1/firmware', status: 500 });
  store.dispatch(getEVSEFirmwareRequest());
  await until(() => chargers().firmware.error !== null);
  expect(chargers().firmware.information !== null).toBe(isUpdating);
});

test.each([
  [{ snackbarShownCount: 2 }, true],
  [{ snackbarShownCount: 1 }, false],
  [{ snackbarSeen: true }, true],
  [{ snackbarSeen: true, indicatorSeen: true }, false],
  [{ snackbarSeen: true, id: '0.9' }, false],
])('after a notice of %j the mark for new firmware shows: %j', async (notice, isShown) => {
  await loadChargers();
  const id = chargers().firmware.information?.latestFirmware.id ?? '';
  const firmwareNotification = { id, indicatorSeen: false, snackbarSeen: false, ...notice };
  const profile = { mobile_app_settings: { firmwareNotification } } as UserProfile;
  store.dispatch(getUserProfileSuccess({ profile }));
  expect(showFirmwareSettingsIndicatorSelector(state())).toBe(isShown);
});
