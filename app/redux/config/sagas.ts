import { call, put, select } from 'typed-redux-saga';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { getOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { isRequestError } from '#/utils/rest/client';
import { bodyOf, KnownFailure, latest, request } from '../workers';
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
  userProgramDetailSelector,
  userRequiresTierSelection,
} from './slice';

const noAnswer = () => translate('errorMessage.loadData');

/** The body of an answer; the server answers 404 where the user has none. */
function* load<Body>(ask: () => Promise<{ data: Body }>) {
  try {
    return bodyOf(yield* call(ask), noAnswer());
  } catch (error) {
    if (isRequestError(error) && error.response?.status === 404) return null;
    throw error;
  }
}

export const requestRemoteAppConfig = request(
  function* () {
    const config = yield* load(apiService.getRemoteAppConfig);
    yield* put(getAppConfigSuccess({ data: config ?? { tab_config: [] } }));
  },
  { failure: getAppConfigFailure },
);

export const requestUserProgramDetail = request(
  function* () {
    const detail = yield* load(apiService.getUserProgramDetail);
    const known = yield* select(userProgramDetailSelector);
    // A detail without an id tells nothing new.
    yield* put(getProgramDetailSuccess({ data: detail && !detail.id ? known : detail }));
  },
  { failure: getProgramDetailFailure },
);

/** An error of the caller's own doesn't undo what the server has done. */
function tell(callback: () => void) {
  try {
    callback();
  } catch (error) {
    logError(error);
  }
}

type Callbacks = { onSuccess: () => void; onError: () => void };

/** Runs a change and tells the caller how it ended. */
function* report(change: () => Generator, { onSuccess, onError }: Callbacks) {
  try {
    yield* change() as Generator<any>;
  } catch (error) {
    tell(onError);
    throw error;
  }
  tell(onSuccess);
}

function* joinProgramTier({ payload }: ReturnType<typeof postJoinProgramTierRequest>) {
  yield* report(function* () {
    const data = bodyOf(yield* call(apiService.joinProgramTier, payload.id), noAnswer());
    if (!data.id) throw new KnownFailure(noAnswer());
    yield* put(postJoinProgramTierSuccess({ data }));
  }, payload);
}

function* leaveProgram({ payload }: ReturnType<typeof leaveProgramRequest>) {
  yield* report(function* () {
    bodyOf(yield* call(apiService.leaveProgram), noAnswer());
    yield* put(leaveProgramSuccess());
  }, payload);
}

function* signAgreement({ payload }: ReturnType<typeof putAgreeToParticipationAgreementRequest>) {
  yield* report(function* () {
    const answer = yield* call(apiService.agreeParticipationAgreement, payload.id);
    const data = bodyOf(answer, noAnswer());
    yield* put(getLatestParticipationAgreementSuccess({ data }));
  }, payload);
}

/** An agreement that isn't signed is put before the user where the caller asks for it. */
function* loadAgreement({ payload }: ReturnType<typeof getLatestParticipationAgreementRequest>) {
  const data = yield* load(apiService.getLatestParticipationAgreement);
  yield* put(getLatestParticipationAgreementSuccess({ data }));
  if (payload.handlesUnsignedAgreement && data && !data.user_has_agreed) {
    push(AppStackRouteNames.ProgramParticipationAgreement, { forcingSignature: true });
  }
}

function* checkAgreementUpdate() {
  const isDone = yield* call(getOnboardingDone);
  if (!isDone || (yield* select(userRequiresTierSelection))) return;
  yield* put(getLatestParticipationAgreementRequest({ handlesUnsignedAgreement: true }));
}

export function* configSaga() {
  yield* latest(getAppConfigRequest, requestRemoteAppConfig);
  yield* latest(getProgramDetailRequest, requestUserProgramDetail);
  yield* latest(postJoinProgramTierRequest, joinProgramTier, {
    failure: postJoinProgramTierFailure,
  });
  yield* latest(leaveProgramRequest, leaveProgram, { failure: leaveProgramFailure });
  yield* latest(getLatestParticipationAgreementRequest, loadAgreement, {
    failure: getLatestParticipationAgreementFailure,
  });
  yield* latest(putAgreeToParticipationAgreementRequest, signAgreement, {
    failure: putAgreeToParticipationAgreementFailure,
  });
  yield* latest(getCheckParticipationAgreementUpdateRequest, checkAgreementUpdate);
}
