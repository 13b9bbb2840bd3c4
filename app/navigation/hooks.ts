import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { popTo } from './navigationService';

type StackHandle = NativeStackNavigationProp<ParamListBase>;

export type AppStackNavigation = Omit<StackHandle, 'navigate' | 'popTo'> & {
  /** Returns to the screen when it is already open. */
  navigate: (name: string, params?: object) => void;
  /** Goes back to the most recent screen of this name in the root stack's history. */
  popTo: (name: string) => void;
};

export function useAppStackNavigation(): AppStackNavigation {
  const navigation = useNavigation<StackHandle>();
  return useMemo(
    () => ({
      ...navigation,
      navigate: (name: string, params?: object) => navigation.navigate(name, params, { pop: true }),
      popTo,
    }),
    [navigation],
  );
}

/** The calling screen's route; its parameters are typed by the screen. */
export function useAppRoute<Params extends object = Record<string, never>>() {
  return useRoute<RouteProp<{ screen: Partial<Params> | undefined }, 'screen'>>();
}
