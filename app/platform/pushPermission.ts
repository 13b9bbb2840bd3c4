import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Linking } from 'react-native';

/** Whether the phone shows this app's notifications; a provisional permission is none. */
export async function isPushPermitted() {
  const { status } = await getPermissionsAsync();
  return status === 'granted';
}

/** Whether the user has yet to answer; the phone asks only once. */
export async function canAskForPush() {
  const { status } = await getPermissionsAsync();
  return status === 'undetermined';
}

/** Lets the phone ask the user. */
export async function askForPush() {
  await requestPermissionsAsync({
    ios: { allowAlert: true, allowSound: true, allowBadge: true },
  });
}

/** Leads to where the user can permit them. */
export const openPushSettings = () => Linking.openSettings();
