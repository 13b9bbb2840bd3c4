/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { push } from '#/navigation/navigationService';
import type { RootRouteName } from '#/navigation/routes';
import { resetStore } from '#/redux/rootReducer';
import { statusByCarIdRequest } from '#/redux/statusByCarId/slice';
import { store } from '#/redux/store';
import { press, type } from '../jest/press';
import { openSession, renderScreen } from '../jest/render';
import { findStop, listen, listStops } from '../jest/screenReader';
import { control, holdAnswer, signIn } from '../jest/session';
import { testOnIos } from '../jest/systems';

/** Whose screen it is, where it is, and what is there once it is complete. */
const SCREENS: [
  name: Parameters<typeof signIn>[0],
  route: RootRouteName,
  params: object,
  ...words: RegExp[],
][] = [
  [
    'anna',
    'TabStack',
    { screen: 'Dashboard' },
    /^Tesla Model 3, Model 3 - Plugged in to charger$/,
    /^Vehicle, Online, Plugged in, Today/,
    /^Home charger, Online, Today/,
    /^Charge limit, 90%$/,
    /^Smart, \d+\skWh, Home, .+, £\d+\.\d\d, [\d.]+p\/kWh$/,
  ],
  ['anna', 'TabStack', { screen: 'Smart' }, /^Price limit, /, /^Rate, Your rate$/, /^Charger lock/],
  ['anna', 'TabStack', { screen: 'Stats' }, /^Unmanaged: [1-9].*kWh$/],
  ['jon', 'TabStack', { screen: 'Stats' }, /^No charging stats$/],
  [
    'anna',
    'AdditionalInfo',
    {},
    /^Total energy/,
    /^How much charging/,
    /^An estim/,
    /^How much carb/,
  ],
  [
    'anna',
    'TabStack',
    { screen: 'Rewards' },
    /^Current balance, 42 points$/,
    /^Coffee and cake for two, 20 points$/,
  ],
  ['anna', 'InternalRewardsList', {}, /^Spend your points$/, /^Plant a tree, 10 points$/],
  ['anna', 'PartnerRewardsList', {}, /^Partner offers$/, /^10% off solar panels$/],
  ['anna', 'ReportError', { errorTransactionId: 'abc1' }, /^We will report the Error ID: abc1 /],
  ['anna', 'ChargeHistory', {}, /^Boost, .+, Home/],
  ['anna', 'ChargeLimit', { vehicleId: 11 }, /^90%$/],
  [
    'anna',
    'ChargeSessionSummary',
    { sessionId: 'session-11-418' },
    /^Charged from .+ at most/,
    /^You saved £0/,
  ],
  ['anna', 'SmartScheduleEdit', {}, /^Ready by time/],
  [
    'anna',
    'Settings',
    { presentationLocation: 'dashboard' },
    /^Back$/,
    /^Log out$/,
    /^Logged in as anna@example\.test$/,
  ],
  ['anna', 'PersonalDetails', {}, /^Anna Ashby$/, /^Password, Change$/],
  ['anna', 'PushNotifications', {}, /^Get notified when there is a problem/],
  ['anna', 'TariffDetails', {}, /^Night Saver EV$/, /^Update rate$/],
  ['anna', 'CarSettings', {}, /^Connected$/, /^Unlink$/],
  ['anna', 'ChargerLock', {}, /^Disables all charging$/],
  ['anna', 'ChargerDetails', {}, /^Firmware, /],
  ['anna', 'ChargingLocations', {}, /^Update location$/],
  ['gil', 'SolarSettings', {}, /^Array size, /],
  [
    'fay',
    'TabStack',
    { screen: 'Dashboard' },
    /^Last updated, \d+:\d\d [AP]M, Refresh$/,
    /^35%$/,
    /^Vehicle ready by [79]:00 AM to(day|morrow)$/,
    /^Next charge enabled from \d+:\d\d [AP]M$/,
    /^Boost, .+, Home/,
  ],
  [
    'fay',
    'TabStack',
    { screen: 'Incentives' },
    /^US\$137\.25$/,
    /^fay@example.test$/,
    /^Pending$/,
    /^Account failed$/,
  ],
  ['fay', 'IncentivesHelp', {}, /^Your incentive follows the real-time price/],
];

