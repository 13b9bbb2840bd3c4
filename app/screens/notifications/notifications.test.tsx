/** @jest-environment <rootDir>/jest/withBackend.js */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import {
  askForPush,
  canAskForPush,
  isPushPermitted,
  openPushSettings,
} from '#/platform/pushPermission';
import { clientV1, clientV2 } from '#/utils/rest/client';
import { changeAppState } from '../../../jest/appState';
import { passTime } from '../../../jest/clock';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control, read } from '../../../jest/session';
import { isOn } from '../../../jest/systems';
import { untilOpened, untilRead } from '../../../jest/ways';

jest.mock('#/platform/pushPermission', () => ({
  isPushPermitted: jest.fn(async () => true),
  canAskForPush: jest.fn(async () => false),
  askForPush: jest.fn(async () => {}),
  openPushSettings: jest.fn(async () => {}),
}));

beforeEach(() => control('reset'));

test('the end of the inbox loads the next page, and can be tried again', async () => {
  await openSession('ben');
  await renderScreen('Notifications');
  expect(await screen.findByTestId('row-message-1')).toHaveTextContent(
    /^Volkswagen account disconnected\.Tap to reconnect\.\d+:\d\d [AP]M$/,
  );
  await untilRead('NotificationsToday');
  const request = jest.spyOn(clientV2, 'request');
  await control('next', { path: '/v2/notifications', status: 500 });
  await fireEvent(screen.getByTestId('notification-list'), 'endReached', { distanceFromEnd: 0 });
  await press('button-load-retry');
  await waitFor(() => expect(screen.queryByTestId('button-load-retry')).toBeNull());
  const pages = request.mock.calls.map(([{ url = '' }]) => new URL(url).searchParams.get('page'));
  expect(pages.slice(0, 2)).toEqual(['2', '2']);
});

test('what came today isn’t of today ten days later, also when nothing has come since', async () => {
  await openSession('ben');
  await renderScreen('Notifications');
  await screen.findByText('Today');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 86_400_000);
  await changeAppState('background');
  await changeAppState('active');
  await waitFor(() => expect(screen.queryByText('Today')).toBeNull());
  clock.mockRestore();
});

test.each([
  ['EXTERNAL_API_ACCOUNT_NOT_VALID', 'message-1', 'Reconnect', 'CarSettingsList'],
  ['VEHICLE_OFFLINE', 'message-2', 'Troubleshooting', /\/help\/car-connection/],
  ['EVSE_OFFLINE', 'message-3', 'Troubleshooting', 'ChargerDetails'],
  ['NOT_ENOUGH_SOLAR', 'message-4', 'Update Settings', 'SolarSettings'],
  ['NOT_ENOUGH_TIME_MAX_CHARGE_PCT', 'message-6', 'Update Limit', 'ChargeLimit'],
])('%s leads to what can be done about it', async (_, notificationId, label, target) => {
  await openSession('ben');
  await renderScreen('NotificationDetails', { notificationId });
  await pressText(label);
  await untilOpened(target);
});

test('a notification tells all, and leads to the page that it names', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openSession('anna');
  await renderScreen('Notifications');
  await press((await screen.findAllByText('Cheap energy tonight.'))[0]);
  expect(await screen.findByText('Plug in tonight')).toBeOnTheScreen();
  expect(screen.root).toHaveTextContent(
    /Cheap energy tonight\.\w+, \w+ \d+, \d{4} - \d+:\d\d [AP]MPlug in tonightWind will deliver/,
  );
  await pressText('See the forecast');
  expect(open).toHaveBeenCalledWith('https://help.example/forecast');
});

test('an empty inbox says so', async () => {
  await openSession('cleo');
  await renderScreen('Notifications');
  expect(await screen.findByText('You currently have no notifications')).toBeOnTheScreen();
});

test('whose phone shows no notifications is led to its settings', async () => {
  jest.mocked(isPushPermitted).mockResolvedValueOnce(false);
  await openSession('anna');
  await renderScreen('PushNotifications', {});
  const way = {
    ios: "In your device settings for Orvane, tap Notifications, then switch on 'Allow Notifications' and choose your alert style.",
    default: 'Allow Orvane notifications by going to your device settings.',
  };
  await untilRead('Turn on push notifications', Platform.select(way), 'Go to settings');
  await pressText('Go to settings');
  expect(openPushSettings).toHaveBeenCalledTimes(1);
  expect(await screen.findByTestId('charging_issues-toggle')).toBeOnTheScreen();
});

test('whose phone has never asked is asked: its settings offer nothing before', async () => {
  jest.mocked(openPushSettings).mockClear();
  jest.mocked(isPushPermitted).mockResolvedValueOnce(false);
  jest.mocked(canAskForPush).mockResolvedValueOnce(true);
  await openSession('anna');
  await renderScreen('PushNotifications', {});
  await pressText('Go to settings');
  expect(await screen.findByTestId('charging_issues-toggle')).toBeOnTheScreen();
  expect(askForPush).toHaveBeenCalledTimes(1);
  expect(openPushSettings).not.toHaveBeenCalled();
});

test('quick switches are saved in turn, and keep groups that the app doesn’t show', async () => {
  const request = jest.spyOn(clientV1, 'request');
  await openSession('anna');
  await clientV1.put('/users/notification-prefs/', { groups: ['power_supply_notifications'] });
  await renderScreen('PushNotifications', { chargingFlow: true });
  await screen.findByTestId('charging_issues-toggle');
  await untilRead(
    'Push notificationsCharging issuesGet notified when there is a problem with your car, ',
    'charger or charging session.Charging updatesGet updates on your charging, at home and on ',
    'the go.Charging helpGet tips on when and how best to charge.',
    'Deals and offersNever miss out on promos and events.',
    'Some things we’ll always need to tell you about, like changes to our T&C’s.',
  );
  const toggle = (group: string) => screen.getByTestId(`${group}-toggle`);
  await fireEvent(toggle('charging_issues'), 'valueChange', true);
  await fireEvent(toggle('deals_and_offers'), 'valueChange', true);
  await waitFor(() => expect(isOn(toggle('deals_and_offers'))).toBe(true));
  const lastSave = () =>
    request.mock.calls.filter(([{ method }]) => method === 'PUT').at(-1)?.[0].data;
  const groups = [
    'power_supply_notifications',
    'charging_flow',
    'charging_issues',
    'deals_and_offers',
  ];
  await waitFor(() => expect(lastSave()).toEqual({ groups }));
  // A second press at once is the browser's own.
  passTime(1);
  await fireEvent(toggle('charging_issues'), 'valueChange', false);
  const others = groups.filter((group) => group !== 'charging_issues');
  await waitFor(() => expect(lastSave()).toEqual({ groups: others }));
});

test('a switch leaves alone what another phone has switched meanwhile', async () => {
  await openSession('gil');
  const endpoint = '/users/notification-prefs/';
  await clientV1.put(endpoint, { groups: ['charging_flow'] });
  await renderScreen('PushNotifications', {});
  const toggle = await screen.findByTestId('charging_issues-toggle');
  await clientV1.put(endpoint, { groups: ['deals_and_offers'] });
  await fireEvent(toggle, 'valueChange', true);
  await screen.findByText('Settings saved.');
  expect(await read(endpoint)).toEqual({ groups: ['deals_and_offers', 'charging_issues'] });
  await waitFor(() => expect(isOn(screen.getByTestId('deals_and_offers-toggle'))).toBe(true));
});
