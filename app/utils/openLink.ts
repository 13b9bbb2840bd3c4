import { Linking } from 'react-native';
import { logError } from '#/utils/crashReporting';

const OPENABLE = /^(https?|mailto|tel):/i;

/** Opens a link of a text outside the app; other kinds of address are left alone. */
export function openLink(address: string) {
  if (OPENABLE.test(address)) Linking.openURL(address).catch(logError);
}
