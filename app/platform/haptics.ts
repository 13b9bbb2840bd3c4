import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

/** One light pulse. Phones without the means, and browsers, stay still. */
export function vibrateLight() {
  const pulse =
    Platform.OS === 'ios'
      ? Haptics.selectionAsync()
      : Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium);
  pulse.catch(() => {});
}
