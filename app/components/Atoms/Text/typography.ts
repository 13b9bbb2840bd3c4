import type { PropMap } from '../Box/propMaps';
import type { StyleProps } from '../Box/styleValues';

export const typography = {
  color: { attribute: ['color', 'textDecorationColor'], scale: 'colors' },
  fontFamily: { attribute: 'fontFamily', scale: 'fonts' },
  fontSize: { attribute: 'fontSize', scale: 'fontSizes' },
  fontStyle: { attribute: 'fontStyle' },
  fontWeight: { attribute: 'fontWeight', scale: 'fontWeights' },
  lineHeight: { attribute: 'lineHeight', scale: 'lineHeights' },
  textAlign: { attribute: 'textAlign' },
  textDecoration: { attribute: 'textDecorationLine', scale: 'textDecoration' },
} as const satisfies PropMap;

export type TypographyProps = StyleProps<typeof typography>;
