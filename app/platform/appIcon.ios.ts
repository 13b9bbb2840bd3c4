import * as Icons from 'expo-alternate-app-icons';
import { logError } from '#/utils/crashReporting';
import type { AppIconName } from './appIcon.types';

/** As the native project names them. */
const NATIVE_NAMES: [name: AppIconName, native: string | null][] = [
  ['default', null],
  ['original', 'Original'],
  ['darkMode', 'DarkMode'],
  ['pride', 'Pride'],
];

/** The icon in use. Undefined where it can't be changed. */
export function getAppIconName() {
  if (!Icons.supportsAlternateIcons) return undefined;
  const current = Icons.getAppIconName();
  return NATIVE_NAMES.find(([, native]) => native === current)?.[0] ?? 'default';
}

export function setAppIcon(name: AppIconName) {
  const native = NATIVE_NAMES.find(([each]) => each === name)?.[1] ?? null;
  Icons.setAlternateAppIcon(native).catch(logError);
}
