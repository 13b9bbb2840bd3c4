/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { pop } from '#/navigation/navigationService';
import { showAlert } from '#/platform/alert';
import * as preferences from '#/platform/preferences';
import { carsByIdRequest, carsByIdSelect } from '#/redux/carsById/slice';
import { updateChargingSettingsRequest } from '#/redux/chargingSettings/slice';
import { oauthLogout } from '#/redux/oauth/slice';
import { isSaving } from '#/redux/saving';
import { carStatusByIdSelector, statusByCarIdSuccess } from '#/redux/statusByCarId/slice';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { store } from '#/redux/store';
import { getUserProfileRequest, updateAppDataRequest } from '#/redux/userProfile/slice';
import { getVehicleDatabase } from '#/redux/vehicleDatabase/slice';
import {
  getPushNotificationPermissionsRequestedOnce,
  isSmartChargingDue,
  setSmartChargingDue,
} from '#/utils/devicePreferences';
import { refetchShown } from '#/utils/queryClient';
import { apiService } from '#/utils/rest/apiService';
import { clientV2, patch } from '#/utils/rest/client';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, signIn, until, watchCalls } from '../../../jest/session';
import { testOnAndroid, testOnIos } from '../../../jest/systems';
import { untilRead } from '../../../jest/ways';
import * as modals from './modals/chooseModal';

const mockPush = { canAskForPush: jest.fn(async () => false), askForPush: jest.fn(async () => {}) };
jest.mock('#/platform/pushPermission', () => ({
  canAskForPush: () => mockPush.canAskForPush(),
  askForPush: () => mockPush.askForPush(),
}));

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

const FAR_OFF = '2100-01-01T00:00:00.000Z';
const QUIET = { mobile_app_settings: { smartChargeSummaryModalNextVisible: FAR_OFF } };

const isSmart = async (car: number) =>
  (await read<any>(`/devices/${car}/`)).dynamic_charging_enabled;

beforeEach(async () => {
  await preferences.removePreference('Orvane:pushNotificationPermissionsRequestedOnce');
  await control('reset');
  await control('user/anna', { ...QUIET, show_review_prompt: false });
});
afterEach(async () => {
  store.dispatch(oauthLogout());
  await until(() => store.getState().carsById.cars === null);
});

describe('after the onboarding', () => {
  const finish = async () => {
    await control('car/11', { charging_state: 'UNPLUGGED_UNMANAGED' });
    await openSession('anna');
    expect(await isSmart(11)).toBe(false);
    await setSmartChargingDue();
  };

  test('smart charging is turned on with the first list of cars that comes, and can be turned off', async () => {
    await finish();
    await control('next', { path: '/devices/vehicles', status: 500 });
    store.dispatch(carsByIdRequest());
    await renderScreen('Dashboard');
    await waitFor(() => expect(store.getState().carsById.error).toBeTruthy());
    expect(await isSmartChargingDue()).toBe(true);

    await press(screen.getByTestId('button-dashboard-refresh'));
    await untilRead(
      'Smart charging is turned on',
      'Smart charging now controls your charging. Your car charges when energy is cheapest and greenest, usually overnight. It no longer starts to charge the moment you plug it in.',
      ...['Got it', 'Turn off smart charging'],
    );
    await press('button-smart-charge-turn-off');
    await untilRead(
      'Control smart charging on Smart tab',
      'To control your smart charging, including off-peak charging, rate settings and weekly schedule, visit Smart tab.',
      'Got it',
    );
    expect(await isSmart(11)).toBe(false);
    await press('button-smart-charge-got-it');
    expect(screen.queryByTestId('button-smart-charge-got-it')).toBeNull();
  });

  test('a user who couldn’t turn it off again keeps it off', async () => {
    await control('user/anna', { toggle_features: ['HIDE_SMART_CHARGING'] });
    await finish();
    await renderScreen('Dashboard');
    await waitFor(async () => expect(await isSmartChargingDue()).toBe(false));
    expect(await isSmart(11)).toBe(false);
  });

  const openWithoutCharger = async () => {
    await signIn('cleo');
    const { data } = await apiService.createVehicleFromTrim({ description: 'Zoe', trimId: 60 });
    await openSession('cleo');
    await setSmartChargingDue();
    await renderScreen('Dashboard');
    expect(await screen.findByText('Connect your charger')).toBeOnTheScreen();
    return data.id;
  };
  const addCharger = async () => {
    await apiService.getEVSEsFromProvider('EO', { serial_number: 'EO9' });
    await press('button-dashboard-refresh');
    await waitFor(() => expect(screen.queryByText('Connect your charger')).toBeNull());
  };

  test('who lacks a charger is led to one, and to smart charging', async () => {
    await openWithoutCharger();
    await pressText('Connect your charger');
    await untilScene('HowYouChargeAtHome');
    await act(async () => pop());
    const chargingSettings = { dynamic_charging_enabled: false };
    store.dispatch(updateChargingSettingsRequest({ chargingSettings }));
    const invitation = await screen.findByTestId('view-dashboard-smartChargingBubble');
    expect(invitation).toHaveTextContent('For a cheaper, greener charge turn on smart charging');
    await press(invitation);
    await untilScene('Smart');
  });

  test('a car that nothing can steer begins with it once it has a charger', async () => {
    await openWithoutCharger();
    expect(await isSmartChargingDue()).toBe(true);
    expect(screen.queryByTestId('button-smart-charge-got-it')).toBeNull();
    await addCharger();
    await press('button-smart-charge-got-it');
    expect(screen.queryByTestId('button-smart-charge-got-it')).toBeNull();
  });

  test('whoever has turned it off before the charger came keeps it off', async () => {
    const car = await openWithoutCharger();
    const settled = watchCalls();
    const chargingSettings = { dynamic_charging_enabled: false };
    store.dispatch(updateChargingSettingsRequest({ chargingSettings }));
    await waitFor(async () => expect(await isSmartChargingDue()).toBe(false));
    await settled();
    await addCharger();
    await settled();
    expect(await isSmart(car)).toBe(false);
  });
});

