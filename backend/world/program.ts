import type { ParticipationAgreement, ProgramTier, UserProgramDetail } from '#/redux/config/types';
import { DAY, iso } from '../clock.ts';

const PROGRAM = 7;

const tier = (id: number, name: string, changes: Partial<ProgramTier> = {}): ProgramTier => ({
  id,
  program_config_id: PROGRAM,
  display_name: name,
  logo_svg: '',
  description_short: `<p>${name} pays you for every month that you take part.</p>`,
  description_long: `<h2>${name}</h2><p>Stay plugged in overnight, five nights a week.</p>`,
  eligible: true,
  smartcharging_enabled: true,
  disable_changing_tariff: false,
  ...changes,
});

/** A program whose tier is still to be chosen. */
export const newProgram = (now: number, userId: number): UserProgramDetail => ({
  id: 71,
  user_id: userId,
  program_tier_id: -1,
  verification_status: 'UNVERIFIED',
  supplier_display_name: 'Lakeside Power',
  join_date_time: iso(now - 3 * DAY),
  leave_date_time: null,
  program_config: {
    id: PROGRAM,
    display_name: 'Lakeside Night Charging',
    description: 'Charge at night and help to keep the lights on.',
    logo_svg: '',
    program_url: null,
    domain: 'lakeside',
    user_verification_options: ['EMAIL'],
    program_tiers: [
      tier(0, 'Managed'),
      tier(1, 'Off-peak', { smartcharging_enabled: false, description_long: '' }),
      tier(2, 'Pioneer', { eligible: false, disable_changing_tariff: true }),
    ],
  },
});

export const newAgreement = (now: number): ParticipationAgreement => ({
  id: 81,
  agreement: 8,
  version_number: 1,
  created_at: iso(now - 30 * DAY),
  content:
    '<p>You let us choose when your car charges.</p><p><a href="TERMS_CONDITIONS_URL">Terms</a></p>',
  user_has_agreed: false,
});
