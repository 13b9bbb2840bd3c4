/*
 * These routes sign users in, renew their tokens and change their passwords. The token route reads
 * a form and branches on grant_type: a refresh token is exchanged for a new pair, and whatever
 * else is sent is treated as a sign-in by username and password.
 */
import { type App, bodyOf, notFound, refusal } from '../http.ts';

export function sessionArea(app: App) {
  app.post('/o/token', async (c) => {
    const { tokens, users } = c.get('world');
    const form = await c.req.parseBody();
    if (form.grant_type === 'refresh_token') {
      const pair = tokens.refresh(String(form.refresh_token));
      return pair ? c.json(pair) : c.json({ error: 'invalid_grant' }, 400);
    }
    const user = users.find(({ account }) => account.email === form.username);
    // An unknown username and a wrong password get the same answer, so the reply doesn't tell
    // which it was.
    if (!user || user.password !== form.password) return c.json({ error: 'invalid_grant' }, 400);
    return c.json(tokens.signIn(user.account.email));
  });

  app.post('/rest-auth/password/change', async (c) => {
    const user = c.get('user');
    const { new_password1, new_password2, old_password } = await c.req.parseBody();
    // The new password must not be empty and must be sent twice alike, and the old one must match
    // what is stored.
    if (!new_password1 || new_password1 !== new_password2 || old_password !== user.password) {
      return c.json(refusal('INVALID_PASSWORD', 'The password was not accepted.'), 400);
    }
    user.password = String(new_password1);
    return c.json({ detail: 'New password has been saved.' });
  });

  app.post('/rest-auth/password/reset', async (c) => {
    const { email } = await bodyOf(c);
    const isKnown = c.get('world').users.some(({ account }) => account.email === email);
    return isKnown ? c.json({ detail: 'Password reset e-mail has been sent.' }) : notFound(c);
  });
}
