import type { ChargingSubSession } from '#/screens/sessions/types';

const common = { id: 'csub01HSX81AJCX2KNRKBY', percentage_added: 30, currency: 'GBP' };

/** The demo car's last sessions. */
export const chargeHistorySummaryDemo: ChargingSubSession[] = [
  {
    ...common,
    mode: 'SMART',
    energy_delivered_watt_hours: 18120,
    cost: 91,
    end: '2022-06-28T06:55:00Z',
  },
  {
    ...common,
    mode: 'BOOST',
    energy_delivered_watt_hours: 10000,
    cost: 138,
    end: '2022-06-02T13:54:00Z',
  },
  {
    ...common,
    mode: 'UNMANAGED_HOME',
    energy_delivered_watt_hours: 6360,
    cost: 178,
    end: '2022-05-23T17:46:00Z',
  },
];
