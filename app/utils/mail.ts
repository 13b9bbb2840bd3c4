import { Linking } from 'react-native';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { copyText } from '#/platform/clipboard';
import { sendAway } from './hooks/useReturn';

/** Names the address, so that the user can write from elsewhere. */
function onFailedToOpenEmailClient(email: string) {
  showAlert(translate('emailClientError.title'), translate('emailClientError.message', { email }), [
    {
      text: translate('emailClientError.copy'),
      onPress: () => copyText(email).catch(() => {}),
    },
    { text: translate('emailClientError.dismiss') },
  ]);
}

type Mail = { to: string; subject: string; body: string };

/** Opens the mail app on a prepared message. */
export async function openEmailClient({ to, subject, body }: Mail) {
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  try {
    await sendAway(() => Linking.openURL(`mailto:${to}?${query}`));
  } catch {
    onFailedToOpenEmailClient(to);
  }
}

/** Opens the mail app on an empty message to this address. */
export async function openEmptyEmail(email: string) {
  const link = `mailto:${email}`;
  const canOpen = await Linking.canOpenURL(link).catch(() => false);
  if (!canOpen) return onFailedToOpenEmailClient(email);
  sendAway(() => Linking.openURL(link)).catch(() => onFailedToOpenEmailClient(email));
}
