import { getPermissionsAsync } from 'expo-notifications';
import { Linking } from 'react-native';

/** Whether the phone shows this app's notifications; a provisional permission is none. */
export async function isPushPermitted() {
  const { status } = await getPermissionsAsync();
  return status === 'granted';
}

/** Leads to where the user can permit them. */
export const openPushSettings = () => Linking.openSettings();
