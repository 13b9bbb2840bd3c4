import { Alert } from 'react-native';

export type AlertButton = { text: string; onPress?: () => void };

/**
 * The phone's own dialog; any of its buttons closes it. On Android the next one takes its place, also
 * before it has been answered: `onDismiss` tells of that.
 */
export const showAlert = (
  title: string,
  message: string,
  buttons: AlertButton[],
  onDismiss?: () => void,
) => Alert.alert(title, message, buttons, { onDismiss });
