import { all, call, delay, put } from 'typed-redux-saga';
import { LOOK_PAUSE, LOOKS } from '#/config/constants';
import { clearPriceLimitEnd, FLAT_TARIFF, getPriceLimitEnd } from '#/utils/devicePreferences';
import { bodyOf } from '#/utils/rest/errors';
import type { Car } from '../carsById/types';
import type { Failure } from '../createErrorAction';
import { loginSuccess } from '../oauth/slice';
import { tryAgain } from '../tryAgain';
import { getUserProfileData } from '../userProfile/requests';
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

function* isCurrentTariff(tariffId: string, carId: number) {
  if (tariffId === FLAT_TARIFF) {
    const { tariff } = bodyOf(yield* call(getChargingSettingsData, carId));
    return Boolean(tariff?.is_flat_rate);
  }
  return bodyOf(yield* call(getUserProfileData)).tariff_data?.id === tariffId;
}

/**
 * Whether the car has the tariff with which its limit ends. The server may still be at work on it
 * when the app starts again, so a second look decides.
 */
function* isLimitOver({ id: carId }: Car) {
  for (const pause of [0, LOOKS * LOOK_PAUSE]) {
    if (pause) yield* delay(pause);
    const tariffId = yield* call(getPriceLimitEnd, carId);
    if (!tariffId) return false;
    if (yield* isCurrentTariff(tariffId, carId)) return true;
  }
  yield* call(clearPriceLimitEnd, carId);
  return false;
}

/** With a flat tariff nobody sees a limit that has stayed, and the car may never charge again. */
function* endLimitsOfLastTariff() {
  const cars = (yield* untilLoaded(({ carsById }) => carsById)).cars ?? [];
  const areOver = yield* all(cars.map((car) => call(isLimitOver, car)));
  return yield* endPriceLimits(cars.filter((_, index) => areOver[index]).map(({ id }) => id));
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
