/*
 * Builds a utility's charging program with its tiers and agreement, and changes a user's part in
 * it. A new program has no tier yet and is unverified; `joinTier` sets the tier together with the
 * user's tabs and feature flag, and `leaveProgram` takes all of that back. Stored records hold
 * paths without a host, and the send functions return copies with the caller's address in front.
 */
import type {
  ParticipationAgreement,
  ProgramTier,
  RemoteAppConfig,
  UserProgramDetail,
} from '#/redux/config/types';
import { DAY, iso } from '../clock.ts';
import type { User } from './world.ts';

const PROGRAM = 7;

/**
 * `changes` comes last, so a tier lists only what differs from an eligible one with smart
 * charging. The name goes into the logo's query and the HTML as it stands, so keep it free of
 * characters such as & or <.
 */
const tier = (id: number, name: string, changes: Partial<ProgramTier> = {}): ProgramTier => ({
  id,
  program_config_id: PROGRAM,
  display_name: name,
  logo_svg: `/static/maker.svg?name=${name}`,
  description_short: `<p><b>${name}</b> pays you for every month that you take part.</p>`,
  description_long: `<h4>How ${name} works</h4><p>Stay plugged in overnight, five nights a week. We choose the hours in which your car charges, and it is ready when you need it.</p><ul><li>You can boost at any time.</li><li>You can change your ready by time for a day.</li><li>You are paid once a month.</li></ul><p>Three nights without your car cost you nothing. More than that in one month, and the month isn’t paid.</p>`,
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
    logo_svg: '/static/program.svg',
    program_url: '/site/lakeside-night-charging',
    domain: 'lakeside',
    user_verification_options: ['EMAIL'],
    program_tiers: [
      tier(0, 'Managed'),
      tier(1, 'Off-peak', {
        smartcharging_enabled: false,
        description_short:
          '<p>You charge by yourself between <b>11 pm and 6 am</b>, and earn $5 a month.</p>',
        description_long: '',
      }),
      tier(2, 'Pioneer', { eligible: false, disable_changing_tariff: true }),
    ],
  },
});

/**
 * The pieces are joined without anything between them, so each has to close the tags that it
 * opens.
 */
const AGREEMENT = [
  '<p>This agreement is between you and Lakeside Power. It says what we may do with your car’s charging, and what you get for it.</p>',
  '<h4>What we do</h4><ul><li>We choose the hours in which your car charges at home.</li><li>We pause a charge when the grid is short of power, ten times a month at most.</li><li>We never take energy out of your car.</li></ul>',
  '<h4>What you do</h4><p>You plug your car in when you are at home, and you tell us when you sell it or move. You may boost a charge at any time. A boost isn’t paid.</p>',
  '<h4>What you earn</h4><p>Each month in which you take part is paid by the end of the next one, to your PayPal or Venmo account or as a credit on your bill. What you earn may be taxed.</p>',
  '<h4>Your data</h4><p>We see when your car charges, how much, and how full its battery is. We don’t see where you drive. Our <a href="PRIVACY_POLICY_URL">privacy policy</a> says how long we keep it.</p>',
  '<h4>How it ends</h4><p>You can leave at the end of each month. If you leave within the first year, you may have to repay what you were given for joining. We may end the program with a notice of 60 days.</p>',
  '<p>The <a href="TERMS_CONDITIONS_URL">terms and conditions</a> and the <a href="CLIENT_POLICY_URL">utility’s policy</a> hold as well.</p>',
].join('');

/**
 * `nextVersion` counts on from these numbers: id 81 and version 1 become 82 and 2, while
 * `agreement` stays 8 and ties the versions together.
 */
export const newAgreement = (now: number): ParticipationAgreement => ({
  id: 81,
  agreement: 8,
  version_number: 1,
  created_at: iso(now - 30 * DAY),
  content: AGREEMENT,
  user_has_agreed: false,
});

/** Everybody has to agree to it anew. */
export const nextVersion = (agreement: ParticipationAgreement): ParticipationAgreement => ({
  ...agreement,
  id: agreement.id + 1,
  version_number: agreement.version_number + 1,
  user_has_agreed: false,
});

/**
 * The stored path begins with a slash, so `url` must not end in one. Pass the stored tier, not one
 * already sent, or the address is put in front twice.
 */
export const sendTier = (one: ProgramTier, url: string): ProgramTier => ({
  ...one,
  logo_svg: url + one.logo_svg,
});

/** Logos and pages lie on this backend, under the address by which the caller knows it. */
export const sendProgram = (program: UserProgramDetail, url: string): UserProgramDetail => {
  const { logo_svg, program_url, program_tiers, ...rest } = program.program_config;
  // A new object at each level that changes: the stored program keeps its bare paths and can be
  // sent again under another address.
  return {
    ...program,
    program_config: {
      ...rest,
      logo_svg: url + logo_svg,
      program_url: url + program_url,
      program_tiers: program_tiers.map((one) => sendTier(one, url)),
    },
  };
};

/**
 * Every user who joins gets this same object, so replace a user's `appConfig` rather than change
 * it in place.
 */
const TABS: RemoteAppConfig = {
  tab_config: ['DASHBOARD', 'SMART', 'STATS', 'INCENTIVES', 'SETTINGS'],
};
const NO_SMART_CHARGING = 'HIDE_SMART_CHARGING';

/**
 * The flag hides the feature, so showing it means taking the flag out. It is filtered out first in
 * either case, so hiding twice doesn't list it twice.
 */
function showSmartCharging({ profile }: User, isShown: boolean) {
  const others = profile.toggle_features.filter((name) => name !== NO_SMART_CHARGING);
  profile.toggle_features = isShown ? others : [...others, NO_SMART_CHARGING];
}

/** Brings the program's tabs. Who charges by themselves has no use for smart charging. */
export function joinTier(user: User, id: number) {
  const { program } = user;
  const joined = program?.program_config.program_tiers.find((one) => one.id === id);
  // Leaves before anything is changed, so an unknown tier or a user without a program keeps the
  // old state, and the caller sees `undefined`.
  if (!program || !joined) return undefined;
  program.program_tier_id = id;
  user.appConfig = TABS;
  // Runs on each change of tier: tier 1 adds the flag that hides smart charging, and a later move
  // to tier 0 takes it out again.
  showSmartCharging(user, joined.smartcharging_enabled);
  return joined;
}

export function leaveProgram(user: User) {
  user.program = undefined;
  user.appConfig = undefined;
  user.agreement = undefined;
  showSmartCharging(user, true);
}

/** The utility has answered by now whether it knows the customer. */
export function settleVerification({ program, verification }: User, now: number) {
  // No timer runs: the answer takes effect at the first call at or after `due`, so call this
  // before the status is read. Calling it again gives the same result.
  if (!program || !verification || now < verification.due) return;
  program.verification_status = verification.isCustomer ? 'VERIFIED' : 'REJECTED';
}
