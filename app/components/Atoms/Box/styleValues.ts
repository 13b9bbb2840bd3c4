import type { TextStyle, ViewStyle } from 'react-native';
import type { ColourToken, SizeToken, TextStyleName, UnderlinedStyle } from '#/theme/tokens';
import type { PropMap } from './propMaps';

export type Colour = ColourToken | `#${string}` | `rgba(${string}` | 'transparent' | 'white';

/** A zero that is to be set stands there as a text. */
type Length = number | `${number}%` | `${number}px` | 'auto' | '0';

/** What a property of each scale takes: a token of the theme, or a plain value. */
type ScaleValues = {
  colors: Colour;
  space: SizeToken<'space'> | Length;
  radii: SizeToken<'radii'> | number;
  borderWidths: SizeToken<'borderWidths'> | number;
  sizing: SizeToken<'sizing'> | Length;
  opacity: SizeToken<'opacity'> | number;
  dimension: SizeToken<'dimension'> | number;
  other: SizeToken<'other'> | ViewStyle['borderStyle'];
  fonts: `${TextStyleName}.fontFamily`;
  fontSizes: `${TextStyleName}.fontSize` | `${number}px` | number;
  lineHeights: `${TextStyleName}.lineHeight` | `${number}px` | number;
  fontWeights:
    | `${TextStyleName}.fontWeight`
    | `text.typeset.fontWeight.${'regular' | 'medium' | 'semiBold' | 'bold'}`
    | TextStyle['fontWeight'];
  textDecoration:
    | `${UnderlinedStyle | 'text.strikethrough.regular'}.textDecoration`
    | `text.textDecoration.${'underline' | 'strikethrough'}`
    | TextStyle['textDecorationLine'];
};

type Style = ViewStyle & TextStyle;

type ValueOf<Entry> = Entry extends { scale: infer Scale extends keyof ScaleValues }
  ? ScaleValues[Scale]
  : Entry extends { attribute: infer Attribute extends keyof Style }
    ? Style[Attribute]
    : string;

/** The properties of a map. An empty value sets nothing. */
export type StyleProps<Map extends PropMap> = {
  [Name in keyof Map]?: ValueOf<Map[Name]> | false | null;
};
