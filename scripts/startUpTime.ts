// Compares the app's start with that of an app with the same providers and one line of text.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';
import { serveBuild } from './serveBuild.ts';

const ROOT = join(import.meta.dirname, '..');
const LEFT_OUT = ['node_modules', 'dist', '.git'].map((folder) => join(ROOT, folder));
const STARTS = 21;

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
  spawnSync('node', ['scripts/build.ts', 'web', 'orvane'], { cwd: project, stdio: 'ignore' });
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

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1];

const copy = makeSmallestApp();
const smallestApp = await buildAndServe(copy);
const realApp = await buildAndServe(ROOT);
const smallest: number[] = [];
const app: number[] = [];
for (let start = 0; start < STARTS; start++) {
  smallest.push(await measure(smallestApp.url, 'Hello'));
  app.push(await measure(realApp.url, 'Log in'));
}
await browser.close();
smallestApp.close();
realApp.close();
rmSync(copy, { recursive: true });
const ratio = median(app) / median(smallest);
console.log(`One line of text: ${Math.round(median(smallest))} ms
The landing screen: ${Math.round(median(app))} ms, ${ratio.toFixed(2)} times as long`);
