import { all, call, put, race, select, take } from 'typed-redux-saga';
import { type DateRange, getRangeLastMonth, getRangeThisMonth } from '#/i18n/dateRanges';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import { getUserTimezoneName } from '../userProfile/slice';
import { latest } from '../workers';
import {
  chargingSessionCheckFailure,
  chargingSessionCheckRequest,
  chargingSessionCheckReset,
  chargingSessionCheckSuccess,
  chargingSessionExportFailure,
  chargingSessionExportRequest,
  chargingSessionExportReset,
  chargingSessionExportSuccess,
} from './slice';

function* hasSessions(range?: DateRange) {
  const answer = yield* call(apiService.countChargingSessions, {
    from: range?.fromDate.toISOString(),
    to: range?.toDate.toISOString(),
  });
  return bodyOf(answer).charging_session_count > 0;
}

function* check() {
  if (!(yield* select(getSelectedCarById))) throw new KnownFailure('Missing car ID');
  const zone = yield* select(getUserTimezoneName);
  const [hasSessionsThisMonth, hasSessionsLastMonth, hasSessionsAllTime] = yield* all([
    call(hasSessions, getRangeThisMonth(zone)),
    call(hasSessions, getRangeLastMonth(zone)),
    call(hasSessions),
  ]);
  yield* put(
    chargingSessionCheckSuccess({ hasSessionsThisMonth, hasSessionsLastMonth, hasSessionsAllTime }),
  );
}

function* send({ payload }: ReturnType<typeof chargingSessionExportRequest>) {
  const { fromDate, toDate } = payload;
  const { status } = yield* call(apiService.exportChargingSessions, {
    from_date_time: fromDate,
    to_date_time: toDate,
  });
  if (status !== 200) throw new KnownFailure(`The export was answered with ${status}`);
  yield* put(chargingSessionExportSuccess());
}

/** Whoever has closed the sheet wants no answer any more: it would show when they open the next. */
export function* chargingSessionExportSaga() {
  yield* latest(
    chargingSessionCheckRequest,
    function* () {
      yield* race({ done: call(check), closed: take(chargingSessionCheckReset) });
    },
    { failure: chargingSessionCheckFailure },
  );
  yield* latest(
    chargingSessionExportRequest,
    function* (action) {
      yield* race({ done: call(send, action), closed: take(chargingSessionExportReset) });
    },
    { failure: chargingSessionExportFailure },
  );
}
