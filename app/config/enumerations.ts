// The vocabulary of the server's fields and of the app's own classifications.

export const OnboardingStep = {
  CarSetup: 'CAR_SETUP',
  ChargerSetup: 'CHARGER_SETUP',
  LocationSetup: 'LOCATION_SETUP',
  NoEVSE: 'NO_EVSE',
  SubscriptionTierSelection: 'SUBSCRIPTION_TIER_SELECTION',
  TariffSetup: 'TARIFF_SETUP',
} as const;
export type OnboardingStep = (typeof OnboardingStep)[keyof typeof OnboardingStep];

/** The rows of the settings list. */
export const SettingsItem = {
  Account: 'Account',
  BillingAccounts: 'BillingAccounts',
  CarSettings: 'CarSettings',
  ChargerSettings: 'ChargerSettings',
  ChargingLocation: 'ChargingLocation',
  ChatToUs: 'ChatToUs',
  DeveloperMenu: 'DeveloperMenu',
  EmailUs: 'EmailUs',
  HelpAndFAQs: 'HelpAndFAQs',
  Impress: 'Impress',
  InviteAFriend: 'InviteAFriend',
  Preferences: 'Preferences',
  PrivacyPolicy: 'PrivacyPolicy',
  ProgramParticipationAgreement: 'ProgramParticipationAgreement',
  PushNotifications: 'PushNotifications',
  Solar: 'Solar',
  Tariff: 'Tariff',
  TermsAndConditions: 'TermsAndConditions',
  Tier: 'AboutYourTier',
} as const;
export type SettingsItem = (typeof SettingsItem)[keyof typeof SettingsItem];

/** A car status's `vehicle_state`, the older of its two state fields. */
export const LEGACY_VEHICLE_STATE = {
  UNPLUGGED: 'UNPLUGGED',
  SMART_NOW: 'SMART_NOW',
  SMART_PREPARE: 'SMART_PREPARE',
  SMART_SCHEDULED: 'SMART_SCHEDULED',
  SMART_SOLAR_NOW: 'SMART_SOLAR_NOW',
  SMART_SOLAR_SCHEDULED: 'SMART_SOLAR_SCHEDULED',
  BOOST_NOW: 'BOOST_NOW',
  BOOST_PREPARE: 'BOOST_PREPARE',
  UNMANAGED_HOME: 'UNMANAGED_HOME',
  UNMANAGED_OTG: 'UNMANAGED_OTG',
  COMPLETE: 'COMPLETE',
  UNDEFINED: 'UNDEFINED',
} as const;
export type LEGACY_VEHICLE_STATE = (typeof LEGACY_VEHICLE_STATE)[keyof typeof LEGACY_VEHICLE_STATE];

/** The states of a car that is plugged in at home. */
export const HOME_LOCATION_VEHICLE_STATES = {
  SMART_NOW: 'SMART_NOW',
  SMART_PREPARE: 'SMART_PREPARE',
  SMART_SCHEDULED: 'SMART_SCHEDULED',
  SMART_SOLAR_NOW: 'SMART_SOLAR_NOW',
  SMART_SOLAR_SCHEDULED: 'SMART_SOLAR_SCHEDULED',
  BOOST_NOW: 'BOOST_NOW',
  BOOST_PREPARE: 'BOOST_PREPARE',
  UNMANAGED_HOME: 'UNMANAGED_HOME',
  COMPLETE: 'COMPLETE',
} as const;

/** The link between a car and its maker's online interface. */
export const CarExternalApiState = {
  Authorised: 'AUTHORISED',
  Dumb: 'DUMB',
  NotSetUp: 'NOT_SET_UP',
  UnAuthorised: 'UNAUTHORISED',
} as const;
export type CarExternalApiState = (typeof CarExternalApiState)[keyof typeof CarExternalApiState];

