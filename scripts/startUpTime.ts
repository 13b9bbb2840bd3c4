// Compares the app's start with that of an app with the same providers and one line of text, and
// counts for how many answers in a row a user waits who is signed in.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { chromium, type Page } from '@playwright/test';
import { ACCOUNTS, ANSWERED } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { findChromium } from './chromium.ts';
import { serveBuild } from './serveBuild.ts';
import { signIn } from './signIn.ts';
import { getTestBuild, refreshTestBuild, useBackend } from './testBuild.ts';

const ROOT = join(import.meta.dirname, '..');
const LEFT_OUT = ['node_modules', 'dist', '.git'].map((folder) => join(ROOT, folder));
const STARTS = 21;
const SIGNED_IN_STARTS = 7;
/** Of a slow answer: so long that what the app does meanwhile hardly counts. */
const DELAY = 2000;

/** A copy of the project whose app is one line. */
function makeSmallestApp() {
  const copy = mkdtempSync(join(tmpdir(), 'orvane-start-'));
  cpSync(ROOT, copy, { recursive: true, filter: (source) => !LEFT_OUT.includes(source) });
  symlinkSync(join(ROOT, 'node_modules'), join(copy, 'node_modules'));
  const providers = join(copy, 'app/RNRedux.tsx');
  const text = readFileSync(providers, 'utf8')
    .replace("import { App } from './App';", "import { Text } from 'react-native';")
    .replace('<App />', '<Text>Hello</Text>');
  writeFileSync(providers, text);
  return copy;
}

function buildAndServe(project: string) {
  // A release's settings would send each start to the real services.
  const env = { ...process.env, EXPO_NO_DOTENV: '1' };
  spawnSync('node', ['scripts/build.ts', 'web', 'orvane'], { cwd: project, env, stdio: 'ignore' });
  return serveBuild(join(project, 'dist/web'));
}

const browser = await chromium.launch({ executablePath: findChromium() });

/** Milliseconds from the request of the page until the text stands there, in a fresh browser. */
async function measure(address: string, text: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    new MutationObserver(() => {
      if (document.body?.textContent.includes(wanted)) performance.mark('shown');
    }).observe(document, { childList: true, subtree: true });
  }, text);
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  const time = await page.evaluate(() => performance.getEntriesByName('shown')[0].startTime);
  await context.close();
  return time;
}

/** Milliseconds until a user who is signed in sees what the car does. */
async function measureState(page: Page) {
  const start = performance.now();
  await page.reload({ waitUntil: 'commit' });
  await page.getByTestId('progress-bar').waitFor();
  return performance.now() - start;
}

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1];

async function compareWithSmallestApp() {
  const copy = makeSmallestApp();
  const smallestApp = await buildAndServe(copy);
  const realApp = await buildAndServe(ROOT);
  const smallest: number[] = [];
  const app: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    smallest.push(await measure(smallestApp.url, 'Hello'));
    app.push(await measure(realApp.url, 'Log in'));
  }
  smallestApp.close();
  realApp.close();
  rmSync(copy, { recursive: true });
  const ratio = median(app) / median(smallest);
  console.log(`One line of text: ${Math.round(median(smallest))} ms
The landing screen: ${Math.round(median(app))} ms, ${ratio.toFixed(2)} times as long`);
}

/** What slow answers add to the start, told in answers. */
async function countRounds() {
  await refreshTestBuild();
  const app = await serveBuild(getTestBuild());
  const backend = await startBackend({ port: 0, quiet: true });
  await fetch(`${backend.url}/_control/user/anna`, {
    method: 'POST',
    body: JSON.stringify(ANSWERED),
  });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await useBackend(page.context(), backend.url);
  let delay = 0;
  await page.route(/backend\.test/, async (route) => {
    await setTimeout(delay);
    await route.fallback();
  });
  await page.goto(app.url);
  await signIn(page, ACCOUNTS[0]);
  await page.getByTestId('progress-bar').waitFor();

  const quick: number[] = [];
  const slow: number[] = [];
  for (let start = 0; start < SIGNED_IN_STARTS; start++) {
    delay = 0;
    quick.push(await measureState(page));
    delay = DELAY;
    slow.push(await measureState(page));
  }
  app.close();
  backend.close();
  const rounds = (median(slow) - median(quick)) / DELAY;
  console.log(`The car's state: ${Math.round(median(quick))} ms
With answers after ${DELAY} ms: ${Math.round(median(slow))} ms, ${rounds.toFixed(1)} rounds`);
}

await compareWithSmallestApp();
await countRounds();
await browser.close();
process.exit(0);
