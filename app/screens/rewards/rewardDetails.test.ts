import { moment } from '#/i18n/dates';
import { setLocale } from '#/i18n/translator';
import type { RewardOffer } from '#/redux/rewards/types';
import { DATE_FORMAT, getRewardDetails } from './rewardDetails';

afterEach(() => setLocale());

const inDays = (days: number) => moment().add(days, 'days');
const offer = { id: 1, name: 'Offer', cost: 20, offer_type: 'internal', expires: null } as const;

test.each<[string, number, number, number | null | undefined, string]>([
  ['too dear, even before it starts', 12, 1, null, 'Earn 8 more points to claim'],
  ['affordable from tomorrow on', 30, 1, null, `from ${inDays(1).format(DATE_FORMAT)}`],
  ['over on its last day', 30, -9, 0, 'Offer ended'],
  ['over, so nobody needs to earn more', 12, -9, 0, 'Offer ended'],
  ['good until tomorrow', 20, 0, 1, 'Claim reward'],
  ['good for ever', 30, -1, null, 'Claim reward'],
  ['good for ever, as nothing is said of an end', 30, -1, undefined, 'Claim reward'],
])('%s', (_, balance, starts, expires, text) => {
  const dated: RewardOffer = {
    ...offer,
    starts: inDays(starts).endOf('day').toISOString(),
    expires: typeof expires === 'number' ? inDays(expires).endOf('day').toISOString() : expires,
  };
  const details = getRewardDetails(dated, balance);
  expect(details.claimButtonTitle).toContain(text);
  expect(details.rewardRedeemable).toBe(text === 'Claim reward');
});

test.each([
  ['2027-02-07T12:00:00Z', 'Europe/London', '6 Feb 2027'],
  ['2027-02-07T00:00:00Z', 'Europe/London', '6 Feb 2027'],
  ['2027-02-07T02:00:00Z', 'America/New_York', '5 Feb 2027'],
  [null, 'Europe/London', undefined],
])(
  'of an offer that expires at %s, %s reads the last day on which it is open',
  (expires, zone, day) => {
    setLocale('en');
    const dated: RewardOffer = { ...offer, starts: '2026-01-01T00:00:00Z', expires };
    expect(getRewardDetails(dated, 20, zone)).toMatchObject({ lastDay: day });
  },
);
