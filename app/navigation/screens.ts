import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, createElement, use } from 'react';
import type { AppStackRouteName, TabRouteName } from './routeNames';

export type Screen = {
  component: ComponentType<any>;
  options?: NativeStackNavigationOptions;
  /** Loads the screen's file ahead of its first opening. */
  preload?: () => Promise<unknown>;
};

/** A feature's screens under the names of their routes or tabs. */
export type Routes = Partial<Record<AppStackRouteName | TabRouteName, Screen>>;

/**
 * A screen whose file is loaded when it is first opened. Unlike React's own `lazy`, one that is
 * loaded ahead shows at once.
 */
export function screen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  options?: NativeStackNavigationOptions,
): Screen {
  let loading: Promise<ComponentType<Props>> | undefined;
  const open = async () => {
    try {
      const { [name]: value } = await load();
      // React doesn't wait for a promise that carries its value.
      Object.assign(loading as object, { status: 'fulfilled', value });
      return value;
    } catch (error) {
      loading = undefined;
      throw error;
    }
  };
  const preload = () => {
    loading ??= open();
    return loading;
  };
  const component = (props: Props) => createElement(use(preload()), props);
  Object.defineProperty(component, 'name', { value: name });
  return { component, options, preload };
}
