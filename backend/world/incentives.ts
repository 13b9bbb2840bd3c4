// What a member of a utility's program has earned, month by month.
import type { BillCreditsMonth } from '#/redux/billCredits/types';
import type {
  IncentivePayout,
  MonthlyIncentive,
  PayoutStatus,
  SentIncentives,
} from '#/screens/incentives/types';
import { MINUTE, timeOfDay } from '../clock.ts';
import type { Session } from './sessions.ts';
import type { User } from './world.ts';

const CURRENCY = 'USD';

export type Earning = {
  year: number;
  /** 1 is January. */
  month: number;
  scheme: string;
  cents: number;
  payout: IncentivePayout;
};

const SCHEMES = ['Off-peak charging', 'Grid events'];

/** Each month and scheme has been paid out in another way, the latest first. */
const PAYOUTS: PayoutStatus[] = [
  'NEW',
  'UNKNOWN',
  'FAILED',
  'ONHOLD',
  'UNCLAIMED',
  'RETURNED',
  'SUCCESS',
];

/** The first day of the month that lies so many months back. */
function monthsAgo(now: number, count: number) {
  const date = new Date(now);
  return new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() - count, 1));
}

const isoDay = (date: Date) => date.toISOString().slice(0, 10);

export const pastEarnings = (now: number, months: number): Earning[] =>
  Array.from({ length: months }, (_, index) => index + 1).flatMap((ago) =>
    SCHEMES.map((scheme, position) => {
      const start = monthsAgo(now, ago);
      const place = (ago - 1) * SCHEMES.length + position;
      const status = PAYOUTS[Math.min(place, PAYOUTS.length - 1)];
      return {
        year: start.getUTCFullYear(),
        month: start.getUTCMonth() + 1,
        scheme,
        cents: position === 0 ? 1240 + 85 * ago : 500 + 250 * (ago % 3),
        payout: {
          status,
          date: status === 'SUCCESS' ? `${isoDay(monthsAgo(now, ago - 1)).slice(0, 8)}05` : null,
        },
      };
    }),
  );

const amount = (cents: number) => (cents / 100).toFixed(2);
const sum = (earnings: Earning[]) => earnings.reduce((total, { cents }) => total + cents, 0);

/** The newest month first, as the earnings are. */
export function byMonth(earnings: Earning[]): MonthlyIncentive[] {
  const months = Object.groupBy(earnings, ({ year, month }) => `${year}-${month}`);
  return Object.values(months).map((all = []) => ({
    year: all[0].year,
    month: all[0].month,
    total_value: amount(sum(all)),
    value_currency: CURRENCY,
    scheme_display_names: all.map(({ scheme, cents, payout }) => ({
      scheme_display_name: scheme,
      total_value: amount(cents),
      value_currency: CURRENCY,
      payout,
    })),
  }));
}

/** Without earnings there is no currency yet. */
export const totalOf = (earnings: Earning[]) =>
  earnings.length > 0
    ? { total_value: amount(sum(earnings)), value_currency: CURRENCY }
    : { total_value: null, value_currency: 'XXX' };

export const pastBillCredits = (now: number, months: number): BillCreditsMonth[] =>
  Array.from({ length: months }, (_, index) => {
    const start = monthsAgo(now, index + 1);
    return {
      date: `${isoDay(start)}T00:00:00+00:00`,
      credit: 4 + ((start.getUTCMonth() * 7) % 12) / 2,
      currency: CURRENCY,
      visible: true,
    };
  });

export const billCreditsOf = (history: BillCreditsMonth[]) => ({
  bill_credits_total: history.reduce((total, { credit }) => total + credit, 0),
  bill_credits_currency: CURRENCY,
  history,
});

const INTERVAL = 30 * MINUTE;

/** What a kWh earns from a time of the day on: the grid has the most to spare at night. */
const NIGHT_PRICES: [until: string, price: number][] = [
  ['05:00', 0.06],
  ['07:00', 0.025],
  ['22:00', 0],
  ['24:00', 0.04],
];

/** What a member of a program has earned by a session at home, half hour by half hour. */
export function incentivesOf(user: User, session: Session): SentIncentives | undefined {
  const { slices, place, zone } = session.more;
  if (user.earnings.length === 0 || place || slices.length === 0) return undefined;
  const halfHours = Object.groupBy(slices, ({ start }) => Math.floor(start / INTERVAL) * INTERVAL);
  return {
    chargingSessionId: session.id,
    interval: INTERVAL / 1000,
    energyUsage: Object.entries(halfHours).map(([start, within = []]) => {
      const time = timeOfDay(Number(start), zone);
      const price = NIGHT_PRICES.find(([until]) => time < until)?.[1] ?? 0;
      const kWh = within.reduce((total, slice) => total + slice.kWh, 0);
      return {
        datetime: new Date(Number(start)).toISOString(),
        energyDelivered: Math.round(kWh * 100) / 100,
        incentive_currency: CURRENCY,
        incentive_earned: Math.round(kWh * price * 100) / 100,
        incentive_price: price,
      };
    }),
  };
}

/** In dollars; null for those who earn nothing by charging. */
export function billCreditsFor(user: User, session: Session) {
  const cents = incentivesOf(user, session)?.energyUsage.map(({ incentive_earned: earned }) =>
    Math.round(earned * 100),
  );
  return cents ? cents.reduce((total, one) => total + one, 0) / 100 : null;
}
