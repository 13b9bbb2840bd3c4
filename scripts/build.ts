// Builds the bundles for the browser, Android and iOS into dist/.
import { execSync, spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';

const PLATFORMS = ['web', 'android', 'ios'];
const wanted = process.argv.slice(2);

function findCommit() {
  try {
    return execSync('git rev-parse --short HEAD', { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    return '';
  }
}

const env = {
  EXPO_PUBLIC_COMMIT_HASH: findCommit(),
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

for (const platform of wanted.length > 0 ? wanted : PLATFORMS) {
  const folder = `dist/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  const { status } = spawnSync('expo', ['export', '--platform', platform, '--output-dir', folder], {
    stdio: 'inherit',
    env,
  });
  if (status !== 0) process.exit(status ?? 1);
}
