import { expect, openAs, test } from './app.ts';

test('a car gets a new name, and its maker refuses to unlink it', async ({ page, backend }) => {
  await openAs(page, 'ben');
  // One of his other cars still needs its key: the dashboard says so, and leads to them.
  await page.getByRole('button', { name: 'Pair my vehicle(s)' }).click();
  await page.getByTestId('row-car-21').click();
  await page.getByTestId('row-car-name').click();
  await page.getByTestId('edit-name-input').fill('Family bus');
  await page.getByTestId('button-save-name').click();

  await backend.control('unlink', { refuse: true });
  await page.getByTestId('button-unlink-car').click();
  await page.getByTestId('unlink-car-button').click();
  await expect(page.getByText('Request to unlink received.')).toBeVisible();
  await backend.control('clock', { advance_seconds: 60 });

  await page.reload();
  const reminder = page.getByText('Pair your Tesla(s)');
  await expect(reminder).toBeVisible();
  // While it appears, it hears no key.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(reminder).toBeHidden({ timeout: 1000 });
  }).toPass();
  await page.getByTestId('button-notification-inbox').click();
  await page.getByText('Your car couldn’t be unlinked.').click();
  await page.getByTestId('button-message-action').click();
  await expect(page.getByTestId('row-car-21')).toContainText('Family bus');
});
