import type { ComponentProps, ElementType } from 'react';
import { View } from 'react-native';
import { useTheme } from '#/theme/AppThemeProvider';
import * as maps from './propMaps';
import type { StyleProps } from './styleValues';
import { shadow, system } from './system';

/** Each takes a token name of the active brand, or a plain style value. */
export type BoxStyleProps = StyleProps<typeof maps.space> &
  StyleProps<typeof maps.background> &
  StyleProps<typeof maps.border> &
  StyleProps<typeof maps.flexbox> &
  StyleProps<typeof maps.layout> &
  StyleProps<typeof maps.opacity> &
  StyleProps<typeof maps.position> &
  StyleProps<typeof maps.shadow>;

export type BoxProps<As extends ElementType = typeof View> = BoxStyleProps & {
  as?: As;
} & Omit<ComponentProps<As>, keyof BoxStyleProps | 'as'>;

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
