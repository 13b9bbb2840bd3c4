import { moment } from '#/i18n/dates';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { SmartScheduleRecord } from '#/redux/smartSchedule/types';

const demoChargingSettings: Partial<ChargingSettings> = {
  auto_disabled_smart_charging: false,
  auto_reenabled_smart_charging: false,
  dynamic_charging_enabled: true,
  is_controlable: true,
  is_monitorable: true,
  keep_battery_warm: false,
  only_charge_off_peak: false,
  price_threshold: null,
  required_charge_time: '07:00:00',
  target_charge_level: '83.0',
};

export const getDemoChargingSettings = () => demoChargingSettings;

export const getDemoSmartSchedule = (): SmartScheduleRecord => ({
  default_ready_by_time: '07:00',
  next_ready_by_time: moment().startOf('day').add(31, 'hours').format(),
  schedule_groups: [
    { days: ['MON', 'TUE', 'WED', 'THU', 'FRI'], keep_battery_warm: true, ready_by_time: '06:00' },
    { days: ['SAT'], keep_battery_warm: false, ready_by_time: '08:00' },
    { days: ['SUN'], keep_battery_warm: false, ready_by_time: '09:00' },
  ],
});
