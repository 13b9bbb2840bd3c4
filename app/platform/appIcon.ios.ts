import * as Icons from 'expo-alternate-app-icons';
import { logError } from '#/utils/crashReporting';

/** The icon in use; "default" is the app's own. Undefined where it can't be changed. */
export function getAppIconName() {
  if (!Icons.supportsAlternateIcons) return undefined;
  const name = Icons.getAppIconName();
  return name ? name[0].toLowerCase() + name.slice(1) : 'default';
}

/** The project names its icons with a capital. */
export function setAppIcon(name: string) {
  const icon = name === 'default' ? null : name[0].toUpperCase() + name.slice(1);
  Icons.setAlternateAppIcon(icon).catch(logError);
}
