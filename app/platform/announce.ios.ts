import { AccessibilityInfo } from 'react-native';

/** Has a text read aloud, after what is being read; iOS knows no live regions. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
