import type { PartnerPresentation } from '../partner';

/** The account's own record, beside the profile. */
export type Account = { email: string; username: string; first_name: string; last_name: string };

/** Switches that the server turns on for a user. */
export type ToggleFeature =
  | 'DISPLAY_POWER_SUPPLY_NOTIFICATIONS'
  | 'ENABLE_CHARGING_SESSION_GRAPH'
  | 'ENABLE_DASHBOARD_V2'
  | 'ENABLE_MAX_CHARGING_LIMIT'
  | 'HIDE_BONUS_POINTS'
  | 'HIDE_CURRENT_BALANCE'
  | 'HIDE_SMART_CHARGING'
  | 'HIDE_SOLAR'
  | 'HIDE_SPEND_POINTS'
  | 'SHOW_CHATBOT'
  | 'SHOW_EMAIL_US_SETTINGS'
  | 'SHOW_ERRORS_INBOX'
  | 'SHOW_NEW_INCENTIVES_CAROUSEL'
  | 'SHOW_ONBOARDING_MAP'
  | 'TESLA_REAUTH_MODAL_DISMISSABLE'
  | 'TESLA_REAUTH_MODAL_ENABLED';

export type FirmwareNotification = {
  id: string;
  indicatorSeen: boolean;
  snackbarSeen: boolean;
  snackbarLastShownAt?: string | null;
  snackbarShownCount?: number | null;
};

/** What the app keeps for the user on the server; a change replaces the keys that it names. */
export type MobileAppSettings = {
  selectedCarId?: number;
  modalsSeenOnce?: string[];
  hasAcceptedParticipationAgreement?: boolean;
  tariffCardDismissed?: boolean;
  lastTimelineFilter?: unknown;
  firmwareNotification?: FirmwareNotification;
  chargerLogNotifications?: { lastSampleDates: { tamperDetectionActivated?: string } };
  hasPressedTrickleChargeToggleBefore?: boolean;
  enjoysApp?: 'yes' | 'no' | 'skipped';
  nextAppRatingRequest?: string;
  smartChargeSummaryModalNextVisible?: string;
};

export type UserTariffData = PartnerPresentation & { id: string; card_small: string | null };

export type UserProfile = {
  id: number;
  user_id: number;
  /** The user's id for the version 2 endpoints. */
  v2id: string;
  name: string;
  first_name: string;
  last_name: string;
  legal_country: string | null;
  timezone: number | null;
  timezone_name: string | null;
  tariff: string | null;
  tariff_data: UserTariffData | null;
  is_dual_rate: boolean;
  toggle_features: ToggleFeature[];
  referral_code: string;
  show_review_prompt: boolean;
  pending_deletion: boolean;
  passwordless_account: boolean;
  terms_consent: boolean;
  gdpr_consent: boolean;
  appsflyer_device_id: string | null;
  braze_user_id: string | null;
  date_joined: string;
  ipw_group: string | null;
  mobile_app_settings: MobileAppSettings | null;
};

/** Keys that can only be written. */
type WriteOnly = {
  timezone_id: number;
  tariff_id: string | null;
  preferred_language: string;
  referred_by_code: string;
  secondary_email: string;
  requested_charger_name: string;
  appsflyer_app: string;
  email: string;
};

export type ProfileChanges = Partial<UserProfile & WriteOnly>;

export type UserAddressRecord = {
  address1: string;
  address2: string;
  city: string;
  country_code: string;
  postal_code: string;
  state?: string;
  location?: { latitude: string; longitude: string };
};
