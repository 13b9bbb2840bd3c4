import { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { moment } from '#/i18n/dates';
import type { ChargingSubSession } from '../../sessions/types';

const MONTH = 30;
const MIN_ENERGY = 1000;

const getStart = () => moment().subtract(MONTH, 'days');

/** Whether the sessions, newest first, reach back over the whole month. */
export const coversLastMonth = (sessions: ChargingSubSession[]) =>
  getStart().isSameOrAfter(sessions.at(-1)?.end ?? moment());

/** The smart charges of the last 30 days that were worth it: of more than one kilowatt-hour. */
export function countSmartCharges(sessions: ChargingSubSession[]) {
  const start = getStart();
  return sessions.filter(
    ({ mode, energy_delivered_watt_hours: energy, end }) =>
      mode === CHARGING_SESSION_TYPE.SMART && energy > MIN_ENERGY && start.isBefore(end),
  ).length;
}
