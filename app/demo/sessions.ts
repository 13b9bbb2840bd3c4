import { moment } from '#/i18n/dates';
import type { ChargingSubSession } from '#/screens/sessions/types';

const common = { id: 'csub01HSX81AJCX2KNRKBY', percentage_added: 30, currency: 'GBP' };

const daysAgo = (days: number, hour: number) =>
  moment().subtract(days, 'days').startOf('day').set({ hour }).format();

/** The demo car's last sessions. */
export const getDemoSessions = (): ChargingSubSession[] => [
  {
    ...common,
    mode: 'SMART',
    energy_delivered_watt_hours: 18120,
    cost: 91,
    end: daysAgo(1, 7),
  },
  {
    ...common,
    mode: 'BOOST',
    energy_delivered_watt_hours: 10000,
    cost: 138,
    end: daysAgo(3, 14),
  },
  {
    ...common,
    mode: 'UNMANAGED_HOME',
    energy_delivered_watt_hours: 6360,
    cost: 178,
    end: daysAgo(6, 18),
  },
];
