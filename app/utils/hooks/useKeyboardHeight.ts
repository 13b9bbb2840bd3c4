import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics, Platform } from 'react-native';

/** Android's own height leaves out the phone's bar, which the keyboard covers, too. */
const getCovered = ({ height, screenY }: KeyboardMetrics) =>
  Platform.OS === 'android' ? Dimensions.get('window').height - screenY : height;

/** How much of the screen the phone's keyboard covers; browsers have none. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setHeight(getCovered(endCoordinates)),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
}