const findFaults = () =>
  listStops().flatMap(({ name, role = 'text', value, hint, swallowed }) => [
    ...(name ? [] : [`a ${role} has no name`]),
    ...(/^[a-z]+([-_][a-zA-Z]+)+$/.test(name) ? [`${name} is no name for people`] : []),
    ...(hint === name ? [`${name} is said twice`] : []),
    ...(role === 'adjustable' && !value ? [`${name} has no value in words`] : []),
    ...swallowed.map((hidden) => `${hidden} can’t be reached within ${name}`),
  ]);

describe('VoiceOver', () => {
  testOnIos.each(SCREENS)('reads %s’s %s %j to the end', async (name, route, params, ...words) => {
    await openSession(name);
    await renderScreen(route, ...([params] as never));
    await waitFor(() => words.map((word) => findStop(word)));
    expect(findFaults()).toEqual([]);
  });

  testOnIos.each([
    ['AddressCaptureSettings', { screen: 'SettingsACForm' }, '/users/address/', undefined, []],
    ['SelectInverterMake', {}, '/inverter_makes/', 2, ['Select your solar inverter']],
  ] as const)(
    'reaches nothing below %s %j while it loads, but the way back',
    async (route, params, path, version, title) => {
      await signIn('anna');
      const said = listen();
      const { release } = holdAnswer(path, 'GET', version);
      await renderScreen(route, ...([params] as never));
      await waitFor(() => expect(said()).toEqual(['Loading']));
      expect(listStops().map(({ name }) => name)).toEqual(['Back', ...title, 'Loading']);
      release();
      await waitFor(() => findStop(/^(Continue|Helio)$/));
    },
  );

  testOnIos('says what is wrong with a form, once, and again at the field', async () => {
    await renderScreen('Login');
    const said = listen();
    await press('button-login-submit');
    const errors = ['Please enter a valid email address', 'Must be at least 8 characters'];
    await waitFor(() => expect(said()).toEqual(errors));
    expect([/^Email$/, /^Password$/].map((name) => findStop(name, 'field').hint)).toEqual(errors);
  });

  testOnIos('says why a sign-up is refused, which stands there until a field changes', async () => {
    await control('reset');
    store.dispatch(resetStore());
    await renderScreen('Register');
    const said = listen();
    await press('button-register-continue');
    await waitFor(() => expect(said().at(-1)).toMatch(/Agree to continue\.$/));
    await type('input-register-username-input', 'Ivy Grant');
    await type('input-register-email-input', 'anna@example.test');
    await type('input-register-password-input', 'Plug-me-in-1');
    await press('switch-register-privacy');
    await press('button-register-continue');
    const refusal = await screen.findByText(/^An account already exists/);
    expect(said()).toContain(refusal.props.children);
    await type('input-register-email-input', 'ivy@example.test');
    expect(screen.queryByText(/^An account already exists/)).toBeNull();
  });

  testOnIos(
    'says once that a list has nothing of what is typed, and why a scan has failed',
    async () => {
      await openSession('anna');
      await renderScreen('SelectSupplier');
      await waitFor(() => findStop(/^Amberline Power$/));
      const said = listen();
      await type('supplier-search-input-input', 'qq');
      await type('supplier-search-input-input', 'qqq');
      await waitFor(() => findStop(/"qqq"$/));
      expect(said().filter((text) => text !== 'Loading')).toEqual(['No results found']);
      await act(async () => push('SmartenItSelectWiFi'));
      await waitFor(() => expect(said().at(-1)).toMatch(/^Scanning for networks has failed/));
    },
  );

  testOnIos(
    'says how many addresses are found, and stops at them before the way round',
    async () => {
      await openSession('anna');
      await renderScreen('AddressCaptureSettings', { screen: 'SuggestedAddress' });
      const said = listen();
      await type('suggested-address-input-field-input', 'downing');
      await waitFor(() => expect(said()).toContain('2 addresses found'));
      const names = listStops().map(({ name }) => name);
      expect(names.slice(-3)).toEqual([
        expect.stringMatching(/^11 Downing Street/),
        'Can’t find your address?',
        'Enter it manually',
      ]);
    },
  );

  testOnIos('says each change of the car’s state, and not what was there before', async () => {
    await openSession('anna');
    const said = listen();
    await renderScreen('TabStack', { screen: 'Dashboard' });
    await waitFor(() => findStop(/^Smart charge scheduled$/));
    expect(said()).not.toContainEqual(expect.stringMatching(/^Smart charge/));
    await control('car/11', { charging_state: 'BOOST_NOW' });
    store.dispatch(statusByCarIdRequest({ carId: 11 }));
    await waitFor(() => expect(said()).toContainEqual(expect.stringMatching(/^Boost/)));
  });
});
