/*
 * Builds the account view for the settings from the state. Demo data goes first, then a
 * placeholder while the cars aren't loaded, then the real values.
 */
import { getPrivacyPolicyURL, getTermsAndConditionsURL } from '#/config/appConfig';
import { getDemoAccountData } from '#/demo/account';
import { demoStore } from '#/demo/demoStore';
import type { RootState } from './rootReducer';
import { getLegalCountry } from './userProfile/slice';

/** What the settings show of the account: its car, whether it has a charger, its legal pages. */
export function getAccount(state: RootState) {
  const { codePushUpdateLabel } = state.device;
  const { cars, selectedCarById } = state.carsById;
  if (demoStore.getState().isDemoMode) return { ...getDemoAccountData(), codePushUpdateLabel };
  if (!cars) return { cars: [{}], status: { id: 0 }, codePushUpdateLabel };
  // With no car selected the first one stands in. An empty list leaves both `carId` and `carName`
  // undefined.
  const carId = selectedCarById ?? cars[0]?.id;
  // Turns null into undefined, the form in which the two address functions get a missing country.
  const country = getLegalCountry(state) ?? undefined;
  return {
    carId,
    carName: carId === undefined ? undefined : state.statusByCarId[carId]?.description,
    codePushUpdateLabel,
    hasEvse: state.evses.evses.length > 0,
    privacyPolicyURL: getPrivacyPolicyURL(country),
    termsAndConditionsURL: getTermsAndConditionsURL(country),
  };
}
