/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppProviders } from '#/AppProviders';
import { API_CONFIG_V2 } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { moment } from '#/i18n/dates';
import { pop } from '#/navigation/navigationService';
import { carsByIdSelect } from '#/redux/carsById/slice';
import { store } from '#/redux/store';
import { getPage } from '#/utils/queries';
import { queryClient, refetchShown } from '#/utils/queryClient';
import { clientV1, getClient } from '#/utils/rest/client';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderHookInApp, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, signIn, until } from '../../../../jest/session';
import { untilOpened, untilRead } from '../../../../jest/ways';
import { joinPages, type SessionsPage } from '../queries';
import type { ChargingSubSession } from '../types';
import { describeSession } from './ChargeHistoryItem';
import { ChargeHistoryModal } from './ChargeHistoryModal';
import { getMonthCost, groupByMonth } from './sections';
import { useMonths } from './useMonths';

const session = (changes: Partial<ChargingSubSession> = {}): ChargingSubSession => ({
  id: 'session-1',
  end: '2022-06-28T06:55:00Z',
  mode: 'SMART',
  energy_delivered_watt_hours: 18_120,
  percentage_added: 30,
  cost: 910,
  currency: 'GBP',
  ...changes,
});

test.each([
  ['its energy and what it cost', {}, false, ['18 kWh', '£9.10', '50.2p/kWh']],
  ['its share of the battery', {}, true, ['30%', '£9.10', '50.2p/kWh']],
  ['that it was free', { cost: 0 }, false, ['18 kWh', '£0.00', '0p/kWh']],
  [
    'no price, when the cost has no currency',
    { currency: null },
    false,
    ['18 kWh', '9.10', undefined],
  ],
  ['no cost, when none is known', { cost: null }, false, ['18 kWh', undefined, undefined]],
  [
    'its share of the battery, without energy',
    { energy_delivered_watt_hours: 0, percentage_added: 5 },
    false,
    ['5%', '£9.10', undefined],
  ],
])('a session shows %s', (_, changes, showPercentage, texts) => {
  const { title, cost, price } = describeSession(session(changes), showPercentage);
  expect([title.replace('\u00a0', ' '), cost, price]).toEqual(texts);
});

test.each([
  ['BOOST', 'Home'],
  ['UNMANAGED_OTG', 'Away from home'],
  ['FED_THE_HOUSE', ''],
])('the place of a session of the mode %s is "%s"', (mode, place) => {
  expect(describeSession(session({ mode: mode as 'SMART' })).place).toBe(place);
});

test('months follow the list’s order, and add up unless they were paid in several currencies', () => {
  const thisYear = moment().startOf('year').add(10, 'days').format();
  const months = groupByMonth([
    session({ end: thisYear, cost: null, currency: null }),
    session({ end: thisYear, cost: 250, currency: 'EUR' }),
    session(),
    session({ end: '2022-05-23T17:46:00Z' }),
    session(),
    session({ end: '2022-04-23T17:46:00Z', cost: null }),
    session({ end: '2022-03-23T17:46:00Z' }),
    session({ end: '2022-03-22T17:46:00Z', cost: 41_999, currency: 'SEK' }),
    session({ end: '2022-02-23T17:46:00Z', cost: 200 }),
    session({ end: '2022-02-22T17:46:00Z', cost: 5000, currency: null }),
    session({ end: '2022-01-22T17:46:00Z', cost: 5000, currency: null }),
  ]);
  expect(months.map((month) => [month.title, getMonthCost(month)])).toEqual([
    ['January', '€2.50'],
    ['June 2022', '£9.10'],
    ['May 2022', '£9.10'],
    ['June 2022', '£9.10'],
    ['April 2022', '–'],
    ['March 2022', undefined],
    ['February 2022', undefined],
    ['January 2022', '50.00'],
  ]);
});

