/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { getCurrentScene, pop, reset } from '#/navigation/navigationService';
import { carsByIdSelect } from '#/redux/carsById/slice';
import { patchChargingSettings } from '#/redux/chargingSettings/requests';
import { store } from '#/redux/store';
import { apiService } from '#/utils/rest/apiService';
import { clientV1 } from '#/utils/rest/client';
import { pressInWebView, reportAddress } from '../../../../jest/makerPages';
import { press, pressText, type } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import {
  changeElsewhere,
  control,
  holdAnswer,
  read,
  signIn,
  until,
  watchCalls,
} from '../../../../jest/session';
import { untilRead } from '../../../../jest/ways';
import type { HomeBatteryRecord, InverterRecord } from '../types';

const getInverters = () => read<InverterRecord[]>('/inverters/', 2);
const getBatteries = () => read<HomeBatteryRecord[]>('/home-batteries/');

beforeEach(() => control('reset'));

test('a mode is saved and reaches the car; a refused change leaves all as it was', async () => {
  await openSession('gil');
  await renderScreen('TabStack', { screen: 'Dashboard' });
  const card = await screen.findByTestId('solar_inverter_Card');
  await press(within(card).getByText('Settings'));
  const stateOfCar = () => store.getState().statusByCarId[51]?.charging_state;
  await press('solar-only-mode');
  expect(await screen.findByText('Settings saved.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByTestId('solar-only-mode')).toBeChecked());
  await waitFor(() => expect(stateOfCar()).toBe('SOLAR_ONLY_NOW'));

  await control('next', { path: '/solar/1', status: 500 });
  await fireEvent(screen.getByTestId('switch-solar'), 'valueChange', false);
  expect(await screen.findByText('Something went wrong.')).toBeOnTheScreen();
  expect(screen.getByTestId('solar-only-mode')).toBeChecked();
  await fireEvent(screen.getByTestId('switch-solar'), 'valueChange', false);
  await waitFor(() => expect(stateOfCar()).toBe('SMART_NOW'));
  expect(screen.queryByTestId('solar-only-mode')).toBeNull();
  await fireEvent(screen.getByTestId('switch-solar'), 'valueChange', true);
  await press('solar-smart-mode');
  await waitFor(() => expect(screen.getByTestId('solar-smart-mode')).toBeChecked());
  await waitFor(() => expect(stateOfCar()).toBe('SOLAR_GRID_NOW'));
  await press('back-button');
  await untilScene('Dashboard');
});

test('who charged from the sun alone and uses it no more can charge off-peak', async () => {
  await signIn('gil');
  await changeElsewhere('patch', '/solar/1/', { solar_only_enabled: true, use_solar: false });
  await openSession('gil');
  await renderScreen('TabStack', { screen: 'Smart' });
  await fireEvent(await screen.findByTestId('switch-charge-off-peak'), 'valueChange', true);
  await untilRead('Settings saved.');
});

test('who sets a price limit hears what charging from the sun alone makes of it', async () => {
  await openSession('gil');
  await patchChargingSettings(51, { price_threshold: '15' });
  await openSession('gil');
  await renderScreen('SolarSettings');
  await press('solar-only-mode');
  await untilRead(
    'Solar only enabled. If there’s no solar power available, your vehicle won’t charge unless you Boost. This setting ignores your ready by time.',
  );
});

test('a mode that is saved after another car was chosen ends no load of that car’s state', async () => {
  await signIn('gil');
  const { data: other } = await apiService.createVehicleFromTrim({
    trimId: 60,
    description: 'Zoe',
  });
  await openSession('gil');
  await renderScreen('SolarSettings');
  await screen.findByTestId('solar-only-mode');
  const { isHeld, release } = holdAnswer('/solar/1/', 'PATCH');
  const untilAnswered = watchCalls();
  await press('solar-only-mode');
  await until(isHeld);
  await act(async () => reset({ name: 'MeasurementUnits' }));
  await act(async () => store.dispatch(carsByIdSelect({ carId: other.id })));
  release();
  await untilAnswered();
  const asked = jest.mocked(clientV1.request).mock.calls.map(([{ url }]) => url);
  jest.restoreAllMocks();
  expect(asked).toContain(`/devices/${other.id}/dashboard/`);
  expect(asked).not.toContain('/devices/51/dashboard/');
});

test('settings that fail to load show no values until they are there', async () => {
  await openSession('gil');
  await control('next', { path: '/solar', status: 403, times: 2 });
  await renderScreen('SolarSettings');
  const retry = await screen.findByTestId('button-load-retry');
  expect(screen.getByTestId('inverter-card')).toBeOnTheScreen();
  expect(screen.queryByTestId('switch-solar')).toBeNull();
  expect(screen.queryByText('0 kW')).toBeNull();
  await press(retry);
  await pressText('Production');
  await untilRead(
    'Production',
    'This is what your solar panels are producing right now, in kilowatts (kW).',
    'Got it',
  );
  await pressText('Got it');
  await pressText('Solar forecasted today');
  await untilRead(
    'Charging forecast',
    "Your current solar setup is expected to generate 6 kWh of power today, which is enough to add 9% to your vehicle's battery.",
    'Got it',
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  await press('nav-help-button');
  await untilRead(
    'Frequently asked questions about Solar',
    'How does Solar Smart work?',
    'We use your solar power first and charge the rest when energy from the grid is cheapest.',
    'Your car will be ready by the time you set.',
    'How does Solar Only work?',
    'Your car charges with solar power alone.',
    'On a cloudy day your car may not be full by your ready by time.',
  );
  await pressText('How does Solar Only work?');
  expect(await screen.findByText('Your car charges with solar power alone.')).toBeOnTheScreen();
  await press(screen.getByLabelText('Close'));
  await pressText('6.4 kW');
  expect(await screen.findByTestId('array-size-input')).toHaveDisplayValue('6.4');
  await type('array-size-input', '');
  await press('array-size-save');
  await untilRead(
    'Enter the size of your solar array.\nIt cannot be less than 1kW or more than 50kW.',
  );
  await type('array-size-input', '7.5');
  await control('next', { path: '/solar/1', status: 204 });
  await press('array-size-save');
  await untilScene('SolarSettings');
  await untilRead('Array size', '7.5 kW');
});

test.each([
  ['Allow access', 'CreateInverterSuccess'],
  ['Allow access, but there is no inverter', 'SolarSettings'],
])('"%s" on the inverter maker’s page leads to %s', async (button, target) => {
  await signIn('anna');
  // What was known before says nothing of the new inverter.
  await renderScreen('SolarSettings');
  await pressText('Connect inverter');
  await untilRead('Select your solar inverter', 'Helio', 'Rayton', 'Brightroof');
  await press('Helio-supplier-item');
  const buttons = target === 'CreateInverterSuccess' ? [button, 'Continue'] : [button];
  await reportAddress(await pressInWebView(...buttons));
  await untilScene(target);
  if (target === 'CreateInverterSuccess') {
    expect(await screen.findByText('Helio Sunny 5')).toBeOnTheScreen();
  } else {
    expect(await screen.findByText('Something went wrong.')).toBeOnTheScreen();
  }
});

test('two presses on a model link one inverter', async () => {
  await signIn('anna');
  await renderScreen('SelectInverterModel', { make: { id: 'inverter-make-2', name: 'Rayton' } });
  const rows = await screen.findAllByTestId(/^Roof .*-supplier-item$/);
  await untilRead('Select inverter model', 'Rayton', 'Roof 3', 'Roof 5 Hybrid');
  const { release } = holdAnswer('/inverters/', 'POST', 2);
  for (const row of rows) await press(row);
  release();
  expect(await screen.findByText('Rayton Roof 3')).toBeOnTheScreen();
  expect(await getInverters()).toHaveLength(1);
});

test('who leaves the models and comes back hears of the inverter that was linked meanwhile', async () => {
  await signIn('anna');
  await renderScreen('SelectInverterMake');
  await press('Rayton-supplier-item');
  const [row] = await screen.findAllByTestId(/^Roof .*-supplier-item$/);
  const { isHeld, release } = holdAnswer('/inverters/', 'POST', 2);
  await press(row);
  await until(isHeld);
  await act(async () => pop());
  await press('Rayton-supplier-item');
  await untilScene('SelectInverterModel');
  release();
  expect(await screen.findByText('Rayton Roof 3')).toBeOnTheScreen();
});

test('an inverter that was linked is confirmed, whatever else fails to load', async () => {
  await signIn('anna');
  await renderScreen('SelectInverterModel', { make: { id: 'inverter-make-2', name: 'Rayton' } });
  const [row] = await screen.findAllByTestId(/^Roof .*-supplier-item$/);
  await control('next', { path: '/solar', status: 500, times: 9 });
  await press(row);
  expect(await screen.findByText('Rayton Roof 3')).toBeOnTheScreen();
  expect(getCurrentScene()).toBe('CreateInverterSuccess');
});

test('a model that is chosen before the battery is known changes it', async () => {
  await signIn('gil');
  await renderScreen('SelectBatteryModel', { make: { id: 2, name: 'Voltbank' } });
  await untilRead('Select battery model', 'VOLTBANK', 'Wall', 'Wall Duo', 'Other');
  await control('next', { path: '/home-batteries', method: 'PATCH', status: 204 });
  await press('Wall Duo-supplier-item');
  expect(await screen.findByText('Voltbank Wall Duo')).toBeOnTheScreen();
  expect(await getBatteries()).toHaveLength(1);
});

test('a battery that the server itself lists as another one is named by its owner', async () => {
  await signIn('gil');
  jest.spyOn(clientV1, 'request').mockResolvedValueOnce({ data: [{ id: 9, name: 'Other' }] });
  await renderScreen('SelectBatteryModel', { make: { id: 2, name: 'Voltbank' } });
  const [listed] = await screen.findAllByTestId('Other-supplier-item');
  await press(listed);
  await untilScene('CreateOtherBattery');
});

test('a battery that is in no list is named by its owner, or not at all', async () => {
  await signIn('gil');
  await renderScreen('SelectBatteryMake');
  await untilRead('Select your home battery', 'Helio', 'Voltbank', 'Lumen & Sons', 'Other');
  await press('Other-supplier-item');
  expect(await screen.findByTestId('battery-make-input')).toHaveProp('placeholder', 'Make');
  expect(screen.getByTestId('battery-model-input')).toHaveProp('placeholder', 'Model');
  await type('battery-make-input', 'Acme');
  await type('battery-model-input', 'One');
  await press('other-battery-continue');
  expect(await screen.findByText('Acme One')).toBeOnTheScreen();
  await act(async () => reset({ name: 'CreateOtherBattery' }));
  await press('other-battery-skip');
  await untilScene('CreateBatterySuccess');

  await act(async () => reset({ name: 'SelectBatteryMake' }));
  await press('Voltbank-supplier-item');
  await untilScene('SelectBatteryModel');
  await press('Other-supplier-item');
  expect(await screen.findByTestId('battery-make-input')).toHaveDisplayValue('Voltbank');
  await type('battery-model-input', 'Attic');
  await press('other-battery-continue');
  await untilRead('Voltbank Attic');
});

const SOLAR_SMART = [
  'Solar smart charging',
  'Charge with solar power first, and with cheap energy from the grid for the rest.',
];
const SOLAR_ONLY = ['Solar only mode', 'Charge with nothing but your own solar power.'];
test.each([
  [
    'SOFTWARE',
    [
      'A software-only solution',
      'No extra hardware needed. We use a forecast of your solar power.',
      ...SOLAR_SMART,
      ...SOLAR_ONLY,
    ],
  ],
  [
    'HARDWARE',
    [
      'Smart charger compatible',
      'Your smart charger adjusts to the solar power that you have to spare.',
      ...SOLAR_ONLY,
      ...SOLAR_SMART,
    ],
  ],
])('before the panels are known, the modes of %s are explained', async (mode, texts) => {
  await openSession('gil');
  await changeElsewhere('patch', '/solar/1/', { capacity: null, supported_solar_mode: mode });
  await renderScreen('SolarSetup');
  await untilRead(...texts, 'Set up');
});

test('who has no choice of modes finds help for the one there is', async () => {
  await openSession('ida');
  await renderScreen('SolarSettings');
  await screen.findByText('Solar & Grid Mode');
  await press('nav-help-button');
  await untilRead(
    'How does Solar and Grid work?',
    'Your car charges with solar power and with energy from the grid.',
  );
});

test('who has smart charging off turns it on before the panels are set up', async () => {
  await openSession('anna');
  await patchChargingSettings(11, { dynamic_charging_enabled: false });
  await openSession('anna');
  await renderScreen('SolarSetup');
  await untilRead(
    'Charge with sunshine',
    'To use solar, turn on smart charging. Then choose your mode: solar only, or solar smart charging with cheap energy from the grid for the rest.',
    'Turn on smart charging',
  );
  await press('solar-turn-on-smart-charging');
  expect(await screen.findByText('Power your EV with sunshine')).toBeOnTheScreen();
  await press('solar-set-up');
  await type('array-size-input', '5.5');
  await untilRead('A 10-panel solar system usually has a 4kW array.', 'Next');
  await press('array-size-save');
  await untilScene('SolarSettings');
  await untilRead('Array size', '5.5 kW');
});
