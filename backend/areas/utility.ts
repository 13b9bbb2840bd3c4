import type { UtilityBillingAccount } from '#/redux/accountLink/types';
import { type App, bodyOf, notFound } from '../http.ts';

/** The accounts at the American utility that has editions of its own. */
export function utilityArea(app: App) {
  app.post('/utility-accounts/verify', async (c) => {
    const { email_address, account_number } = await bodyOf(c);
    const isKnown = c.var.world.users.some(
      ({ account, billingAccounts }) =>
        billingAccounts &&
        (account.email === email_address ||
          billingAccounts.accounts.some((one) => one.account_number === account_number)),
    );
    return isKnown ? c.json({ verified: true }) : notFound(c);
  });

  app.get('/hallix/billing-accounts', (c) => {
    const { billingAccounts } = c.var.user;
    return billingAccounts ? c.json(billingAccounts) : notFound(c);
  });

  app.post('/hallix/billing-accounts', async (c) => {
    const { billingAccounts } = c.var.user;
    const { account_number } = await bodyOf<UtilityBillingAccount>(c);
    if (!billingAccounts) return notFound(c);
    billingAccounts.selected_account_number = account_number;
    return c.json(billingAccounts);
  });
}
