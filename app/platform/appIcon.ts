import type { AppIconName } from './appIcon.types';

/** Only iOS changes an app's icon. */
export const getAppIconName = (): AppIconName | undefined => undefined;

export function setAppIcon(_name: AppIconName) {}
