import type { ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';
import { useTheme } from '#/theme/AppThemeProvider';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { BoxStyleProps } from '../Box/Box';
import { flexbox } from '../Box/propMaps';
import { system } from '../Box/system';
import { type TypographyProps, typography } from './typography';
import { type TextVariant, variants } from './variants';

export type TextProps = { variant?: TextVariant } & TypographyProps &
  Pick<BoxStyleProps, keyof typeof flexbox> &
  Omit<ComponentProps<typeof NativeText>, keyof TypographyProps | keyof typeof flexbox>;

const textStyle = system(typography, flexbox);
const STYLE_PROPS = new Set([...Object.keys(typography), ...Object.keys(flexbox)]);

/** How far the phone's font scaling enlarges words at most. */
export const LARGEST_SCALE = 1.5;

/**
 * Words in one of the design system's styles. Without a variant, family and size come from the
 * text around it. Without words there is nothing: phones would keep a line free.
 */
export function Text({ variant, style, ...props }: TextProps) {
  const theme = useTheme();
  if ([props.children].flat().every((child) => !child && child !== 0)) return null;
  const passed: Record<string, unknown> = {};
  for (const name of Object.keys(props)) {
    if (!STYLE_PROPS.has(name)) passed[name] = (props as Record<string, unknown>)[name];
  }
  const styled = {
    color: 'text.body.fill',
    ...(variant && safeObjectValue(variants, variant)),
    ...props,
    theme,
  };
  return (
    <NativeText
      {...passed}
      maxFontSizeMultiplier={LARGEST_SCALE}
      style={[textStyle(styled), style]}
    />
  );
}
