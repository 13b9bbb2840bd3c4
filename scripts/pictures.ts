// Takes the README's picture of the app from its browser build.
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { ACCOUNTS, ANSWERED } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { findChromium } from './chromium.ts';
import { serveBuild } from './serveBuild.ts';
import { signIn } from './signIn.ts';
import { getTestBuild, refreshTestBuild, useBackend } from './testBuild.ts';

const TARGET = join(import.meta.dirname, '../docs/app.png');
const PHONE = { width: 390, height: 844 };

await refreshTestBuild();
const app = await serveBuild(getTestBuild());
const backend = await startBackend({ port: 0, quiet: true });
const browser = await chromium.launch({ executablePath: findChromium() });

const phone = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 2, locale: 'en-GB' });
const screens: string[] = [];
const take = async () => {
  await phone.waitForTimeout(1000);
  screens.push((await phone.screenshot()).toString('base64'));
};
// No question stands in front of the dashboard.
await fetch(`${backend.url}/_control/user/anna`, {
  method: 'POST',
  body: JSON.stringify(ANSWERED),
});
await useBackend(phone.context(), backend.url);
await phone.goto(app.url);
await phone.getByTestId('button-landing-login').waitFor();
await take();
await signIn(phone, ACCOUNTS[0]);
await phone.getByTestId('button-dashboard-boost').waitFor();
await take();
await phone.getByTestId('tab-Smart').click();
await phone.getByTestId('smart-schedule-card').waitFor();
await take();

const sheet = await browser.newPage({ viewport: { width: 1180, height: 800 } });
await sheet.setContent(`
  <style>
    body { margin: 0; height: 100vh; display: flex; gap: 40px; background: #E4EDEB;
      align-items: center; justify-content: center }
    img { height: 700px; border-radius: 32px; box-shadow: 0 8px 32px #0E2B2E33 }
  </style>
  ${screens.map((screen) => `<img src="data:image/png;base64,${screen}">`).join('')}`);
await sheet.screenshot({ path: TARGET });
await browser.close();
console.log(`Saved ${TARGET}`);
process.exit(0);
