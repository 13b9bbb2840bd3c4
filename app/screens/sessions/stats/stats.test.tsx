/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen, waitFor } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { getDateRange } from '#/i18n/dateRanges';
import { moment } from '#/i18n/dates';
import { setLocale } from '#/i18n/translator';
import { openInbox } from '#/platform/inbox';
import { carsByIdSetDemoMode } from '#/redux/carsById/slice';
import { idle } from '#/redux/requestState';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { tariffStore } from '#/utils/stores/tariffStore';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control } from '../../../../jest/session';
import { untilOpened, untilRead } from '../../../../jest/ways';
import { getRangeItemConfig } from '../export/ChargeSessionExportModal';
import { getEnergyTicks, getLabels } from './Chart';
import { readTotals } from './figures';
import { formatCarbonImpact } from './Roundels';

// Lets a test count the calls without a mail app being opened. The mock returns a promise, so
// callers can await it.
jest.mock('#/platform/inbox', () => ({ openInbox: jest.fn(async () => {}) }));

// The end is rounded up from 14:23: the day runs to 15:00, the month to the coming midnight, the
// year to the first of June. The starts lie 24 hours, 30 days and 365 days before. As 29 February
// 2024 falls within that year, 365 days lead back to 2 June, not to 1 June.
test.each([
  ['day', '2024-05-14T15:00', '2024-05-15T15:00'],
  ['month', '2024-04-16T00:00', '2024-05-16T00:00'],
  ['year', '2023-06-02T00:00', '2024-06-01T00:00'],
] as const)('the last %s ends with the slot that still runs', (span, from, to) => {
  const { fromDate, toDate } = getDateRange(span, moment('2024-05-15T14:23'));
  expect([fromDate, toDate].map((date) => date.format('YYYY-MM-DDTHH:mm'))).toEqual([from, to]);
});

test('carbon is told in the units of the user', () => {
  expect(formatCarbonImpact(164, 'metric')).toBe('164\u00a0g/kWh CO₂');
  // An ounce is about 28.35 g, so 164 g make 5.78 oz, shown with one decimal. The space before the
  // unit is a non-breaking one, which a plain space in the expectation would not match.
  expect(formatCarbonImpact(164, 'imperial')).toBe('5.8\u00a0oz/kWh CO₂');
  // A missing value must read as a dash: a zero would claim a charge without any carbon.
  expect(formatCarbonImpact(undefined, 'imperial')).toBe('–');
});

// A cost of zero has two meanings, told apart by the alternative cost. With 2.5 beside it the
// charge was truly free and all 2.5 are saved; with zero on both sides there is no price at all,
// so the cost is undefined. A cost of null stays null and leaves the savings unknown.
test.each([
  ['a paid charge', { cost: 2, alt_cost: 3 }, { cost: 2, saved: 1, costPerKWh: 0.2 }],
  ['the sun alone', { cost: 0, alt_cost: 2.5 }, { cost: 0, saved: 2.5, costPerKWh: 0 }],
  ['an unknown price', { cost: null, alt_cost: 3 }, { cost: null, saved: undefined }],
  ['no tariff yet', { cost: 0, alt_cost: 0 }, { cost: undefined, costPerKWh: undefined }],
])('the totals of %s', (_, row, totals) => {
  // With 10 kWh in each row, a cost of 2 gives 0.2 per kWh. toMatchObject compares only the
  // members that are named, so the unknown price says nothing about its average.
  expect(readTotals([{ energy_used_kwh: 10, ...row }])).toMatchObject(totals);
});

// The scale follows the height of the bars, not their sum: twelve bars of 0.8 make 9.6 together,
// yet the top tick stays at 0.8. Both scales have five ticks and begin at zero.
test.each([
  ['a short charge', [1.5, 0.5], [0, 1, 2, 3, 4]],
  ['a night of slow charging', Array(12).fill(0.8), [0, 0.2, 0.4, 0.6, 0.8]],
])('the energy of %s is measured by a scale of its own', (_, sums, ticks) => {
  expect(getEnergyTicks(sums)).toEqual(ticks);
});