testOnIos.each([
  ['yes', 1],
  ['later', 0],
])('who says "%s" to notifications isn’t asked again on this device', async (answer, requests) => {
  mockPush.canAskForPush.mockResolvedValueOnce(true);
  mockPush.askForPush.mockClear();
  await openSession('ben');
  await renderScreen('Dashboard');
  await untilRead(
    "Don't miss important updates",
    'We send push notifications so that you always know what your car is up to. We’ll tell you when your car is disconnected, when your charger drops offline and how your charging sessions go.',
    ...['Yes please', 'Maybe later'],
  );
  await press(`button-push-request-${answer}`);
  expect(screen.queryByTestId('button-push-request-yes')).toBeNull();
  expect(mockPush.askForPush).toHaveBeenCalledTimes(requests);
  expect(await getPushNotificationPermissionsRequestedOnce()).toBe(true);
});

test.each([
  [
    'TESLA_REAUTH',
    'Reconnect now',
    'CarApiInfo',
    'Reconnect your Tesla account to continue using the app',
    'We’ve improved our connection to Tesla vehicles. To keep tracking and managing your charging through the app, please reconnect your account.',
  ],
  [
    'TESLA_KEY_PAIR',
    'Pair my vehicle(s)',
    'CarSettingsList',
    'Action required: Pair your Tesla(s)',
    "We can't do things like check battery level or smart charge until you pair.",
  ],
  [
    'TESLA_KEY_PAIR_SC_OFF',
    'Pair my vehicle(s)',
    'CarSettingsList',
    'Alert: Smart charging has been turned off',
    'Pairing your vehicle is required for smart charging and checking battery level.',
  ],
  [
    'TESLA_KEY_PAIR_SC_ON',
    'Done',
    'Dashboard',
    'Smart charging turned back on',
    'Thanks for: pairing your vehicle. Smart charging has been enabled again.',
  ],
  [
    'NEW_FEATURES',
    'Check it out',
    'Smart',
    'Introducing trickle charging',
    'Keep your vehicle from falling asleep',
    'To ensure your vehicle stays awake and ready to smart charge, check out trickle charging.',
  ],
] as const)(
  'the dialog %s has the button "%s", which leads to %s',
  async (modal, button, target, ...texts) => {
    jest.spyOn(modals, 'chooseModal').mockReturnValueOnce({ modal });
    await openSession('anna');
    await renderScreen('Dashboard');
    await untilRead(...texts, button);
    await pressText(button);
    await untilScene(target);
    expect(screen.queryByText(button)).toBeNull();
  },
);

