/*
 * Serves how a user wants to be paid and what they have earned, as credits, by month and in total.
 * Sums are worked out from the stored earnings at each call.
 */
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import { type App, bodyOf } from '../http.ts';
import { billCreditsOf, byMonth, totalOf } from '../world/incentives.ts';

/**
 * Spread before the stored details, so that fields the user hasn't filled in reach the app as
 * null.
 */
const NOT_CHOSEN: PaymentDetail = {
  preferred_payment_method: null,
  paypal_email_address: null,
  venmo_phone_number: null,
};

export function incentivesArea(app: App) {
  app.get('/users/payment-detail', (c) =>
    c.json({ ...NOT_CHOSEN, ...c.get('user').paymentDetail }),
  );

  app.patch('/users/payment-detail', async (c) => {
    const user = c.get('user');
    // Merges, so fields that aren't sent keep their value.
    Object.assign(user.paymentDetail, await bodyOf<PaymentDetail>(c));
    return c.json({ ...NOT_CHOSEN, ...user.paymentDetail }, 201);
  });

  app.get('/rewards/bill-credits', (c) => c.json(billCreditsOf(c.get('user').billCredits)));

  app.get('/api/v1/bill-credits-transactions/monthly', (c) =>
    c.json(byMonth(c.get('user').earnings)),
  );
  app.get('/api/v1/bill-credits-transactions/total', (c) =>
    c.json([totalOf(c.get('user').earnings)]),
  );
}
