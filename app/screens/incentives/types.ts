export type PayoutStatus =
  'FAILED' | 'NEW' | 'ONHOLD' | 'RETURNED' | 'SUCCESS' | 'UNCLAIMED' | 'UNKNOWN';

export type IncentivePayout = { status: PayoutStatus; date?: string | null };

/** What a month earned under one scheme, in major units. */
export type IncentiveSchemeAmount = {
  scheme_display_name: string;
  total_value: string | number;
  value_currency: string;
  payout: IncentivePayout;
};

export type MonthlyIncentive = {
  year: number;
  /** 1 is January. */
  month: number;
  total_value: string | number;
  value_currency: string;
  scheme_display_names?: IncentiveSchemeAmount[];
};

export type IncentiveTotal = { total_value?: string | number | null; value_currency: string };

/** What a session earned, as the server sends it. */
export type SentIncentives = {
  chargingSessionId: string;
  interval: number;
  energyUsage: {
    datetime: string;
    energyDelivered: string | number;
    incentive_currency: string;
    incentive_earned: number;
    incentive_price: number;
  }[];
};

export type IncentiveInterval = {
  datetime: string;
  /** In kWh. */
  energyDelivered: string | number;
  incentiveCurrency: string;
  incentiveEarned: number;
  /** Per kWh. */
  incentivePrice: number;
};

export type IncentivesEarnedDetails = {
  chargingSessionId: string;
  /** The length of each interval in seconds. */
  interval: number;
  energyUsage: IncentiveInterval[];
};