test.each([
  [
    'Turn on',
    true,
    'First smart charge planned 🎉',
    'Tap Smart tab to set price limits, precondition your battery and more. Your smart charging journey is just beginning.',
  ],
  [
    "I'll do this later",
    false,
    'Turn on smart charging at any time',
    'To plan a smart charging session and view your energy supply, head to the Smart tab.',
  ],
])('who is asked for smart charging and says "%s" has it: %p', async (answer, isOn, ...texts) => {
  await control('car/11', { charging_state: 'UNPLUGGED_UNMANAGED' });
  jest.spyOn(modals, 'chooseModal').mockReturnValueOnce({ modal: 'TURN_ON_SMART_CHARGE' });
  await openSession('anna');
  await renderScreen('Dashboard');
  await untilRead(
    'Turn on smart charging',
    'You’re set up and ready to go. To charge when it’s cheapest and greenest, turn on smart charging.',
    ...['Turn on', "I'll do this later"],
  );
  await pressText(answer);
  await untilRead(...texts, 'Got it');
  expect(await isSmart(11)).toBe(isOn);
  await pressText('Got it');
  expect(screen.queryByText('Got it')).toBeNull();
});

test('each thing on the dashboard opens its own page', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  await untilRead('Charge limit', '90%', 'Charge history', 'See all');
  for (const text of [
    /^Tesla Model 3Model 3 - Plugged in to chargerSmart charge scheduled35%/,
    /VehicleOnline, Plugged in\w+, [\d:]+ [AP]M/,
    /Home chargerOnline\w+, [\d:]+ [AP]M/,
    /Boost/,
    /Your partnersBrightwell EnergyEO/,
    /44\skWhHome\w+, \w+ \d+(, \d+)?£6.7715.4p\/kWh/,
  ]) {
    expect(screen.getByTestId('screen-dashboard')).toHaveTextContent(text);
  }
  for (const [name, target] of [
    ['Settings', 'Settings'],
    ['Notifications', 'Notifications'],
    [/^Vehicle/, 'CarSettings'],
    [/^Home charger/, 'ChargerDetails'],
    ['Brightwell Energy', 'UtilityPartnerInfo'],
    ['EO', 'ChargerPartnerInfo'],
    [/^Charge limit/, 'ChargeLimit'],
    [/£6.77/, 'ChargeSessionSummary'],
    ['See all', 'ChargeHistory'],
  ] as const) {
    await press(await screen.findByRole('button', { name }));
    await untilScene(target);
    await act(async () => pop());
  }
});

test('the question for a rating waits for a summary whose history loads slowly', async () => {
  const nextAppRatingRequest = '2020-01-01T00:00:00.000Z';
  const mobile_app_settings = { nextAppRatingRequest };
  await control('user/anna', { show_review_prompt: true, mobile_app_settings });
  await control('next', { path: '/v2/charging_sub_sessions', delay_ms: 2500 });
  const ask = jest.spyOn(clientV2, 'request');
  await openSession('anna');
  await renderScreen('Dashboard');
  const goOn = await screen.findByTestId('button-smart-charge-summary', {}, { timeout: 8000 });
  await untilRead(
    'times over the past month',
    'Thanks for playing your part',
    'Smart charging gets you the cheapest and cleanest electricity in your area. You’re saving money and taking part in the climate solution.',
    'Continue',
  );
  expect(showAlert).not.toHaveBeenCalled();
  // The sessions that show are among those that are counted.
  const asked = ask.mock.calls.map(([{ url }]) => url);
  expect(asked.filter((url) => url?.startsWith('/charging_sub_sessions'))).toHaveLength(1);
  const count = screen.getByText(/^You smart charged [12]\d times over the past month$/);
  const { children } = count.props;
  await until(() => !isSaving(updateAppDataRequest)(store.getState()));
  await act(async () => {
    await refetchShown();
    await new Promise((resolve) => setTimeout(resolve));
  });
  expect(screen.getByText(children)).toBeOnTheScreen();
  await press(goOn);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), { timeout: 4000 });
});

test('a car without its key is told as such, however slowly the device reads', async () => {
  let go = () => {};
  const isRead = new Promise<void>((resolve) => {
    go = resolve;
  });
  const { getPreference } = preferences;
  jest.spyOn(preferences, 'getPreference').mockImplementation(async (key) => {
    if (key.startsWith('Orvane:smartChargingDue')) await isRead;
    return getPreference(key);
  });
  await control('user/ben', QUIET);
  await openSession('ben');
  await renderScreen('Dashboard');
  await screen.findByText('Charge history');
  await waitFor(() => expect(store.getState().chargingSettings.success).toBe(true));
  await act(async () => go());
  expect(await screen.findByText('Pair my vehicle(s)')).toBeOnTheScreen();
});

