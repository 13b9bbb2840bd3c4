import { Linking } from 'react-native';

/** Browsers know no inbox, only the program that writes mails. */
export const openInbox = () => Linking.openURL('mailto:').catch(() => {});
