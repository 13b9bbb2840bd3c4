import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');

export type Bundle = {
  platform: string;
  edition?: string;
  /** Where it goes, seen from the project. */
  folder: string;
  env?: Record<string, string>;
};

/** What a setting lacks is a sentence; where the bundler noticed it helps nobody. */
const REFUSAL = /^Error: Error reading Expo config at .+\n\n(.+)/m;

/** Builds one bundle. What the bundler says is read only when it fails, so it comes with the error. */
export function makeBundle({ platform, edition, folder, env }: Bundle) {
  rmSync(join(ROOT, folder), { recursive: true, force: true });
  const expo = join(ROOT, 'node_modules/.bin/expo');
  const bundler = spawn(expo, ['export', '--platform', platform, '--output-dir', folder], {
    cwd: ROOT,
    env: {
      ...process.env,
      ...(edition && { EDITION: edition }),
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...env,
    },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const said: Buffer[] = [];
  for (const stream of [bundler.stdout, bundler.stderr]) stream.on('data', (t) => said.push(t));
  return new Promise<void>((resolve, reject) => {
    bundler.on('error', reject);
    bundler.on('close', (code) => {
      if (code === 0) return resolve();
      const text = Buffer.concat(said).toString();
      reject(new Error(`${text.match(REFUSAL)?.[1] ?? text}\n${folder} could not be built.`));
    });
  });
}
