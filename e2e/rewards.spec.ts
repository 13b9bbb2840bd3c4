import { expect, openAs, test } from './app.ts';

test('an offer that asks for a consent opens with the right postcode, and is claimed', async ({
  page,
  backend,
}) => {
  const offer = page.getByRole('button', { name: /^Grid Helper bonus.*25 points/ });
  const address = page.getByTestId('privacy-consent-address');
  const allow = page.getByTestId('button-privacyConsent-allowButton');
  const correct = async (postcode: string) => {
    await address.click();
    await page.getByTestId('input-address-Postcode-input').fill(postcode);
    await page.getByTestId('button-address-submit').click();
    await expect(address).toContainText(postcode);
  };
  const openTab = () => page.getByTestId('tab-Rewards').click();

  await openAs(page, 'anna');
  await openTab();
  await page.getByTestId('button-rewards-modalOverlay').click();
  // Its card stands beside the first one: the arrow keys bring it in.
  await page.getByRole('button', { name: /^Coffee and cake/ }).focus();
  await page.keyboard.press('ArrowRight');
  await offer.click();
  await expect(address).toContainText('12 Willow Lane');
  await correct('ZZ99 9ZZ');
  await allow.click();
  await expect(page.getByText('The postal code supplied is invalid')).toBeVisible();
  await correct('NG2 1AA');
  const claim = page.getByText('Claim reward', { exact: true });
  // A second press that follows quickly doesn't count.
  await expect(async () => {
    if (await allow.isVisible()) await allow.click();
    await expect(claim).toBeVisible({ timeout: 1000 });
  }).toPass();

  await claim.click();
  await page.getByTestId('button-rewardDetail-modalOverlay').click();
  await expect(page.getByText('17 points')).toBeVisible();
  expect(await backend.read('anna', '/rewards/account/')).toEqual({ balance: 17 });

  await page.reload();
  await openTab();
  await expect(page.getByText('17 points')).toBeVisible();
  await page.getByTestId('carousel-internalOffers-seeAll').click();
  await offer.last().click();
  await expect(page.getByText('Earn 8 more points to claim')).toBeVisible();
});
