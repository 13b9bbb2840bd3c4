import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Asks the handler at each press of the phone's back button; true says that it was dealt with. */
export function useHardwareBackButton(handler: () => boolean) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
