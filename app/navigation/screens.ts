import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, createElement, use } from 'react';

export type Screen = {
  component: ComponentType<any>;
  options?: NativeStackNavigationOptions;
  /** Loads the screen's file ahead of its first opening. */
  preload?: () => Promise<unknown>;
};

/** A feature's screens under their route names. */
export type Routes = Record<string, Screen>;

/**
 * A screen whose file is loaded when it is first opened. Unlike React's own `lazy`, one that is
 * loaded ahead shows at once, without a moment of waiting.
 */
export function screen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  options?: NativeStackNavigationOptions,
): Screen {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;
  const open = async () => {
    try {
      loaded = (await load())[name];
      return loaded;
    } catch (error) {
      loading = undefined;
      throw error;
    }
  };
  const preload = () => {
    loading ??= open();
    return loading;
  };
  const opened = (props: Props) => createElement(loaded ?? use(preload()), props);
  return { component: opened, options, preload };
}