describe('with a kind of session that the first pages lack', () => {
  const ANNAS_CAR = 11;
  const open = (modes: string[]) =>
    renderHookInApp((shown: string[]) => useMonths(shown, ANNAS_CAR), modes);

  beforeAll(() => signIn('anna'));

  test('the history loads on to its end, in large pages', async () => {
    const { result, rerender } = await open([]);
    await waitFor(() => expect(result.current.isWaiting).toBe(false));
    await rerender(['NONE']);
    await waitFor(() => expect(result.current.months).toEqual([]));
    await waitFor(() => expect(result.current.isWaiting).toBe(false));
    expect(result.current).toMatchObject({ months: [], hasSessions: true, retry: undefined });
    const endpoint = API_CONFIG_V2.getChargeHistoryEndpoint(ANNAS_CAR, 1000);
    const { items } = await getPage<ChargingSubSession>(endpoint);
    const [[, data]] = queryClient.getQueriesData<{ pages: SessionsPage[] }>({});
    expect(joinPages(data?.pages ?? [])).toEqual(items);
    expect(data?.pages.length).toBeLessThan(items.length / 40);
  });

  test('the history ends also where the server’s pages are smaller than asked for', async () => {
    const client = getClient(2);
    const request = client.request.bind(client);
    const spy = jest
      .spyOn(client, 'request')
      .mockImplementation(((config: { url: string }) =>
        request({ ...config, url: config.url.replace('page_size=100', 'page_size=30') })) as any);
    const { result } = await open(['NONE']);
    await waitFor(() => expect(result.current.hasSessions).toBe(true));
    await waitFor(() => expect(result.current.isWaiting).toBe(false));
    const asked = spy.mock.calls.map(([{ url }]) => url);
    expect(asked.length).toBeGreaterThan(5);
    expect(asked).toEqual([...new Set(asked)]);
    spy.mockRestore();
  });

  test('a failed page waits for the user to try again', async () => {
    const { result, rerender } = await open([]);
    await waitFor(() => expect(result.current.months).not.toEqual([]));
    await control('next', { path: '/v2/charging_sub_sessions', status: 500 });
    await rerender(['NONE']);
    await waitFor(() => expect(result.current.retry).toBeDefined());
    expect(result.current.isWaiting).toBe(false);
    await act(async () => result.current.retry?.());
    await waitFor(() => expect(result.current.retry).toBeUndefined());
    await waitFor(() => expect(result.current.isWaiting).toBe(false));
  });
});

test('a month joins the list with all of its sessions by the clock of the home, so its sum is right', async () => {
  const home = 'Pacific/Honolulu';
  await control('user/anna', { timezone_name: home });
  await openSession('anna');
  const { items } = await getPage<ChargingSubSession>(
    API_CONFIG_V2.getChargeHistoryEndpoint(11, 1000),
  );
  const all = groupByMonth(items, home).map(getMonthCost);
  const { result } = await renderHookInApp(() => useMonths([], 11));
  for (let before = 0; !result.current.isComplete; before = result.current.months.length) {
    await waitFor(() => expect(result.current.months.length).toBeGreaterThan(before));
    await waitFor(() => expect(result.current.isWaiting).toBe(false));
    const sums = result.current.months.map(getMonthCost);
    expect(sums).toEqual(all.slice(0, sums.length));
    await act(async () => result.current.loadMore());
  }
  expect(result.current.months).toHaveLength(all.length);
});

test('a charge that ends while the history is open makes no other one count twice', async () => {
  await signIn('anna');
  const { result } = await renderHookInApp(() => useMonths([], 11));
  await waitFor(() => expect(result.current.isWaiting).toBe(false));
  const before = result.current.months.length;
  await control('clock', { advance_seconds: 2 * 24 * 60 * 60 });
  await act(async () => result.current.loadMore());
  await waitFor(() => expect(result.current.months.length).toBeGreaterThan(before));
  const ids = result.current.months.flatMap((month) => month.data.map(({ id }) => id));
  expect(ids).toHaveLength(new Set(ids).size);
});

test('a reload takes nothing away, such as the way out of a filter', async () => {
  await openSession('anna');
  await renderScreen('ChargeHistory');
  await fireEvent.press(await screen.findByText('% added'));
  expect((await screen.findAllByText(/^\d+%$/)).length).toBeGreaterThan(0);
  await fireEvent.press(await screen.findByTestId('chargeHistory-filter'));
  await untilRead(
    'Filter by session type',
    ...['Smart', 'Standard', 'Smart charging off', 'Boost', 'Away from home', 'Apply'],
  );
  await pressText('Boost');
  expect(screen.getByTestId('checkbox-BOOST')).toBeChecked();
  await fireEvent.press(screen.getByText('Apply'));
  expect(await screen.findByText('Clear filter')).toBeOnTheScreen();
  const { isHeld, release } = holdAnswer(API_CONFIG_V2.getChargeHistoryEndpoint(11), 'GET', 2);
  await act(async () => void refetchShown());
  await until(isHeld);
  expect(screen.getByText('Clear filter')).toBeOnTheScreen();
  await act(async () => release());
  expect(screen.queryByLabelText('Smart')).toBeNull();
  expect(screen.getAllByLabelText('Boost').length).toBeGreaterThan(0);
  await pressText('Clear filter');
  expect((await screen.findAllByLabelText('Smart')).length).toBeGreaterThan(0);
  await pressText('Need help?');
  await untilOpened(/^mailto:.+subject=Support Request - \w+ app&body=\s+-+ Charge History Help:/);
});

