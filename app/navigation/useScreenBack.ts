import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';

type Navigation = NavigationProp<ParamListBase>;

/** The screens that this one lies in: where it can't be swiped away, they could. */
function getParents(navigation: Navigation) {
  const parents: Navigation[] = [];
  let inner = navigation;
  while (inner.getState().type === 'stack') {
    const outer = inner.getParent<Navigation>();
    if (!outer) break;
    parents.push(outer);
    inner = outer;
  }
  return parents;
}

/**
 * Has the phone's back button do on this screen what its own button does. The iPhone's swipe goes
 * back without asking anybody, so it works only where that is all there is to do.
 */
export function useScreenBack(onBack: () => void, canSwipe = false) {
  const navigation = useNavigation<Navigation>();
  const latest = useRef(onBack);
  latest.current = onBack;
  const handlePress = useCallback(() => {
    if (!navigation.isFocused()) return false;
    latest.current();
    return true;
  }, [navigation]);
  useHardwareBackButton(handlePress);

  useFocusEffect(
    useCallback(() => {
      const parents = getParents(navigation);
      const setSwipe = (each: Navigation, gestureEnabled: boolean) =>
        each.setOptions({ gestureEnabled });
      for (const each of [navigation, ...parents]) setSwipe(each, canSwipe);
      return () => {
        for (const each of parents) setSwipe(each, true);
      };
    }, [navigation, canSwipe]),
  );
}