testOnAndroid('a car that no longer charges smart says so, however late it loads', async () => {
  // An iPhone shows no modal before the last one has reported that it is gone.
  await control('user/ben', QUIET);
  await control('next', { path: '/devices/22/dashboard', delay_ms: 1 });
  await control('next', { path: '/devices/22', delay_ms: 1500, times: 2 });
  await openSession('ben');
  await renderScreen('Dashboard');
  let dialog = await screen.findByText('Pair my vehicle(s)');
  while (dialog.parent && dialog.type !== 'Modal') dialog = dialog.parent;
  await act(async () => dialog?.props.onRequestClose());
  await act(async () => {
    store.dispatch(carsByIdSelect({ carId: 22 }));
  });
  await screen.findByText(/^(Alert|Action required)/, {}, { timeout: 5000 });
  expect(screen.getByText('Alert: Smart charging has been turned off')).toBeOnTheScreen();
});

test('a boost is under way until the car’s new state is there, and the old one stays that long', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  const button = await screen.findByTestId('button-dashboard-boost');
  const { isHeld, release } = holdAnswer('/devices/11/dashboard/');
  await fireEvent.press(button);
  await waitFor(() => expect(screen.getByTestId('button-dashboard-boost')).toBeBusy());
  await until(isHeld);
  expect(screen.getByText('Smart charge scheduled')).toBeOnTheScreen();
  expect(screen.getByTestId('button-dashboard-boost')).toBeDisabled();
  await act(async () => release());
  expect(await screen.findByText('End boost')).toBeOnTheScreen();
  expect(screen.getByTestId('button-dashboard-boost')).toBeEnabled();
});

test('a car in any smart state can be boosted again and again, though its charger is locked for others', async () => {
  await control('user/gil', QUIET);
  await signIn('gil');
  await patch({ endpoint: '/EVSEs/evse-5/', body: { lock_mode: 'SMART' } });
  await patch({ endpoint: '/solar/1/', body: { solar_only_enabled: true } });
  await openSession('gil');
  await renderScreen('Dashboard');
  for (const charging_state of [
    'SMART_SCHEDULED',
    'SMART_PREPARE',
    'SMART_NOW',
    'SMART_SOLAR_SCHEDULED',
    'SMART_SOLAR_NOW',
  ]) {
    await control('car/51', { charging_state });
    await press('button-dashboard-refresh');
    const boost = await screen.findByText('Boost');
    await waitFor(() => expect(screen.getByTestId('button-dashboard-boost')).toBeEnabled());
    await press(boost);
    expect(await screen.findByText('End boost')).toBeOnTheScreen();
    await untilRead('Solar only mode overridden. Topping up from the grid.');
  }
  await control('car/51', { charging_state: 'SMART_SCHEDULED' });
  await patch({ endpoint: '/EVSEs/evse-5/', body: { lock_mode: 'LOCKED' } });
  await press('button-dashboard-refresh');
  await pressText('Boost');
  await pressText('Vacation lock is on. To charge, unlock your charger.');
  await untilScene('ChargerLock');
});

test('a boost whose answer is lost shows as soon as the car tells of it', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  await control('next', { path: '/devices/11/boost', lost: true });
  await press('button-dashboard-boost');
  expect(await screen.findByText('End boost')).toBeOnTheScreen();
});

test('the battery’s level has at most one decimal, however exactly the car tells it', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  const status = carStatusByIdSelector(store.getState()) as CarStatus;
  const exact = { ...status, charge_level_percentage: 200 / 3 };
  await act(async () => store.dispatch(statusByCarIdSuccess({ carId: 11, status: exact })));
  expect(await screen.findByTestId('progress-bar')).toHaveTextContent('66.7%');
});

test('a refresh that fails says so, and leaves the car’s state', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  const [state] = await screen.findAllByText('Smart charge scheduled');
  await control('next', { path: '/devices/11/dashboard', status: 500 });
  await press('button-dashboard-refresh');
  // A notice of the charger’s may take its place the next moment.
  await screen.findByText(/Something went wrong/);
  expect(state).toBeOnTheScreen();
  const { isHeld, release } = holdAnswer('/devices/11/dashboard/');
  await press('button-dashboard-refresh');
  await until(isHeld);
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
  await act(async () => release());
});

test('a boost that is refused says so until the next try', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  await control('next', { path: '/devices/11/boost', status: 500 });
  await press('button-dashboard-boost');
  await screen.findByText(/Something went wrong/);
  const { isHeld, release } = holdAnswer('/devices/11/boost/', 'POST');
  await press('button-dashboard-boost');
  await until(isHeld);
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
  await act(async () => release());
  expect(await screen.findByText('End boost')).toBeOnTheScreen();
});

