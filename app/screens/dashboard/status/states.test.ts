/** @jest-environment <rootDir>/jest/withBackend.js */

import { carsByIdSelect } from '#/redux/carsById/slice';
import { carStatusByIdSelector, statusByCarIdRequest } from '#/redux/statusByCarId/slice';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { store } from '#/redux/store';
import { control, signIn, until } from '../../../../jest/session';
import { getCarPluggedInStatus } from '../cars/CarPicker';
import { getBarVariant, getChargeStateInfo } from './chargeStateInfo';
import { getChargeMode, getChargingStatusInfo } from './legacyStatus';

const CAR = 11;

/** Loads the status of anna's car after it has been put into the state. */
async function load(charging_state: string, charge_level_percentage = 50) {
  await control(`car/${CAR}`, { charging_state, charge_level_percentage });
  store.dispatch(statusByCarIdRequest({ carId: CAR }));
  await until(() => carStatusByIdSelector(store.getState())?.charging_state === charging_state);
  return carStatusByIdSelector(store.getState());
}

beforeAll(async () => {
  await signIn('anna');
  store.dispatch(carsByIdSelect({ carId: CAR }));
});

test.each([
  // state, headline, detail, bar | older card: label, first line, second line
  ['UNKNOWN', 'Unknown', 'Check below to fix', 'default', undefined, undefined],
  [
    'UNPLUGGED_SMART',
    'Not charging',
    'Plug in your vehicle to Smart Charge',
    'default',
    'NotCharging',
    'Plug in your car to charge',
  ],
  [
    'UNPLUGGED_UNMANAGED',
    'Not charging',
    'Plug in your vehicle to charge',
    'default',
    'NotCharging',
    'Plug in your car to charge',
  ],
  [
    'NOT_CHARGING_SMART',
    'Not charging',
    'No Smart Charge planned or being delivered',
    'default',
    'NotCharging',
    'Your car is connected',
  ],
  [
    'NOT_CHARGING_UNMANAGED',
    'Not charging',
    'No charge being delivered',
    'default',
    'NotCharging',
    'Your car is connected',
  ],
  [
    'SMART_NOW',
    'Smart charging',
    /^Ready by 07:00, \d+h \d+m remaining\.$/,
    'smart',
    'SmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SMART_PREPARE',
    'Preparing to smart charge',
    'Starting soon...',
    'default',
    'PreparingSmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SMART_SCHEDULED',
    'Smart charge scheduled',
    undefined,
    'default',
    'ChargingScheduled',
    'Vehicle ready by 07:00',
  ],
  [
    'SMART_SOLAR_NOW',
    'Solar smart charging',
    /^Ready by 07:00/,
    'smart',
    'SolarSmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SMART_SOLAR_PREPARE',
    'Preparing to solar smart charge',
    'Starting soon...',
    'default',
    'PreparingSmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SMART_SOLAR_SCHEDULED',
    'Solar charge scheduled',
    undefined,
    'default',
    'SolarChargingScheduled',
    'Vehicle ready by 07:00',
  ],
  [
    'BOOST_NOW',
    'Boost charging',
    /^\d+h \d+m remaining\.$/,
    'boost',
    'BoostCharging',
    /^Your vehicle will be ready in \d+h \d+min$/,
  ],
  [
    'BOOST_PREPARE',
    'Preparing to boost',
    /^Starting soon\.\.\. Boost won’t start with a full battery or an active in-.car timer$/,
    'default',
    'PreparingBoost',
    'Trying to start charging',
  ],
  [
    'COMPLETE',
    'Charging complete',
    'You’re all charged up',
    'default',
    'Complete',
    'Charging complete. Enjoy your drive',
  ],
  ['CHARGING_OTHER', 'Charging', undefined, 'away', 'Charging', 'Your car is charging now'],
  ['SOLAR_ONLY_NOW', 'Solar only charging', undefined, 'default', 'SolarSmartCharging', undefined],
  [
    'SOLAR_ONLY_PREPARE',
    'Preparing to solar only charge',
    undefined,
    'default',
    'PreparingSmartCharging',
    undefined,
  ],
  [
    'SOLAR_ONLY_SCHEDULED',
    'Solar only scheduled',
    undefined,
    'default',
    'SolarChargingScheduled',
    undefined,
  ],
  [
    'SOLAR_GRID_NOW',
    'Solar and grid charging',
    /^Ready by 07:00/,
    'default',
    'SolarSmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SOLAR_GRID_PREPARE',
    'Preparing to solar and grid charge',
    undefined,
    'default',
    'PreparingSmartCharging',
    'Vehicle ready by 07:00',
  ],
  [
    'SOLAR_GRID_SCHEDULED',
    'Solar and grid charge scheduled',
    undefined,
    'default',
    'SolarChargingScheduled',
    'Vehicle ready by 07:00',
  ],
])('a car in the state %s', async (state, title, detail, bar, label, line) => {
  const status = await load(state);
  const info = getChargeStateInfo(status, '07:00');
  expect(info.title).toBe(title);
  if (detail instanceof RegExp) expect(info.description).toMatch(detail);
  else expect(info.description).toBe(detail);
  expect(getBarVariant(50, status?.charging_state)).toBe(bar);
  expect(getChargeMode(status?.vehicle_state, status?.is_charging)?.label).toBe(label);
  const { info1 } = getChargingStatusInfo(status, '07:00');
  if (line instanceof RegExp) expect(info1).toMatch(line);
  else expect(info1).toBe(line);
});

