import { Platform } from 'react-native';

/**
 * For what is folded away and hidden from screen readers: in browsers it also leaves the keyboard's
 * way, once it has closed.
 */
export const unreachable = (Platform.OS === 'web' && {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '300ms',
}) as object;

/** The properties that go with it: no screen reader and no key presses what lies in there. */
export const hidden = {
  'aria-hidden': true,
  // A native view takes the phones' own properties only.
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  // Android's keyboard stays at the button that it has pressed: Enter would press it again.
  onClickCapture: (event: { stopPropagation: () => void }) => event.stopPropagation(),
} as const;