test('the makes, with their pictures, come with the list of cars, and another car brings its charges', async () => {
  await control('user/ben', QUIET);
  await openSession('ben');
  await renderScreen('Dashboard');
  const button = await screen.findByTestId('car-selector-button');
  const getMakes = () => getVehicleDatabase(store.getState()).makes;
  expect(getMakes()).toEqual([]);
  await press(button);
  await waitFor(() => expect(getMakes()).not.toEqual([]));
  await untilRead(
    ...['Switch vehicle', 'Volkswagen ID.3', 'Tesla Model Y of the whole family'],
    ...['Audi Q4 e-tron', 'Renault Zoe', 'Add new vehicle'],
  );
  await pressText('Audi Q4 e-tron');
  expect(await screen.findByText('You haven’t charged yet')).toBeOnTheScreen();
});

test.each([
  ['Dashboard', 'button-dashboard-carPicker'],
  ['Stats', 'carPicker'],
] as const)(
  'in an edition that knows one car at a time, a press on its name in %s shows the next',
  async (name, button) => {
    const edition = jest.replaceProperty(APP_CONFIG, 'MULTIPLE_CARS_ENABLED', false);
    await control('user/ben', QUIET);
    await openSession('ben');
    await renderScreen(name);
    const picker = await screen.findByTestId(button);
    expect(picker).toHaveTextContent('Volkswagen ID.3');
    await press(picker);
    await waitFor(() => expect(picker).toHaveTextContent(/^Tesla Model Y/));
    edition.restore();
  },
);

test.each([
  [
    'closes',
    'bottom-modal-close',
    'Dashboard',
    'Charger update dismissed! Update can be found under “Settings -> Home Charger > Your charger.”',
  ],
  [
    'accepts',
    'button-firmware-update',
    'ChargerDetails',
    'Updating has started! During this time, you can leave the app, but be sure to keep the charger online and unplugged.',
  ],
])('who %s the offer of new firmware learns where it is', async (_, button, scene, news) => {
  const lastSampleDates = { tamperDetectionActivated: FAR_OFF };
  const seen = { ...QUIET.mobile_app_settings, chargerLogNotifications: { lastSampleDates } };
  await control('user/anna', { mobile_app_settings: seen });
  await openSession('anna');
  await renderScreen('Dashboard');
  await press(await screen.findByText(/^Charger update available/, {}, { timeout: 8000 }));
  await screen.findByTestId('update-modal');
  await untilRead(
    'Firmware update is available',
    'Version v1.0.6',
    'This update is recommended for all users',
    'Updates take 10-30 minutes',
    'Update',
  );
  await press(button);
  await untilScene(scene);
  await untilRead(news);
});

test('who learns that somebody tried to open the charger is led to its log', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  const news = 'Your charger tamper detection has been activated';
  await press(await screen.findByText(news, {}, { timeout: 8000 }));
  const time = await screen.findByText(/ activated on \w+, \w+ \d+(, \d+)? at \d+:\d\d [AP]M\.$/);
  await untilRead(
    'Tamper detection activated',
    time.props.children,
    'This occurs when an attempt has been made to remove the cover of your charger.',
    "If you haven't physically tampered with your charger, please check whether everything is ok.",
  );
  await pressText('View charger logs');
  await untilScene('ChargerLogs');
  expect(screen.queryByText('View charger logs')).toBeNull();
});

test('who has one car is offered a second', async () => {
  await openSession('anna');
  await renderScreen('Dashboard');
  await press('car-selector-button');
  await untilRead(
    'Drive a second EV?',
    'You can now smart charge multiple vehicles and manage your charging like a pro.',
  );
  await pressText('Add new vehicle');
  await untilScene('EVSetup');
});

test('what troubles a car is told, with the way to more', async () => {
  await control('user/ben', QUIET);
  await openSession('ben');
  await renderScreen('Dashboard');
  await untilRead('Volkswagen account disconnected.', 'Tap to reconnect.');
  await pressText('Tap to reconnect.');
  await untilScene('NotificationDetails');
});

test('nobody is told that they have no car while one of theirs is being chosen', async () => {
  await signIn('anna');
  const { isHeld, release } = holdAnswer('/users/userprofile/');
  store.dispatch(getUserProfileRequest());
  await until(isHeld);
  store.dispatch(carsByIdRequest());
  await until(() => store.getState().carsById.success);
  await renderScreen('Dashboard');
  expect(await screen.findByTestId('car-selector-button')).toHaveTextContent(/^Loading/);
  await act(async () => release());
  expect(await screen.findByText('Smart charge scheduled')).toBeOnTheScreen();
});
