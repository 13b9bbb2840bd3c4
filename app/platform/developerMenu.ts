import { DevSettings } from 'react-native';

/** Adds an entry to the menu that a development build opens when the phone is shaken. */
export const addDeveloperMenuItem = (title: string, onPress: () => void) =>
  DevSettings.addMenuItem(title, onPress);
