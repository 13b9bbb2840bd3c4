import { call, put, select, take } from 'typed-redux-saga';
import { getDemoChargingSettings } from '#/demo/chargingSettings';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { clearSmartChargingDue } from '#/utils/devicePreferences';
import { handleMutationSuccess } from '#/utils/queries';
import { bodyOf, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import type { RootState } from '../rootReducer';
import { endOf, isReplaced } from '../saving';
import { setReadyByTimeDemoMode, statusByCarIdRequest } from '../statusByCarId/slice';
import { type Asked, createWriter, endRequest, every, latest } from '../workers';
import { chargeSettingsKeys, loadChargingSettings, patchChargingSettings } from './requests';
import {
  chargingSettingsStored,
  getChargingSettingsFailure,
  getChargingSettingsRequest,
  getChargingSettingsSuccess,
  updateChargingSettingsFailure,
  updateChargingSettingsRequest,
  updateChargingSettingsSuccess,
} from './slice';

const write = createWriter();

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
    const response = yield* call(patchChargingSettings, carId, chargingSettings);
    const settings = bodyOf(response, translate('errorMessage.updateChargingSettings'));
    // From now on the choice is the user's own.
    if ('dynamic_charging_enabled' in chargingSettings) clearSmartChargingDue();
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

/** Choosing another car loads its settings, which cancels this: no car gets another's. */
function* loadSettings({ payload: { carId } }: ReturnType<typeof getChargingSettingsRequest>) {
  if (!carId) throw new Error('getChargingSettings: Car ID is undefined');
  yield* put(getChargingSettingsSuccess({ settings: yield* call(loadChargingSettings, carId) }));
}

/** A price limit belongs to the tariff for which it was set. */
export function* resetPriceLimit() {
  const carId = yield* select(getSelectedCarById);
  if (!carId) return;
  yield* put(getChargingSettingsRequest({ carId }));
  const loaded = yield* take([getChargingSettingsSuccess.type, getChargingSettingsFailure.type]);
  let isRefused = getChargingSettingsFailure.match(loaded);
  if (!isRefused) {
    yield* put(updateChargingSettingsRequest({ chargingSettings: { price_threshold: null } }));
    const ended = yield* take([
      updateChargingSettingsSuccess.type,
      updateChargingSettingsFailure.type,
      // The store hears of no success for a car that is no longer the current one.
      endOf(updateChargingSettingsRequest),
    ]);
    isRefused = updateChargingSettingsFailure.match(ended) && !isUnanswered(ended.payload.error);
  }
  if (!isRefused) return;
  const message = translate('errorMessage.resetChargeOffPeak');
  yield* put(getChargingSettingsFailure({ error: { message } }));
}

export function* getChargingSettingsSaga() {
  yield* latest(getChargingSettingsRequest, loadSettings, { failure: getChargingSettingsFailure });
}

export function* updateChargingSettingsSaga() {
  yield* every(chargingSettingsStored, shareSettings);
  yield* write(updateChargingSettingsRequest, updateSettings, {
    getChanges: ({ payload }) => payload.chargingSettings,
  });
}
