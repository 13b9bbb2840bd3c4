// What the chart of a session draws, worked out of the server's samples.

import type { LegendEntry } from '#/components/Molecules/Chart/Chart';
import { convertCurrencyToMinorUnits, isKnown, roundTo } from '#/i18n/currency';
import { inZone } from '#/i18n/dates';
import { formatKW, formatKWh, formatPricePerKWh } from '#/i18n/formats';
import { formatTimeFromState } from '#/i18n/sessionFormats';
import { type KeyBelow, translate } from '#/i18n/translator';
import type { ColourToken } from '#/theme/tokens';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { SessionTimeSeries, SessionTimeSeriesSample } from '../../types';

const OFF_PEAK: ColourToken = 'graph.bars.sessionSummary.off-peak.fill';
const BAR_FILLS: Record<string, ColourToken> = {
  FLAT: OFF_PEAK,
  LOW: OFF_PEAK,
  VARIABLE: OFF_PEAK,
  MID: 'graph.bars.sessionSummary.midPeak.fill',
  HIGH: 'graph.bars.sessionSummary.on-peak.fill',
};
export const CHART_LINE_FILL_VARIABLE: ColourToken = 'alt.dark.purple';

export type SessionChartDatum = {
  /** When the slot begins. */
  x: string;
  /** In kW; null without a reading. */
  chargeRate: number | null;
  /** How high the bar is, in kW. */
  yBar: number;
  /** The price in minor units per kWh; null where there is none. */
  yLine: number | null;
  priceType?: string | null;
  barFill: ColourToken;
  tooltipTitle: string;
};

/** A car that waits shows as a stub of this part of the highest bar. */
const ZERO_BAR_VALUE_SCALER = 50;

const text = (name: KeyBelow<'chargeSessionSummary.sessionChart'>) =>
  translate(`chargeSessionSummary.sessionChart.${name}`);

export function getDisplayValue(
  { charge_rate: rate }: SessionTimeSeriesSample,
  samples: SessionTimeSeriesSample[],
) {
  if (rate === 0) {
    const highest = Math.max(0, ...samples.map((sample) => sample.charge_rate ?? 0));
    return highest / ZERO_BAR_VALUE_SCALER / 1000;
  }
  return (rate ?? 0) / 1000;
}

type TooltipFacts = Pick<SessionChartDatum, 'chargeRate' | 'priceType'> & {
  /** In major units. */
  price: number | null;
  currency?: string | null;
  locationType: string | null;
};

/** The price where it changes, else the power. */
export function getTooltipTitle(facts: TooltipFacts) {
  const { chargeRate, priceType, price, currency, locationType } = facts;
  if (chargeRate === null) return text('noData');
  const isPriceless = priceType === 'FLAT' || (locationType !== 'home' && !priceType);
  return isPriceless || !isKnown(price) ? formatKW(chargeRate) : formatPricePerKWh(price, currency);
}

export function getChartData(
  series: SessionTimeSeries,
  locationType: string | null,
): SessionChartDatum[] {
  const data = series.data ?? [];
  const currency = series.units?.tariff_currency;
  return data.map((sample) => {
    // Prices without a currency say nothing.
    const priceType = currency ? sample.rebate_price_type || sample.tariff_price_type : null;
    const tariffPrice = currency ? sample.tariff_price : null;
    const price = convertCurrencyToMinorUnits(tariffPrice, currency);
    const rate = sample.charge_rate ?? null;
    const chargeRate = rate === null ? null : roundTo(1, rate / 1000);
    return {
      x: sample.start,
      chargeRate,
      yBar: getDisplayValue(sample, data),
      yLine: Number.isNaN(price) ? null : Math.max(0, price),
      priceType,
      barFill: safeObjectValue(BAR_FILLS, priceType ?? '') ?? OFF_PEAK,
      tooltipTitle: getTooltipTitle({
        chargeRate,
        priceType,
        price: tariffPrice,
        currency,
        locationType,
      }),
    };
  });
}

