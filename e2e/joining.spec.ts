import { expect, login, test } from './app.ts';

test('a newcomer makes an account, and is there again after a restart', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('button-landing-createAccountInfo').click();
  await page.getByTestId('input-register-username-input').fill('Ivy Grant');
  await page.getByTestId('input-register-email-input').fill('anna@example.test');
  await page.getByTestId('input-register-password-input').fill('Plug-me-in-1');
  await page.getByTestId('switch-register-privacy').click({ position: { x: 10, y: 10 } });
  const create = page.getByTestId('button-register-continue');
  await create.click();
  await expect(page.getByText('An account already exists')).toBeVisible();

  await page.getByTestId('input-register-email-input').fill('ivy@example.test');
  const code = page.getByTestId('register-invite-code-input');
  await code.fill('USED');
  // The button drops a press that follows the last one too quickly.
  await expect(async () => {
    await create.click();
    await expect(page.getByText('This code has already been used')).toBeVisible({ timeout: 1000 });
  }).toPass();

  await code.fill('');
  const greeting = page.getByText('Hello Ivy Grant');
  await expect(async () => {
    await create.click({ timeout: 500 });
    await expect(greeting).toBeVisible({ timeout: 5000 });
  }).toPass();
  await page.reload();
  await expect(greeting).toBeVisible();
});

test('who comes from a partner completes the account', async ({ page, backend }) => {
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'dara');
  await page.getByTestId('switch-register-privacy').click({ position: { x: 10, y: 10 } });
  await page.getByTestId('button-register-continue').click();
  await expect(page.getByText('Hello Dara Finch')).toBeVisible();
  expect(await backend.control('user/dara')).toMatchObject({
    legal_country: 'US',
    terms_consent: true,
  });
});

test('on a small phone, the news of a wrong password leaves the way to a new one free', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'anna', 'Charge-me-9');
  // A trial waits until the message lies still.
  await page.getByTestId('snackbar-pressable').click({ trial: true });
  await page.getByTestId('button-forgotten-password').click();
  await expect(page.getByTestId('button-forgotten-password')).toBeHidden();
});
