/*
 * These routes answer for the reward balance, the offers, their pictures and the privacy consents.
 * The rules lie in the world's rewards functions; the handlers pass on the world and the user and
 * turn a returned reason or code into a 400.
 */
import { readFile } from 'node:fs/promises';
import type { PrivacyConsentRequest } from '#/redux/privacyConsent/types';
import { type App, addressOf, bodyOf, notFound, refusal } from '../http.ts';
import { addConsent, balanceOf, claim, meterOf, sendOffers } from '../world/rewards.ts';

export function rewardsArea(app: App) {
  app.get('/rewards/account', (c) => c.json({ balance: balanceOf(c.var.world, c.var.user) }));

  app.get('/rewards/offers', (c) => c.json(sendOffers(c.var.world, c.var.user, addressOf(c))));

  app.post('/rewards/account/redeem', async (c) => {
    const { offer_id, paypal_email_address } = await bodyOf(c);
    // A reason comes back only when the claim is refused; nothing returned means success.
    const reason = claim(c.var.world, c.var.user, offer_id, paypal_email_address);
    return reason ? c.json(refusal(reason, 'This offer can’t be claimed.'), 400) : c.json({});
  });

  // The pattern admits only lower-case letters and hyphens before .png, so the name holds no slash
  // that could lead to another folder.
  app.get('/static/offers/:file{[a-z-]+\\.png}', async (c) => {
    // A failed read becomes null and so a notFound, not a server error.
    const picture = await readFile(`backend/pictures/${c.req.param('file')}`).catch(() => null);
    if (!picture) return notFound(c);
    c.header('Content-Type', 'image/png');
    return c.body(new Uint8Array(picture));
  });

  app.get('/consents/known-data', (c) => {
    const user = c.get('user');
    // The name of the latest consent goes before the one in the profile.
    const name = user.rewards.consents.at(-1)?.name ?? user.profile.name;
    return c.json({ name: { name }, meter: meterOf(user) });
  });

  app.post('/consents', async (c) => {
    const consent = await bodyOf<PrivacyConsentRequest>(c);
    const code = addConsent(c.var.world, c.var.user, consent);
    return code ? c.json({ code }, 400) : c.json({}, 201);
  });
}
