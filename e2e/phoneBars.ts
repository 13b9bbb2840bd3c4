import type { Page } from '@playwright/test';

/** What phones keep for themselves above and below the app. */
const BARS = { top: 24, bottom: 48 };

/** Gives the page the edges of a phone. */
export async function showBars(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: BARS });
}

/** Scrolls all there is to its end, and finds what can't be pressed there: it lies below a bar. */
export const findCovered = (page: Page) =>
  page.evaluate((bar) => {
    const edge = window.innerHeight - bar;
    for (const each of document.querySelectorAll('*')) each.scrollTop = each.scrollHeight;
    const controls = 'a, button, input, [role=button], [role=link], [role=radio], [role=switch]';
    return [...document.querySelectorAll(controls)].flatMap((control) => {
      const { bottom, height, left, top, width } = control.getBoundingClientRect();
      const isCovered = height > 0 && bottom > edge + 1 && top < window.innerHeight;
      if (!isCovered) return [];
      const shown = document.elementFromPoint(left + width / 2, Math.max(top, edge) + 1);
      return control.contains(shown) ? [control.outerHTML.slice(0, 200)] : [];
    });
  }, BARS.bottom);
