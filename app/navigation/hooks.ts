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
import type {
  AddressOnboardingRouteName,
  AddressParamsOf,
  AddressSettingsRouteName,
  OpenAddressRoute,
  OpenRoute,
  ParamsOf,
} from './routeParams';

type StackHandle = NativeStackNavigationProp<ParamListBase>;

/** A screen's way to others, with the routes that the type of the calls allows. */
type Handle<Open> = Omit<StackHandle, 'navigate' | 'popTo' | 'push' | 'replace'> & {
  navigate: Open;
  push: Open;
  replace: Open;
};

export type AppStackNavigation<Name extends AppStackRouteName = AppStackRouteName> = Omit<
  Handle<OpenRoute>,
  'setParams'
> & {
  setParams: (params: Partial<ParamsOf<Name>>) => void;
  /** Goes back to the most recent screen of this name in the root stack's history. */
  popTo: typeof popTo;
};

/** The calling screen's own handle; its `navigate` returns to a screen that is already open. */
function useReturningNavigation<Open>() {
  const navigation = useNavigation<StackHandle>();
  return useMemo(() => {
    const navigate = (name: string, params?: object) =>
      navigation.navigate(name, params, { pop: true });
    return { ...navigation, navigate } as unknown as Handle<Open>;
  }, [navigation]);
}

/** The way from the calling screen to others. Only `setParams` needs the screen's own name. */
export function useAppStackNavigation<Name extends AppStackRouteName>(): AppStackNavigation<Name> {
  const navigation = useReturningNavigation<OpenRoute>();
  return useMemo(() => ({ ...navigation, popTo }), [navigation]);
}

const NONE = {};

function useRouteWith<Params>() {
  const route = useRoute<RouteProp<ParamListBase>>();
  return useMemo(() => ({ ...route, params: (route.params ?? NONE) as Params }), [route]);
}

/** The calling screen's route: `useAppRoute<'ChargeLimit'>().params.vehicleId`. */
export const useAppRoute = <Name extends AppStackRouteName>() => useRouteWith<ParamsOf<Name>>();

/** The way between the screens of an address stack: the onboarding's, the settings' or either. */
export const useAddressCaptureOnboardingNavigation = () =>
  useReturningNavigation<OpenAddressRoute<AddressOnboardingRouteName>>();
export const useAddressCaptureSettingsNavigation = () =>
  useReturningNavigation<OpenAddressRoute<AddressSettingsRouteName>>();
export const useAddressCaptureNavigation = () =>
  useReturningNavigation<OpenAddressRoute<AddressOnboardingRouteName | AddressSettingsRouteName>>();

/** The calling screen's route inside an address stack. */
export const useAddressCaptureRoute = <
  Name extends AddressOnboardingRouteName | AddressSettingsRouteName,
>() => useRouteWith<AddressParamsOf<Name>>();