/** Charger makes by their name in lower case. */
export const ChargerMakes = {
  Autel: 'autel',
  BGSyncEV: 'bg syncev',
  ChargePoint: 'chargepoint',
  ENPlus: 'en+',
  EO: 'eo',
  Easee: 'easee',
  Emporia: 'emporia',
  EnelX: 'enel x',
  Keba: 'keba ag',
  Rolec: 'rolec',
  SmartenIt: 'smartenit',
  Wallbox: 'wallbox',
  Zaptec: 'zaptec',
} as const;
export type ChargerMakes = (typeof ChargerMakes)[keyof typeof ChargerMakes];

/** The state of a charger's firmware update. */
export const UpdateStatusType = {
  FAILURE: 'FAILURE',
  IDLE: 'IDLE',
  IN_PROGRESS: 'IN_PROGRESS',
  RETRYING: 'RETRYING',
  SCHEDULED: 'SCHEDULED',
  SUCCESS: 'SUCCESS',
} as const;
export type UpdateStatusType = (typeof UpdateStatusType)[keyof typeof UpdateStatusType];

/** Why a charger's firmware can't be updated now. */
export const CannotUpdateReason = {
  ALREADY_UPDATED: 'ALREADY_UPDATED',
  CANT_MANAGE_FIRMWARE: 'CANT_MANAGE_FIRMWARE',
  EVSE_IS_CHARGING: 'EVSE_IS_CHARGING',
  EVSE_OFFLINE: 'EVSE_OFFLINE',
  IS_IN_PROGRESS: 'IS_IN_PROGRESS',
  UNKNOWN: 'UNKNOWN',
} as const;
export type CannotUpdateReason = (typeof CannotUpdateReason)[keyof typeof CannotUpdateReason];

export const EVSESecurityLogKnownTypes = {
  AttemptedReplayAttacks: 'AttemptedReplayAttacks',
  CentralSystemFailedToAuthenticate: 'CentralSystemFailedToAuthenticate',
  FailedToAuthenticateAtCentralSystem: 'FailedToAuthenticateAtCentralSystem',
  FirmwareUpdated: 'FirmwareUpdated',
  InvalidCentralSystemCertificate: 'InvalidCentralSystemCertificate',
  InvalidChargePointCertificate: 'InvalidChargePointCertificate',
  InvalidFirmwareSignature: 'InvalidFirmwareSignature',
  InvalidFirmwareSigningCertificate: 'InvalidFirmwareSigningCertificate',
  InvalidMessages: 'InvalidMessages',
  InvalidTLSCipherSuite: 'InvalidTLSCipherSuite',
  InvalidTLSVersion: 'InvalidTLSVersion',
  MemoryExhaustion: 'MemoryExhaustion',
  ReconfigurationOfSecurityParameters: 'ReconfigurationOfSecurityParameters',
  ResetOrReboot: 'ResetOrReboot',
  SecurityLogWasCleared: 'SecurityLogWasCleared',
  SettingSystemTime: 'SettingSystemTime',
  StartupOfTheDevice: 'StartupOfTheDevice',
  TamperDetectionActivated: 'TamperDetectionActivated',
} as const;
export type EVSESecurityLogKnownTypes =
  (typeof EVSESecurityLogKnownTypes)[keyof typeof EVSESecurityLogKnownTypes];

/** The charging mode of a session. */
export const CHARGING_SESSION_TYPE = {
  SMART: 'SMART',
  UNMANAGED_HOME: 'UNMANAGED_HOME',
  BOOST: 'BOOST',
  UNMANAGED_OTG: 'UNMANAGED_OTG',
  UNKNOWN: 'UNKNOWN',
} as const;
export type CHARGING_SESSION_TYPE =
  (typeof CHARGING_SESSION_TYPE)[keyof typeof CHARGING_SESSION_TYPE];

