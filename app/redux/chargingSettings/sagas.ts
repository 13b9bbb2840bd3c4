import { all, call, put, retry, select } from 'typed-redux-saga';
import { RETRY_PAUSE } from '#/config/constants';
import { getDemoChargingSettings } from '#/demo/chargingSettings';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { clearSmartChargingDue } from '#/utils/devicePreferences';
import { handleMutationSuccess } from '#/utils/queries';
import { bodyOf, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { carsByIdSelector, getSelectedCarById } from '../carsById/slice';
import type { RootState } from '../rootReducer';
import { isReplaced } from '../saving';
import { setReadyByTimeDemoMode, statusByCarIdRequest } from '../statusByCarId/slice';
import { getUserProfileData } from '../userProfile/requests';
import { isSteeringHiddenSelector } from '../userProfile/slice';
import { type Asked, createWriter, endRequest, every, latest, untilLoaded } from '../workers';
import {
  chargeSettingsKeys,
  getKnownSettings,
  loadChargingSettings,
  patchChargingSettings,
} from './requests';
import {
  chargingSettingsStored,
  endPriceLimitsFailure,
  endPriceLimitsRequest,
  getChargingSettingsFailure,
  getChargingSettingsRequest,
  getChargingSettingsSuccess,
  readPriceThreshold,
  updateChargingSettingsFailure,
  updateChargingSettingsRequest,
  updateChargingSettingsSuccess,
} from './slice';
import type { ChargingSettings } from './types';

/** For everything that changes a car's settings. */
const writeSettings = createWriter();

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

function* shareSettings({ payload }: ReturnType<typeof chargingSettingsStored>) {
  const { carId, settings } = payload;
  // The user may have changed to another car meanwhile, which is loading or has loaded its own.
  const isCurrent = (yield* select(getSelectedCarById)) === carId;
  // The cache goes first: a load that this has overtaken ends with these settings.
  if (settings || !isCurrent) handleMutationSuccess(chargeSettingsKeys.detail(carId), settings);
  if (!isCurrent) return;
  if (settings) yield* put(updateChargingSettingsSuccess({ settings }));
  else yield* put(getChargingSettingsRequest({ carId }));
  // The car may charge differently now: a full one goes on with a higher limit.
  yield* put(statusByCarIdRequest({ carId }));
}

function* updateSettings(action: Update, { state }: Asked) {
  const { chargingSettings, onSuccess, onError } = action.payload;
  if (demoStore.getState().isDemoMode) return yield* updateDemoChargingSettings(action);
  const carId = getSelectedCarById(state);
  try {
    if (!carId) throw new KnownFailure(translate('errorMessage.noCarData'));
    // The choice is the user's own from now on, also when the answer never comes.
    if (chargingSettings.dynamic_charging_enabled === false) yield* call(clearSmartChargingDue);
    const response = yield* call(patchChargingSettings, carId, chargingSettings);
    const settings = bodyOf(response, translate('errorMessage.updateChargingSettings'));
    if (chargingSettings.dynamic_charging_enabled) yield* call(clearSmartChargingDue);
    yield* put(chargingSettingsStored({ carId, settings }));
  } catch (error) {
    yield* endRequest(error, updateChargingSettingsFailure);
    // Without an answer nobody knows whether it was saved.
    if (carId && isUnanswered(error)) yield* put(chargingSettingsStored({ carId }));
    onError?.(error);
    return;
  }
  if (!(yield* select(isReplaced(updateChargingSettingsRequest)))) onSuccess?.();
}

function* endPriceLimit(carId: number) {
  const end = () => patchChargingSettings(carId, { price_threshold: null });
  try {
    const settings = bodyOf(yield* retry(2, RETRY_PAUSE, end));
    yield* put(chargingSettingsStored({ carId, settings }));
    return undefined;
  } catch (error) {
    return error;
  }
}

/** One write for all cars: a limit that the user sets meanwhile waits behind it, and stays. */
function* endPriceLimits({ payload: { carIds } }: ReturnType<typeof endPriceLimitsRequest>) {
  const failures = yield* all(carIds.map((carId) => call(endPriceLimit, carId)));
  const failure = failures.find(Boolean);
  if (failure) throw failure;
}

/** With two rates the server may keep a limit of its own for the cheap hours. */
const isLimitHidden = (settings: ChargingSettings | undefined, isDualRate?: boolean) =>
  readPriceThreshold(settings?.price_threshold) !== null &&
  (settings?.tariff?.is_flat_rate || (isDualRate && !settings?.only_charge_off_peak));

/**
 * Ends the limits that no screen shows: a car with one may never charge again. Loads are judged, never
 * the answer to a change: else a server that refuses is asked forever.
 */
function* endHiddenLimits({ payload }: ReturnType<typeof getChargingSettingsSuccess>) {
  const { profile } = yield* untilLoaded((state) => state.userProfile);
  if (!profile.id || (yield* select(isSteeringHiddenSelector))) return;
  const isFlat = payload.settings.tariff?.is_flat_rate;
  if (!isFlat && !profile.is_dual_rate) return;
  const cars = (yield* untilLoaded(carsByIdSelector)).cars ?? [];
  const settings = yield* call(() => Promise.all(cars.map(({ id }) => getKnownSettings(id))));
  const carIds = cars
    .filter((_, index) => isLimitHidden(settings[index], profile.is_dual_rate))
    .map(({ id }) => id);
  if (carIds.length === 0) return;
  // Another phone may have changed the tariff since.
  if (!isFlat && !bodyOf(yield* call(getUserProfileData)).is_dual_rate) return;
  yield* put(endPriceLimitsRequest({ carIds }));
}

/** Choosing another car loads its settings, which cancels this: no car gets another's. */
function* loadSettings({ payload: { carId } }: ReturnType<typeof getChargingSettingsRequest>) {
  if (!carId) throw new Error('getChargingSettings: Car ID is undefined');
  yield* put(getChargingSettingsSuccess({ settings: yield* call(loadChargingSettings, carId) }));
}

export function* getChargingSettingsSaga() {
  yield* latest(getChargingSettingsRequest, loadSettings, {
    failure: getChargingSettingsFailure,
    triesAgain: true,
  });
  yield* latest(getChargingSettingsSuccess, endHiddenLimits);
}

export function* updateChargingSettingsSaga() {
  yield* every(chargingSettingsStored, shareSettings);
  yield* writeSettings(updateChargingSettingsRequest, updateSettings, {
    getChanges: ({ payload }) => payload.chargingSettings,
  });
  yield* writeSettings(endPriceLimitsRequest, endPriceLimits, { failure: endPriceLimitsFailure });
}
