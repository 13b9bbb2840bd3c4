import { expect, leaveFor, login, openAs, test } from './app.ts';

const ACCEPT = 'button-agreement-accept';
const DASHBOARD = 'tab-Dashboard';

test('a customer joins the second tier and signs the agreement, once', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await page.getByTestId('button-landing-login').click();
  await login(page, 'emil');
  await page.getByTestId('button-tiers-choose').click();
  await page.getByTestId('carousel-tiers').waitFor();
  // A foldable phone is opened.
  await page.setViewportSize({ width: 673, height: 841 });
  await page.getByTestId('carousel-tiers').hover();
  await page.mouse.wheel(300, 0);
  await expect(page.getByTestId('carousel-dot').nth(1)).toHaveCSS('opacity', '1');
  await page.getByTestId('button-tiers-select').click();
  await expect(page.getByTestId('screen-tier-confirmation')).toContainText('Off-peak');
  await page.getByTestId('button-tier-start').click();

  // Nothing goes on without the signature.
  await expect(page.getByTestId(ACCEPT)).toBeVisible();
  await page.reload();
  await expect(page.getByTestId(ACCEPT)).toBeVisible();
  await expect(page.getByTestId('button-agreement-back')).toBeHidden();
  await page.getByTestId(ACCEPT).click();
  await expect(page.getByTestId('tab-Incentives')).toBeVisible();
  expect(await backend.read('emil', '/user-program-details/user/')).toMatchObject({
    program_tier_id: 1,
  });

  await page.reload();
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();
});

test('a new agreement holds a member who returns to the app', async ({ page, backend }) => {
  await page.clock.install();
  await openAs(page, 'fay');
  await backend.control('agreement');
  await leaveFor(page, '05:00');
  await page.getByTestId(ACCEPT).click();
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();
  expect(await backend.read('fay', '/participation-agreements/latest/')).toMatchObject({
    user_has_agreed: true,
  });
  await page.reload();
  await expect(page.getByTestId(DASHBOARD)).toBeVisible();
});
