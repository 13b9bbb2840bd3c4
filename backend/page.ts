import { html } from 'hono/html';

type Page = {
  title: string;
  text: string;
  /** What each button says, and the address that it leads to. */
  buttons?: Record<string, string>;
};

/**
 * A page for the app's web view, with a button for each way on. It tells the app where it is, which
 * a browser build can't see by itself.
 */
export const page = ({ title, text, buttons = {} }: Page) => html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { font: 16px/1.5 sans-serif; margin: 24px; color: #19332e }
  a { display: block; margin: 12px 0; padding: 12px 16px; border: 1px solid #19332e; border-radius: 8px; color: inherit; text-align: center; text-decoration: none }
  a:first-of-type { background: #19332e; color: #fff }
</style>
<h1>${title}</h1>
<p>${text}</p>
${Object.entries(buttons).map(([label, address]) => html`<a href="${address}">${label}</a>\n`)}
<script>window.parent.postMessage({ url: location.href, title: document.title }, '*')</script>
</html>`;
