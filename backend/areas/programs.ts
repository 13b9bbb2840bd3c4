/*
 * These routes read and change the program state held on the current user: verification, tier, app
 * config and participation agreement. A verification request only stores an outcome with a due
 * time. That outcome is settled when the program details are next read, so reading them is also
 * what moves the status on. Where the state asked for is absent, the answer is notFound.
 */
import { DAY } from '../clock.ts';
import { type App, addressOf, bodyOf, notFound } from '../http.ts';
import {
  joinTier,
  leaveProgram,
  sendProgram,
  sendTier,
  settleVerification,
} from '../world/program.ts';

/** How long the utility needs to look a customer up. */
const VERIFICATION_TIME = DAY;

/** A utility's program, in which the user has chosen a tier and signed an agreement. */
export function programsArea(app: App) {
  app.get('/user-program-details/user', (c) => {
    const { world, user } = c.var;
    // Settling has to come before sending, or a verification that has fallen due would still be
    // sent with its old status.
    settleVerification(user, world.clock.now());
    return user.program ? c.json(sendProgram(user.program, addressOf(c))) : notFound(c);
  });

  app.patch('/user-program-details/user', async (c) => {
    const { world, user } = c.var;
    // A body without verification_request_data counts as an empty one, so it ends in notFound
    // below instead of throwing.
    const { email, account_number } = (await bodyOf(c)).verification_request_data ?? {};
    if (!user.program || !(email || account_number)) return notFound(c);
    // One match is enough, by e-mail or by account number. A user without billing accounts can
    // match by e-mail only.
    const isCustomer =
      email === user.account.email ||
      Boolean(user.billingAccounts?.accounts.some((one) => one.account_number === account_number));
    // The outcome is decided now but kept aside until a day has passed; meanwhile the status reads
    // PENDING.
    user.verification = { due: world.clock.now() + VERIFICATION_TIME, isCustomer };
    user.program.verification_status = 'PENDING';
    return c.json(sendProgram(user.program, addressOf(c)));
  });

  app.get('/user-program-verification-data', (c) => {
    const { email, account_number: number } = c.req.query();
    // The search goes through the users of the whole world, not just the one asking, and gives an
    // empty list when nobody matches.
    const found = c.var.world.users.filter(
      ({ account, billingAccounts, program }) =>
        program?.verification_status === 'VERIFIED' &&
        (account.email === email ||
          billingAccounts?.accounts.some((one) => one.account_number === number)),
    );
    return c.json(found.map(({ profile }) => ({ id: profile.id })));
  });

  app.put('/program-tiers/:id/join', (c) => {
    const tier = joinTier(c.var.user, Number(c.req.param('id')));
    return tier ? c.json(sendTier(tier, addressOf(c))) : notFound(c);
  });

  app.put('/user-program-details/user/leave', (c) => {
    const { user } = c.var;
    if (!user.program) return notFound(c);
    leaveProgram(user);
    return c.json({ left: true });
  });

  app.get('/app-config/user', (c) => {
    const { appConfig } = c.var.user;
    return appConfig ? c.json(appConfig) : notFound(c);
  });

  app.get('/participation-agreements/latest', (c) => {
    const { agreement } = c.var.user;
    return agreement ? c.json(agreement) : notFound(c);
  });

  app.put('/participation-agreements/:id/agree', (c) => {
    const { agreement } = c.var.user;
    // What has been replaced meanwhile can't be agreed to any more.
    if (agreement?.id !== Number(c.req.param('id'))) return notFound(c);
    agreement.user_has_agreed = true;
    return c.json(agreement);
  });
}
