import type { ProgramVerificationStatus } from '#/config/enumerations';

/** What the server may list as a user's tabs. */
export const RemoteConfigurableTabs = {
  Account: 'ACCOUNT',
  BillCredits: 'BILL_CREDITS',
  Dashboard: 'DASHBOARD',
  Incentives: 'INCENTIVES',
  Rewards: 'REWARDS',
  Settings: 'SETTINGS',
  Smart: 'SMART',
  Stats: 'STATS',
  SubscriptionPlan: 'SUBSCRIPTION_PLAN',
} as const;
export type RemoteConfigurableTabs =
  (typeof RemoteConfigurableTabs)[keyof typeof RemoteConfigurableTabs];

export type RemoteAppConfig = { tab_config: RemoteConfigurableTabs[] };

export type ProgramTier = {
  id: number;
  program_config_id: number;
  display_name: string;
  logo_svg: string;
  description_short: string;
  description_long: string;
  eligible: boolean;
  smartcharging_enabled: boolean;
  disable_changing_tariff: boolean;
};

export type ProgramConfig = {
  id: number;
  display_name: string;
  description: string;
  logo_svg: string;
  program_url: string | null;
  domain: string | null;
  user_verification_options: string[];
  program_tiers: ProgramTier[];
};

export type UserProgramDetail = {
  id: number;
  user_id: number;
  program_config: ProgramConfig;
  /** The id of none of the tiers until one is chosen. */
  program_tier_id: number;
  verification_status: ProgramVerificationStatus;
  supplier_display_name: string | null;
  join_date_time: string;
  leave_date_time: string | null;
};

export type ParticipationAgreement = {
  id: number;
  agreement: number;
  version_number: number;
  created_at: string;
  content: string;
  user_has_agreed?: boolean;
};
