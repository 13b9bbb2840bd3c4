import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, lazy } from 'react';

export type Screen = {
  component: ComponentType<any>;
  options?: NativeStackNavigationOptions;
};

/** A feature's screens under their route names. */
export type Routes = Record<string, Screen>;

/** A screen whose file is loaded when it is first opened. */
export const screen = <Name extends string, Props>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  options?: NativeStackNavigationOptions,
): Screen => ({
  component: lazy(async () => ({ default: (await load())[name] })),
  options,
});
