import type { ImageSourcePropType } from 'react-native';
import type { OnboardingStep, SettingsItem } from '#/config/enumerations';
import type { TranslationKey } from '#/i18n/translationKeys';
import type { AppStackRouteName, TabRouteName } from '#/navigation/routeNames';
import type { ThemeName } from '#/theme/types';

export type SettingsSection = {
  /** Of the header; the first section has none. */
  title?: TranslationKey;
  data: SettingsItem[];
};

/** Pictures that an edition may have; a screen does without them, or has another. */
export type EditionPicture =
  | 'connectVolkswagen'
  | 'greenCharge'
  | 'saveMoney'
  | 'simpleCharge'
  | `appIcon${'Dark' | 'Default' | 'Original' | 'Pride'}`
  | 'save'
  | 'smartCharging'
  | 'tierSelectionImage'
  | 'utilityLogo';

export type ByCountry = { default: string; [countryCode: string]: string };
type ByEnvironment = { prod: string; staging: string };

/** What every edition has; the base layer gives most of it. */
type Required = {
  APP_ID: 'Orvane' | 'drusk' | 'pellan' | 'yorrin' | 'hallixma' | 'hallixny';
  APP_NAME: string;
  APPLE_APP_ID: string;
  AVO_KEYS: ByEnvironment;
  CHARGEPOINT_AUTHORIZATION_URL: string;
  CHARGEPOINT_SUPPORT_URL: string;
  CHARGER_DATA_INCORRECT_URL: string;
  CHARGER_ONBOARDING_INFO_URL: string;
  CHARGER_VEHICLE_OFFLINE_FAQ: string;
  CURRENCY: string;
  DEMO_MODE: boolean;
  EASEE_API_URL: string;
  EASEE_PARTNER_ID: number;
  EMAIL_BILLS: string;
  EMAIL_SUPPORT: string;
  ENERGY_SUPPLIERS_URL: string;
  FAQS_URL: string;
  FF_CARBON_SAVINGS: boolean;
  GENERIC_OCPP_LANDING_URL: string;
  IMPRINT_URL: string;
  INTELLIGENT_TARIFF_FAQ_URL: string;
  INTERNAL_URL_SCHEME: string;
  INVITE_FRIEND_URL: string;
  LOSING_OUT_FLAT_RATE_URL: string;
  MEASUREMENT_SYSTEM: 'metric' | 'imperial';
  OAUTH_CLIENT_ID: string;
  OCPP_SERVER_URL: string;
  ONBOARDING: OnboardingStep[];
  PRIVACY_HELP_URL: string;
  PRIVACY_POLICY_DATA_SHARING_URL: string;
  PRIVACY_POLICY_URL: ByCountry;
  READ_ONLY: boolean;
  REDUCE_CARBON_EMISSIONS_BULLET_POINT: boolean;
  SMART_CHARGING_ALGORITHM_URL: string;
  SMART_CHARGING_URL: string;
  SMARTENIT_INSTRUCTIONS_URL: string;
  SOLAR_INFO_URL: string;
  TARIFF_NOT_SUPPORTED_URL: string;
  TERMS_CONDITIONS_URL: ByCountry;
  THEME: ThemeName;
  UPDATE_TARIFF_ENABLED: boolean;
  WALLBOX_SUPPORT_URL: string;
  ZAPTEC_SUPPORT_URL: string;
  getTabs: (showIncentives?: boolean) => TabRouteName[];
};

/** What an edition may have. A missing switch is off, a missing address leaves its link out. */
type Optional = {
  ADD_CAR_ENABLED: boolean;
  ADD_REWARDS_BALANCE_TO_BILL_CREDITS: boolean;
  BILL_CREDITS_INCENTIVE: boolean;
  /** Missing counts as true where the tariff list shows its footer. */
  CAN_SKIP_TARIFF_SETUP: boolean;
  CHARGE_LIMIT_ENABLED_IN_DEMO_MODE: boolean;
  CHARGE_SESSION_EXPORT: boolean;
  CHARGER_LOCK: boolean;
  CHARGER_SECURITY_LOGS: boolean;
  CLIENT_POLICY_URL: string;
  CLIENT_PROGRAM_URL: string;
  ELIGIBILITY_URL: string;
  ENERGY_PRICE_GUARANTEE_HELP_URL: string;
  /** The one supplier of the edition's users. */
  ENERGY_SUPPLIER: ByEnvironment;
  ENROLLMENT_INCENTIVE_AMOUNT: number;
  FF_IN_PARTNERSHIP_FEATURES: boolean;
  FIRMWARE_UPDATE_DEMO: boolean;
  /** Nothing speaks of carbon or green energy. */
  HIDE_GREEN: boolean;
  HIDE_INCENTIVES_PAYMENT_METHOD_EDIT: boolean;
  HIDE_PASSWORD_INPUT: boolean;
  HIDE_SIGNUP_EMAIL_TOOLTIP: boolean;
  INTEGRATION_CAR_URL: string;
  INVERTERS_BATTERIES_ENABLED: boolean;
  INVITE_FRIEND_CODE_ENTRY_SCREEN: AppStackRouteName;
  INVITE_FRIEND_ENABLED: boolean;
  /** True only in the vendor's own edition. */
  IS_CORE_APP: boolean;
  /** Missing counts as true: the registration form shows the checkbox. */
  MARKETING_EMAIL_SUBSCRIPTION: boolean;
  MARKETING_EMAIL_SUBSCRIPTION_INITIAL: boolean;
  MAX_BILL_CREDIT_VALUE_PER_MONTH: number;
  MULTIPLE_CARS_ENABLED: boolean;
  /** Pictures that only this edition has, by the names under which screens ask for them. */
  PICTURES: { [Name in EditionPicture]?: ImageSourcePropType };
  REGISTRATION_COUNTRY_CODE_LOCK: string;
  SETTINGS_ITEMS: SettingsSection[];
  SHOULD_REQUEST_ATT_FLAG: boolean;
  SHOW_BILL_CREDITS_IN_STATS: boolean;
  SHOW_BILL_CREDITS_MONTHLY_SUBITEM: boolean;
  SHOW_NEW_ADDRESS_CAPTURE: boolean;
  SMART_SCHEDULE: boolean;
  SOLAR_SMART_CHARGING_BLOG_URL: string;
  SUNPOWER_AUTH_URL: string;
  /** The utility's identifier. */
  SUPPLIER: string;
  TRICKLE_CHARGE: boolean;
  UK_GOVERNMENT_URL: string;
  USE_NEW_PROGRAM_PARTNER_INFO_SCREEN: boolean;
  UTILITY_ACCOUNT_LOOKUP: boolean;
  UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME: boolean;
  VEHICLE_OFFLINE_URL: string;
};

export type AppConfig = Required & Partial<Optional>;

type BaseKeys = Exclude<keyof Required, 'APP_ID' | 'APP_NAME' | 'APPLE_APP_ID'>;
export type BaseConfig = Pick<Required, BaseKeys>;

/** An edition's own keys, laid over the base key by key. */
export type Edition = Omit<AppConfig, BaseKeys> & Partial<BaseConfig>;

/** The first route of each onboarding step. */
export type OnboardingStepsMapping = Partial<Record<OnboardingStep, AppStackRouteName>>;
