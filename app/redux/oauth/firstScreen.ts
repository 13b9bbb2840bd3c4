import { call, put, select } from 'typed-redux-saga';
import { Analytics, getAppsFlyerAppId } from '#/analytics/Analytics';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { navigate, push } from '#/navigation/navigationService';
import { openProgramTierSelectionWelcomeScreen } from '#/navigation/programs';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { getOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { KnownFailure } from '#/utils/rest/errors';
import { tariffStore } from '#/utils/stores/tariffStore';
import { TokenService } from '#/utils/TokenService';
import { carsByIdRequest } from '../carsById/slice';
import { openUnsignedAgreement } from '../config/sagas';
import {
  getAppConfigRequest,
  getLatestParticipationAgreementRequest,
  getProgramDetailRequest,
  userProgramDetailErrorSelector,
  userProgramDomainSelector,
  userRequiresTierSelection,
} from '../config/slice';
import { startOnboarding } from '../onboarding/slice';
import { isOnboardingDone } from '../onboarding/steps';
import { getChargingLocations, getUserAddress, isHomePlaced } from '../userProfile/requests';
import {
  firstProfileSelector,
  getUserProfileRequest,
  patchUserProfileRequest,
  profileSelector,
  setUserProfileEmail,
  setUserProfileEmailFailure,
  userEmailSelector,
} from '../userProfile/slice';
import { untilLoaded } from '../workers';
import { loginSuccess, oauthRefreshFailure, type oauthRefreshSuccess } from './slice';
import { showSignInFailure, showStartFailure } from './startFailure';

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

/** Asks now. What it gives has the answer, or the failure, for whoever turns out to need it. */
function ask<Answer>(question: () => Promise<Answer>) {
  const answer = question();
  answer.catch(() => {});
  return () => answer;
}

const HOME = { getAddress: getUserAddress, getLocations: getChargingLocations };

/**
 * Asks at once for all that may decide about the first screen: on a phone's network the answers
 * take long one after the other, and side by side no longer than one. The cars and the profile go
 * first, since the car's state waits for both.
 */
function* askForAll(isAppStarting?: boolean) {
  yield* put(carsByIdRequest());
  yield* put(getUserProfileRequest());
  yield* put(getProgramDetailRequest());
  yield* put(getAppConfigRequest());
  if (isAppStarting) {
    yield* put(getLatestParticipationAgreementRequest({ handlesUnsignedAgreement: false }));
    // The home matters only to those who may not have finished the onboarding.
    if (yield* call(getOnboardingDone)) return HOME;
  }
  return { getAddress: ask(getUserAddress), getLocations: ask(getChargingLocations) };
}

function* openDashboard(isAppStarting?: boolean) {
  if (yield* select(userRequiresTierSelection)) {
    yield* call(openProgramTierSelectionWelcomeScreen);
  } else if (isAppStarting) {
    const params = { appJustStarted: true };
    push(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard, params });
  } else {
    tariffStore.getState().setShowStatsInfoModal(false);
    navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });
  }
}

/** Opens what a user who has finished the onboarding sees first. False: the agreement took over. */
function* routeOnboardedUser() {
  if (yield* openUnsignedAgreement()) return false;
  yield* openDashboard(true);
  return true;
}

/** Leads a new user into the onboarding, any other to the dashboard. False: onboarding begins. */
function* routeSignedInUser({ loginMethod }: Success, home: typeof HOME) {
  const { cars, success } = yield* untilLoaded(({ carsById }) => carsById);
  const hasCar = Boolean(cars?.length);
  const address = yield* call(home.getAddress);
  // The older editions know only where the charger stands.
  const isPlaceEnough = success && !hasCar && !APP_CONFIG.SHOW_NEW_ADDRESS_CAPTURE;
  const hasHome =
    Boolean(address) || (isPlaceEnough && (yield* call(isHomePlaced, address, home.getLocations)));
  // A list that couldn't be loaded says neither yes nor no.
  const isDone = success
    ? yield* call(isOnboardingDone, hasCar, hasHome)
    : yield* call(getOnboardingDone);
  if (isDone) {
    yield* openDashboard();
    return true;
  }
  if (!success) throw new KnownFailure(translate('errorMessage.loadData'));
  // Without a position the step of the home address isn't over.
  const hasAddress = yield* call(isHomePlaced, address, home.getLocations);
  yield* put(startOnboarding({ hasAddress, hasCar, loginMethod }));
  return false;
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

/** Waits for what decides about every first screen. Only the e-mail's failure ends the start. */
function* untilKnown() {
  const tokens = TokenService.getInstance();
  yield* call([tokens, tokens.setEmail], yield* updateUserEmail());
  yield* untilLoaded(firstProfileSelector);
  yield* untilLoaded(({ config }) => config.userProgramDetail);
  yield* untilLoaded(({ config }) => config.remoteAppConfig);
}

/** Loads what the app needs of the user, then opens the first screen. */
export function* handleRefreshSuccess({ payload }: ReturnType<typeof oauthRefreshSuccess>) {
  const { isAppStarting, loginMethod, nextScreenKey } = payload;
  try {
    const home = yield* askForAll(isAppStarting);
    yield* untilKnown();
    if (yield* select(userProgramDetailErrorSelector)) yield* call(showProgramError);
    yield* updateAnalytics(loginMethod);

    let isRouted = true;
    if (isAppStarting && (yield* call(getOnboardingDone))) isRouted = yield* routeOnboardedUser();
    else if (nextScreenKey) push(nextScreenKey);
    else isRouted = yield* routeSignedInUser(payload, home);
    if (isRouted) yield* put(loginSuccess());
  } catch (error) {
    yield* put(oauthRefreshFailure({ doNotLogout: true }));
    if (isAppStarting) yield* showStartFailure(error);
    else showSignInFailure(error);
  }
}