/** The session-type codes of a statistics row, both ways. */
export const SessionType = {
  Smart: 0,
  Boost: 1,
  UnmanagedHome: 2,
  UnmanagedOTG: 3,
  0: 'Smart',
  1: 'Boost',
  2: 'UnmanagedHome',
  3: 'UnmanagedOTG',
} as const;

/** The key under which rows of a session type are gathered. */
export const SessionTypeConstants = {
  0: 'smart',
  1: 'boost',
  2: 'unmanagedHome',
  3: 'unmanagedOTG',
} as const;
export type SessionTypeConstants = (typeof SessionTypeConstants)[keyof typeof SessionTypeConstants];

export const PricingTier = {
  OFFPEAK: 'offpeak',
  PEAK: 'peak',
} as const;
export type PricingTier = (typeof PricingTier)[keyof typeof PricingTier];

/** Carbon-intensity levels, both ways; a level's name is also the key of its label. */
export const CARBON_INTENSITY = {
  Lowest: 0,
  Low: 1,
  Medium: 2,
  High: 3,
  Highest: 4,
  0: 'Lowest',
  1: 'Low',
  2: 'Medium',
  3: 'High',
  4: 'Highest',
} as const;

/** The time spans of statistics and history. */
export const TIME_UNIT = {
  day: 'day',
  month: 'month',
  year: 'year',
} as const;
export type TIME_UNIT = (typeof TIME_UNIT)[keyof typeof TIME_UNIT];

/** How many days a time span covers. */
export const daysOffset = {
  day: 1,
  month: 30,
  year: 365,
} as const;

/** The width of one statistics row in a time span. */
export const timeSpanToInterval = {
  day: 'half-hour',
  month: 'day',
  year: 'month',
} as const;

export const TIMELINE_FILTER = {
  CARBON: 'co2',
  COST: 'cost',
  ENERGY: 'usage',
  REWARDS: 'points',
} as const;
export type TIMELINE_FILTER = (typeof TIMELINE_FILTER)[keyof typeof TIMELINE_FILTER];

export const SESSION_LOCATION_TYPE = {
  HOME: 'home',
  SUPERCHARGER: 'supercharger',
  OTHER: 'other',
  PUBLIC: 'public',
  AWAY: 'away',
} as const;
export type SESSION_LOCATION_TYPE =
  (typeof SESSION_LOCATION_TYPE)[keyof typeof SESSION_LOCATION_TYPE];

export const DATE_RANGE_TYPE = {
  THIS_MONTH: 'this_month',
  LAST_MONTH: 'last_month',
  ALL_TIME: 'all_time',
} as const;
export type DATE_RANGE_TYPE = (typeof DATE_RANGE_TYPE)[keyof typeof DATE_RANGE_TYPE];

export const OfferType = {
  Internal: 'internal',
  InternalWebview: 'internalWebview',
  Partner: 'partner',
  PayPal: 'paypal',
} as const;
export type OfferType = (typeof OfferType)[keyof typeof OfferType];

export const ProgramVerificationStatus = {
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  UNVERIFIED: 'UNVERIFIED',
  VERIFIED: 'VERIFIED',
} as const;
export type ProgramVerificationStatus =
  (typeof ProgramVerificationStatus)[keyof typeof ProgramVerificationStatus];

export const PRIVACY_CONSENT_TYPE = {
  UK: 1,
  TEXAS: 2,
} as const;
export type PRIVACY_CONSENT_TYPE = (typeof PRIVACY_CONSENT_TYPE)[keyof typeof PRIVACY_CONSENT_TYPE];

export const PRIVACY_CONSENT_COUNTRY = {
  1: 'GB',
  2: 'US',
} as const;

/** Codes of a refused consent that have a text of their own. */
export const ErrorCodes = {
  INVALID_POSTCODE: 'INVALID_POSTCODE',
  METER_ALREADY_USED: 'METER_ALREADY_USED',
} as const;
export type ErrorCodes = (typeof ErrorCodes)[keyof typeof ErrorCodes];
