// A maker's own pages, on which the owner connects a charger with us. They end by going to one of
// our addresses.
import { Platform } from 'react-native';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { navigate, pop, push, replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';

const { GENERIC_OCPP_LANDING_URL } = APP_CONFIG;
const GENERIC_OCPP_LAST_VIEW = `${API_CONFIG.BASE_API_URL_V1}/evse-onboarding/generic-ocpp/energy-supplier`;

/** An address that only carries ours, as a sign-in page's does, is still the maker's. */
const isLandingPage = (address: string) => address.startsWith(GENERIC_OCPP_LANDING_URL);

/** Leaves the pages when they have come to this address, and tells whether they have. */
export function defaultOcppNavigationStateChangeHandler(
  address: string,
  makeId: number,
  onCompletion: () => void,
) {
  if (address === GENERIC_OCPP_LAST_VIEW) onCompletion();
  else if (address === GENERIC_OCPP_LANDING_URL) {
    navigate(AppStackRouteNames.EvseModelsList, { selectedEvseMakeId: makeId });
  } else return false;
  return true;
}

/** The same for Zaptec, whose pages say by the address how they have ended. */
export function onZaptecNavigationStateChange(address: string) {
  if (!isLandingPage(address)) return false;
  if (address.includes('go-back=true')) pop();
  else if (!address.includes('success=true')) replace(AppStackRouteNames.ChargerNotFound);
  else if (address.includes('multiple_chargers=true')) {
    // Which of them is meant, only the owner knows.
    const selectedEVSE = ChargerMakes.Zaptec;
    replace(AppStackRouteNames.ConfirmChargerSerialNumber, { selectedEVSE });
  } else replace(AppStackRouteNames.ConfirmChargerDetails);
  return true;
}

/** Android reports our page only when the web view is sent there anew. */
export function handleOnShouldStartLoadWithRequestAndroid(
  { url }: { url: string },
  setAddress: (address: string) => void,
) {
  if (!isLandingPage(url)) return true;
  setAddress(url);
  return false;
}

export function openExternalGenericOcppLogin(
  source: string,
  handleAddress: (address: string) => boolean,
) {
  // A page reports its address more than once.
  let hasEnded = false;
  push(AppStackRouteNames.Webview, {
    source,
    hideBackButton: true,
    showNavbarInfo: false,
    onNavigationStateChange: ({ url }) => {
      if (!hasEnded) hasEnded = handleAddress(url);
    },
    onShouldStartLoadWithRequest:
      Platform.OS === 'android' ? handleOnShouldStartLoadWithRequestAndroid : undefined,
  });
}
