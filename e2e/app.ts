import { test as base, expect, type Page, type Request } from '@playwright/test';
import { ACCOUNTS, ANSWERED } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { serveBuild } from '../scripts/serveBuild.ts';
import { FIRST_EDITION, getTestBuild, refreshTestBuild, useBackend } from '../scripts/testBuild.ts';

const PASSWORD = 'Charge-me-8';
/** What a busy machine may need to build an edition. */
export const BUILD_TIME = 300_000;

type Backend = {
  /** Uses one of the backend's controls, such as control('next', { path: '/solar', status: 500 }). */
  control: (name: string, body?: object) => Promise<unknown>;
  /** What the backend holds of a seeded account, such as read('anna', '/users/address/'). */
  read: (name: string, path: string) => Promise<unknown>;
  /** Every call that the app made, such as "PATCH /devices/1/". */
  calls: string[];
  /** Where another phone finds it. */
  url: string;
};

/** Each test gets a backend of its own, with its accounts as seeded but for the dashboard's news. */
export const test = base.extend<
  { backend: Backend; delay: number; secondPhone: Page },
  { appAddress: string; edition: string }
>({
  /** Another edition is built when the first of its tests needs it; its tests share one file. */
  edition: [FIRST_EDITION, { scope: 'worker', option: true }],
  appAddress: [
    async ({ edition }, use) => {
      await refreshTestBuild(edition);
      const server = await serveBuild(getTestBuild(edition));
      await use(server.url);
      server.close();
    },
    { scope: 'worker', timeout: BUILD_TIME },
  ],
  baseURL: ({ appAddress }, use) => use(appAddress),
  /** How long an answer takes, in milliseconds and give or take a half. */
  delay: [0, { option: true }],
  backend: [
    async ({ context, delay }, use) => {
      const server = await startBackend({ port: 0, quiet: true, delay });
      const calls: string[] = [];
      await useBackend(context, server.url, (method, path) => calls.push(`${method} ${path}`));
      const control = async (name: string, body: object = {}) => {
        const answer = await fetch(`${server.url}/_control/${name}`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify(body),
        });
        return answer.json();
      };
      const read = async (name: string, path: string) => {
        const grant = {
          grant_type: 'password',
          username: `${name}@example.test`,
          password: PASSWORD,
        };
        const body = new URLSearchParams(grant);
        const pair = await (await fetch(`${server.url}/o/token/`, { method: 'POST', body })).json();
        const headers = { Authorization: `Bearer ${pair.access_token}` };
        return (await fetch(`${server.url}${path}`, { headers })).json();
      };
      const names = ACCOUNTS.map(({ email }) => email.split('@')[0]);
      await Promise.all(names.map((name) => control(`user/${name}`, ANSWERED)));
      await use({ control, read, calls, url: server.url });
      server.close();
    },
    { auto: true },
  ],
  /** It is at home, wherever the first one is. */
  secondPhone: async ({ browser, backend }, use) => {
    const context = await browser.newContext({ timezoneId: 'Europe/London' });
    await useBackend(context, backend.url);
    await use(await context.newPage());
    await context.close();
  },
});

/** Fills in the sign-in form, which is open, for a seeded account. */
export async function login(page: Page, name: string, password = PASSWORD) {
  await page.getByTestId('input-login-email-input').fill(`${name}@example.test`);
  const passwordField = page.getByTestId('input-login-password-input');
  await passwordField.fill(password);
  await passwordField.press('Enter');
}

/** Opens the app as a seeded account, on its dashboard or on the screen that an address names. */
export async function openAs(page: Page, name: string, address = '/') {
  await page.goto(address);
  await page.getByTestId('button-landing-login').click();
  await login(page, name);
  if (address === '/') await expect(page.getByTestId('tab-Dashboard')).toBeVisible();
}

/** Leaves the app for another, and comes back after a time such as '05:00'. `page.clock` is installed. */
export async function leaveFor(page: Page, time: string) {
  const show = (visibility: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  await show('hidden');
  await page.clock.fastForward(time);
  await show('visible');
}

/**
 * Tells what the app has asked of the backend since the last time, once it asks for nothing more and,
 * at the earliest, after what begins with `last`. `page.clock` is installed.
 */
export function watchRequests(page: Page) {
  const asked: string[] = [];
  const open = new Set<Request>();
  page.on('request', (request) => {
    open.add(request);
    const { host, pathname, search } = new URL(request.url());
    if (host !== 'backend.test') return;
    // Pictures are kept by the phone.
    if (!pathname.startsWith('/static/')) asked.push(`${request.method()} ${pathname}${search}`);
  });
  for (const end of ['requestfinished', 'requestfailed'] as const) {
    page.on(end as 'requestfinished', (request) => open.delete(request));
  }
  return async (last?: string) => {
    if (last) await expect.poll(() => asked.some((one) => one.startsWith(last))).toBe(true);
    for (let known = -1; known < asked.length; ) {
      known = asked.length;
      // An answer may lead to another question, at once or after a timer.
      for (let round = 0; round < 3; round += 1) {
        await expect.poll(() => open.size).toBe(0);
        await page.clock.runFor(1000);
      }
    }
    return asked.splice(0);
  };
}

export { expect };
