import { formatCost, formatKWh } from '#/i18n/formats';
import type { SubscriptionHistoryRecord, SubscriptionPeriod } from '#/redux/subscriptions/types';

export type SubscriptionHistoryItem = {
  data: string;
  isEnrollmentIncentive: boolean;
  period: string;
};

/** Months in a row on the same plan. */
export type SubscriptionHistorySection = {
  title: string;
  /** The last of them; the newest comes first. */
  period: string;
  data: SubscriptionHistoryItem[];
};

const toUsage = ({ period, energy_allowance_used_kwh: used }: SubscriptionPeriod) => ({
  data: formatKWh(used),
  isEnrollmentIncentive: false,
  period,
});

/** What the user was paid for joining stands below the month in which it was. */
function getIncentive(history: SubscriptionHistoryRecord, { period }: SubscriptionPeriod) {
  const { enrollment_incentive_value_currency: currency } = history;
  const amount = Number.parseInt(history.enrollment_incentive_value, 10);
  const isPaidNow = period === history.enrollment_incentive_period;
  if (!isPaidNow || !currency || Number.isNaN(amount)) return [];
  return [{ data: formatCost(amount, currency), isEnrollmentIncentive: true, period }];
}

export function getPreviousMonthsSectionsFrom(history: SubscriptionHistoryRecord) {
  const sections: SubscriptionHistorySection[] = [];
  for (const month of history.periods ?? []) {
    const rows = [toUsage(month), ...getIncentive(history, month)];
    const open = sections.at(-1);
    if (open?.title === month.tier_title) {
      open.data.push(...rows);
      open.period = month.period;
    } else {
      sections.push({ title: month.tier_title, period: month.period, data: rows });
    }
  }
  return sections;
}
