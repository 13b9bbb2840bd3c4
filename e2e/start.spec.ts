import { expect, test } from './app.ts';

test('the app starts on the landing screen', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('landing')).toBeVisible();
});
