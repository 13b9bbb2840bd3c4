import type { AxiosResponse } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { translate } from '#/i18n/translator';
import { isOpen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { getOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { isNotFound } from '#/utils/rest/client';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import type { ErrorActionCreator } from '../createErrorAction';
import { createWriter, endRequest, latest } from '../workers';
import { getHome, openHome } from './home';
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

function* loadAppConfig() {
  const answer = yield* ask(apiService.getRemoteAppConfig);
  if (!answer) {
    yield* put(getAppConfigSuccess({ data: { tab_config: [] } }));
  } else if (answer.status === 200 && answer.data) {
    yield* put(getAppConfigSuccess({ data: answer.data }));
  } else {
    const { data, status } = answer;
    yield* put(getAppConfigFailure({ error: { response: { data, status } } }));
  }
}

/** Who is in the app already is stopped there, whoever is on the way into it by `openHome`. */
const isInApp = () => isOpen(AppStackRouteNames.TabStack);

const hasId = ({ id }: { id?: number }) => id !== undefined && id !== null;

function* loadProgramDetail() {
  const detail = yield* load(apiService.getUserProgramDetail);
  const known = yield* select(userProgramDetailSelector);
  // A detail without an id tells nothing new.
  const data = detail && !hasId(detail) ? (known ?? null) : detail;
  yield* put(getProgramDetailSuccess({ data }));
  // One that couldn't be loaded at the start may ask for more than was known then.
  if (known === undefined && isInApp() && !isOpen(yield* select(getHome))) yield* openHome();
}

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

/** Who has no program any more has left it: by an earlier attempt whose answer was lost. */
function* leaveProgram() {
  yield* load(apiService.leaveProgram);
  yield* put(leaveProgramSuccess());
}

function* signAgreement({ payload }: ReturnType<typeof putAgreeToParticipationAgreementRequest>) {
  const answer = yield* call(apiService.agreeParticipationAgreement, payload.id);
  yield* put(putAgreeToParticipationAgreementSuccess({ data: bodyOf(answer, noAnswer()) }));
}

function* loadAgreement() {
  const data = yield* load(apiService.getLatestParticipationAgreement);
  yield* put(getLatestParticipationAgreementSuccess({ data }));
}

function* openUnsignedAgreement() {
  const isUnsigned = (yield* select(getHome)) === AppStackRouteNames.ProgramParticipationAgreement;
  if (isUnsigned && isInApp()) yield* openHome();
}

function* checkAgreementUpdate() {
  if (isInApp() && (yield* call(getOnboardingDone))) {
    yield* put(getLatestParticipationAgreementRequest());
  }
}

export function* configSaga() {
  yield* latest(getAppConfigRequest, loadAppConfig, { failure: getAppConfigFailure });
  yield* latest(getProgramDetailRequest, loadProgramDetail, {
    failure: getProgramDetailFailure,
    overtakenBy: [postJoinProgramTierSuccess, leaveProgramSuccess],
    triesAgain: true,
  });
  yield* write(postJoinProgramTierRequest, reported(joinProgramTier, postJoinProgramTierFailure));
  yield* write(leaveProgramRequest, reported(leaveProgram, leaveProgramFailure));
  yield* latest(getLatestParticipationAgreementRequest, loadAgreement, {
    failure: getLatestParticipationAgreementFailure,
    overtakenBy: [putAgreeToParticipationAgreementSuccess],
    triesAgain: true,
  });
  yield* latest(getLatestParticipationAgreementSuccess, openUnsignedAgreement);
  yield* write(
    putAgreeToParticipationAgreementRequest,
    reported(signAgreement, putAgreeToParticipationAgreementFailure),
  );
  yield* latest(getCheckParticipationAgreementUpdateRequest, checkAgreementUpdate);
}
