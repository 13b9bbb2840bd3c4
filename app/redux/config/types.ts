import type { ProgramVerificationStatus } from '#/config/enumerations';

export type RemoteConfigurableTabs =
  | 'DASHBOARD'
  | 'SMART'
  | 'STATS'
  | 'REWARDS'
  | 'BILL_CREDITS'
  | 'INCENTIVES'
  | 'SUBSCRIPTION_PLAN'
  | 'SETTINGS'
  | 'ACCOUNT';

export type RemoteAppConfig = { tab_config: RemoteConfigurableTabs[] };

export type ProgramTier = {
  id: number;
  display_name: string;
  logo_svg: string;
  description_short: string;
  description_long: string;
  eligible: boolean;
  smartcharging_enabled: boolean;
  disable_changing_tariff: boolean;
};

export type UserProgramDetail = {
  id: number;
  /** -1 until a tier is chosen. */
  program_tier_id: number;
  verification_status: ProgramVerificationStatus;
  supplier_display_name: string | null;
  program_config: {
    id: number;
    display_name: string;
    description: string;
    logo_svg: string;
    program_url: string | null;
    domain: string | null;
    user_verification_options: string[];
    program_tiers: ProgramTier[];
  };
};

export type ParticipationAgreement = { id: number; content: string; user_has_agreed: boolean };
