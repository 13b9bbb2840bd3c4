// Compares the app's start with that of an app with the same providers and one line of text.
import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';
import { untilServed } from './devServer.ts';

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

async function serve(project: string, port: number) {
  spawnSync('node', ['scripts/build.ts', 'web'], { cwd: project, stdio: 'ignore' });
  const server = spawn('node', ['scripts/serveBuild.ts', String(port)], { cwd: project });
  await untilServed(port);
  return server;
}

const browser = await chromium.launch({ executablePath: findChromium() });

/** Milliseconds from the request of the page until the text stands there, in a fresh browser. */
async function measure(port: number, text: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    new MutationObserver(() => {
      if (document.body?.textContent.includes(wanted)) performance.mark('shown');
    }).observe(document, { childList: true, subtree: true });
  }, text);
  await page.goto(`http://localhost:${port}`);
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  const time = await page.evaluate(() => performance.getEntriesByName('shown')[0].startTime);
  await context.close();
  return time;
}

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1];

const copy = makeSmallestApp();
const servers: ChildProcess[] = [await serve(copy, 8073), await serve(ROOT, 8074)];
const smallest: number[] = [];
const app: number[] = [];
for (let start = 0; start < STARTS; start++) {
  smallest.push(await measure(8073, 'Hello'));
  app.push(await measure(8074, 'Log in'));
}
await browser.close();
for (const server of servers) server.kill();
rmSync(copy, { recursive: true });
const ratio = median(app) / median(smallest);
console.log(`One line of text: ${Math.round(median(smallest))} ms
The landing screen: ${Math.round(median(app))} ms, ${ratio.toFixed(2)} times as long`);
