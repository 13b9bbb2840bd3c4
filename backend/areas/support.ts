/*
 * These routes serve a support chat page and take in tickets. A ticket is stored on the signed-in
 * user, and the page shows the tickets of the user whose e-mail stands in its query. What is typed
 * into the page stays there: its script adds the line and a fixed reply without sending either.
 * Shortly after loading, the script also posts 'widget-opened' to the app around it.
 */
import { html } from 'hono/html';
import type { App } from '../http.ts';

type Ticket = Record<string, string>;

/**
 * The html tag escapes the values put in, so text from a ticket shows as text and not as markup. A
 * ticket without a transaction id shows 'None'.
 */
const describe = ({ description, error_transaction_id: id = 'None' }: Ticket) =>
  html`<p class="own">${description}</p><p>We look into your report. Error ID: ${id}</p>`;

/** The chat of the support team. It says when it is open, as the real one does. */
const chat = (email: string, tickets: Ticket[]) => html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Support chat</title>
<style>
  body { font: 16px/1.5 sans-serif; margin: 0; color: #19332e; height: 100vh; display: flex; flex-direction: column }
  main { flex: 1; overflow: auto; padding: 16px }
  p { width: fit-content; max-width: 80%; margin: 0 0 8px; padding: 8px 12px; border-radius: 16px; background: #e4f6f1 }
  p.own { margin-left: auto; background: #19332e; color: #fff }
  form { display: flex; gap: 8px; padding: 16px }
  input { flex: 1; min-width: 0; font: inherit; padding: 8px 12px; border: 1px solid #19332e; border-radius: 8px }
  button { font: inherit; padding: 8px 16px; border: 0; border-radius: 8px; background: #19332e; color: #fff }
</style>
<main><p>Hello ${email}, how can we help?</p>${tickets.map(describe)}</main>
<form><input aria-label="Message" placeholder="Message"><button>Send</button></form>
<script>
  const say = (text, name) => {
    const line = document.createElement('p');
    line.textContent = text;
    line.className = name;
    document.querySelector('main').append(line);
  };
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    const field = document.querySelector('input');
    if (!field.value.trim()) return;
    say(field.value, 'own');
    field.value = '';
    setTimeout(() => say('Thank you. This page stands in for the real chat, so nobody reads it.', ''), 600);
  };
  const app = window.ReactNativeWebView ?? window.parent;
  setTimeout(() => app.postMessage('widget-opened', '*'), 300);
</script>
</html>`;

export function supportArea(app: App) {
  app.get('/static/chatbot/chatbot.html', (c) => {
    const email = c.req.query('email') ?? '';
    // The user is looked up by e-mail in the query, not taken from the session. An unknown e-mail
    // still gets the page, only without tickets.
    const user = c.get('world').users.find(({ account }) => account.email === email);
    return c.html(chat(email, user?.tickets ?? []));
  });

  app.post('/freshdesk/tickets', async (c) => {
    const { tickets } = c.get('user');
    // The body is form-encoded text. If a field is sent twice, the later value stays.
    tickets.push(Object.fromEntries(new URLSearchParams(await c.req.text())));
    // The count is taken after adding, so a user's first ticket is 'ticket-1'.
    return c.json({ ticket_id: `ticket-${tickets.length}` });
  });
}
