import { AccessibilityInfo } from 'react-native';

/** Has a text read aloud; iOS knows no live regions. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
