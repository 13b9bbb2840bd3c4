// What a member of a utility's program has earned, month by month.
import type { BillCreditsMonth } from '#/redux/billCredits/types';
import type { IncentivePayout, MonthlyIncentive, PayoutStatus } from '#/screens/incentives/types';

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