test('a charge in the history opens its summary', async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('ChargeHistory');
  const [away] = await screen.findAllByText('Away from home');
  expect(screen.container).toHaveTextContent(
    /^Charge historykWh% added.+44 kWhHome\w+, \w+ \d+£6.7715.4p\/kWh/,
  );
  await press(away);
  await untilRead('39 kWh', 'Public charger', 'Public charger', 'Away', 'Summary');
  await untilRead('Energy delivered', '39 kWh', 'Total cost', 'Unknown', 'Carbon');
});

test('a filter that nothing passes says so, and can be cleared', async () => {
  await openSession('ben');
  await act(async () => store.dispatch(carsByIdSelect({ carId: 22 })));
  await renderScreen('ChargeHistory');
  await untilRead('End of history', 'Need help?');
  expect(screen.container).toHaveTextContent(
    /^Charge historykWh% added\w+( \d+)?£\d+\.\d\d\d+ kWh(Home|Away)/,
  );
  await press('chargeHistory-filter');
  await press('checkbox-SMART');
  await pressText('Apply');
  await untilRead('No results', 'Please try a different filter', 'Clear filter');
  await pressText('Clear filter');
  await untilRead('End of history', 'Need help?');
});

test('who has no tariff is asked for it until they close the card', async () => {
  await openSession('hana');
  await renderScreen('ChargeHistory');
  await untilRead(
    'Track your savings and costs',
    'Add your rate to see what your charges cost.',
    'Add rate',
  );
  await pressText('Add rate');
  await untilScene('SelectSupplier');
  await act(async () => pop());
  await press(await screen.findByLabelText('Close'));
  await waitFor(() => expect(screen.queryByText('Add rate')).toBeNull());
});

test('without a car there is nothing to wait for', async () => {
  await openSession('cleo');
  await renderScreen('ChargeHistory');
  // The welcome that such a user gets may open on top of it.
  await untilRead(
    'You haven’t charged yet',
    'Once you start charging, you can keep track of your charge sessions here.',
  );
});

test('the filter opens with the ticks of the filter in force', async () => {
  const show = (visible: boolean) => (
    <ChargeHistoryModal
      visible={visible}
      modes={['BOOST']}
      closeModal={jest.fn()}
      onPressConfirm={jest.fn()}
    />
  );
  const { rerender } = await render(show(true), { wrapper: AppProviders });
  await fireEvent.press(await screen.findByTestId('checkbox-SMART'));
  expect(screen.getByTestId('checkbox-SMART')).toBeChecked();
  await rerender(show(false));
  await rerender(show(true));
  expect(await screen.findByTestId('checkbox-BOOST')).toBeChecked();
  expect(screen.getByTestId('checkbox-SMART')).not.toBeChecked();
});

test('the summary of a charge tells its figures, and explains them', async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('ChargeSessionSummary', { sessionId: 'session-11-418' });
  const summary = await screen.findByTestId('session-summary');
  for (const text of [
    /^£11.15Boost chargeSummary/,
    /Rate28p\/kWh/,
    /Energy delivered40 kWh/,
    /Total cost£11.15/,
    /You saved £0due to boost charging/,
    /Charging duration5h 23m/,
    /Plugged in\w+, \w+ \d+, \d+2:52 PM/,
    /Unplugged\w+, \w+ \d+, \d+8:31 PM/,
    /You missed 1 pointLearn more/,
    /Carbon savingNone/,
    /Total emissions9 kg CO₂/,
    /Intensity215 g\/kWh/,
    /RatingPoor/,
    /LocationHome/,
  ]) {
    expect(summary).toHaveTextContent(text);
  }
  await untilRead('8:31 PM', 'On-peak', 'You missed 1 point');
  const touch = { nativeEvent: { locationX: 150, pageX: 150 } };
  await fireEvent(await screen.findByTestId('session-chart'), 'responderGrant', touch);
  await waitFor(() =>
    expect(JSON.stringify(screen.toJSON())).toMatch(
      /"content":"3:20 PM \w+, \w+ \d+".+"content":"28p\/kWh"/,
    ),
  );
  for (const [name, ...texts] of [
    [
      /^You saved/,
      'What are smart savings?',
      'Smart savings calculate what you’ve saved by smart charging instead of standard or boost charging.',
    ],
    [
      /^You missed/,
      'Get rewarded for smart charging',
      'Earn 1 point for every smart charge of at least 7 kWh. We fund this by partnering with electricity suppliers and hardware manufacturers.',
    ],
    [
      'About charging',
      'About charging',
      'Charging duration is the total amount of time that energy flowed into your vehicle. Charging sessions start when you plug in your vehicle and end when you unplug it.',
    ],
    [
      'What is carbon intensity?',
      'What is carbon intensity?',
      'Carbon intensity measures the CO₂ produced per kWh of electricity.',
    ],
  ] as const) {
    await press(screen.getByRole('button', { name }));
    await untilRead(...texts);
    await pressText('Got it');
    await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  }
  await pressText(/^GB Energy Price Guarantee/);
  await untilRead(
    'Your rate may not reflect the Energy Price Guarantee, so costs and savings may differ slightly from what you pay. ',
    ...['Learn more on our website.', 'What is the EPG?'],
    'This link takes you to a government website.',
  );
  await pressText('Learn more on our website.');
  await untilOpened(APP_CONFIG.ENERGY_PRICE_GUARANTEE_HELP_URL as string);
  await pressText('What is the EPG?');
  await untilOpened(APP_CONFIG.UK_GOVERNMENT_URL as string);
  await pressText('Need help?');
  await untilOpened(/^mailto:.+subject=Support Request - \w+ app&body=\s+-+ Home Session Summary/);
});

