import { moment } from '#/i18n/dates';
import { formatCost, formatDay } from '#/i18n/formats';
import { type TranslationKey, translate } from '#/i18n/translator';
import type { SubscriptionTier } from '#/redux/subscriptions/types';

export type PresentableSubscriptionTier = {
  /** It is the plan of the current period, not one that begins later. */
  isActive: boolean;
  tier: SubscriptionTier;
};

/** The plan to show: the current one, or else the one that the user has chosen. */
export function getPresentableSubscriptionTier(
  tiers: SubscriptionTier[] = [],
  activeId?: number,
  selectedId?: number,
): PresentableSubscriptionTier | undefined {
  const active = tiers.find(({ id }) => id === activeId);
  const tier = active ?? tiers.find(({ id }) => id === selectedId);
  return tier && { isActive: active !== undefined, tier };
}

/** Other periods than a month are shown as the server names them; without a name it is a month. */
const periodText = (month: TranslationKey) => (code?: string | null) =>
  !code || code === 'MONTH' ? translate(month) : code;

export const displayableBarPricePeriodFrom = periodText('subscription.barMonthly');
export const displayablePerPricePeriodFrom = periodText('tierSelection.perMonth');
export const getUsagePeriodTextFrom = periodText('planTab.usagePeriod.month');

/** "January 1": a plan begins on the same day everywhere. */
export const formatDateAsMonthDay = (date: string) =>
  formatDay(moment.parseZone(date), 'dayAndMonth');

/** What a supplier of the user's own choice adds, as money; nothing where none does. */
export function getCompetitiveSupplyPrice(tier: SubscriptionTier) {
  const price = Number.parseFloat(tier.competitive_supply_price ?? '');
  return price ? formatCost(price, tier.price_currency) : undefined;
}

/** A price that can't be read is shown as it was sent. */
export function getTierPrice({ price, price_currency }: SubscriptionTier, write = formatCost) {
  if (!price) return undefined;
  const amount = Number.parseFloat(price);
  if (!Number.isNaN(amount)) return write(amount, price_currency);
  return [price_currency, price].filter(Boolean).join(' ');
}

/** What is left of the plan's energy, and the share that is used up. */
export function getAllowance(total: number, used: number) {
  const remaining = Math.max(total - used, 0);
  return {
    remaining,
    progress: total > 0 ? 1 - remaining / total : 0,
    isUsedUp: total > 0 && remaining === 0,
  };
}