/** Of one slot, in seconds. */
const DEFAULT_PERIOD = 600;

/** How much of the session the chart shows at once, and where it begins. */
export function getLayout(series: SessionTimeSeries) {
  const data = series.data ?? [];
  const isTenMinutes = (series.period_seconds ?? DEFAULT_PERIOD) === DEFAULT_PERIOD;
  const barsPerView = isTenMinutes ? 18 : 12;
  const lastStart = Math.max(0, data.length - barsPerView);
  return {
    barsPerView,
    barWidth: isTenMinutes ? 11 : 17,
    lastStart,
    firstStart: Math.min(series.charge_start_index ?? 0, lastStart),
    isVariable: data[0]?.tariff_price_type === 'VARIABLE' && Boolean(series.units?.tariff_currency),
  };
}

/** How many kW one minor unit of the price stands for; none where there is no power or no price. */
export function getScaleFactor(points: SessionChartDatum[]) {
  const highestBar = Math.max(0, ...points.map(({ yBar }) => yBar));
  const highestPrice = Math.max(0, ...points.map(({ yLine }) => yLine ?? 0));
  return highestBar && highestPrice ? highestBar / highestPrice : undefined;
}

const BANDS = [
  ['LOW', 'offPeak'],
  ['HIGH', 'onPeak'],
  ['MID', 'midPeak'],
] as const;

export function getLegendData(points: SessionChartDatum[]): LegendEntry[] {
  const has = (type: string) => points.some(({ priceType }) => priceType === type);
  const power = { name: text('legend.power'), fill: OFF_PEAK };
  if (has('VARIABLE')) {
    return [power, { name: text('legend.price'), fill: CHART_LINE_FILL_VARIABLE }];
  }
  if (points.length > 0 && points.every(({ priceType }) => priceType === 'FLAT')) return [power];
  const isOfTwo = !has('MID');
  return BANDS.filter(([type]) => has(type)).map(([type, name]) => ({
    name: text(`legend.${name === 'onPeak' && isOfTwo ? 'onPeakOfTwo' : name}`),
    fill: BAR_FILLS[type],
  }));
}

/**
 * The chart for those who can't see it: when the car charged, how much, and how fast at most. The
 * samples have gaps, so the session's own energy counts where it is known.
 */
export function describeChart(
  series: SessionTimeSeries,
  energy: number | null,
  zone?: string | null,
) {
  const rates = (series.data ?? []).flatMap(({ start, charge_rate: rate }) =>
    isKnown(rate) ? [{ start, kW: rate / 1000 }] : [],
  );
  if (rates.length === 0) return text('noData');
  const charging = rates.filter(({ kW }) => kW > 0);
  const slots = charging.length > 0 ? charging : rates;
  const seconds = series.period_seconds ?? DEFAULT_PERIOD;
  const end = inZone(slots[slots.length - 1].start, zone).add(seconds, 'seconds');
  return translate('chargeSessionSummary.sessionChart.inWords', {
    start: formatTickLabels(slots[0].start, zone),
    end: formatTickLabels(end.toISOString(), zone),
    energy: formatKWh(energy ?? slots.reduce((sum, { kW }) => sum + (kW * seconds) / 3600, 0)),
    power: formatKW(Math.max(...slots.map(({ kW }) => kW))),
  });
}

/** Nothing was heard of the car in all of the slots that can be seen. */
export function isOffline(points: SessionChartDatum[], start: number, barsPerView: number) {
  const seen = points.filter(
    (_, index) => index + 0.5 >= start && index + 0.5 <= start + barsPerView,
  );
  return seen.length > 0 && seen.every(({ yBar }) => yBar === 0);
}

export function formatTickLabels(start?: string | null, zone?: string | null) {
  if (!start) return '';
  const time = inZone(start, zone);
  return formatTimeFromState({ hours: time.hours(), minutes: time.minutes() });
}
