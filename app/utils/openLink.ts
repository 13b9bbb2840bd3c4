import { Linking } from 'react-native';
import { logError } from '#/utils/crashReporting';
import { sendAway } from './hooks/useReturn';

const OPENABLE = /^(https?|mailto|tel):/i;

/** Opens a link of a text outside the app; other kinds of address are left alone. */
export function openLink(address: string) {
  if (OPENABLE.test(address)) sendAway(() => Linking.openURL(address)).catch(logError);
}
