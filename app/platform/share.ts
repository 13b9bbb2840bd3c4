import { Share } from 'react-native';

/** Opens the phone's share sheet; tells whether the message went anywhere. */
export async function shareText(message: string) {
  const { action } = await Share.share({ message });
  return action === Share.sharedAction;
}
