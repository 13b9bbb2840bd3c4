/*
 * Builds a German user with solar panels, an inverter, a home battery, a car and a charger. The
 * inverter's reading is stamped with the moment of building.
 */
import { iso } from '../../clock.ts';
import { makeCar, makeCharger, makeUser } from './make.ts';

/**
 * Because the car has a fixed state, live moves its clock on without charging it or driving it
 * off, so its level stays at the default 35 until something changes the state.
 */
export const makeGil = (now: number) =>
  makeUser(['Gil', 'Brandt'], now, {
    profile: {
      legal_country: 'DE',
      timezone: 435,
      timezone_name: 'Europe/Berlin',
      tariff: 'tariff-sun',
    },
    address: {
      address1: 'Gartenweg 7',
      address2: '',
      city: 'Freiburg',
      country_code: 'DE',
      postal_code: '79098',
      location: { latitude: '47.99544', longitude: '7.84631' },
    },
    cars: [
      makeCar(now, {
        car: { id: 51, description: 'Volkswagen ID.3' },
        trimId: 30,
        fixedState: 'SOLAR_GRID_NOW',
        history: { days: 200, perDay: 0.5 },
      }),
    ],
    chargers: [makeCharger({ uuid: 'evse-5' })],
    solar: {
      id: 1,
      capacity: 6.4,
      use_solar: true,
      solar_only_enabled: false,
      supported_solar_modes: ['SOLAR_ONLY', 'SOLAR_SMART'],
      supported_solar_mode: 'SOFTWARE',
    },
    inverters: [
      {
        id: 'inverter-1',
        model: { name: 'Sunny 5', make: { name: 'Helio' } },
        latest_status_log: { sampled_at: iso(now), solar_power_watts: 3200 },
      },
    ],
    batteries: [{ id: 'battery-1', model: { name: 'Store 10', make: { name: 'Helio' } } }],
  });
