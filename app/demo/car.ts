import { moment } from '#/i18n/dates';
import type { CarStatus } from '#/redux/statusByCarId/types';

/** The demo's car as it smart charges, and as it boosts. */
function getDemoCarInitialState(): CarStatus {
  const updated = '2024-02-28T13:27:05Z';
  return {
    can_permanently_unlink: true,
    charge_level_percentage: 35,
    charging_state: 'NOT_CHARGING_SMART',
    description: 'Tesla Model X',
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
    vehicle_id: 1,
    vehicle_modified_at_externally: moment().format(),
    vehicle_state: 'SMART_SCHEDULED',
  };
}

export const DEMO_CAR_STATE = {
  SMART_SCHEDULED: getDemoCarInitialState(),
  BOOST_NOW: {
    ...getDemoCarInitialState(),
    is_charging: true,
    minutes_until_full: 144,
    vehicle_state: 'BOOST_NOW',
  } satisfies CarStatus as CarStatus,
};
