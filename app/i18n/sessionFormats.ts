// How the figures of a charging session, of a plan or of a time of day are put into words.
import { APP_CONFIG } from '#/config/appConfig';
import { TIME_UNIT } from '#/config/enumerations';
import { LegacyColors } from '#/theme/legacyColors';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { convertMinorUnitsToCurrency } from './currency';
import { inZone, type Moment, moment } from './dates';
import {
  convertWeightUnits,
  formatBillCredits,
  formatCo2,
  formatCost,
  formatKWh,
  formatPricePerKWh,
} from './formats';
import { type TranslationKey, translate } from './translator';

/** How the server spells the carbon classes of a session. */
export const INTENSITY = {
  veryLow: 'very low',
  low: 'low',
  medium: 'moderate',
  high: 'high',
  veryHigh: 'very high',
} as const;

type CarbonRating = { color: string; label: string; name: string };

const rating = (level: 'LOW' | 'MEDIUM' | 'HIGH', name: TranslationKey): CarbonRating => ({
  color: LegacyColors[`${level}_CARBON_INTENSITY`],
  label: level[0],
  get name() {
    return translate(name);
  },
});

/** How each class is shown. Its names follow the app's language. */
export const CARBON_INTENSITY: Record<string, CarbonRating> = {
  [INTENSITY.veryLow]: rating('LOW', 'VeryLow'),
  [INTENSITY.low]: rating('LOW', 'Low'),
  [INTENSITY.medium]: rating('MEDIUM', 'Medium'),
  [INTENSITY.high]: rating('HIGH', 'High'),
  [INTENSITY.veryHigh]: rating('HIGH', 'VeryHigh'),
};

export const getCarbonIntensity = (classification?: string | null) =>
  classification ? safeObjectValue(CARBON_INTENSITY, classification) : null;

export const getWeightUnits = (system: string) =>
  system === 'imperial'
    ? ({ weightUnitTotal: 'lb', weightUnitPerKWh: 'oz' } as const)
    : ({ weightUnitTotal: 'kg', weightUnitPerKWh: 'g' } as const);

type Info = { infoText: string; infoSecondary: string };
const NO_INFO: Info = { infoText: '', infoSecondary: '' };

/** Kilograms in all, grams for the savings and for each kWh. A null class: nothing is known. */
export function getTimelineCO2Info(
  total?: number | null,
  savings?: number | null,
  perKWh?: number | null,
  classification?: string | null,
  system: string = APP_CONFIG.MEASUREMENT_SYSTEM,
): Info {
  if (classification === null) return NO_INFO;
  const { weightUnitTotal, weightUnitPerKWh } = getWeightUnits(system);
  const kg = (APP_CONFIG.FF_CARBON_SAVINGS ? (savings ?? 0) / 1000 : total) || 0;
  const g = perKWh ?? 0;
  const isImperial = system === 'imperial';
  return {
    infoText: formatCo2(isImperial ? convertWeightUnits(kg, 'kg', 'lb') : kg, weightUnitTotal),
    infoSecondary: formatCo2(isImperial ? convertWeightUnits(g, 'g', 'oz') : g, weightUnitPerKWh),
  };
}

/** The cost is in major units, the price per kWh in minor ones. */
export function getTimelineCostInfo(
  cost: number | null,
  currency?: string | null,
  costPerKWh?: number | null,
): Info {
  if (cost === null) return NO_INFO;
  if (cost === 0) return { infoText: translate('Free').toUpperCase(), infoSecondary: '' };
  return {
    infoText: formatCost(cost, currency),
    infoSecondary: formatPricePerKWh(
      convertMinorUnitsToCurrency(costPerKWh ?? 0, currency),
      currency,
    ),
  };
}

export function getRewardPoints(points?: number | null) {
  if (!points) return `0 ${translate('Points')}`;
  return `+${points} ${translate(points === 1 ? 'Point' : 'Points')}`;
}

export const getTimelineRewardPointsInfo = (points?: number | null) => ({
  infoText: points === null || points === 0 ? '' : getRewardPoints(points),
});

type TimelineItem = {
  cost: number | null;
  cost_currency?: string | null;
  cost_per_kWh?: number | null;
  energy_kWh?: number;
  reward_points?: number | null;
  carbon_intensity?: number;
  savings_co2?: number;
  carbon_intensity_per_kWh?: number;
  carbon_intensity_classification?: string | null;
};

