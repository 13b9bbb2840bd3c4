export type BillCreditsMonth = {
  /** The first moment of the month. */
  date: string;
  /** In major units. */
  credit: number;
  currency: string;
  visible: boolean;
};

export type BillCreditsSummary = {
  bill_credits_total: number;
  bill_credits_currency: string;
  /** The newest month first. */
  history?: BillCreditsMonth[];
};
