import { CarExternalApiState } from '#/config/enumerations';
import { moment } from '#/i18n/dates';
import type { Car } from '#/redux/carsById/types';
import type { CarStatus } from '#/redux/statusByCarId/types';

const NAME = 'Tesla Model X';

/** What the settings show of it. No account at its maker stands behind it. */
export const DEMO_CAR: Car = {
  id: 1,
  description: NAME,
  external_api_state: CarExternalApiState.Dumb,
  modified_at_externally: null,
  trim: {
    id: 1,
    trim: 'Long Range',
    battery_size: 100,
    model: { id: 1, model: 'Model X', make: { id: 1, make: 'Tesla' } },
  },
};

function getDemoCarInitialState(): CarStatus {
  const updated = '2024-02-28T13:27:05Z';
  return {
    can_permanently_unlink: true,
    charge_level_percentage: 35,
    charging_state: 'NOT_CHARGING_SMART',
    description: NAME,
    evse_modified_at_externally: null,
    external_api_state: 'AUTHORISED',
    hardware_state: {
      charger: { last_updated: updated, state: 'ONLINE' },
      vehicle: { last_updated: updated, state: 'ONLINE_UNPLUGGED' },
    },
    is_charging: false,
    minutes_until_full: null,
    ready_by_time: '07:00:00',
    scheduled_charge_times: [
      { power_on: true, timestamp: moment().startOf('day').add({ h: 22, m: 45 }).format() },
    ],
    smart_charge_enabled: true,
    target_charge_level_percentage: 100,
    vehicle_id: DEMO_CAR.id,
    vehicle_modified_at_externally: moment().format(),
    vehicle_state: 'SMART_SCHEDULED',
  };
}

/** Made anew each time: the app stays open for days. */
export const DEMO_CAR_STATE = {
  SMART_SCHEDULED: getDemoCarInitialState,
  BOOST_NOW: (): CarStatus => ({
    ...getDemoCarInitialState(),
    is_charging: true,
    minutes_until_full: 144,
    vehicle_state: 'BOOST_NOW',
  }),
};
