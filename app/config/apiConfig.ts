import { BUILD_INFO } from './build';
import { daysOffset, type TIME_UNIT } from './enumerations';

type Id = number | string;

type StatisticsRange = { carId: Id; start: string; end: string };
type StatisticsOptions = {
  interval?: string;
  breakdownBySessionType?: boolean;
  breakdownByPricingTier?: boolean;
  includeAlternative?: boolean;
};

/** The addresses that only the utility editions have; a build setting for each. */
const utilityEndpoints = {
  BILLING_ACCOUNTS_URL: process.env.EXPO_PUBLIC_BILLING_ACCOUNTS_URL,
  SUBSCRIPTION_TIERS_URL: process.env.EXPO_PUBLIC_SUBSCRIPTION_TIERS_URL,
  SUBSCRIPTION_USAGE_URL: process.env.EXPO_PUBLIC_SUBSCRIPTION_USAGE_URL,
  SUBSCRIPTION_HISTORY_URL: process.env.EXPO_PUBLIC_SUBSCRIPTION_HISTORY_URL,
  SERVICE_ADDRESS_URL: process.env.EXPO_PUBLIC_SERVICE_ADDRESS_URL,
};

/** A path of one half of the server. The compiler refuses it where the other half is asked. */
export type PathV1 = string & { readonly apiVersion?: 1 };
export type PathV2 = string & { readonly apiVersion: 2 };

/**
 * The addresses of the backend's version 1. The client joins base and path with one slash, so the
 * few paths without a leading one are right too.
 */
