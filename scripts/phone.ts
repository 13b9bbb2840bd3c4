// Compiles the app for an emulator or a phone and starts it there. What the machine or the settings
// lack is said first, since a build takes minutes to find out.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { homedir, networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { getServiceSettings } from '../backend/utilityServices.ts';
import { giveUp } from './devServer.ts';

const ROOT = join(import.meta.dirname, '..');
const [platform, ...options] = process.argv.slice(2);
if (existsSync(join(ROOT, '.env'))) process.loadEnvFile(join(ROOT, '.env'));
const { ANDROID_HOME, ANDROID_SDK_ROOT, EDITION, EXPO_PUBLIC_API_URL, GOOGLE_MAPS_ANDROID_KEY } =
  process.env;

/** Where Android Studio puts it by itself. */
const SDK_FOLDERS = ['Android/Sdk', 'Library/Android/sdk', 'AppData/Local/Android/Sdk'].map(
  (path) => join(homedir(), path),
);

/** This machine, as phones in the same network know it. */
const findAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((place) => place?.family === 'IPv4' && !place.internal)?.address ?? '192.168.1.20';

const isOwnAddress = /^https?:\/\/(localhost|127\.)/.test(
  EXPO_PUBLIC_API_URL || 'http://localhost',
);
const addressHint = `On a phone localhost is the phone itself. Name this machine: EXPO_PUBLIC_API_URL=http://${findAddress()}:8090 npm run ${platform}`;

function checkAndroid() {
  const sdk = [ANDROID_HOME, ANDROID_SDK_ROOT, ...SDK_FOLDERS].find(
    (path) => path && existsSync(path),
  );
  if (!sdk) giveUp('There is no Android SDK: install Android Studio, or set ANDROID_HOME.');
  process.env.ANDROID_HOME = sdk;
  if (isOwnAddress) giveUp(addressHint);
  if (!GOOGLE_MAPS_ANDROID_KEY) {
    console.warn('Without GOOGLE_MAPS_ANDROID_KEY the app shows addresses in the place of maps.');
  }
}

function checkIos() {
  if (process.platform !== 'darwin') giveUp('Apps for iPhones are built on a Mac.');
  if (spawnSync('xcodebuild', ['-version']).status !== 0) {
    giveUp('There is no Xcode: install it from the App Store, and open it once.');
  }
  // The simulator shares this machine's addresses, a phone doesn't.
  if (isOwnAddress) console.warn(addressHint);
}

/** What `--variant` (Android) or `--configuration` (iOS) names; without it the build is a debug one. */
const isRelease = options.some((option) => /release/i.test(option));
/** A release gets no setting that it wasn't given. */
const forDevelopers = { ...getServiceSettings(EDITION), EXPO_PUBLIC_DEVELOPER_MENU: 'true' };

const expo = (...args: string[]) => {
  const { status } = spawnSync(join(ROOT, 'node_modules/.bin/expo'), args, {
    cwd: ROOT,
    env: isRelease ? process.env : { ...forDevelopers, ...process.env },
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(status ?? 1);
};

if (platform === 'android') checkAndroid();
else checkIos();

/** A project that was made for another edition keeps its name, links and icons. */
const note = join(ROOT, platform, '.edition');
if (existsSync(note) && readFileSync(note, 'utf8') !== (EDITION || 'orvane')) {
  expo('prebuild', '--clean', '--platform', platform);
}
expo(`run:${platform}`, ...options);
