import { safeObjectValue } from '#/utils/safeObjectValue';
import { edition, ONBOARDING_STEPS_MAPPING } from '#edition';
import { getIsInDevMode, isStagingApp } from './build';
import { baseConfig } from './editions/base';
import type { AppConfig, ByCountry } from './editions/types';

export { ONBOARDING_STEPS_MAPPING };

/** What this edition is: its own keys laid over those that all editions share. */
export const APP_CONFIG: AppConfig = { ...baseConfig, ...edition };

export const readConfig = <Key extends keyof AppConfig>(key: Key) => APP_CONFIG[key];
export const getConfig = () => APP_CONFIG;

const isApp =
  (...ids: AppConfig['APP_ID'][]) =>
  (config: AppConfig = APP_CONFIG) =>
    ids.includes(config.APP_ID);

export const isDruskApp = isApp('drusk');
export const isHallixNYApp = isApp('hallixny');
export const isHallixApp = isApp('hallixma', 'hallixny');

const read =
  <Key extends keyof AppConfig>(key: Key) =>
  (config: AppConfig = APP_CONFIG) =>
    config[key];

export const getIsCoreApp = read('IS_CORE_APP');
export const getAppName = read('APP_NAME');
export const getEmailSupportAddress = read('EMAIL_SUPPORT');
export const getOAuthClientID = read('OAUTH_CLIENT_ID');
export const getFAQsURL = read('FAQS_URL');
export const getImprintURL = read('IMPRINT_URL');
export const getSmartenItInstructionsURL = read('SMARTENIT_INSTRUCTIONS_URL');
export const getChargePointSupportUrl = read('CHARGEPOINT_SUPPORT_URL');
export const getShouldRequestATTFlag = read('SHOULD_REQUEST_ATT_FLAG');

/** The second part of an edition's client id may name its country, such as "us". */
export const getAppCountry = (clientId?: string) => clientId?.split('.')[1];

export const getDefaultMarketingOptInValue = (config: AppConfig = APP_CONFIG) =>
  config.MARKETING_EMAIL_SUBSCRIPTION_INITIAL ?? false;
export const getShouldShowMarketingCheckbox = (config: AppConfig = APP_CONFIG) =>
  config.MARKETING_EMAIL_SUBSCRIPTION !== false;
export const getUtilityAccountLookupBeforeWelcome = (config: AppConfig = APP_CONFIG) =>
  config.UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME ?? false;

const byCountry = (countryCode: string | undefined, pages: ByCountry) =>
  safeObjectValue(pages, countryCode ?? 'default') || pages.default;

export const getTermsAndConditionsURL = (
  countryCode?: string,
  pages = APP_CONFIG.TERMS_CONDITIONS_URL,
) => byCountry(countryCode, pages);
export const getPrivacyPolicyURL = (countryCode?: string, pages = APP_CONFIG.PRIVACY_POLICY_URL) =>
  byCountry(countryCode, pages);

/** The getter of a key that only some editions have. */
const required =
  <Key extends keyof AppConfig>(key: Key) =>
  (config: AppConfig = APP_CONFIG) => {
    const value = config[key];
    if (!value) throw new Error(`${key} is not defined in APP_CONFIG, but was requested`);
    return value;
  };

export const getClientPolicyURL = required('CLIENT_POLICY_URL');
export const getSupplier = required('SUPPLIER');
export const getSettingsItems = required('SETTINGS_ITEMS');

export const getAvoAPIKey = (environment: 'staging' | 'prod', config: AppConfig = APP_CONFIG) =>
  config.AVO_KEYS[environment];

/** The edition's fixed supplier; development and staging builds have one of their own. */
export const getEnergySupplier = (config: AppConfig = APP_CONFIG) =>
  config.ENERGY_SUPPLIER?.[getIsInDevMode() || isStagingApp() ? 'staging' : 'prod'];

/** Whether a referral code can be entered on this screen. */
export const getAreInvitesEnabled = (config: AppConfig, routeName: string) =>
  Boolean(config.INVITE_FRIEND_ENABLED) && routeName === config.INVITE_FRIEND_CODE_ENTRY_SCREEN;
