import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';

/** Has the phone's back button do on this screen what its own button does. */
export function useScreenBack(onBack: () => void) {
  const navigation = useNavigation();
  const latest = useRef(onBack);
  latest.current = onBack;
  const handlePress = useCallback(() => {
    if (!navigation.isFocused()) return false;
    latest.current();
    return true;
  }, [navigation]);
  useHardwareBackButton(handlePress);
}
