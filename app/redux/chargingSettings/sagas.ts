import { call, put, select, take } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { getDemoChargingSettings } from '#/demo/chargingSettings';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { get, patch } from '#/utils/rest/client';
import { getSelectedCarById } from '../carsById/slice';
import type { RootState } from '../rootReducer';
import { setReadyByTimeDemoMode, statusByCarIdRequest } from '../statusByCarId/slice';
import { bodyOf, latest } from '../workers';
import {
  chargingSettingsClearError,
  getChargingSettingsFailure,
  getChargingSettingsRequest,
  getChargingSettingsSuccess,
  updateChargingSettingsFailure,
  updateChargingSettingsRequest,
  updateChargingSettingsSuccess,
} from './slice';
import type { ChargingSettings } from './types';

const endpointOf = (carId: number) => API_CONFIG.getChargeSettingsEndpoint(carId);

export const getChargingSettingsData = (carId: number) =>
  get<ChargingSettings>({ endpoint: endpointOf(carId) });
export const patchChargingSettings = (carId: number, body: Partial<ChargingSettings>) =>
  patch<ChargingSettings>({ endpoint: endpointOf(carId), body });

/** The user may have changed to another car meanwhile: its settings stay. */
function* storeForCar(carId: number, success: { type: string }) {
  const isCurrent = (yield* select(getSelectedCarById)) === carId;
  yield* put(isCurrent ? success : chargingSettingsClearError());
}

type Update = ReturnType<typeof updateChargingSettingsRequest>;

function* updateDemoChargingSettings({ payload }: Update) {
  const { chargingSettings, onSuccess } = payload;
  const known = yield* select((state: RootState) => state.chargingSettings.settings);
  const settings = { ...(known ?? getDemoChargingSettings()), ...chargingSettings };
  yield* put(updateChargingSettingsSuccess({ settings }));
  const readyByTime = chargingSettings.required_charge_time;
  if (readyByTime) yield* put(setReadyByTimeDemoMode({ readyByTime }));
  onSuccess?.();
}

function* updateSettings(action: Update) {
  const { chargingSettings, onSuccess, onError } = action.payload;
  if (demoStore.getState().isDemoMode) return yield* updateDemoChargingSettings(action);
  const carId = yield* select(getSelectedCarById);
  try {
    if (!carId) throw new Error('updateChargingSettings: Car ID is undefined');
    const response = yield* call(patchChargingSettings, carId, chargingSettings);
    const settings = bodyOf(response, translate('errorMessage.updateChargingSettings'));
    yield* storeForCar(carId, updateChargingSettingsSuccess({ settings }));
  } catch (error) {
    onError?.();
    throw error;
  }
  yield* put(statusByCarIdRequest({ carId }));
  onSuccess?.();
}

function* loadSettings({ payload: { carId } }: ReturnType<typeof getChargingSettingsRequest>) {
  if (!carId) throw new Error('getChargingSettings: Car ID is undefined');
  const response = yield* call(getChargingSettingsData, carId);
  const settings = bodyOf(response, translate('errorMessage.loadData'));
  yield* storeForCar(carId, getChargingSettingsSuccess({ settings }));
}

/** A price limit belongs to the tariff for which it was set. */
export function* resetPriceLimit() {
  const carId = yield* select(getSelectedCarById);
  if (!carId) return;
  yield* put(getChargingSettingsRequest({ carId }));
  const loaded = yield* take([getChargingSettingsSuccess.type, getChargingSettingsFailure.type]);
  if (getChargingSettingsSuccess.match(loaded)) {
    yield* put(updateChargingSettingsRequest({ chargingSettings: { price_threshold: null } }));
  } else {
    const message = translate('errorMessage.resetChargeOffPeak');
    yield* put(getChargingSettingsFailure({ error: { message } }));
  }
}

export function* getChargingSettingsSaga() {
  yield* latest(getChargingSettingsRequest, loadSettings, { failure: getChargingSettingsFailure });
}

export function* updateChargingSettingsSaga() {
  yield* latest(updateChargingSettingsRequest, updateSettings, {
    failure: updateChargingSettingsFailure,
  });
}
