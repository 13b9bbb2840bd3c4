import { daysOffset, type TIME_UNIT } from '#/config/enumerations';
import { inZone, type Moment } from '#/i18n/dates';

export type DateRange = { fromDate: Moment; toDate: Moment };

/** Months begin by the clock of the home, as those of the charge history do. */
export const getRangeThisMonth = (zone?: string | null): DateRange => ({
  fromDate: inZone(undefined, zone).startOf('month'),
  toDate: inZone(undefined, zone),
});

export function getRangeLastMonth(zone?: string | null): DateRange {
  const lastMonth = inZone(undefined, zone).subtract(1, 'month');
  return {
    fromDate: lastMonth.clone().startOf('month'),
    toDate: lastMonth.clone().endOf('month'),
  };
}

/** The slot in which a span ends: it is shown up to the end of the slot that still runs. */
const SLOT = { day: 'hour', month: 'day', year: 'month' } as const;

/** What the statistics of a span cover at this moment. */
export function getDateRange(timeSpan: TIME_UNIT, now: Moment): DateRange {
  const slot = SLOT[timeSpan];
  if (!slot) throw new Error('Unknown timespan');
  const toDate = now.clone().add(1, slot).startOf(slot);
  return { fromDate: toDate.clone().subtract(daysOffset[timeSpan], 'days'), toDate };
}
