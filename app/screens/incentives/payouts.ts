import type { IconName } from '#/components/Atoms/Icon/Icons';
import { formatCurrency } from '#/i18n/currency';
import { moment } from '#/i18n/dates';
import { asHeading, formatDay } from '#/i18n/formats';
import type { ColourToken } from '#/theme/tokens';
import type { IncentiveTotal, MonthlyIncentive, PayoutStatus } from './types';

type PayoutState = {
  incentiveStatus: string;
  icon: IconName<'solid'>;
  fill: ColourToken;
  color: ColourToken;
};

const PENDING: PayoutState = {
  incentiveStatus: 'Pending',
  icon: 'Clock',
  fill: 'icon.containedIcon.warning.icon.fill',
  color: 'warning.12',
};
const FAULTY = {
  icon: 'CircleInfo',
  fill: 'icon.button.textButton.caution.active.fill',
  color: 'caution.11',
} as const;
const ACCOUNT_NEEDED: PayoutState = { ...FAULTY, incentiveStatus: 'Account needed' };

/** How each state of a payout shows. The words are the programs' own, in every language. */
export const PAYOUT_STATES: Partial<Record<PayoutStatus, PayoutState>> = {
  SUCCESS: {
    incentiveStatus: 'Paid',
    icon: 'CircleCheck',
    fill: 'success.8',
    color: 'success.12',
  },
  NEW: PENDING,
  FAILED: PENDING,
  ONHOLD: { ...FAULTY, incentiveStatus: 'Account failed' },
  UNCLAIMED: ACCOUNT_NEEDED,
  RETURNED: ACCOUNT_NEEDED,
};

export type IncentiveListRow = {
  label: string;
  amount: string;
  date?: string;
  status?: PayoutStatus;
};

export const toSections = (months: MonthlyIncentive[] = []) =>
  months.map(({ year, month, total_value, value_currency, scheme_display_names }) => ({
    label: year && month ? asHeading(moment.utc([year, month - 1]).format('MMMM YYYY')) : '',
    amount: formatCurrency(Number(total_value), value_currency),
    data: (scheme_display_names ?? []).map(
      ({ scheme_display_name, payout, ...scheme }): IncentiveListRow => ({
        label: scheme_display_name,
        amount: formatCurrency(Number(scheme.total_value), scheme.value_currency),
        // It means the same day everywhere.
        date: payout?.date ? formatDay(moment.parseZone(payout.date), 'dayAndMonth') : undefined,
        status: payout?.status,
      }),
    ),
  }));

/** Who hasn't earned anything yet has no currency either. */
export function getTotalText([total]: IncentiveTotal[] = []) {
  if (!total?.value_currency) return undefined;
  const currency = total.value_currency === 'XXX' ? 'USD' : total.value_currency;
  return formatCurrency(Number(total.total_value || 0), currency, false, 2);
}
