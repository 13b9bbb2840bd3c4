import { Linking } from 'react-native';

/** Opens the app's own page in the phone's settings. */
export const openAppSettings = () => Linking.openSettings();