// Each start is 15:00 on the local clock of the evening before the change. In Berlin 02:00 comes
// twice in that night, but its label may stand only once. The American clock has wider labels and
// names every fourth hour instead of every second.
test.each([
  ['Europe/London', 'en', '2026-10-24T14:00:00Z', '16 18 20 22 0 2 4 6 8 10 12 14'],
  ['Europe/Berlin', 'de', '2026-10-24T13:00:00Z', '16 18 20 22 0 2 4 6 8 10 12 14'],
  ['US/Eastern', 'en-US', '2026-10-31T19:00:00Z', '4 PM 8 PM 12 AM 4 AM 8 AM 12 PM'],
])('the hours of %s are named in %s when the clocks go back', (zone, language, start, labels) => {
  setLocale(language);
  // Fifty half hours are 25 hours, the length of a day on which the clocks go back. Adding minutes
  // to an instant steps evenly through the change.
  const columns = Array.from({ length: 50 }, (_, slot) => ({
    start: moment(start)
      .add(slot * 30, 'minutes')
      .toISOString(),
  }));
  const texts = getLabels(columns, 'day', zone).map(({ text }) => text);
  expect(texts.join(' ')).toBe(labels);
  setLocale();
});

test('days are those of the home, also on a phone six hours west of it', () => {
  const columns = ['2026-12-01T00:00:00Z', '2026-12-02T00:00:00Z'].map((start) => ({ start }));
  // Plays the phone: moments made without a zone are now in New York, where midnight in London is
  // still 19:00 on 30 November. A label taken from the phone's zone would read 30 instead of 1.
  moment.tz.setDefault('America/New_York');
  expect(getLabels(columns, 'month', 'Europe/London')[0].text).toBe('1');
  moment.tz.setDefault();
});

test('an exported month holds what the history lists under it, also on a phone west of the home', () => {
  // At home December has begun, and the phone still shows November.
  jest.useFakeTimers({ now: new Date('2026-12-01T02:00:00Z') });
  // In New York it is 21:00 on 30 November at the faked instant, so a range made in the phone's
  // zone would take November for this month.
  moment.tz.setDefault('America/New_York');
  const [thisMonth, lastMonth] = getRangeItemConfig(
    { ...idle, hasSessionsThisMonth: true, hasSessionsLastMonth: true },
    'Europe/London',
  );
  // Zone and clock are put back before the expectations, so that a failing one does not leave them
  // changed for the tests that follow.
  moment.tz.setDefault();
  jest.useRealTimers();
  expect(thisMonth).toMatchObject({
    title: 'This month',
    subtitle: 'December 1',
    fromDate: '2026-12-01T00:00:00.000Z',
  });
  // The end is the last millisecond of the month, not the first of the next. London keeps UTC in
  // winter, so its midnights are those of the written instants.
  expect(lastMonth).toMatchObject({
    title: 'Last month',
    subtitle: 'November 1 to 30',
    fromDate: '2026-11-01T00:00:00.000Z',
    toDate: '2026-11-30T23:59:59.999Z',
  });
});

