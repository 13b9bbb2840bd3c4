/** Only iOS changes an app's icon. */
export const getAppIconName = (): string | undefined => undefined;

export function setAppIcon(_name: string) {}
