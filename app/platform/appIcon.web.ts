import type { AppIconName } from './appIcon.types';

let current: AppIconName = 'default';

/** The choice lasts until the page is loaded again: a browser has no icon of the app to change. */
export const getAppIconName = (): AppIconName | undefined => current;

export function setAppIcon(name: AppIconName) {
  current = name;
}
