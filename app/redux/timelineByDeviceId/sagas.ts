import { call, put, select } from 'typed-redux-saga';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import { latest } from '../workers';
import { sessionSummaryFailure, sessionSummaryRequest, sessionSummarySuccess } from './slice';

function* getSessionSummary({ payload }: ReturnType<typeof sessionSummaryRequest>) {
  const { sessionId } = payload;
  const carId = yield* select(getSelectedCarById);
  const message = `Error getting session summary data. Session ID: ${sessionId}`;
  if (!carId || !sessionId) throw new KnownFailure(`${message} Car ID:${carId ?? ''} `);
  const sessionSummary = bodyOf(
    yield* call(apiService.getSessionSummary, carId, sessionId),
    message,
  );
  yield* put(sessionSummarySuccess({ sessionSummary }));
}

export function* sessionSummarySaga() {
  yield* latest(sessionSummaryRequest, getSessionSummary, { failure: sessionSummaryFailure });
}
