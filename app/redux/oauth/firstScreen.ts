import { all, call, put, select } from 'typed-redux-saga';
import { Analytics, getAppsFlyerAppId } from '#/analytics/Analytics';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { getOnboardingDone } from '#/utils/devicePreferences';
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
  userProgramDomainSelector,
} from '../config/slice';
import { startOnboarding } from '../onboarding/slice';
import { isOnboardingDone } from '../onboarding/steps';
import { getChargingLocations, getUserAddress, isHomePlaced } from '../userProfile/requests';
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

/** Asks now. What it gives has the answer, or the failure, for whoever turns out to need it. */
function begin<Answer>(question: () => Promise<Answer>) {
  const answer = question();
  answer.catch(() => {});
  return () => answer;
}

const askForHome = () => ({
  getAddress: begin(getUserAddress),
  getLocations: begin(getChargingLocations),
});

/**
 * What a newcomer has already, or nothing for whoever has finished the onboarding. All is asked for
 * at once: on a phone's network the answers take long one after the other, and side by side no
 * longer than one. The cars and the profile go first, since the car's state waits for both.
 */
function* findNewcomer() {
  const { cars, home } = yield* all({
    cars: call(askForCars),
    user: call(askForUser),
    home: call(askForHome),
  });
  const success = carsByIdSuccess.match(cars);
  const hasCar = success && cars.payload.cars.length > 0;
  const address = yield* call(home.getAddress);
  // The older editions know only where the charger stands.
  const isPlaceEnough = success && !hasCar && !APP_CONFIG.SHOW_NEW_ADDRESS_CAPTURE;
  const hasHome =
    Boolean(address) || (isPlaceEnough && (yield* call(isHomePlaced, address, home.getLocations)));
  // A list that couldn't be loaded says neither yes nor no.
  const isDone = success
    ? yield* call(isOnboardingDone, hasCar, hasHome)
    : yield* call(getOnboardingDone);
  if (isDone) return undefined;
  if (!success) throw new KnownFailure(translate('errorMessage.loadData'));
  // Without a position the step of the home address isn't over.
  return { hasAddress: yield* call(isHomePlaced, address, home.getLocations), hasCar };
}

/** The same at a start of whoever has finished it on this device: only the agreement is missing. */
function* gatherForStart() {
  yield* put(carsByIdRequest());
  yield* all([call(askForUser), call(askForAgreement)]);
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
  const isOnboarded = isAppStarting && (yield* call(getOnboardingDone));
  const newcomer = isOnboarded ? yield* gatherForStart() : yield* findNewcomer();
  if (yield* select(userProgramDetailErrorSelector)) yield* call(showProgramError);
  yield* updateAnalytics(loginMethod);
  if (newcomer && !nextScreenKey) {
    yield* put(startOnboarding({ ...newcomer, loginMethod }));
    return;
  }
  if (nextScreenKey) push(nextScreenKey);
  else yield* openHome(isOnboarded ? { appJustStarted: true } : undefined);
  yield* put(loginSuccess());
}
