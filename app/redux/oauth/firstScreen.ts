import { all, call, put, select } from 'typed-redux-saga';
import { Analytics, getAppsFlyerAppId } from '#/analytics/Analytics';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { getOnboardingDone, isOnboardingOpen, setOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { KnownFailure } from '#/utils/rest/errors';
import { TokenService } from '#/utils/TokenService';
import { carsByIdFailure, carsByIdRequest, carsByIdSuccess } from '../carsById/slice';
import { askForAgreement, openHome } from '../config/home';
import {
  getAppConfigFailure,
  getAppConfigRequest,
  getAppConfigSuccess,
  getProgramDetailFailure,
  getProgramDetailRequest,
  getProgramDetailSuccess,
  userProgramDetailErrorSelector,
  userProgramDetailSelector,
  userProgramDomainSelector,
} from '../config/slice';
import { hasHadCar } from '../onboarding/hasHadCar';
import { startOnboarding } from '../onboarding/slice';
import type { RootState } from '../rootReducer';
import { findHome } from '../userProfile/requests';
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccess,
  patchUserProfileRequest,
  profileSelector,
  setUserProfileEmail,
  setUserProfileEmailFailure,
  userEmailSelector,
} from '../userProfile/slice';
import { ask } from '../workers';
import { loginSuccess, type oauthRefreshSuccess } from './slice';

type Success = ReturnType<typeof oauthRefreshSuccess>['payload'];

/** The account's e-mail, asked for once in a session. */
function* updateUserEmail() {
  const known = yield* select(userEmailSelector);
  if (known) return known;
  try {
    const email = yield* call(apiService.getEmailAddressForUser);
    if (!email) throw new KnownFailure(translate('errorMessage.noAccount'));
    yield* put(setUserProfileEmail({ email }));
    return email;
  } catch (error) {
    const message = translate('errorMessage.noAccount');
    yield* put(setUserProfileEmailFailure({ error: { message } }));
    throw error;
  }
}

function* storeEmail() {
  const tokens = TokenService.getInstance();
  yield* call([tokens, tokens.setEmail], yield* updateUserEmail());
}

const askForCars = () => ask(carsByIdRequest(), [carsByIdSuccess, carsByIdFailure]);

/** What every first screen needs to know. Only the e-mail's failure ends the start. */
function* askForUser() {
  yield* all([
    call(ask, getUserProfileRequest(), [getUserProfileSuccess, getUserProfileFailure]),
    call(ask, getProgramDetailRequest(), [getProgramDetailSuccess, getProgramDetailFailure]),
    call(ask, getAppConfigRequest(), [getAppConfigSuccess, getAppConfigFailure]),
    call(storeEmail),
  ]);
}

const ONBOARDED = 'onboarded' as const;

/** An onboarding goes on where it began. Without one here, the car was set up on another device. */
function* findOwnersStanding() {
  if (!(yield* call(isOnboardingOpen))) return ONBOARDED;
  // Without an answer the device's own notes say whether the address is done.
  const home = yield* call(() => findHome().catch(() => undefined));
  return { hasAddress: home?.isPlaced, hasCar: true };
}

/** Whoever has given up the car needs no onboarding: the dashboard can add another one. */
function* findCarlessStanding(isDoneHere: boolean) {
  const profile = yield* select(profileSelector);
  const program = yield* select(userProgramDetailSelector);
  if (hasHadCar(profile, Boolean(program))) return ONBOARDED;
  const home = yield* call(findHome);
  if (isDoneHere && home.isKnown) return ONBOARDED;
  return { hasAddress: home.isPlaced, hasCar: false };
}

/**
 * Where the user stands: past the onboarding, or with what a newcomer has already. The cars and the
 * profile go first, since the car's state waits for both.
 */
function* findStanding() {
  const { cars } = yield* all({ cars: call(askForCars), user: call(askForUser) });
  const isDoneHere = yield* call(getOnboardingDone);
  const hasProfile = yield* select((state: RootState) => state.userProfile.success);
  if (carsByIdSuccess.match(cars)) {
    if (cars.payload.cars.length > 0) return yield* findOwnersStanding();
    if (hasProfile) return yield* findCarlessStanding(isDoneHere);
  }
  // What couldn't be loaded says neither yes nor no.
  if (isDoneHere) return ONBOARDED;
  throw new KnownFailure(translate('errorMessage.loadData'));
}

/** The same at a start of whoever has finished it on this device: only the agreement is missing. */
function* gatherForStart() {
  yield* put(carsByIdRequest());
  yield* all([call(askForUser), call(askForAgreement)]);
  return ONBOARDED;
}

function* updateAnalytics(loginMethod: Success['loginMethod']) {
  const { user_id, appsflyer_device_id } = yield* select(profileSelector);
  const programDomain = yield* select(userProgramDomainSelector);
  if (user_id) Analytics.setUserId(user_id);
  if (programDomain) Analytics.setProgramDomain(programDomain);
  if (loginMethod) Analytics.logDriverLoggedIn(loginMethod);
  if (!appsflyer_device_id && Analytics.appsFlyerID) {
    const profile = {
      appsflyer_app: getAppsFlyerAppId(),
      appsflyer_device_id: Analytics.appsFlyerID,
    };
    yield* put(patchUserProfileRequest({ profile }));
  }
}

async function showProgramError() {
  const { ProgramConfigErrorModals } = await import('#/screens/programs/ProgramConfigErrorModals');
  ProgramConfigErrorModals.showMainErrorModal();
}

/** Loads what the app needs of the user, then opens the first screen. */
export function* handleRefreshSuccess({ payload }: ReturnType<typeof oauthRefreshSuccess>) {
  const { isAppStarting, loginMethod, nextScreenKey } = payload;
  const isKnownHere = isAppStarting && (yield* call(getOnboardingDone));
  const standing = isKnownHere ? yield* gatherForStart() : yield* findStanding();
  if (!isKnownHere && standing === ONBOARDED) yield* call(setOnboardingDone);
  if (yield* select(userProgramDetailErrorSelector)) yield* call(showProgramError);
  yield* updateAnalytics(loginMethod);
  if (standing !== ONBOARDED && !nextScreenKey) {
    yield* put(startOnboarding({ ...standing, loginMethod }));
    return;
  }
  if (nextScreenKey) push(nextScreenKey);
  else yield* openHome(isKnownHere ? { appJustStarted: true } : undefined);
  yield* put(loginSuccess());
}
