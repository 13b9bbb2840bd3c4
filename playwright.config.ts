import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.ts';

export const APP_PORT = 8071;

export default defineConfig({
  testDir: 'e2e',
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${APP_PORT}`,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
  webServer: {
    command: `node scripts/serveBuild.ts ${APP_PORT}`,
    port: APP_PORT,
    reuseExistingServer: false,
  },
});
