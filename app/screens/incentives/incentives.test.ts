import { getEnergyOf } from './BillCredits';
import { getTotalText, toSections } from './payouts';

test.each([
  ['2026-07-01T00:00:00+00:00', 10, '200 kWh • US$0.05/kWh'],
  ['2026-03-01T00:00:00+00:00', 9, '300 kWh • US$0.03/kWh'],
  ['2026-06-01T00:00:00-04:00', 10, '200 kWh • US$0.05/kWh'],
  // 1.15 / 0.05 falls just below 23.
  ['2026-09-01T00:00:00+00:00', 1.15, '23 kWh • US$0.05/kWh'],
])('in %s a credit of %d stands for %s', (date, credit, energy) => {
  expect(getEnergyOf({ date, credit }).replace('\u00a0', ' ')).toBe(energy);
});

test('months and payout dates stay the same days in America', () => {
  const [section] = toSections([
    {
      year: 2024,
      month: 3,
      total_value: '12.5',
      value_currency: 'GBP',
      scheme_display_names: [
        {
          scheme_display_name: 'Nights',
          total_value: 12.5,
          value_currency: 'GBP',
          payout: { status: 'SUCCESS', date: '2024-04-01T00:00:00+00:00' },
        },
      ],
    },
  ]);
  expect(section).toMatchObject({
    label: 'March 2024',
    amount: '£12.50',
    data: [{ label: 'Nights', date: 'April 1', status: 'SUCCESS' }],
  });
});

test.each([
  [[{ total_value: null, value_currency: 'XXX' }], 'US$0.00'],
  [[{ total_value: '7', value_currency: 'GBP' }], '£7.00'],
  [[], undefined],
])('the total of %j reads %s', (total, text) => {
  expect(getTotalText(total)).toBe(text);
});
