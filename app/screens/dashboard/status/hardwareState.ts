import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { translate } from '#/i18n/translator';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import type { CarHardwareState } from '#/redux/statusByCarId/types';
import { safeObjectValue } from '#/utils/safeObjectValue';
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
const STATES: Record<'vehicle' | 'charger', Record<string, IconDescriptor | undefined>> = {
  vehicle: {
    ONLINE_UNPLUGGED: undefined,
    ONLINE_PLUGGED_IN: undefined,
    WAITING: undefined,
    OFFLINE: OFFLINE_ICON_CONFIG,
  },
  charger: {
    ONLINE: undefined,
    ONLINE_CHARGING: CHARGING_ICON_CONFIG,
    WAITING: undefined,
    OFFLINE: OFFLINE_ICON_CONFIG,
  },
};

export type HardwareRow = {
  formattedState?: string;
  formattedLastUpdated?: string;
  additionalIcon?: IconDescriptor;
};

function describe(
  part: 'vehicle' | 'charger',
  report?: { state: string; last_updated: string | null },
): HardwareRow | undefined {
  if (!report) return undefined;
  const isKnown = Object.hasOwn(STATES[part], report.state);
  const key = `dashboardScreen.chargingStatusCard.hardwareStateCard.${part}.states.${report.state}`;
  return {
    formattedState: isKnown ? translate(key) : undefined,
    formattedLastUpdated: formatLastUpdated(report.last_updated),
    additionalIcon: safeObjectValue(STATES[part], report.state),
  };
}

/** The last reports of the car and the charger in words. */
export function transformHardwareState(hardware?: Partial<CarHardwareState> | null) {
  if (!hardware?.vehicle && !hardware?.charger) return null;
  return {
    vehicle: describe('vehicle', hardware.vehicle),
    charger: describe('charger', hardware.charger),
  };
}

/** The last reports of the current car and its charger. */
export function useTransformHardwareState() {
  const hardware = useSelector(carStatusByIdSelector)?.hardware_state;
  return useMemo(() => transformHardwareState(hardware), [hardware]);
}
