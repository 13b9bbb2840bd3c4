import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

/**
 * Opens a partner's sign-in page in the in-app browser. The address to which it returns comes to
 * the app as a link; without an in-app browser the page opens outside.
 */
export async function openAuthSession(address: string, returnScheme: string) {
  try {
    // Browsers lower-case the scheme of the address to which a page returns.
    const result = await openAuthSessionAsync(address, returnScheme.toLowerCase());
    // Android has told the app of this link already; twice would use up its token twice.
    const isTold = Platform.OS === 'android';
    if (result.type === 'success' && result.url && !isTold) await Linking.openURL(result.url);
  } catch {
    await Linking.openURL(address);
  }
}
