import { convertMinorUnitsToCurrency, isKnown } from '#/i18n/currency';
import { inZone } from '#/i18n/dates';
import { asHeading, formatCost } from '#/i18n/formats';
import type { ChargingSubSession } from '../types';

export type Month = { title: string; data: ChargingSubSession[] };

/** The name of the month in which a session ended, by the clock of the home. */
export const getMonth = ({ end }: ChargingSubSession, zone?: string | null) => {
  const date = inZone(end, zone);
  const isThisYear = date.isSame(inZone(undefined, zone), 'year');
  return asHeading(date.format(isThisYear ? 'MMMM' : 'MMMM YYYY'));
};

/** The sessions by month, in their order. One that has no end stands with the one before it. */
export function groupByMonth(sessions: ChargingSubSession[], zone?: string | null): Month[] {
  const months: Month[] = [];
  for (const session of sessions) {
    const last = months.at(-1);
    const title = session.end ? getMonth(session, zone) : (last?.title ?? '');
    if (last?.title === title) last.data.push(session);
    else months.push({ title, data: [session] });
  }
  return months;
}

/** What a month's sessions have cost, as far as it is known; several currencies have no sum. */
export function getMonthCost({ data }: Month) {
  const paid = data.filter(({ cost }) => isKnown(cost));
  // Some have none, which is no other one's.
  const [currency, ...others] = new Set(paid.map((session) => session.currency || undefined));
  if (others.length > 0) return undefined;
  const sum = paid.reduce((total, { cost }) => total + (cost ?? 0), 0);
  return formatCost(
    paid.length > 0 ? convertMinorUnitsToCurrency(sum, currency) : undefined,
    currency,
  );
}
