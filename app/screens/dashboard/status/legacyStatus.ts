import { isKnown } from '#/i18n/currency';
import { inZone } from '#/i18n/dates';
import { getHoursMinutes, getNextChargingTime } from '#/i18n/sessionFormats';
import { type KeyBelow, type TranslationKey, translate } from '#/i18n/translator';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { safeObjectValue } from '#/utils/safeObjectValue';

export type RoundelVariant = 'boost' | 'charging' | 'default';
type RoundelMode = { label: TranslationKey; variant: RoundelVariant };

const NOT_CHARGING: RoundelMode = { label: 'NotCharging', variant: 'default' };
const OTHER_CHARGING: RoundelMode = { label: 'Charging', variant: 'charging' };

const MODES: Record<string, RoundelMode> = {
  COMPLETE: { label: 'Complete', variant: 'default' },
  SMART_SCHEDULED: { label: 'ChargingScheduled', variant: 'default' },
  SMART_PREPARE: { label: 'PreparingSmartCharging', variant: 'charging' },
  SMART_NOW: { label: 'SmartCharging', variant: 'charging' },
  SMART_SOLAR_NOW: { label: 'SolarSmartCharging', variant: 'charging' },
  SMART_SOLAR_SCHEDULED: { label: 'SolarChargingScheduled', variant: 'default' },
  BOOST_PREPARE: { label: 'PreparingBoost', variant: 'boost' },
  BOOST_NOW: { label: 'BoostCharging', variant: 'boost' },
  UNPLUGGED: NOT_CHARGING,
};

const UNMANAGED = ['UNMANAGED_HOME', 'UNMANAGED_OTG'];

export function getChargeMode(vehicleState = '', isCharging = false): RoundelMode | undefined {
  if (UNMANAGED.includes(vehicleState)) return isCharging ? OTHER_CHARGING : NOT_CHARGING;
  return safeObjectValue(MODES, vehicleState);
}

type Info = { info1?: string; info2?: string };

const text = (name: KeyBelow<'chargingStates'>) => translate(`chargingStates.${name}`);

/** When the car charges next, as a sentence. */
function describeNextCharge(
  status: Partial<CarStatus>,
  name: 'nextScheduledCharging' | 'nextScheduledChargingSolar',
  zone?: string | null,
) {
  const next = getNextChargingTime(status.scheduled_charge_times);
  return next
    ? translate(`chargingStates.${name}`, { time: inZone(next, zone).format('LT') })
    : undefined;
}

/** The server may send a negative number for a time that it doesn't know. */
const describeRemainingTime = (minutes?: number | null) =>
  isKnown(minutes) && minutes >= 0
    ? translate('chargingStates.readyIn', getHoursMinutes(minutes))
    : undefined;

const INFOS: Record<string, (status: Partial<CarStatus>, zone?: string | null) => Info> = {
  SMART_NOW: () => ({ info1: text('readyBy'), info2: text('carIsCharging') }),
  SMART_PREPARE: () => ({ info1: text('readyBy') }),
  SMART_SOLAR_NOW: () => ({ info1: text('readyBy'), info2: text('solarCharging') }),
  SMART_SOLAR_SCHEDULED: (status, zone) => ({
    info1: text('readyBy'),
    info2: describeNextCharge(status, 'nextScheduledChargingSolar', zone),
  }),
  SMART_SCHEDULED: (status, zone) => ({
    info1: text('readyBy'),
    info2: describeNextCharge(status, 'nextScheduledCharging', zone),
  }),
  COMPLETE: () => ({ info1: text('chargingComplete') }),
  UNMANAGED_HOME: (status) => ({
    info1: text(status.is_charging ? 'carIsCharging' : 'connectedNotCharging'),
  }),
  BOOST_PREPARE: () => ({ info1: text('preparingBoost'), info2: text('preparingBoostTip') }),
  UNPLUGGED: () => ({ info1: text('disconnectedNotSmart') }),
  BOOST_NOW: ({ charge_level_percentage: level, minutes_until_full: minutes }) =>
    isKnown(level)
      ? { info1: describeRemainingTime(minutes), info2: text('carIsChargingBoost') }
      : { info1: text('carIsCharging') },
};
INFOS.UNMANAGED_OTG = INFOS.UNMANAGED_HOME;

/** States whose first line ends in the time at which the car will be ready. */
const WITH_READY_BY = [
  'SMART_SCHEDULED',
  'SMART_PREPARE',
  'SMART_NOW',
  'SMART_SOLAR_NOW',
  'SMART_SOLAR_SCHEDULED',
];

/** The lines below the roundel. One that names a time is left out while there is none. */
export function getChargingStatusInfo(
  status?: Partial<CarStatus> | null,
  readyByTime?: string,
  zone?: string | null,
): Info {
  const state = status?.vehicle_state ?? '';
  const info = safeObjectValue(INFOS, state)?.(status ?? {}, zone) ?? {};
  if (!WITH_READY_BY.includes(state)) return info;
  // From the sun alone a car is ready when it is.
  if (status?.charging_state?.startsWith('SOLAR_ONLY')) return { info2: info.info2 };
  return { ...info, info1: readyByTime ? `${info.info1} ${readyByTime}` : undefined };
}
