import { call, put, select } from 'typed-redux-saga';
import { getDemoChargingSettings } from '#/demo/chargingSettings';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import {
  clearPriceLimitEnd,
  clearSmartChargingDue,
  FLAT_TARIFF,
  setPriceLimitEnd,
} from '#/utils/devicePreferences';
import { handleMutationSuccess } from '#/utils/queries';
import { bodyOf, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import type { RootState } from '../rootReducer';
import { isReplaced } from '../saving';
import { setReadyByTimeDemoMode, statusByCarIdRequest } from '../statusByCarId/slice';
import { type Asked, createWriter, endRequest, every, latest } from '../workers';
import { chargeSettingsKeys, loadChargingSettings, patchChargingSettings } from './requests';
import {
  chargingSettingsStored,
  endPriceLimitRequest,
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
export const writeSettings = createWriter();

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

const omitLimit = ({
  price_threshold: _,
  ...others
}: Partial<ChargingSettings>): Partial<ChargingSettings> => others;

/**
 * The off-peak switch brings a price limit of its own, or takes it away. A limit that has been set on
 * another phone meanwhile stays: nobody here has seen it.
 */
function* withoutUnseenLimit(carId: number, changes: Partial<ChargingSettings>) {
  if (!('only_charge_off_peak' in changes && 'price_threshold' in changes)) return changes;
  const seen = yield* select((state: RootState) => state.chargingSettings.settings);
  const now = yield* call(loadChargingSettings, carId);
  const isSeen =
    readPriceThreshold(seen?.price_threshold) === readPriceThreshold(now.price_threshold);
  return isSeen ? changes : omitLimit(changes);
}

/**
 * Ends a limit that came with a flat tariff, which another phone has chosen meanwhile: nobody would
 * see it, and the car might never charge again.
 */
function* refuseHiddenLimit(carId: number, { price_threshold, tariff }: ChargingSettings) {
  if (!tariff?.is_flat_rate || readPriceThreshold(price_threshold) === null) return;
  yield* put(endPriceLimitRequest({ carId }));
  throw new KnownFailure(translate('errorMessage.updateChargingSettings'));
}

function* updateSettings(action: Update, { state }: Asked) {
  const { onSuccess, onError } = action.payload;
  if (demoStore.getState().isDemoMode) return yield* updateDemoChargingSettings(action);
  const carId = getSelectedCarById(state);
  try {
    if (!carId) throw new KnownFailure(translate('errorMessage.noCarData'));
    const chargingSettings = yield* withoutUnseenLimit(carId, action.payload.chargingSettings);
    // The choice is the user's own from now on, also when the answer never comes.
    if (chargingSettings.dynamic_charging_enabled === false) yield* call(clearSmartChargingDue);
    // Noted first: the answer, or the end of a limit that is hidden, may never come.
    if (chargingSettings.price_threshold) yield* call(setPriceLimitEnd, carId, FLAT_TARIFF);
    const response = yield* call(patchChargingSettings, carId, chargingSettings);
    const settings = bodyOf(response, translate('errorMessage.updateChargingSettings'));
    if (chargingSettings.dynamic_charging_enabled) yield* call(clearSmartChargingDue);
    yield* put(chargingSettingsStored({ carId, settings }));
    if (chargingSettings.price_threshold) yield* refuseHiddenLimit(carId, settings);
    if ('price_threshold' in chargingSettings) yield* call(clearPriceLimitEnd, carId);
  } catch (error) {
    yield* endRequest(error, updateChargingSettingsFailure);
    // Without an answer nobody knows whether it was saved.
    if (carId && isUnanswered(error)) yield* put(chargingSettingsStored({ carId }));
    onError?.(error);
    return;
  }
  if (!(yield* select(isReplaced(updateChargingSettingsRequest)))) onSuccess?.();
}

/** Choosing another car loads its settings, which cancels this: no car gets another's. */
function* loadSettings({ payload: { carId } }: ReturnType<typeof getChargingSettingsRequest>) {
  if (!carId) throw new Error('getChargingSettings: Car ID is undefined');
  yield* put(getChargingSettingsSuccess({ settings: yield* call(loadChargingSettings, carId) }));
}

export function* getChargingSettingsSaga() {
  yield* latest(getChargingSettingsRequest, loadSettings, { failure: getChargingSettingsFailure });
}

export function* updateChargingSettingsSaga() {
  yield* every(chargingSettingsStored, shareSettings);
  yield* writeSettings(updateChargingSettingsRequest, updateSettings, {
    getChanges: ({ payload }) => payload.chargingSettings,
  });
}