export const API_CONFIG = {
  ...utilityEndpoints,
  BASE_API_URL_V1: BUILD_INFO.BASE_API_URL_V1,
  BASE_API_URL_V2: BUILD_INFO.BASE_API_URL_V2,

  // Session, user and account
  OAUTH_TOKEN_ENDPOINT: '/o/token/',
  USERS_BASE_ENDPOINT: '/users/',
  GET_USER_EMAIL_ENDPOINT: '/rest-auth/user/',
  REGISTER_NAME_ENDPOINT_URL: '/rest-auth/user/',
  CHANGE_PASSWORD_ENDPOINT_URL: '/rest-auth/password/change/',
  RESET_PASSWORD_ENDPOINT_URL: '/rest-auth/password/reset/',
  USER_PROFILE_ENDPOINT_URL: '/users/userprofile/',
  USER_ADDRESS: '/users/address/',
  LOCATIONS_ENDPOINT_URL: '/users/locations/',
  getLocationInfoUrl: (locationId: Id) => `/users/locations/${locationId}/`,
  PUSH_NOTIFICATIONS_SETTINGS_ENDPOINT: '/users/notification-prefs/',
  USER_PAYMENT_DETAIL_URL: '/users/payment-detail/',
  TIMEZONES_ENDPOINT_URL: '/dc/timezones/',
  REMOTE_APP_CONFIG_ENDPOINT: '/app-config/user/',

  // Cars
  USER_DEVICES_ENDPOINT: '/devices/vehicles/',
  getCarStatusEndpoint: (carId: Id) => `/devices/${carId}/dashboard/`,
  getCarStatusWithAppStateEndpoint: (carId: Id, appState: string) =>
    `/devices/${carId}/dashboard/?app_state=${appState}`,
  getChargeSettingsEndpoint: (carId: Id) => `/devices/${carId}/`,
  getSmartScheduleEndpoint: (carId: Id) => `/devices/${carId}/smart-schedule/`,
  getStartBoostEndpoint: (carId: Id) => `/devices/${carId}/boost/`,
  getStopBoostEndpoint: (carId: Id) => `/devices/${carId}/smart-charge/`,
  getErrorMessagesEndpoint: (carId: Id) => `/devices/${carId}/errors/`,
  unlinkCarEndpoint: (carId: Id) => `/devices/${carId}/destroy-account/`,
  CREATE_VEHICLE_ENDPOINT: '/vehicles/',
  REG_LOOKUP_ENDPOINT: '/vehicles/reg-lookup/',
  VEHICLE_MAKES_ENDPOINT: '/vehicles/makes-user/',
  VEHICLE_MODELS_ENDPOINT: '/vehicles/models/',
  VEHICLE_TRIMS_ENDPOINT: '/vehicles/trims/',
  VEHICLE_AUTH_CHECK: '/vehicle-authorization/check/',
  VEHICLE_AUTH_START: '/vehicle-authorization/start/',
  VEHICLE_AUTH_COMPLETE: '/vehicle-authorization/complete/',
  TESLA_ACCOUNT_ENDPOINT: '/vehicles/account/tesla/',

  // Chargers
  EVSES_BASE_ENDPOINT: '/EVSEs/',
  getEvseEndpoint: (evseId: Id) => `/EVSEs/${evseId}/`,
  getEVSEImportURL: (provider: string) => `/EVSEs/import/${provider}/`,
  EVSE_MAKES_ENDPOINT: '/EVSEs/makes-user/',
  EVSE_SECURITY_LOGS_ENDPOINT: '/EVSEs/security_logs/',
  getEvseFirmwareEndpoint: (evseId: Id) => `/EVSEs/${evseId}/firmware/`,
  startEvseFirmwareUpdateEndpoint: (evseId: Id) => `/EVSEs/${evseId}/firmware/start/`,
  retryEvseFirmwareUpdateEndpoint: (evseId: Id, updateId: Id) =>
    `/EVSEs/${evseId}/firmware/${updateId}/retry/`,
  EVSE_MAKES_ENDPOINT_V2: 'v2/evse_makes/',
  EVSE_MODELS_ENDPOINT_V2: 'v2/evse_models/',
  EVSE_MODELS_ENDPOINT: 'api/v1/evse-management/models/',
  EVSE_ONBOARDING: 'api/v1/evse-management/authorization-requests/',

  // Charging sessions and statistics
  getRoundelsDataEndpointUrl: (carId: Id, timeSpan: TIME_UNIT) =>
    `/devices/${carId}/roundal-data/?days_offset=${daysOffset[timeSpan]}`,
  /** `start` and `end` are ISO 8601 with milliseconds and the local offset. */
  getStatisticsUrl: ({ carId, start, end }: StatisticsRange, options: StatisticsOptions = {}) => {
    const query = [
      ['start', encodeURIComponent(start)],
      ['end', encodeURIComponent(end)],
      ['interval', options.interval],
      ['breakdown_by_session_type', options.breakdownBySessionType],
      ['breakdown_by_pricing_tier', options.breakdownByPricingTier],
      ['include_alternative', options.includeAlternative],
    ].filter(([, value]) => value);
    return `/devices/${carId}/statistics/?${query.map((pair) => pair.join('=')).join('&')}`;
  },
  getSessionSummaryUrl: (carId: Id, sessionId: Id) => `/devices/${carId}/timeline/${sessionId}/`,
  getChargingSessionTimeSeriesUrl: (sessionId: Id) =>
    `/api/v1/charging-sessions/${sessionId}/timeseries/?period=auto&data=tariff,rebate`,
  getIncentivesPerChargingSessionEndpoint: (sessionId: Id) =>
    `/api/v1/charging-sessions/${sessionId}/incentive_timeseries/`,
  CHARGING_SESSION_EXPORT_ENDPOINT: '/data-exports/charging_sessions/',

  // Tariffs, solar and home energy
  FRESHDESK_TICKETS_ENDPOINT: '/proxies/freshdesk/missing-tariff-ticket/',
  UTILITY_API_CREATE_FORM_ENDPOINT: '/utilityapi/create-form/',
  UTILITY_API_ASSIGN_TARIFF_ENDPOINT: '/utilityapi/assign-tariff/',
  SOLAR_SETTINGS_ENDPOINT: '/solar/',
  getSolarSettingsPathEndpoint: (solarId: Id) => `/solar/${solarId}/`,
  getSolarChargeForecastEndpoint: (carId: Id) => `/solar/?vehicle_id=${carId}`,
  HOME_BATTERIES_ENDPOINT: '/home-batteries/',
  getHomeBatteryEndpoint: (batteryId: Id) => `/home-batteries/${batteryId}/`,
  HOME_BATTERY_MAKES_ENDPOINT: '/home-batteries/makes/',
  getHomeBatteryModelsEndpoint: (makeName: string) =>
    `/home-batteries/models/?makes=${encodeURIComponent(makeName)}`,

  // Rewards, incentives and consent
  REWARDS_BALANCE_ENDPOINT_URL: '/rewards/account/',
  REWARDS_ENDPOINT_URL: '/rewards/offers/',
  REWARDS_CLAIM_ENDPOINT_URL: '/rewards/account/redeem/',
  BILL_CREDITS_ENDPOINT_URL: '/rewards/bill-credits/',
  INCENTIVES_MONTHLY_ENDPOINT: '/api/v1/bill-credits-transactions/monthly/',
  INCENTIVES_TOTAL_ENDPOINT: '/api/v1/bill-credits-transactions/total/',
  PRIVACY_CONSENT_URL: '/consents/',
  PRIVACY_CONSENT_KNOWN_DATA_URL: '/consents/known-data/',

  // Utility programs
  USER_PROGRAM_DETAIL_ENDPOINT: '/user-program-details/user/',
  LEAVE_PROGRAM_ENDPOINT: '/user-program-details/user/leave/',
  JOIN_PROGRAM_TIER_ENDPOINT: (tierId: Id) => `/program-tiers/${tierId}/join/`,
  USER_PROGRAM_PARTICIPATION_AGREEMENT_ENDPOINT: '/participation-agreements/latest/',
  AGREE_TO_PROGRAM_PARTICIPATION_AGREEMENT_ENDPOINT: (agreementId: Id) =>
    `/participation-agreements/${agreementId}/agree/`,
  getProgramVerificationDataEndpoint: (field: 'email' | 'account_number', typed: string) =>
    `/user-program-verification-data/?${field}=${encodeURIComponent(typed)}`,
  UTILITY_ACCOUNT_VERIFICATION_URL: '/utility-accounts/verify/',

  // Support and search
  CUSTOMER_SUPPORT_ENDPOINT_URL: '/freshdesk/tickets/',
  HERE_AUTOCOMPLETE_ENDPOINT: '/proxies/hereapi/autosuggest/?',
};

