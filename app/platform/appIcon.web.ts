let current = 'default';

/** The choice lasts until the page is loaded again: a browser has no icon of the app to change. */
export const getAppIconName = (): string | undefined => current;

export function setAppIcon(name: string) {
  current = name;
}