test('what a charge with solar energy has cost is explained, here and on the web', async () => {
  await control('user/gil', { toggle_features: ['ENABLE_CHARGING_SESSION_GRAPH'] });
  await openSession('gil');
  await renderScreen('ChargeSessionSummary', { sessionId: 'session-51-192' });
  const summary = await screen.findByTestId('session-summary');
  for (const text of [
    /^€0Smart chargeSummary/,
    /Rate0c\/kWh/,
    /Solar energy delivered15\skWh/,
    /Effective costLearn more€0/,
    /You saved €\d\.\d\dby charging with solar only/,
    /You earned 1 pointby charging with solar only/,
  ]) {
    expect(summary).toHaveTextContent(text);
  }
  // Power on the left, prices on the right: the day's highest price moves the power a little.
  const chart = await screen.findByTestId('session-chart');
  const labels = chart.queryAll(({ props }) => Boolean(props.content));
  expect(labels.map(({ props }) => props.content).join(' ')).toMatch(
    /^kW 0 2\.\d 4\.\d [67]\.\d [89]\.\d c\/kWh 0 .+ 12:30 PM/,
  );
  await press('effective-cost-button');
  await untilRead(
    'About solar smart charging',
    'For every 30 minutes of charging, we multiply the cost by the share of energy that came from the grid. Added up, this is your effective cost. Your average rate is the effective cost divided by the total energy delivered.',
    ...['Got it', 'Learn more'],
  );
  await press(screen.getAllByText('Learn more')[1]);
  await untilOpened(APP_CONFIG.SOLAR_SMART_CHARGING_BLOG_URL as string);
  expect(screen.queryByText('About solar smart charging')).toBeNull();
});

test('a charge on the road names its place, one in a program leads to what it has earned', async () => {
  await openSession('anna');
  await renderScreen('ChargeSessionSummary', { sessionId: 'session-11-405' });
  await untilRead('£5.68', 'Public charger');
  await untilRead('Public charger', 'Market Square Car Park, Castle Street 4');
  await untilRead('Rate', '55p/kWh');
  await untilRead('Energy delivered', '10 kWh');
  await untilRead('Total cost', '£5.68');
  await untilRead('Charging duration', '1h 24m');
  await screen.unmount();
  await openSession('fay');
  await renderScreen('ChargeSessionSummary', { sessionId: 'session-61-198' });
  await untilRead(
    ...['You saved US$3.42', 'due to smart charging', 'You earned', 'US$2.16'],
    ...['Incentives are earned when the dynamic price is less than your bill rate.', 'Full report'],
  );
  await pressText('Full report');
  await untilScene('IncentivesReport');
});

test('a charge that has earned nothing says so in the money of its home', async () => {
  await openSession('fay');
  const { request } = clientV1;
  const answers = jest
    .spyOn(clientV1, 'request')
    .mockImplementation((config) =>
      config.url?.includes('incentive_timeseries')
        ? Promise.resolve({ data: { energyUsage: [] }, status: 200 })
        : request.call(clientV1, config),
    );
  await renderScreen('ChargeSessionSummary', { sessionId: 'session-61-198' });
  expect(await screen.findByTestId('total-amount')).toHaveTextContent('US$0.00');
  answers.mockRestore();
});
