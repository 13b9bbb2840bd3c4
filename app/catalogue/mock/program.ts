import { ProgramVerificationStatus } from '#/config/enumerations';
import type { ParticipationAgreement, ProgramTier, UserProgramDetail } from '#/redux/config/types';
import type { UtilityServiceAddress } from '#/redux/hallixApi/types';
import { LOGO_ADDRESS } from '../samples';

const TIER_RULES =
  '<b>How you earn</b><ul><li>Charge off-peak. The peak lasts from 2 pm to 10 pm on weekdays.</li><li>Get $50 for each car or charger that you enroll.</li><li>Get $10 for every month in which at least 80% of your energy is charged off-peak.</li></ul>';

const tier = (id: number, display_name: string, description_short: string): ProgramTier => ({
  id,
  program_config_id: 0,
  display_name,
  logo_svg: LOGO_ADDRESS,
  description_short,
  description_long: TIER_RULES,
  eligible: true,
  smartcharging_enabled: false,
  disable_changing_tariff: false,
});

/** A customer whose account is still being checked, and who has joined no tier. */
export const mockedUserProgramDetail: UserProgramDetail = {
  id: 0,
  user_id: 0,
  join_date_time: '2023-07-13T12:00:00Z',
  leave_date_time: null,
  program_tier_id: -1,
  supplier_display_name: null,
  verification_status: ProgramVerificationStatus.PENDING,
  program_config: {
    id: 0,
    display_name: 'Sample Night Charging',
    description: 'Wow an example',
    domain: null,
    logo_svg: LOGO_ADDRESS,
    program_url: 'https://program.example',
    program_tiers: [
      tier(0, 'Baseline Tier', '<p>Earn a reward when you charge <b>80% or more off-peak</b>.</p>'),
      tier(1, 'Advanced Tier', '<p>Earn a reward when you keep to a <b>smart schedule</b>.</p>'),
    ],
    // A text, not a list: whoever is in such a program is asked for the account number.
    user_verification_options: 'EMAIL' as unknown as string[],
  },
};

export const mockedUserProgramDetailWithSelectedTier: UserProgramDetail & {
  selectedTier: Partial<ProgramTier>;
} = { ...mockedUserProgramDetail, selectedTier: {} };

export const mockedParticipationAgreement: ParticipationAgreement = {
  id: 0,
  agreement: 0,
  version_number: 0,
  created_at: '2023-07-12T09:30:00Z',
  content: TIER_RULES,
  user_has_agreed: false,
};

export const mockHallixServiceAddress: UtilityServiceAddress = {
  address_street_name: '12 Sample Street',
  address_street_name_1: 'Building 3',
  address_street_name_2: 'Apartment 4',
  city: 'Sampleton',
  state: 'NJ',
  zip_code: '12345',
  zip_code_extension: '6789',
  latitude: '40.519611',
  longitude: '-74.425059',
};
