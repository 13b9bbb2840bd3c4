// Saves a picture of each story: EDITION=drusk npm run catalogue:pictures -- Atoms Legacy/Chip
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { findChromium } from '../chromium.ts';
import { giveUp } from '../devServer.ts';
import { startCatalogue } from './server.ts';

/**
 * The id picks the story, finds it on the page and names its file; title and name are what the
 * arguments are matched with.
 */
type Story = { id: string; title: string; name: string };

const PHONE = { width: 390, height: 844 };
/** Long enough for layout and pictures; animations stand still. */
const SETTLED = 300;

const wishes = process.argv.slice(2);
const folder = join(import.meta.dirname, '../../.catalogue', process.env.EDITION || 'orvane');

async function openCatalogue(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: PHONE, locale: 'en-GB', reducedMotion: 'reduce' });
  // Without its socket the page doesn't start anew when somebody saves a file.
  await page.routeWebSocket(/./, () => {});
  await page.goto(`${address}?bare`);
  // The readiness check runs as text inside the page. The global is missing until the preview has
  // loaded, hence the `?.`; the story index and the channel are used only after this.
  await page.waitForFunction('globalThis.__STORYBOOK_PREVIEW__?.currentRender');
  return page;
}

const readStories = (page: Page): Promise<Story[]> =>
  page.evaluate('Object.values(__STORYBOOK_PREVIEW__.storyStoreValue.storyIndex.entries)');

async function takePicture(page: Page, { id }: Story) {
  await page.evaluate(`__STORYBOOK_ADDONS_CHANNEL__.emit('setCurrentStory', { storyId: '${id}' })`);
  const story = page.getByTestId(id).first();
  await story.waitFor();
  await page.waitForTimeout(SETTLED);
  // A crashed story still gets its picture and the run goes on; only the exit code remembers it.
  if (await page.getByText('Something went wrong rendering your story').count()) {
    console.error(`${id} has crashed.`);
    process.exitCode = 1;
  }
  // Measures how much the first scrolling part hides. With 1200 of content in a part 700 high it
  // gives 500, so the window grows from 844 to 1344 for the picture and shrinks back for the next
  // story.
  const hidden = await story.evaluate((view) => {
    const scroller = [...view.querySelectorAll('*')].find(
      (part) =>
        getComputedStyle(part).overflowY === 'auto' && part.scrollHeight > part.clientHeight,
    );
    return scroller ? scroller.scrollHeight - scroller.clientHeight : 0;
  });
  if (hidden > 0) await page.setViewportSize({ ...PHONE, height: PHONE.height + hidden });
  await page.screenshot({ path: join(folder, `${id}.png`) });
  if (hidden > 0) await page.setViewportSize(PHONE);
}

mkdirSync(folder, { recursive: true });
const address = await startCatalogue();
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await openCatalogue(browser, address);
const stories = (await readStories(page)).filter(
  ({ title, name }) =>
    wishes.length === 0 || wishes.some((wanted) => `${title}/${name}`.includes(wanted)),
);
if (stories.length === 0) giveUp(`No story's title contains "${wishes.join('" or "')}".`);
// One after the other, because all stories share one page and its window size.
for (const story of stories) await takePicture(page, story);
await browser.close();
console.log(`Saved ${stories.length} pictures in ${folder}`);
// The servers would keep the process alive. Leaving this way also ends the bundler, and without an
// argument the exit code set by a crashed story stands.
process.exit();
