/** In a browser the permission is that of the page. */
export const isPushPermitted = async () => Notification.permission === 'granted';

/** A browser has no settings to lead to, but asks by itself. */
export async function openPushSettings() {
  await Notification.requestPermission();
}
