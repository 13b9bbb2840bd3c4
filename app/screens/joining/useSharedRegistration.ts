import { useSelector } from 'react-redux';
import { APP_CONFIG, getPrivacyPolicyURL, getTermsAndConditionsURL } from '#/config/appConfig';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getDeviceCountryCode } from '#/platform/locales';
import { getLegalCountry, userProfileCountryCodeSelector } from '#/redux/userProfile/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';

/** The texts of the forms name their pages by word, not by address. */
const PAGES: Record<string, (country: string) => string | undefined> = {
  TERMS_CONDITIONS_URL: (country) => getTermsAndConditionsURL(country),
  PRIVACY_POLICY_URL: (country) => APP_CONFIG.CLIENT_PROGRAM_URL || getPrivacyPolicyURL(country),
  ELIGIBILITY_URL: () => APP_CONFIG.ELIGIBILITY_URL,
};

/** What both forms of a new account need: the user's country, and the pages that depend on it. */
export function useSharedRegistration() {
  const chosen = useSelector(userProfileCountryCodeSelector);
  const known = useSelector(getLegalCountry);
  const countryCode =
    APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK || chosen || known || getDeviceCountryCode();
  const openLink = (target: string) => {
    const source = safeObjectValue(PAGES, target)?.(countryCode);
    if (source) push(AppStackRouteNames.Webview, { source });
  };
  return { countryCode, openLink };
}
