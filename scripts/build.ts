// Builds the bundles for the browser, Android and iOS into dist/.
import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';

const PLATFORMS = ['web', 'android', 'ios'];
const wanted = process.argv.slice(2);

for (const platform of wanted.length > 0 ? wanted : PLATFORMS) {
  const folder = `dist/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  const { status } = spawnSync('expo', ['export', '--platform', platform, '--output-dir', folder], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) process.exit(status ?? 1);
}
