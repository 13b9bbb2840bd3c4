import { call, put } from 'typed-redux-saga';
import { clearPriceLimitEnd, FLAT_TARIFF, getPriceLimitEnd } from '#/utils/devicePreferences';
import { bodyOf } from '#/utils/rest/errors';
import type { Failure } from '../createErrorAction';
import { loginSuccess } from '../oauth/slice';
import { tryAgain } from '../tryAgain';
import { firstProfileSelector } from '../userProfile/slice';
import type { UserProfile } from '../userProfile/types';
import { askForWrite, latest, leading, untilLoaded } from '../workers';
import { getChargingSettingsData, patchChargingSettings } from './requests';
import { writeSettings } from './sagas';
import { chargingSettingsStored, endPriceLimitFailure, endPriceLimitRequest } from './slice';

function* endPriceLimit({ payload: { carId } }: ReturnType<typeof endPriceLimitRequest>) {
  const settings = bodyOf(yield* call(patchChargingSettings, carId, { price_threshold: null }));
  yield* call(clearPriceLimitEnd, carId);
  yield* put(chargingSettingsStored({ carId, settings }));
}

/** Gives the last failure. */
export function* endPriceLimits(carIds: number[]) {
  let failure: Failure | undefined;
  for (const carId of carIds) {
    const request = endPriceLimitRequest({ carId });
    failure = (yield* askForWrite(request, endPriceLimitFailure)) ?? failure;
  }
  return failure;
}

function* isLastTariff(tariffId: string, carId: number, profile: Partial<UserProfile>) {
  if (tariffId !== FLAT_TARIFF) return tariffId === profile.tariff_data?.id;
  const { tariff } = bodyOf(yield* call(getChargingSettingsData, carId));
  return Boolean(tariff?.is_flat_rate);
}

/** With a flat tariff nobody sees a limit that has stayed, and the car may never charge again. */
function* endLimitsOfLastTariff() {
  const { cars } = yield* untilLoaded(({ carsById }) => carsById);
  const { profile } = yield* untilLoaded(firstProfileSelector);
  if (profile.id === undefined) return undefined;
  const due: number[] = [];
  for (const { id: carId } of cars ?? []) {
    const tariffId = yield* call(getPriceLimitEnd, carId);
    if (!tariffId) continue;
    if (yield* isLastTariff(tariffId, carId, profile)) due.push(carId);
    else yield* call(clearPriceLimitEnd, carId);
  }
  return yield* endPriceLimits(due);
}

function* endLimitsAgain() {
  const failure = yield* endLimitsOfLastTariff();
  if (failure) throw failure;
}

export function* priceLimitEndsSaga() {
  yield* writeSettings(endPriceLimitRequest, endPriceLimit, { failure: endPriceLimitFailure });
  yield* leading(endPriceLimitFailure, ({ payload }) => tryAgain(endLimitsAgain, payload.error));
  const atStart = function* () {
    yield* endLimitsOfLastTariff();
  };
  yield* latest(loginSuccess, atStart, { failure: endPriceLimitFailure });
}
