import { serveBuild } from '../scripts/serveBuild.ts';
import { getTestBuild, refreshTestBuild } from '../scripts/testBuild.ts';
import { BUILD_TIME, expect, openAs, test } from './app.ts';

test.describe.configure({ mode: 'parallel' });

/** A setting that an edition lacks often shows only when it runs. HallixNY has a file of its own. */
for (const edition of ['drusk', 'pellan', 'yorrin', 'hallixma']) {
  test(`${edition} starts, and each of its tabs opens`, async ({ page }) => {
    test.setTimeout(BUILD_TIME);
    await refreshTestBuild(edition);
    const server = await serveBuild(getTestBuild(edition));
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));

    await openAs(page, 'fay', server.url);
    const tabs = page.getByRole('tab');
    await expect(tabs.first()).toBeVisible();
    for (const tab of await tabs.all()) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
    }
    expect(faults).toEqual([]);
    server.close();
  });
}
