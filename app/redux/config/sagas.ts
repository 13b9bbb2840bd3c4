import type { AxiosResponse } from 'axios';
import { call, put, select, take } from 'typed-redux-saga';
import { translate } from '#/i18n/translator';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { getOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { isNotFound } from '#/utils/rest/client';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import type { ErrorActionCreator } from '../createErrorAction';
import { createWriter, endRequest, latest, request } from '../workers';
import {
  getAppConfigFailure,
  getAppConfigRequest,
  getAppConfigSuccess,
  getCheckParticipationAgreementUpdateRequest,
  getLatestParticipationAgreementFailure,
  getLatestParticipationAgreementRequest,
  getLatestParticipationAgreementSuccess,
  getProgramDetailFailure,
  getProgramDetailRequest,
  getProgramDetailSuccess,
  leaveProgramFailure,
  leaveProgramRequest,
  leaveProgramSuccess,
  postJoinProgramTierFailure,
  postJoinProgramTierRequest,
  postJoinProgramTierSuccess,
  putAgreeToParticipationAgreementFailure,
  putAgreeToParticipationAgreementRequest,
  putAgreeToParticipationAgreementSuccess,
  userProgramDetailSelector,
  userRequiresTierSelection,
} from './slice';

const write = createWriter();

const noAnswer = () => translate('errorMessage.loadData');

/** The answer to a GET; null for a 404, which says that the user has none. */
function* ask<Body>(question: () => Promise<AxiosResponse<Body>>) {
  try {
    return yield* call(question);
  } catch (error) {
    if (isNotFound(error)) return null;
    throw error;
  }
}

/** The answer's body. */
function* load<Body>(question: () => Promise<AxiosResponse<Body>>) {
  const answer = yield* ask(question);
  return answer && bodyOf(answer, noAnswer());
}

export const requestRemoteAppConfig = request(
  function* () {
    const answer = yield* ask(apiService.getRemoteAppConfig);
    if (!answer) {
      yield* put(getAppConfigSuccess({ data: { tab_config: [] } }));
    } else if (answer.status === 200 && answer.data) {
      yield* put(getAppConfigSuccess({ data: answer.data }));
    } else {
      const { data, status } = answer;
      yield* put(getAppConfigFailure({ error: { response: { data, status } } }));
    }
  },
  { failure: getAppConfigFailure },
);

const hasId = ({ id }: { id?: number }) => id !== undefined && id !== null;

export const requestUserProgramDetail = request(
  function* () {
    const detail = yield* load(apiService.getUserProgramDetail);
    const known = yield* select(userProgramDetailSelector);
    // A detail without an id tells nothing new.
    const data = detail && !hasId(detail) ? (known ?? null) : detail;
    yield* put(getProgramDetailSuccess({ data }));
  },
  {
    failure: getProgramDetailFailure,
    overtakenBy: [postJoinProgramTierSuccess, leaveProgramSuccess],
  },
);

/** An error of the caller's own doesn't undo what the server has done. */
function tell(callback: () => void) {
  try {
    callback();
  } catch (error) {
    logError(error);
  }
}

type Change = { payload: { onSuccess: () => void; onError: (failure: unknown) => void } };

/** Tells the caller how the change has ended, once the store knows it. */
const reported = <A extends Change>(
  change: (action: A) => Generator<any, void, any>,
  failure: ErrorActionCreator,
) =>
  function* (action: A) {
    try {
      yield* change(action);
    } catch (error) {
      yield* endRequest(error, failure);
      tell(() => action.payload.onError(error));
      return;
    }
    tell(action.payload.onSuccess);
  };

function* joinProgramTier({ payload }: ReturnType<typeof postJoinProgramTierRequest>) {
  const data = bodyOf(yield* call(apiService.joinProgramTier, payload.id), noAnswer());
  if (!hasId(data)) throw new KnownFailure(noAnswer());
  yield* put(postJoinProgramTierSuccess({ data }));
}

function* leaveProgram() {
  bodyOf(yield* call(apiService.leaveProgram), noAnswer());
  yield* put(leaveProgramSuccess());
}

function* signAgreement({ payload }: ReturnType<typeof putAgreeToParticipationAgreementRequest>) {
  const answer = yield* call(apiService.agreeParticipationAgreement, payload.id);
  yield* put(putAgreeToParticipationAgreementSuccess({ data: bodyOf(answer, noAnswer()) }));
}

/** An agreement that isn't signed is put before the user where the caller asks for it. */
function* loadAgreement({ payload }: ReturnType<typeof getLatestParticipationAgreementRequest>) {
  const data = yield* load(apiService.getLatestParticipationAgreement);
  yield* put(getLatestParticipationAgreementSuccess({ data }));
  if (payload.handlesUnsignedAgreement && data && !data.user_has_agreed) {
    navigate(AppStackRouteNames.ProgramParticipationAgreement, { forcingSignature: true });
  }
}

/**
 * Loads the agreement and tells whether it has taken over, as one does that isn't signed. Who must
 * choose a tier does that first.
 */
export function* hasAgreementOpened() {
  const handlesUnsignedAgreement = !(yield* select(userRequiresTierSelection));
  yield* put(getLatestParticipationAgreementRequest({ handlesUnsignedAgreement }));
  const answer = yield* take([
    getLatestParticipationAgreementSuccess.type,
    getLatestParticipationAgreementFailure.type,
  ]);
  if (!getLatestParticipationAgreementSuccess.match(answer)) return false;
  const agreement = answer.payload.data;
  return handlesUnsignedAgreement && agreement !== null && !agreement.user_has_agreed;
}

function* checkAgreementUpdate() {
  const isDone = yield* call(getOnboardingDone);
  if (!isDone || (yield* select(userRequiresTierSelection))) return;
  yield* put(getLatestParticipationAgreementRequest({ handlesUnsignedAgreement: true }));
}

export function* configSaga() {
  yield* latest(getAppConfigRequest, requestRemoteAppConfig);
  yield* latest(getProgramDetailRequest, requestUserProgramDetail);
  yield* write(postJoinProgramTierRequest, reported(joinProgramTier, postJoinProgramTierFailure));
  yield* write(leaveProgramRequest, reported(leaveProgram, leaveProgramFailure));
  yield* latest(getLatestParticipationAgreementRequest, loadAgreement, {
    failure: getLatestParticipationAgreementFailure,
    overtakenBy: [putAgreeToParticipationAgreementSuccess],
  });
  yield* write(
    putAgreeToParticipationAgreementRequest,
    reported(signAgreement, putAgreeToParticipationAgreementFailure),
  );
  yield* latest(getCheckParticipationAgreementUpdateRequest, checkAgreementUpdate);
}