describe('the screen', () => {
  // The redux store is shared by the tests of this file, and the backend keeps what control has
  // told it, so both are reset before each test.
  beforeEach(async () => {
    store.dispatch(resetStore());
    await control('reset');
  });
  // The demo flag lives in a store apart from the redux one. Left on, it would keep useFigures
  // from asking the backend in later tests.
  afterEach(() => demoStore.getState().setIsDemoMode(false));

  test('totals that fail can be tried again, and never read as no charging', async () => {
    await openSession('anna');
    // Two answers are spoilt because getFigures asks for statistics twice in one load, once for
    // the totals and once for the bars. The retry then gets proper ones.
    await control('next', { path: '/devices/11/statistics', empty: true, times: 2 });
    await renderScreen('Stats');
    const retry = await screen.findByTestId('button-load-retry');
    expect(screen.queryByText('No charging stats')).toBeNull();
    await press(retry);
    // The pattern is anchored at both ends, so a dash or a missing number would not pass.
    expect(await screen.findByTestId('stats-total')).toHaveTextContent(/^[\d.]+ kWh$/);
    await untilRead('CARBON IMPACT');
    // The texts of nested elements are joined without a space between them, so one pattern covers
    // a whole card and the order of its parts.
    for (const text of [
      /^Tesla Model 3Statistics24 hours30 days1 year/,
      /TOTAL ENERGY USAGE[\d.]+ kWhEnergy kWhSmartBoostUnmanaged/,
      /TOTAL COST£[\d.]+Avg. [\d.]+p\/kWh/,
      /SAVED£[\d.]+Avg. [\d.]+p\/kWh/,
      /CARBON IMPACT[A-Z][a-z ]+[\d.]+ g\/kWh CO₂/,
    ]) {
      expect(screen.getByTestId('screen-stats')).toHaveTextContent(text);
    }
  });

  test('a car that has never charged has no statistics, and nothing to export', async () => {
    await openSession('jon');
    await renderScreen('Stats');
    await untilRead(
      'No charging stats',
      'Choose another timeframe or complete a charge to track your activity',
    );
    await press('button-stats-export');
    await untilRead(
      'No charging data',
      'To track and export your charging information, charge your vehicle.',
    );
    await pressText('Got it');
    // The dialog need not be gone right after the press, so its absence is waited for.
    await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  });

  test('without a tariff there is a way to one in place of the costs', async () => {
    await openSession('hana');
    // The introduction is switched on by hand here, as its flag is kept in tariffStore and not in
    // the session that was opened.
    tariffStore.getState().setShowStatsInfoModal(true);
    await renderScreen('Stats');
    await untilRead(
      'Track your charging',
      'Track how much energy you use. View how much money and carbon you’ve saved by smart charging. Got it',
    );
    await pressText('Got it');
    expect(screen.queryByText('Track your charging')).toBeNull();
    await untilRead(
      'No energy supply set up',
      'Select an energy provider to track your charging cost and savings.',
      'Set up',
    );
    // Only the costs need a tariff; the carbon card has to stay.
    expect(screen.queryByText('TOTAL COST')).toBeNull();
    expect(await screen.findByText('CARBON IMPACT')).toBeOnTheScreen();
    await pressText('Set up');
    await untilScene('SetupTariffIntro');
  });

  test('a failed check of the export checks again, a failed export shows the ranges', async () => {
    await openSession('anna');
    // Spoils a single answer, the one to the check made when the export opens, so the next try
    // succeeds.
    await control('next', { path: '/data-exports/charging_sessions', empty: true });
    await renderScreen('Stats');
    await press('button-stats-export');
    await untilRead(
      'Something went wrong',
      'Please try again. If the problem persists, contact our friendly support team.',
      ...['Try again', 'Contact support'],
    );
    await pressText('Try again');
    const allTime = await screen.findByText('All time');
    await untilRead(
      'Select a date range to export',
      'We’ll send a CSV report to your email address: anna@example.test',
    );
    await untilRead(
      'All time',
      'A session that starts on the last day of a month and runs overnight belongs to the next month’s export.',
    );
    await control('next', { path: '/data-exports/charging_sessions', status: 500 });
    await press(allTime);
    // After a failed export this button leads back to the ranges and sends nothing by itself, so
    // the range has to be pressed once more.
    await pressText('Try again');
    await pressText('All time');
    expect(
      await screen.findByText(/^We've sent your report to\s*anna@example.test$/),
    ).toBeOnTheScreen();
    await untilRead(
      'Please check your inbox. It may take a few minutes to arrive. Not there? Have a look in your junk folder.',
      ...['Open mail app', 'Contact support'],
    );
    await pressText('Open mail app');
    expect(openInbox).toHaveBeenCalledTimes(1);
    await pressText('Contact support');
    await untilOpened(/^mailto:.+subject=Help with data export/);
  });

  test('the demo shows its own figures, after a word about them', async () => {
    demoStore.getState().setIsDemoMode(true);
    // The demo needs both steps: the flag in demoStore, and the demo cars in the redux store, from
    // which the name of the car is read.
    store.dispatch(carsByIdSetDemoMode());
    await renderScreen('Stats');
    await untilRead(
      'Track your charging',
      "This is our demo stats page. We'll show you how much money and carbon you're saving over time",
      'Got it',
    );
    // The introduction can also be closed by a press beside it, not only by its button.
    await press('button-stats-modalOverlay');
    expect(screen.queryByText('Track your charging')).toBeNull();
    expect(screen.getByTestId('carName')).toHaveTextContent('Tesla Model X');
    // The 30 days come last because the checks after the loop read the span that is still chosen.
    // Only the 24 hours name the half hour in their legend.
    for (const [span, energy, legend, cost] of [
      ['24 hours', '75 kWh', 'Energy kWh (per half hour)', '£6.57'],
      ['1 year', '2,798 kWh', 'Energy kWh', '£204.00'],
      ['30 days', '395 kWh', 'Energy kWh', '£18.54'],
    ]) {
      await pressText(span);
      await untilRead('TOTAL ENERGY USAGE', energy, legend, 'Smart', 'Boost', 'Unmanaged');
      await untilRead('TOTAL COST', cost);
    }
    // The averages follow from the 395 kWh of the 30 days: £18.54 / 395 is 4.7p, and £11.56 / 395
    // is 2.9p.
    await untilRead('£18.54', 'Avg. 4.7p/kWh');
    await untilRead('SAVED', '£11.56', 'Avg. 2.9p/kWh');
    await press('button-stats-info');
    await untilScene('AdditionalInfo');
  });
});
