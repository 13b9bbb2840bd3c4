import type { Page } from '@playwright/test';

/** Signs in from the landing screen. */
export async function signIn(page: Page, { email, password }: { email: string; password: string }) {
  await page.getByTestId('button-landing-login').click();
  await page.getByTestId('input-login-email-input').fill(email);
  await page.getByTestId('input-login-password-input').fill(password);
  await page.getByTestId('button-login-submit').click();
}
