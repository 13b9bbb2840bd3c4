export const DashboardModalKeys = {
  CHARGER_OFFLINE: 'CHARGER_OFFLINE',
  NEW_FEATURES: 'NEW_FEATURES',
  OFF_PEAK_LIMIT: 'OFF_PEAK_LIMIT',
  PUSH_NOTIFICATION_REQUEST: 'PUSH_NOTIFICATION_REQUEST',
  SMART_CHARGE_ON_BY_DEFAULT: 'SMART_CHARGE_ON_BY_DEFAULT',
  SMART_CHARGE_SUMMARY: 'SMART_CHARGE_SUMMARY',
  TESLA_KEY_PAIR: 'TESLA_KEY_PAIR',
  TESLA_KEY_PAIR_SC_OFF: 'TESLA_KEY_PAIR_SC_OFF',
  TESLA_KEY_PAIR_SC_ON: 'TESLA_KEY_PAIR_SC_ON',
  TESLA_REAUTH: 'TESLA_REAUTH',
  TURN_ON_SMART_CHARGE: 'TURN_ON_SMART_CHARGE',
  VEHICLE_OFFLINE: 'VEHICLE_OFFLINE',
} as const;
export type DashboardModalKey = (typeof DashboardModalKeys)[keyof typeof DashboardModalKeys];

/** What has been loaded by now; between two checks it tells what has come since. */
export type Loaded = { status: boolean; history: boolean };

export type Situation = {
  platform: string;
  /** Whether the user was asked for push notifications on this device. */
  wasPushRequested: boolean;
  /** Whether the phone would still ask. */
  canAskForPush: boolean;
  loaded: Loaded;
  /** Nothing loads, and nothing else asks for attention. */
  isCalm: boolean;
  mustReconnectTesla: boolean;
  wasSmartChargingTurnedOff: boolean;
  isKeyMissing: boolean;
  wasSmartChargingTurnedOn: boolean;
  modalsSeenOnce: string[];
  isCoreApp: boolean;
  smartChargesLastMonth: number;
  /** Before this time the summary doesn't come again. */
  summaryNextVisible?: string;
};

type Choice = {
  modal?: DashboardModalKey;
  /** The car's messages are due as well. */
  loadsMessages?: boolean;
  /** From now on the device counts as asked. */
  settlesPush?: boolean;
};

const SUMMARY_MIN_CHARGES = 3;

function chooseTeslaModal(now: Situation): DashboardModalKey | undefined {
  const rules: [DashboardModalKey, boolean][] = [
    ['TESLA_REAUTH', now.mustReconnectTesla],
    ['TESLA_KEY_PAIR_SC_OFF', now.wasSmartChargingTurnedOff],
    ['TESLA_KEY_PAIR', now.isKeyMissing],
    [
      'TESLA_KEY_PAIR_SC_ON',
      now.wasSmartChargingTurnedOn && !now.modalsSeenOnce.includes('TESLA_KEY_PAIR_SC_ON'),
    ],
  ];
  return rules.find(([, applies]) => applies)?.[0];
}

/** Whether the summary may come today: only then are the month's charges counted. */
export const isSummaryDay = ({
  isCoreApp,
  summaryNextVisible: from,
}: Pick<Situation, 'isCoreApp' | 'summaryNextVisible'>) =>
  isCoreApp && (!from || Date.now() >= Date.parse(from));

const isSummaryDue = (now: Situation) =>
  isSummaryDay(now) && now.smartChargesLastMonth >= SUMMARY_MIN_CHARGES;

/** What the dashboard shows now, one thing at a time: each load is worth one look. */
export function chooseModal(now: Situation, before: Loaded): Choice {
  if (!now.isCalm) return {};
  const settlesPush = now.platform === 'ios' && !now.wasPushRequested;
  if (settlesPush && now.canAskForPush) return { modal: 'PUSH_NOTIFICATION_REQUEST', settlesPush };
  if (now.loaded.status && !before.status) {
    return { modal: chooseTeslaModal(now), loadsMessages: true, settlesPush };
  }
  const hasNewHistory = now.loaded.history && !before.history;
  const modal = hasNewHistory && isSummaryDue(now) ? 'SMART_CHARGE_SUMMARY' : undefined;
  return { modal, settlesPush };
}
