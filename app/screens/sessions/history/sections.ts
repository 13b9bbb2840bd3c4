import { moment } from '#/i18n/dates';
import { formatCost } from '#/i18n/formats';
import type { ChargingSubSession } from '../types';

export type Month = { title: string; data: ChargingSubSession[] };

const getMonth = (end: string) => {
  const date = moment(end);
  const title = date.format(date.isSame(moment(), 'year') ? 'MMMM' : 'MMMM YYYY');
  // Many languages write months small; a heading begins with a capital all the same.
  return title.charAt(0).toLocaleUpperCase() + title.slice(1);
};

/** The sessions by month, in their order. */
export function groupByMonth(sessions: ChargingSubSession[]): Month[] {
  const months: Month[] = [];
  for (const session of sessions) {
    const title = getMonth(session.end);
    const last = months.at(-1);
    if (last?.title === title) last.data.push(session);
    else months.push({ title, data: [session] });
  }
  return months;
}

/** What a month's sessions have cost, in the first currency that one of them names. */
export function getMonthCost({ data }: Month) {
  const cost = data.reduce((sum, session) => sum + (session.cost ?? 0), 0) / 100;
  return formatCost(cost, data.find(({ currency }) => currency)?.currency);
}
