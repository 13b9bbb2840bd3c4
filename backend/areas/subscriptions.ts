/*
 * These routes show the energy plans, take the user's choice of one and report usage and history.
 * Choices are kept as a list on the user, whose last entry is the selected plan; before a first
 * choice the id is null.
 */
import { type App, bodyOf, notFound } from '../http.ts';
import { choosePlan, historyOf, TIERS, usageOf } from '../world/subscriptions.ts';

/** The energy plans of the American utility that has editions of its own. */
export function subscriptionsArea(app: App) {
  app.get('/hallix/subscription/tiers', (c) =>
    c.json({ selected_tier_id: c.var.user.planChoices.at(-1)?.tierId ?? null, tiers: TIERS }),
  );

  app.post('/hallix/subscription/tiers', async (c) => {
    const { selected_tier_id: wanted } = await bodyOf(c);
    // Only an id from the list gets through to choosePlan, which returns the start date that is
    // sent.
    if (!TIERS.some(({ id }) => id === wanted)) return notFound(c);
    return c.json({ subscription_start_date: choosePlan(c.var.world, c.var.user, wanted) });
  });

  app.get('/hallix/subscription/usage', (c) =>
    c.json({ current_subscription: usageOf(c.var.world, c.var.user) }),
  );

  app.get('/hallix/subscription/history', (c) => c.json(historyOf(c.var.world, c.var.user)));
}
