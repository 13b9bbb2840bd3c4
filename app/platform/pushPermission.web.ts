/** In a browser the permission is that of the page. */
export const isPushPermitted = async () => Notification.permission === 'granted';
export const canAskForPush = async () => Notification.permission === 'default';

export async function askForPush() {
  await Notification.requestPermission();
}

/** A browser has no settings to lead to, but asks by itself. */
export const openPushSettings = askForPush;
