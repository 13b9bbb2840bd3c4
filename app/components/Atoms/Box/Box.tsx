import type { ComponentProps, ElementType } from 'react';
import { View } from 'react-native';
import { useTheme } from '#/theme/AppThemeProvider';
import * as maps from './propMaps';
import { shadow, system } from './system';

type Value = string | number | false | null | undefined;

type PropName =
  | keyof typeof maps.space
  | keyof typeof maps.background
  | keyof typeof maps.border
  | keyof typeof maps.flexbox
  | keyof typeof maps.layout
  | keyof typeof maps.opacity
  | keyof typeof maps.position
  | keyof typeof maps.shadow;

/** Each takes a token name of the active brand, or a plain style value. */
export type BoxStyleProps = { [Name in PropName]?: Value };

export type BoxProps<As extends ElementType = typeof View> = BoxStyleProps & {
  as?: As;
} & Omit<ComponentProps<As>, PropName | 'as'>;

const boxStyle = system(
  maps.space,
  maps.background,
  maps.border,
  maps.flexbox,
  maps.layout,
  maps.opacity,
  maps.position,
);
const shadowStyle = shadow(maps.shadow);

const STYLE_PROPS = new Set<string>(Object.values(maps).flatMap((map) => Object.keys(map)));

/** A view, or the element given as `as`, styled by short properties that take token names. */
export function Box<As extends ElementType = typeof View>({
  as,
  style,
  ...props
}: BoxProps<As> & { style?: unknown }) {
  const theme = useTheme();
  const themed = { ...props, theme };
  const Element: ElementType = as ?? View;
  const passed: Record<string, unknown> = {};
  for (const name of Object.keys(props)) {
    if (!STYLE_PROPS.has(name)) passed[name] = (props as Record<string, unknown>)[name];
  }
  return <Element {...passed} style={[boxStyle(themed), shadowStyle(themed), style]} />;
}
