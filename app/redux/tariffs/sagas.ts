import { call, put, select } from 'typed-redux-saga';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG, getEnergySupplier, ONBOARDING_STEPS_MAPPING } from '#/config/appConfig';
import { getIsInDevMode, isStagingApp } from '#/config/build';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { createOnce } from '#/utils/createOnce';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import {
  bodyOf,
  isSessionGone,
  isUnanswered,
  KnownFailure,
  OutcomeUnknown,
} from '#/utils/rest/errors';
import { tariffStore } from '#/utils/stores/tariffStore';
import { carsSelector } from '../carsById/slice';
import {
  endPriceLimitsFailure,
  endPriceLimitsRequest,
  getChargingSettingsFailure,
} from '../chargingSettings/slice';
import { isOnboardingInProgress } from '../onboarding/slice';
import { executeUserProfilePatch, getUserProfileData } from '../userProfile/requests';
import { writeProfile } from '../userProfile/sagas';
import {
  getLegalCountry,
  patchUserProfileFailure,
  patchUserProfileSuccess,
  tariffDataSelector,
  userEmailSelector,
} from '../userProfile/slice';
import type { UserProfile } from '../userProfile/types';
import { type Asked, askForWrite, createWriter, latest } from '../workers';
import { sendTariffToFreshdesk, tariffSetup, updateTariff, updateTariffSuccess } from './slice';

const write = createWriter();

/** The onboarding's tariff step; a utility may have told us the tariff before. */
function* openTariffStep() {
  if (tariffStore.getState().tariffPreMatched) {
    const isInProgress = yield* select(isOnboardingInProgress);
    push(AppStackRouteNames.AccountSuccess, {
      description: translate('accountSuccessScreen.descriptionAccountMatched'),
      scene: isInProgress ? 'onboarding' : 'settings',
    });
    return;
  }
  const route = ONBOARDING_STEPS_MAPPING[OnboardingStep.TariffSetup];
  if (!route) return;
  const { CAN_SKIP_TARIFF_SETUP: canSkip } = APP_CONFIG;
  push(route, { canSkip, energySupplier: getEnergySupplier() });
}

/** What follows a change, such as the end of the price limit, follows one without an answer, too. */
const requestTariff = (tariffId: string) =>
  createOnce({
    kind: `tariff ${tariffId}`,
    known: {},
    load: async () => bodyOf(await getUserProfileData()),
    find: (profile: Partial<UserProfile>) =>
      profile.tariff_data?.id === tariffId ? (profile as UserProfile) : undefined,
    ask: async () => {
      const response = await executeUserProfilePatch({ tariff_id: tariffId });
      return bodyOf(response, translate('errorMessage.updateTariff'));
    },
  });

function* storeTariff(tariffId: string) {
  try {
    yield* put(patchUserProfileSuccess({ profile: yield* call(requestTariff, tariffId) }));
  } catch (error) {
    const isUnknown = isUnanswered(error) || error instanceof OutcomeUnknown;
    if (isSessionGone(error) || isUnknown) throw error;
    logError(error);
    throw new KnownFailure(translate('errorMessage.updateTariff'));
  }
}

/** The price limits end with the tariff for which they were set, not when it is chosen again. */
function* changeTariffOfCars(tariffId: string, isStillThere: Asked['isStillThere']) {
  const isNew = (yield* select(tariffDataSelector))?.id !== tariffId;
  yield* storeTariff(tariffId);
  if (isStillThere()) push(AppStackRouteNames.TariffDetails);
  const cars = yield* select(carsSelector);
  const carIds = isNew && cars ? cars.map(({ id }) => id) : [];
  if (yield* askForWrite(endPriceLimitsRequest({ carIds }), endPriceLimitsFailure)) {
    const message = translate('errorMessage.resetChargeOffPeak');
    yield* put(getChargingSettingsFailure({ error: { message } }));
  } else {
    const message = translate('snackbarMessages.successTariffUpdated');
    SnackbarProvider.show({ type: 'SUCCESS', message });
  }
}

function* changeTariff(
  { payload: { tariff } }: ReturnType<typeof updateTariff>,
  { isStillThere }: Asked,
) {
  if (!(yield* select(isOnboardingInProgress))) {
    yield* changeTariffOfCars(tariff.id, isStillThere);
    return;
  }
  yield* storeTariff(tariff.id);
  if (!tariff.name || !tariff.supplier) {
    logError(new Error('Tariff data not found in updateTariff response'));
    throw new KnownFailure(translate('errorMessage.gettingData'));
  }
  yield* put(updateTariffSuccess({ tariff: tariff.name }));
  setOnboardingStatus({ [OnboardingStep.TariffSetup]: 'done' });
  if (isStillThere()) push(AppStackRouteNames.TariffSuccess);
}

/** Tells our support team of a tariff that is missing. Nobody reads what developers try. */
function* reportMissingTariff({ payload }: ReturnType<typeof sendTariffToFreshdesk>) {
  const { tariff, onSuccess, onError } = payload;
  const email = yield* select(userEmailSelector);
  const legalCountry = yield* select(getLegalCountry);
  if (email && !getIsInDevMode() && !isStagingApp()) {
    const body = { ...tariff, app: APP_CONFIG.APP_NAME, legalCountry };
    try {
      yield* call(apiService.createFreshdeskTariffTicket, body);
    } catch (error) {
      onError?.(error);
      throw error;
    }
  }
  onSuccess?.();
}

export function* tariffsSaga() {
  yield* latest(tariffSetup, openTariffStep);
  yield* writeProfile(updateTariff, changeTariff, { failure: patchUserProfileFailure });
  yield* write(sendTariffToFreshdesk, reportMissingTariff);
}
