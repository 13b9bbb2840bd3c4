import { expect, login, openAs, test } from './app.ts';

test.use({ edition: 'staging' });

test('a developer sees the app in another brand until the next logout', async ({ page }) => {
  await openAs(page, 'anna');
  const tab = page.getByTestId('tab-Dashboard').getByText('Dashboard');
  const getColour = () => tab.evaluate((element) => getComputedStyle(element).color);
  const ours = await getColour();

  await page.getByTestId('button-settings').click();
  await page.getByTestId('dev-menu').click();
  await page.getByTestId('theme-selector').click();
  await page.getByText('HallixTheme').click();
  await expect(page.getByText('Theme: HallixTheme')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  const back = page.getByTestId('screen-settings').getByRole('button', { name: 'Back' });
  await back.click();
  await expect.poll(getColour).not.toBe(ours);

  await page.getByTestId('button-settings').click();
  await page.getByTestId('button-logout').click();
  await page.getByTestId('button-landing-login').click();
  await login(page, 'anna');
  await expect.poll(getColour).toBe(ours);
});

test('a tester makes an account with one press', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('autoFillSignup', 'true'));
  await page.goto('/');
  await page.getByTestId('button-landing-createAccountInfo').click();
  await expect(page.getByTestId('input-register-email-input')).toHaveValue(
    /^\d{8}-\d{6}-[a-z]{4}@/,
  );
  await page.getByTestId('button-register-continue').click();
  await expect(page.getByText(/Hello Test \d{8}-/)).toBeVisible();
});
