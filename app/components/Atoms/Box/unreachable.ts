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
