/*
 * Serves the user's notifications and the groups for which they want push messages.
 */
import { type App, bodyOf, notFound, paged } from '../http.ts';

export function notificationsArea(app: App) {
  app.get('/v2/notifications', (c) => paged(c, c.get('user').notifications));

  app.get('/v2/notifications/:id', (c) => {
    const record = c.get('user').notifications.find(({ id }) => id === c.req.param('id'));
    return record ? c.json(record) : notFound(c);
  });

  app.get('/users/notification-prefs', (c) => c.json({ groups: c.get('user').pushGroups }));

  app.put('/users/notification-prefs', async (c) => {
    const user = c.get('user');
    // Replaces the whole list: a group that isn't sent is switched off, and an empty list switches
    // off all of them.
    user.pushGroups = (await bodyOf<{ groups: string[] }>(c)).groups;
    return c.json({ groups: user.pushGroups });
  });
}
