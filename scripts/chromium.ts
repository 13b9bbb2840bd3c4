import { execFileSync } from 'node:child_process';
import { giveUp } from './devServer.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for pictures and browser tests: CHROMIUM, or the first one on the PATH. */
export function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of NAMES) {
    try {
      return execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] })
        .toString()
        .trim();
    } catch {}
  }
  return giveUp(
    'No Chromium was found. Install it (Debian: apt-get install chromium) or name it in CHROMIUM.',
  );
}
