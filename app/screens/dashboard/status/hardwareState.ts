import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { translate } from '#/i18n/translator';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import type { CarHardwareState } from '#/redux/statusByCarId/types';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToday } from '#/utils/hooks/useToday';
import { isKeyOf } from '#/utils/safeObjectValue';
import { formatLastUpdated } from '../../energy/formatLastUpdated';

const OFFLINE_ICON_CONFIG: IconDescriptor = {
  fill: 'icon.list.status.negative.fill',
  name: 'CircleExclamation',
  set: 'solid',
};
const CHARGING_ICON_CONFIG: IconDescriptor = {
  fill: 'icon.list.status.positive.fill',
  name: 'Bolt',
  set: 'solid',
};

/** The states that have a text, with the icon that some have. */
const STATES = {
  'vehicle.states.ONLINE_UNPLUGGED': undefined,
  'vehicle.states.ONLINE_PLUGGED_IN': undefined,
  'vehicle.states.WAITING': undefined,
  'vehicle.states.OFFLINE': OFFLINE_ICON_CONFIG,
  'charger.states.ONLINE': undefined,
  'charger.states.ONLINE_CHARGING': CHARGING_ICON_CONFIG,
  'charger.states.WAITING': undefined,
  'charger.states.OFFLINE': OFFLINE_ICON_CONFIG,
};

export type HardwareRow = {
  formattedState?: string;
  formattedLastUpdated?: string;
  additionalIcon?: IconDescriptor;
};

function describe(
  part: 'vehicle' | 'charger',
  report?: { state: string; last_updated: string | null },
  zone?: string | null,
): HardwareRow | undefined {
  if (!report) return undefined;
  const formattedLastUpdated = formatLastUpdated(report.last_updated, zone);
  const state = `${part}.states.${report.state}`;
  if (!isKeyOf(STATES, state)) return { formattedLastUpdated };
  return {
    formattedState: translate(`dashboardScreen.chargingStatusCard.hardwareStateCard.${state}`),
    formattedLastUpdated,
    additionalIcon: STATES[state],
  };
}

/** The last reports of the car and the charger in words. */
export function transformHardwareState(
  hardware?: Partial<CarHardwareState> | null,
  zone?: string | null,
) {
  if (!hardware?.vehicle && !hardware?.charger) return null;
  return {
    vehicle: describe('vehicle', hardware.vehicle, zone),
    charger: describe('charger', hardware.charger, zone),
  };
}

/** The last reports of the current car and its charger. */
export function useTransformHardwareState() {
  const hardware = useSelector(carStatusByIdSelector)?.hardware_state;
  const zone = useSelector(getUserTimezoneName);
  const today = useToday();
  // biome-ignore lint/correctness/useExhaustiveDependencies: "Yesterday" is so for one day
  return useMemo(() => transformHardwareState(hardware, zone), [hardware, today, zone]);
}
