/*
 * Leads a signed-in user through the onboarding, from the first screen to the home screen.
 * onboardingSaga ties each action to its handler: startOnboarding compares the stored progress
 * with what the server knows and opens the first screen, and each nextOnboardingStep notes the
 * step just left and starts the following one. When no step is left, onboardingFinished and
 * exitOnboarding are dispatched, which settle the lasting marks and lead home. Progress is kept in
 * the device preferences, while the store tells which steps are offered and whether an onboarding
 * is running.
 */
import { CommonActions } from '@react-navigation/native';
import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { Analytics } from '#/analytics/Analytics';
import { APP_CONFIG, ONBOARDING_STEPS_MAPPING } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { navigationRef, push, reset } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  clearOnboardingStatus,
  getIntegratedCarSetUp,
  getOnboardingStatus,
  setBillCreditsPopUpVisible,
  setOnboardingDone,
  setOnboardingStatus,
  setSmartChargingDue,
} from '#/utils/devicePreferences';
import { bodyOf } from '#/utils/rest/errors';
import {
  getAuthenticatedNewCarsSelector,
  linkAccountSuccess,
  utilityAccountEmailLookupRequest,
} from '../accountLink/slice';
import { carsByIdRequest } from '../carsById/slice';
import { askForAgreement, openHome } from '../config/home';
import { evSetupComplete, evSetupStart } from '../evSetup/slice';
import { evseSetup, getEVSEsRequest } from '../evses/slice';
import { firstLogin } from '../oauth/slice';
import { showStartFailure } from '../oauth/startFailure';
import { tariffSetup } from '../tariffs/slice';
import { getUserProfileData } from '../userProfile/requests';
import {
  getUserProfileSuccess,
  modalsSeenOnceSelector,
  profileSelector,
  updateAppDataRequest,
} from '../userProfile/slice';
import type { UserProfile } from '../userProfile/types';
import { utilityAPIReset } from '../utilityApi/slice';
import { vehicleDatabaseUnmount } from '../vehicleDatabase/slice';
import { latest } from '../workers';
import { doRegisterRequest } from './signUp';
import {
  exitOnboarding,
  isOnboardingInProgress,
  nextOnboardingStep,
  onboardingFailure,
  onboardingFinished,
  onboardingStepsSelector,
  registerRequest,
  setUpLocation,
  startOnboarding,
} from './slice';
import { getNextStep, initOnboardingStatus } from './steps';

/** Steps that begin with more than a screen. */
const STEP_STARTS: Partial<Record<OnboardingStep, () => Action>> = {
  [OnboardingStep.CarSetup]: evSetupStart,
  [OnboardingStep.ChargerSetup]: evseSetup,
  [OnboardingStep.LocationSetup]: setUpLocation,
  [OnboardingStep.TariffSetup]: tariffSetup,
};

/**
 * Does nothing for a step without a route. navigateToNextStep passes over steps that have neither
 * a route nor a start action, so the user isn't left without a next screen.
 */
const openStep = (step: OnboardingStep) => {
  const route = ONBOARDING_STEPS_MAPPING[step];
  if (route) push(route);
};

/** Who linked a car before leaving the onboarding needn't link it again. */
function* initSmartCarConnected() {
  if (!(yield* call(getIntegratedCarSetUp))) return;
  const cars = yield* select(getAuthenticatedNewCarsSelector);
  if (cars && cars.length > 0) yield* put(linkAccountSuccess({ cars }));
}

/** The session has just loaded the profile, unless that has failed. */
function* readProfile() {
  // An id marks a loaded profile. Otherwise it is fetched here and put in the store for the
  // others, and an error goes up to the catch in onboardingSaga.
  const known = yield* select(profileSelector);
  if (known.id) return known;
  const profile = bodyOf(yield* call(getUserProfileData));
  yield* put(getUserProfileSuccess({ profile }));
  return profile;
}

/** Where the utility's account comes first, it brings the tariff along. */
const hasTariff = ({ tariff, mobile_app_settings: settings }: Partial<UserProfile>) =>
  Boolean(tariff || settings?.hasAcceptedParticipationAgreement);

/** Opens the first screen of the onboarding. */
function* beginOnboarding({ payload: { hasCar, hasAddress } }: ReturnType<typeof startOnboarding>) {
  // Written before any request, so that a start that fails or is broken off still counts as
  // unfinished.
  yield* call(() => setOnboardingDone('false'));
  yield* put(getEVSEsRequest());
  const profile = yield* readProfile();
  const known = { hasCar, hasAddress, hasTariff: hasTariff(profile) };
  // Gives back the settled status, or undefined when no step is done, which is why it is read with
  // ?. below.
  const finishedSteps = yield* call(initOnboardingStatus, known);
  yield* call(initSmartCarConnected);
  // Checked before any onboarding screen opens. This way ends here, without firstLogin.
  if (!profile.terms_consent && APP_CONFIG.IS_CORE_APP) {
    reset({ name: AppStackRouteNames.CompleteRegistration });
    return;
  }
  // A finished tariff step makes the account lookup needless. With TARIFF_SETUP 'done' this is
  // false and Welcome opens directly; with no status at all it is true and the configuration
  // decides.
  const needsAccount = !finishedSteps?.TARIFF_SETUP;
  if (needsAccount && APP_CONFIG.UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME) {
    push(AppStackRouteNames.BillingAccounts, { openingScreen: 'onboarding' });
  } else {
    if (needsAccount && APP_CONFIG.UTILITY_ACCOUNT_LOOKUP) {
      yield* put(utilityAccountEmailLookupRequest());
    }
    push(AppStackRouteNames.Welcome, { finishedSteps });
  }
  // Lowers fetchingLogin, and comes last so that the flag isn't cleared before the first screen
  // has been pushed.
  yield* put(firstLogin());
}

