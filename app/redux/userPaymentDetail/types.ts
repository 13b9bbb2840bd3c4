export type PreferredPaymentMethod = 'PAYPAL' | 'VENMO' | 'BILL_CREDITS';

/** How the user is paid. */
export type PaymentDetail = {
  preferred_payment_method?: PreferredPaymentMethod | null;
  paypal_email_address?: string | null;
  /** In the international form, "+12025550123". */
  venmo_phone_number?: string | null;
};
