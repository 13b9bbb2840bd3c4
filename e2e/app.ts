import { test as base, expect, type Page } from '@playwright/test';
import { startBackend } from '../backend/server.ts';

/** Where the browser build looks for its backend. */
const BUILT_IN = 'http://localhost:8090';

type Backend = {
  /** Uses one of the backend's controls, such as control('next', { path: '/solar', status: 500 }). */
  control: (name: string, body?: object) => Promise<unknown>;
  /** Every call that the app made, such as "PATCH /devices/1/". */
  calls: string[];
};

/** Each test gets a backend of its own, with its accounts as seeded. */
export const test = base.extend<{ backend: Backend }>({
  backend: [
    async ({ context }, use) => {
      const server = await startBackend({ port: 0, quiet: true });
      const calls: string[] = [];
      await context.route(`${BUILT_IN}/**`, (route, request) => {
        const url = request.url().replace(BUILT_IN, server.url);
        calls.push(`${request.method()} ${new URL(url).pathname}`);
        return route.continue({ url });
      });
      const control = async (name: string, body: object = {}) => {
        const answer = await fetch(`${server.url}/_control/${name}`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify(body),
        });
        return answer.json();
      };
      await use({ control, calls });
      server.close();
    },
    { auto: true },
  ],
});

/** Fills in the sign-in form, which is open, for a seeded account. */
export async function login(page: Page, name: string, password = 'Charge-me-8') {
  await page.getByTestId('input-login-email-input').fill(`${name}@example.test`);
  const passwordField = page.getByTestId('input-login-password-input');
  await passwordField.fill(password);
  await passwordField.press('Enter');
}

/** Opens the app as a seeded account and waits for its dashboard. */
export async function openAs(page: Page, name: string) {
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, name);
  await expect(page.getByTestId('tab-Dashboard')).toBeVisible();
}

export { expect };
