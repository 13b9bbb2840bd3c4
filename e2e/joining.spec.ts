import { expect, login, test } from './app.ts';
import { showBars } from './phoneBars.ts';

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

const PHONES = [
  { width: 320, height: 568 },
  { width: 360, height: 640 },
  { width: 375, height: 667 },
  { width: 390, height: 844 },
];

const TEXTS = { 'en-GB': 'We don’t recognise', 'de-DE': 'Passwort stimmt nicht' };

for (const [locale, text] of Object.entries(TEXTS)) {
  test.describe(locale, () => {
    test.use({ locale });

    test('the news of a wrong password lies on nothing of the form, and is in sight', async ({
      page,
    }) => {
      await showBars(page);
      for (const phone of PHONES) {
        await page.setViewportSize(phone);
        await page.goto('/');
        await page.getByTestId('button-landing-login').click();
        await login(page, 'anna', 'Wrong-password-1');
        const message = page.locator('[aria-live]', { hasText: text });
        await expect(message).toBeInViewport({ ratio: 1 });
        const covered = await message.evaluate((banner) => {
          const area = banner.getBoundingClientRect();
          const rest = document.querySelectorAll('a, button, input, [role=button], h1, h2');
          return [...rest]
            .filter((one) => !banner.contains(one) && one.checkVisibility())
            .filter((one) => {
              const { top, bottom, left, right } = one.getBoundingClientRect();
              const isBeside = left >= area.right || right <= area.left;
              return !isBeside && top < area.bottom && bottom > area.top;
            })
            .map((one) => one.outerHTML.slice(0, 200));
        });
        expect([phone, covered]).toEqual([phone, []]);
      }
    });
  });
}
