import { APP_CONFIG } from '#/config/appConfig';
import type { BillCreditsSummary } from '#/redux/billCredits/types';

const summary = (currency: string, total: number, months: [string, number][]) => ({
  bill_credits_total: total,
  bill_credits_currency: currency,
  history: months.map(([month, credit]) => ({
    date: `${month}-01T00:00:00+00:00`,
    credit,
    currency,
    visible: true,
  })),
});

const POUNDS = summary('GBP', 27.65, [
  ['2020-12', 8],
  ['2020-11', 10.5],
  ['2020-10', 9.15],
]);
const DOLLARS = summary('USD', 17, [
  ['2021-09', 10],
  ['2021-08', 5],
  ['2020-12', 2],
]);

export const getDemoBillCredits = (): BillCreditsSummary =>
  APP_CONFIG.CURRENCY === 'USD' ? DOLLARS : POUNDS;
