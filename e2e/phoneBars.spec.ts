import { AppStackRouteNames } from '../app/navigation/routeNames.ts';
import { expect, openAs, test } from './app.ts';
import { findCovered, showBars } from './phoneBars.ts';

test.describe.configure({ mode: 'parallel' });

/** Opened by their names alone, some screens have nothing to show but a way on or back: it counts, too. */
const NAMES = Object.values(AppStackRouteNames);
const PARTS = 4;

for (let part = 0; part < PARTS; part += 1) {
  test(`no screen ends under the phone's bar (${part + 1} of ${PARTS})`, async ({ page }) => {
    test.setTimeout(300_000);
    await showBars(page);
    await openAs(page, 'anna');
    for (const name of NAMES.filter((_, index) => index % PARTS === part)) {
      await page.goto(`/?open=${name}`);
      await page.waitForLoadState('networkidle');
      expect.soft([name, ...(await findCovered(page))]).toEqual([name]);
    }
  });
}
