export const IncentiveDetailFilters = {
  MonthlyIncentives: 'monthly_incentives',
  PaymentDetails: 'payment_details',
  Total: 'total',
} as const;

type Filter = (typeof IncentiveDetailFilters)[keyof typeof IncentiveDetailFilters];

/** Of the queries for what utilities pay; one of them keeps the payment detail, as the store does. */
export const incentiveKeys = {
  all: ['incentives'] as const,
  details: () => ['incentives', 'detail'] as const,
  detail: (filter: Filter) => ['incentives', 'detail', filter] as const,
  perChargingSession: (chargingSessionId: string) =>
    ['incentives', 'perChargingSession', chargingSessionId] as const,
};