export type ApiConfig = typeof API_CONFIG;

type Entry = string | ((...args: any[]) => string);
type TableV2<Table> = {
  [Name in keyof Table]: Table[Name] extends (...args: infer Args) => string
    ? (...args: Args) => PathV2
    : PathV2;
};
const asTableV2 = <Table extends Record<string, Entry>>(table: Table) =>
  table as unknown as TableV2<Table>;

/**
 * The paths of version 2, for requests with `apiVersion: 2`. A path with parameters is a function
 * here: what is put together elsewhere is no path of this version to the compiler.
 */
export const API_CONFIG_V2 = asTableV2({
  /** The finished sessions that have charged something, in pages of the server's size or of another. */
  getChargeHistoryEndpoint: (carId: Id, size?: number, page = 1) =>
    `/charging_sub_sessions?vehicle_id=${carId}&is_finished=True&energy_delivered_watt_hours__gte=500${
      size ? `&page=${page}&page_size=${size}` : ''
    }`,

  // Searched in the app, so they come in the largest pages.
  getTariffsEndpoint: (supplierId: string) =>
    `/tariffs/?supplier_id=${encodeURIComponent(supplierId)}&available_for_user_id=me&page_size=100`,
  getTariffEndpoint: (tariffId: Id) => `/tariffs/${tariffId}/?expand=supplier`,
  TARIFF_SUPPLIERS_ENDPOINT_URL: '/suppliers/?available_for_user_id=me&page_size=100',
  getTariffSupplierEndpoint: (supplierId: Id) => `/suppliers/${supplierId}/`,

  INVERTERS_ENDPOINT: '/inverters/',
  GET_INVERTERS_ENDPOINT: '/inverters/?expand=model&expand=model.make&expand=latest_status_log',
  getInverterEndpoint: (inverterId: Id) =>
    `/inverters/${inverterId}/?expand=model&expand=model.make&expand=latest_status_log`,
  INVERTER_MAKES_ENDPOINT: '/inverter_makes/',
  getInverterModelsEndpoint: (makeId: Id) => `/inverter_models/?make_id=${makeId}`,

  NOTIFICATIONS_ENDPOINT: '/notifications/',
  getNotificationEndpoint: (notificationId: Id) => `/notifications/${notificationId}/`,
});

/** The getter of an address that only some builds have. */
const required =
  (name: keyof typeof utilityEndpoints) =>
  (api: ApiConfig = API_CONFIG): string => {
    const address = api[name];
    if (!address) throw new Error(`${name} is not defined in API_CONFIG, but was requested`);
    return address;
  };

export const getHallixBillingAccountsURL = required('BILLING_ACCOUNTS_URL');
export const getHallixSubscriptionTiersURL = required('SUBSCRIPTION_TIERS_URL');
export const getHallixSubscriptionUsageURL = required('SUBSCRIPTION_USAGE_URL');
export const getHallixSubscriptionHistoryURL = required('SUBSCRIPTION_HISTORY_URL');
export const getHallixServiceAddressURL = required('SERVICE_ADDRESS_URL');
