import { Alert } from 'react-native';

export type AlertButton = { text: string; onPress?: () => void };

/** The phone's own dialog; any of its buttons closes it. */
export const showAlert = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons);