/** What a timeline shows of an item, by the filter that is on. */
export function getTimelineExtraInfo(filter: string, item: TimelineItem, system?: string) {
  if (filter === 'usage') return { infoText: formatKWh(item.energy_kWh), infoSecondary: '' };
  if (filter === 'points') return getTimelineRewardPointsInfo(item.reward_points);
  if (filter !== 'co2') {
    return getTimelineCostInfo(item.cost, item.cost_currency, item.cost_per_kWh);
  }
  return getTimelineCO2Info(
    item.carbon_intensity,
    item.savings_co2,
    item.carbon_intensity_per_kWh,
    item.carbon_intensity_classification,
    system,
  );
}

type SessionLocation = { name?: string | null; type?: string | null; address?: string | null };

/** Names tell a place better than the server's types. */
export function getLocation(location?: SessionLocation | null): SessionLocation {
  const name = location?.name;
  if (!name) return { ...location, address: '', name: 'Unknown Location', type: 'other' };
  if (name === 'Home') return { ...location, type: 'home' };
  if (location.type === 'supercharger' || /Tesla|Supercharger/.test(name)) {
    return { ...location, type: 'supercharger' };
  }
  return name.includes('Away') ? { ...location, type: 'away' } : { ...location };
}

const MODE_NAMES: Record<string, string> = { SMART: 'Smart Charging', BOOST: 'Boost Charging' };

/** In English everywhere. */
export const getChargingMode = (mode?: string | null) =>
  safeObjectValue(MODE_NAMES, mode ?? '') ?? 'Charging';

export const getSessionSummaryCost = (
  locationType?: string | null,
  cost?: number | null,
  currency?: string | null,
) =>
  ['supercharger', 'away'].includes(locationType ?? '') ||
  cost === null ||
  cost === undefined ||
  !currency
    ? translate('sessionSummaryScreen.unknown')
    : formatCost(cost, currency);

export const getBillCreditsAmount = (amount?: number | null, currency?: string | null) =>
  amount === null || amount === undefined || !currency
    ? translate('sessionSummaryScreen.none')
    : formatBillCredits(amount, currency);

const SPAN_NAMES: Record<string, string> = {
  [TIME_UNIT.day]: 'Last 24 Hours',
  [TIME_UNIT.month]: 'Last 30 Days',
  [TIME_UNIT.year]: 'Last 12 Months',
};

/** In English everywhere. */
export const getHistoryStatusSummaryText = (timeSpan: string) =>
  safeObjectValue(SPAN_NAMES, timeSpan) ?? '';

export type TimeOfDay = { hours: number; minutes: number };

/** Reads "07:30"; without a time it is seven o'clock. */
export const getHours = (time?: string | null) => (time ? Number(time.split(':')[0]) : 7);
export const getMinutes = (time?: string | null) => (time ? Number(time.split(':')[1]) : 0);

export const readTime = (time?: string | null): TimeOfDay => ({
  hours: getHours(time),
  minutes: getMinutes(time),
});

export const getHoursMinutes = (total?: number | null): TimeOfDay =>
  total ? { hours: Math.floor(total / 60), minutes: total % 60 } : { hours: 0, minutes: 0 };

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The time in the locale's short form; with null as the format, as it is stored. */
export function formatTimeFromState(time?: TimeOfDay | null, format: string | null = 'LT') {
  if (!time) return '';
  const text = `${twoDigits(time.hours)}:${twoDigits(time.minutes)}`;
  // In the user's zone a time may be missing on the day when the clocks go forward.
  const read = moment.utc(text, 'HH:mm', true);
  return format && read.isValid() ? read.format(format) : text;
}

type ChargeSlot = { timestamp: string; power_on: boolean };

/** When the car charges next, of a plan in its order; null without a plan. */
export const getNextChargingTime = (slots?: ChargeSlot[] | null, from: Moment = moment()) =>
  slots?.length
    ? slots.find(({ timestamp, power_on }) => power_on && moment(timestamp).isSameOrAfter(from))
        ?.timestamp
    : null;

/** The next time that the clock of this zone shows, which may be another one on each day. */
export function getNextMoment(getTime: (day: Moment) => TimeOfDay, zone?: string | null) {
  const now = inZone(undefined, zone);
  const at = (day: Moment) => day.clone().set({ ...getTime(day), seconds: 0, milliseconds: 0 });
  const today = at(now);
  return today.isAfter(now) ? today : at(now.clone().add(1, 'day'));
}

export const getDateAfterAddingMonths = (months: number) =>
  moment().add(months, 'months').toISOString();
