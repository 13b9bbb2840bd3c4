import { formatPrice } from '#/i18n/currency';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import type { TariffBand, TariffRecord } from '../types';

const formatHourMinute = (time: string) => formatTimeFromState(readTime(time));

/** "12:30 AM - 4:30 AM  |  1:00 PM - 4:00 PM", where no period breaks in two. */
const formatPeriods = (times?: TariffBand['times'] | null) =>
  (times ?? [])
    .map(({ start, end }) => `${formatHourMinute(start)} - ${formatHourMinute(end)}`)
    .map((period) => period.replaceAll(' ', '\u00a0').replace('-', '-\u2060'))
    .join('  |  ');

type TariffPriceRow = { title: string; subtitle?: string; value: string };

/** What a kWh costs, at each time of the day. */
export function getTariffPriceData({ daily_prices, currency }: TariffRecord): TariffPriceRow[] {
  if (!daily_prices || !currency) return [];
  const format = ({ price }: TariffBand) => formatPrice(price, currency);
  const { peak } = daily_prices;
  if (peak && Object.values(daily_prices).filter(Boolean).length === 1) {
    return [{ title: translate('tariffDetails.yourRate'), value: format(peak) }];
  }
  const bands = [
    // Some languages have another word for it where there is nothing in between.
    ['peak', daily_prices.mid_peak ? 'tariffDetails.onPeak' : 'tariffDetails.onPeakOfTwo'],
    ['mid_peak', 'tariffDetails.midPeak'],
    ['off_peak', 'tariffDetails.offPeak'],
  ] as const;
  return bands.flatMap(([name, title]) => {
    const band = daily_prices[name];
    if (!band) return [];
    return { title: translate(title), subtitle: formatPeriods(band.times), value: format(band) };
  });
}
