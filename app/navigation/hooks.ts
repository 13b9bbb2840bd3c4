import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { popTo } from './navigationService';
import type { AppStackRouteName } from './routeNames';
import type { OpenRoute, ParamsOf } from './routeParams';

type StackHandle = NativeStackNavigationProp<ParamListBase>;

export type AppStackNavigation<Name extends AppStackRouteName = AppStackRouteName> = Omit<
  StackHandle,
  'navigate' | 'popTo' | 'push' | 'replace' | 'setParams'
> & {
  /** Returns to the screen when it is already open. */
  navigate: OpenRoute;
  push: OpenRoute;
  replace: OpenRoute;
  setParams: (params: Partial<ParamsOf<Name>>) => void;
  /** Goes back to the most recent screen of this name in the root stack's history. */
  popTo: typeof popTo;
};

/** The way from the calling screen to others. Only `setParams` needs the screen's own name. */
export function useAppStackNavigation<Name extends AppStackRouteName>(): AppStackNavigation<Name> {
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

const NONE = {};

/** The calling screen's route: `useAppRoute<'ChargeLimit'>().params.vehicleId`. */
export function useAppRoute<Name extends AppStackRouteName>() {
  const route = useRoute<RouteProp<ParamListBase>>();
  return useMemo(() => ({ ...route, params: (route.params ?? NONE) as ParamsOf<Name> }), [route]);
}
