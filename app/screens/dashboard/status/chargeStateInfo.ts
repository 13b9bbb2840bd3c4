/*
 * Turns the car's charging state and battery level into what the status card shows: header texts,
 * bar variant and battery icon. The header looks the state up in a table of translation keys, then
 * fills the ready-by and remaining times into the description. States without an entry fall back
 * to an empty title or the default variant. Bar and icon share the limit for a low battery, so
 * both change at the same level.
 */
import { type KeyBelow, Translator, translate } from '#/i18n/translator';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { safeObjectValue } from '#/utils/safeObjectValue';

const TEXTS = 'dashboardScreen.chargingStatusCard.header';

type Words = {
  title: KeyBelow<typeof TEXTS>;
  detail?: KeyBelow<typeof TEXTS, 'readyByTime' | 'timeRemaining'>;
};

/** The texts of each charging state, by the last word of their keys. */
const STATES: Record<string, Words> = {
  UNKNOWN: { title: 'unknownStatus', detail: 'unknownStatusDetail' },
  UNPLUGGED_SMART: { title: 'unpluggedSmart', detail: 'unpluggedSmartDetail' },
  UNPLUGGED_UNMANAGED: { title: 'unpluggedUnmanaged', detail: 'unpluggedUnmanagedDetail' },
  NOT_CHARGING_SMART: { title: 'notChargingSmart', detail: 'notChargingSmartDetail' },
  NOT_CHARGING_UNMANAGED: { title: 'notChargingUnmanaged', detail: 'notChargingUnmanagedDetail' },
  SMART_NOW: { title: 'smartNow', detail: 'smartNowDetail' },
  SMART_PREPARE: { title: 'smartPrepare', detail: 'smartPrepareDetail' },
  SMART_SCHEDULED: { title: 'smartSchedule' },
  SMART_SOLAR_NOW: { title: 'solarSmart', detail: 'solarSmartDetail' },
  SMART_SOLAR_PREPARE: { title: 'solarSmartPreparing', detail: 'solarSmartPreparingDetail' },
  SMART_SOLAR_SCHEDULED: { title: 'solarSchedule' },
  BOOST_NOW: { title: 'boostNow', detail: 'boostNowDetail' },
  BOOST_PREPARE: { title: 'boostPreparing', detail: 'boostPreparingDetail' },
  COMPLETE: { title: 'chargingComplete', detail: 'chargingCompleteDetail' },
  CHARGING_OTHER: { title: 'chargingOther' },
  SOLAR_ONLY_NOW: { title: 'solarOnlyNow' },
  SOLAR_ONLY_PREPARE: { title: 'solarOnlyPrepare' },
  SOLAR_ONLY_SCHEDULED: { title: 'solarOnlySchedule' },
  SOLAR_GRID_NOW: { title: 'solarGridNow', detail: 'solarGridNowDetail' },
  SOLAR_GRID_PREPARE: { title: 'solarGridPrepare' },
  SOLAR_GRID_SCHEDULED: { title: 'solarGridSchedule' },
};

const DURATION = 'chargeSessionSummary.chargingDurationCard';

/** 144 minutes as "2h 24m". */
export function getTimeRemaining(total?: number | null) {
  // Unknown and negative times give an empty string, which the caller turns into a missing value.
  // Zero passes and reads as no hours and no minutes.
  if (total === undefined || total === null || total < 0) return '';
  const hours = translate(`${DURATION}.hours`, { hours: Math.floor(total / 60) });
  return `${hours} ${translate(`${DURATION}.minutes`, { minutes: total % 60 })}`;
}

/** What the car does now. A line that names a time is left out while the time isn't known. */
export function getChargeStateInfo(status?: Partial<CarStatus> | null, readyByTime?: string) {
  const words = status?.charging_state && safeObjectValue(STATES, status.charging_state);
  if (!words) return { title: '' };
  const title = translate(`${TEXTS}.${words.title}`);
  if (!words.detail) return { title };
  // Empty strings become undefined so that the placeholder isn't filled with nothing, which the
  // check below depends on.
  const description = Translator.translate(`${TEXTS}.${words.detail}`, {
    readyByTime: readyByTime || undefined,
    timeRemaining: getTimeRemaining(status.minutes_until_full) || undefined,
  });
  // An unfilled placeholder keeps its %{ in the text, so finding one means that a value wasn't
  // known. The title is returned either way.
  const isComplete = !description.includes('%{');
  return { title, description: isComplete ? description : undefined };
}

type BarVariant = 'low' | 'smart' | 'boost' | 'away' | 'default';

const BAR_VARIANTS: Record<string, BarVariant> = {
  SMART_NOW: 'smart',
  SMART_SOLAR_NOW: 'smart',
  BOOST_NOW: 'boost',
  CHARGING_OTHER: 'away',
};

const LOW = 20;
const FULL = 90;

export function getBarVariant(level: number, chargingState?: string): BarVariant {
  // A low level outranks the charging state: 20 with BOOST_NOW gives low, 21 gives boost.
  if (level <= LOW) return 'low';
  return (chargingState && safeObjectValue(BAR_VARIANTS, chargingState)) || 'default';
}

export function getIconName(level: number) {
  if (level <= LOW) return 'BatteryLow';
  // The limits belong to the outer icons: 20 is still low, 21 to 89 are three quarters, 90 is
  // already full.
  return level >= FULL ? 'BatteryFull' : 'BatteryThreeQuarters';
}