test('a line that names a time is left out while the time isn’t known', async () => {
  const status = await load('SMART_NOW');
  expect(getChargeStateInfo(status)).toEqual({ title: 'Smart charging', description: undefined });
  expect(getChargingStatusInfo(status).info1).toBeUndefined();
});

test.each([null, -1])('a boost that takes %p minutes ends at no time that is known', (minutes) => {
  const status = { charge_level_percentage: 50, minutes_until_full: minutes };
  expect(getChargingStatusInfo({ ...status, vehicle_state: 'BOOST_NOW' })).toEqual({
    info1: undefined,
    info2: 'Smart plan overridden - charging now',
  });
});

test.each([
  ['UNPLUGGED', 'Unplugged'],
  ['SMART_NOW', 'Plugged in to charger'],
  ['UNMANAGED_OTG', 'Plugged in away from home'],
  ['ON_THE_FERRY', undefined],
])('below the name of a car in the state %s stands "%s"', (state, text) => {
  expect(getCarPluggedInStatus(state, false)).toBe(text);
});

test('a nearly empty battery looks so whatever the car does', () => {
  expect(getBarVariant(20, 'BOOST_NOW')).toBe('low');
  expect(getBarVariant(21, 'BOOST_NOW')).toBe('boost');
});

test('the next charge is told by the clock of the place where the car charges', () => {
  const timestamp = `${new Date().getFullYear() + 1}-01-15T22:45:00Z`;
  const status = {
    scheduled_charge_times: [{ power_on: true, timestamp }],
  } satisfies Partial<CarStatus>;
  const next = (vehicle_state: CarStatus['vehicle_state']) =>
    getChargingStatusInfo({ ...status, vehicle_state }, '07:00', 'Europe/Berlin').info2;
  expect(next('SMART_SCHEDULED')).toMatch(/^Next charge enabled from 11:45 PM$/);
  expect(next('SMART_SOLAR_SCHEDULED')).toMatch(/^Next charge enabled from 11:45 PM ☀️$/);
});

test.each([
  ['SMART_NOW', /^Your car is charging now$/],
  ['SMART_SOLAR_NOW', /^Using your home solar power ☀️🌱$/],
  ['BOOST_PREPARE', /^Boost won't start if battery is full\nor in-.car timer is on$/],
] as const)('the older card of a car in the state %s adds a line', (vehicle_state, line) => {
  expect(getChargingStatusInfo({ vehicle_state }, '07:00').info2).toMatch(line);
});
