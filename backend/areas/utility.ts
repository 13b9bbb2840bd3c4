/*
 * These routes link a user to accounts at a utility: verifying, listing and choosing one, and
 * giving the service address. Verifying or choosing with success also gives the user a tariff if
 * there is none yet, and plans the cars anew.
 */
import { isDeepStrictEqual } from 'node:util';
import { type App, bodyOf, notFound, type Request, refusal } from '../http.ts';
import { UTILITY_TARIFF } from '../world/tariffs.ts';
import { replanCars } from '../world/world.ts';

/** An account that is found brings its tariff along. */
function bringTariff({ world, user }: Request['var']) {
  // A tariff that the user already has is kept. The cars are planned anew in either case.
  user.profile.tariff ??= UTILITY_TARIFF;
  replanCars(world, user);
}

/** The accounts at the American utility that has editions of its own. */
export function utilityArea(app: App) {
  app.post('/utility-accounts/verify', async (c) => {
    const { email_address, account_number } = await bodyOf(c);
    // A match with any user who has billing accounts is enough, by e-mail or by number. The tariff
    // then goes to the user who asks.
    const isKnown = c.var.world.users.some(
      ({ account, billingAccounts }) =>
        billingAccounts &&
        (account.email === email_address ||
          billingAccounts.accounts.some((one) => one.account_number === account_number)),
    );
    if (!isKnown) return notFound(c);
    bringTariff(c.var);
    return c.json({ verified: true });
  });

  app.get('/hallix/billing-accounts', (c) => {
    const { billingAccounts } = c.var.user;
    return billingAccounts ? c.json(billingAccounts) : notFound(c);
  });

  app.post('/hallix/billing-accounts', async (c) => {
    const { billingAccounts } = c.var.user;
    if (!billingAccounts) return notFound(c);
    const sent = await bodyOf(c);
    // The account sent must equal a stored one in every field, not just in its number. If none is
    // equal, the state is undefined, which leads to the same refusal as a state other than VALID.
    const account = billingAccounts.accounts.find((one) => isDeepStrictEqual(one, sent));
    if (account?.state !== 'VALID') {
      return c.json(refusal('INVALID_ACCOUNT', 'This account can’t be chosen.'), 400);
    }
    billingAccounts.selected_account_number = account.account_number;
    bringTariff(c.var);
    return c.json(billingAccounts);
  });

  app.get('/hallix/service-address', (c) => {
    const { accounts = [], selected_account_number: chosen } = c.var.user.billingAccounts ?? {};
    // Until an account is chosen, or if the chosen number isn't in the list, the first account
    // serves. An empty list ends in notFound.
    const account = accounts.find(({ account_number }) => account_number === chosen) ?? accounts[0];
    if (!account) return notFound(c);
    // The coordinates are fixed and don't follow from the address.
    return c.json({ ...account.service_address, latitude: '42.3581', longitude: '-71.0636' });
  });
}
