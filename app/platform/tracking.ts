import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** Only iOS asks for it, and only once. */
export async function canAskForTracking() {
  if (Platform.OS !== 'ios') return false;
  const { status } = await getTrackingPermissionsAsync();
  return status === 'undetermined';
}

export const askForTracking = () => requestTrackingPermissionsAsync();
