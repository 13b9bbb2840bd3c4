import { expect, openAs, test } from './app.ts';

test('a charger gets new firmware, and nobody uses it while its owner is away', async ({
  page,
  backend,
}) => {
  await openAs(page, 'anna');
  await page.getByTestId('charger-status-card').click();
  const firmware = page.getByTestId('firmware-item');
  await firmware.click();
  await page.getByTestId('button-firmware-update').click();
  await expect(firmware).toContainText('Preparing...');

  // The update goes on without the app, which finds it again.
  await page.reload();
  await page.getByTestId('charger-status-card').click();
  await expect(firmware).toContainText(/Preparing|Installing/);
  await backend.control('clock', { advance_seconds: 60 });
  await expect(firmware).toContainText('Installed');
  await page.getByTestId('navbar-back').click();

  await page.getByTestId('tab-Smart').click();
  await page.getByTestId('button-charger-lock').click();
  const lock = page.getByRole('switch', { name: 'Charger lock' });
  await lock.click();
  const holidayLock = page.getByRole('radio', { name: 'Holiday lock' });
  await expect(holidayLock).toBeEnabled();
  await holidayLock.click();
  await expect(holidayLock).toBeChecked();
  await page.getByTestId('navbar-back').click();
  await expect(page.getByTestId('button-charger-lock')).toHaveText('Locked');

  await page.getByTestId('tab-Dashboard').click();
  await page.getByTestId('button-dashboard-boost').click();
  await page.getByText('Holiday lock is on.').click();
  await lock.click();
  await expect(lock).not.toBeChecked();
  // The switch shows the choice before the server has it.
  await expect
    .poll(() => backend.read('anna', '/EVSEs/'))
    .toMatchObject([{ lock_mode: 'UNLOCKED' }]);
});
