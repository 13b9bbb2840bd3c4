// The browser build that the browser tests and the README's picture use, with a backend of their own.
import { existsSync, readdirSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext } from '@playwright/test';
import { CHARGER_PORT } from '../backend/server.ts';
import { getServiceSettings } from '../backend/utilityServices.ts';
import { makeBundle } from './bundle.ts';

const ROOT = join(import.meta.dirname, '..');
export const FIRST_EDITION = process.env.EDITION || 'orvane';

const folderOf = (edition: string) => `dist/test/${edition}`;
export const getTestBuild = (edition = FIRST_EDITION) => join(ROOT, folderOf(edition));

/** Where the build looks for its backend; useBackend leads the calls on. */
const BUILT_IN = 'http://backend.test';

const timeOf = (path: string) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** When something was last changed that a bundle is made of. */
function findLastChange() {
  const files = readdirSync(ROOT, { withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ name }) => name);
  const folders = ['app', 'assets'].flatMap((folder) =>
    readdirSync(join(ROOT, folder), { recursive: true }).map((path) => join(folder, String(path))),
  );
  return Math.max(...[...files, ...folders].map((path) => timeOf(join(ROOT, path))));
}

/** Builds that differ from their edition's release. */
const SPECIAL: Record<string, { edition: string; env: Record<string, string> }> = {
  staging: {
    edition: 'orvane',
    env: {
      EXPO_PUBLIC_STAGING: 'true',
      EXPO_PUBLIC_DEVELOPER_MENU: 'true',
      EXPO_PUBLIC_TEST_ACCOUNT_PASSWORD: 'MockUser#7',
    },
  },
};

/** Builds the app anew if anything has changed since it was last built. */
export async function refreshTestBuild(build = FIRST_EDITION) {
  const { edition, env } = SPECIAL[build] ?? { edition: build, env: {} };
  // Its time is that at which the last whole build began: what was saved later isn't in it.
  const stamp = join(getTestBuild(build), '.built');
  if (timeOf(stamp) > findLastChange()) return;
  console.log(
    `The app has changed since ${build} was last built for the browser tests: building it anew.`,
  );
  const start = new Date();
  await makeBundle({
    platform: 'web',
    edition,
    folder: folderOf(build),
    env: {
      ...getServiceSettings(edition),
      ...env,
      EXPO_PUBLIC_API_URL: BUILT_IN,
      // A release's settings would send it to the real services.
      EXPO_NO_DOTENV: '1',
    },
  });
  writeFileSync(stamp, '');
  utimesSync(stamp, start, start);
}

/** The charger that waits to be paired answers at the backend, too. */
const HOSTS = [new URL(BUILT_IN).host, `localhost:${CHARGER_PORT}`];
const isForBackend = ({ host }: URL) => HOSTS.includes(host);

/** Leads the app's calls to a backend, and tells of each. */
export const useBackend = (
  context: BrowserContext,
  address: string,
  onCall?: (method: string, path: string) => void,
) =>
  context.route(isForBackend, (route, request) => {
    const { pathname, search } = new URL(request.url());
    const url = `${address}${pathname}${search}`;
    onCall?.(request.method(), pathname);
    const headers = { ...request.headers(), 'X-Forwarded-Origin': BUILT_IN };
    return route.continue({ url, headers });
  });
