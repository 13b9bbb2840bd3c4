import type { TariffRecord } from '../types';
import { getTariffPriceData } from './tariffPrices';

const night = [
  { start: '00:30', end: '04:30' },
  { start: '13:00', end: '16:00' },
];
/** Breaks in no line. */
const whole = (period: string) => period.replaceAll(' ', '\u00a0').replace('-', '-\u2060');
const day = [{ start: '16:00', end: '24:00' }];

test.each<[string, Partial<TariffRecord>, string[][]]>([
  [
    'one price',
    { daily_prices: { peak: { price: '0.2899', times: day } } },
    [['Your rate', '', '29p']],
  ],
  [
    'two prices',
    {
      daily_prices: { off_peak: { price: 0.1234, times: night }, peak: { price: 1.5, times: day } },
    },
    [
      ['On-peak', whole('4:00 PM - 12:00 AM'), '£1.50'],
      ['Off-peak', `${whole('12:30 AM - 4:30 AM')}  |  ${whole('1:00 PM - 4:00 PM')}`, '12.3p'],
    ],
  ],
  [
    'only a cheap one',
    { daily_prices: { off_peak: { price: 0.1, times: [] } } },
    [['Off-peak', '', '10p']],
  ],
  ['no currency', { currency: undefined, daily_prices: { peak: { price: 1, times: day } } }, []],
  ['no prices', {}, []],
])('a tariff with %s', (_, tariff, rows) => {
  const record = { id: 't', name: 'T', supplier: 's', highlighted: false, currency: 'GBP' };
  const data = getTariffPriceData({ ...record, ...tariff });
  expect(data.map(({ title, subtitle = '', value }) => [title, subtitle, value])).toEqual(rows);
});