function* navigateToNextStep({ payload }: ReturnType<typeof nextOnboardingStep>) {
  // A late or stray action must not open a step or write progress, so it ends in a failure action.
  if (!(yield* select(isOnboardingInProgress))) {
    yield* put(onboardingFailure({ error: { message: 'Onboarding not started' } }));
    return;
  }
  const offered = yield* select(onboardingStepsSelector);
  // The user may be in a step that is no longer offered: the next one is what follows it.
  const steps = APP_CONFIG.ONBOARDING.filter(
    (step) => step === payload.currentStep || offered.includes(step),
  );
  const status = yield* call(getOnboardingStatus);
  // A step that has no screen is passed over.
  let next = getNextStep(payload.currentStep, steps, status);
  // Each turn moves on from the step just passed over, so the loop ends at a step that can be
  // opened or at undefined.
  while (next && !STEP_STARTS[next] && !ONBOARDING_STEPS_MAPPING[next]) {
    next = getNextStep(next, steps, status);
  }
  // The last step isn't noted as done, since the whole status is cleared here. onboardingFinished
  // must be sent as well as exitOnboarding, because leaving alone doesn't set the done mark.
  if (!next) {
    yield* call(setSmartChargingDue);
    yield* put(onboardingFinished());
    yield* call(clearOnboardingStatus);
    yield* put(exitOnboarding());
    return;
  }
  // Noted before the next step starts, so that whoever quits there comes back to that step and not
  // to the one before. Coming from Welcome there is no current step and nothing to note.
  if (payload.currentStep) yield* call(setOnboardingStatus, { [payload.currentStep]: 'done' });
  const start = STEP_STARTS[next];
  // A start action takes precedence over the route. LocationSetup has both: its action,
  // setUpLocation, leads back to openStep through the handler below.
  if (start) yield* put(start());
  else openStep(next);
}

const REWARDS_POPUP = 'REWARDS_INFO_POPUP';

function* handleOnboardingFinished() {
  yield* call(() => setOnboardingDone('true'));
  setBillCreditsPopUpVisible('true');
  const seen = yield* select(modalsSeenOnceSelector);
  // Taking the popup off the seen list makes it count as unseen again. The other entries are kept,
  // and no update is sent if it wasn't listed.
  if (seen.includes(REWARDS_POPUP)) {
    const modalsSeenOnce = seen.filter((modal) => modal !== REWARDS_POPUP);
    yield* put(updateAppDataRequest({ mobileAppSettings: { modalsSeenOnce } }));
  }
  yield* put(evSetupComplete());
  yield* put(vehicleDatabaseUnmount());
  yield* put(utilityAPIReset());
}

/**
 * Puts Loading on top with Landing beneath it, since index 1 names the second route. Before the
 * navigator is ready there is nothing to dispatch to, and the call is left out.
 */
const resetToLoading = () =>
  navigationRef.isReady() &&
  navigationRef.dispatch(
    CommonActions.reset({
      index: 1,
      routes: [{ name: AppStackRouteNames.Landing }, { name: AppStackRouteNames.Loading }],
    }),
  );

/**
 * The loading screen covers the time until openHome has chosen a route. The finish is logged only
 * if that route is the tab stack, not when the user is led elsewhere.
 */
function* leaveOnboarding() {
  resetToLoading();
  yield* put(carsByIdRequest());
  yield* askForAgreement();
  const home = yield* openHome();
  if (home === AppStackRouteNames.TabStack) Analytics.logDriverOnboardingFinished();
}

export function* onboardingSaga() {
  yield* latest(registerRequest, doRegisterRequest);
  yield* latest(startOnboarding, function* (action) {
    // An error while starting is logged and ends in startHeld, or in oauthLogout if the session is
    // gone.
    try {
      yield* beginOnboarding(action);
    } catch (error) {
      yield* showStartFailure(error);
    }
  });
  yield* latest(nextOnboardingStep, navigateToNextStep);
  yield* latest(exitOnboarding, leaveOnboarding);
  yield* latest(onboardingFinished, handleOnboardingFinished);
  yield* latest(setUpLocation, function* () {
    yield* call(openStep, OnboardingStep.LocationSetup);
  });
}
