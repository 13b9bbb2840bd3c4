// The names that every brand has a value for, by their scales.
import type { componentColours } from './componentColours';
import type * as sizes from './sizes';
import type { textStyles } from './textStyles';

type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;

/** The colours that a brand sets itself. */
export type BrandColour =
  | `${'primary' | 'secondary' | 'neutral'}.${Step}`
  | `tertiary.${3 | 5}`
  | `paper.${1 | 2 | 3}`
  | `earth.${1 | 2}`;

/** The colours that component colours are chosen from. */
export type RampColour =
  | BrandColour
  | `${'caution' | 'warning' | 'amber' | 'success'}.${Step}`
  | `alt.${'light' | 'dark'}.${'green' | 'blue' | 'orange' | 'purple'}`;

export type BrandGradient = `gradient.${'electric' | 'ocean'}.linear`;
export type Gradient = BrandGradient | `gradient.${'electricLight' | 'sunset'}.linear`;

export type ColourToken =
  | RampColour
  | Gradient
  | keyof typeof componentColours
  | `display.roundel.progress.${'charging' | 'boost'}.fill`
  | `shadow.${'snackbar.default' | 'actionSheet.dropShadow'}.color`;

/** The middle of the colour names that begin and end in this way. */
export type ColourBetween<Start extends string, End extends string> = ColourToken extends infer Each
  ? Each extends `${Start}${infer Middle}${End}`
    ? Middle
    : never
  : never;

/** Only some brands have these. */
export type RareColour = `button.filledButton.secondary.${'active' | 'selected'}.border`;

export type TextStyleName = keyof typeof textStyles;

export type UnderlinedStyle =
  | 'text.caption.link'
  | 'text.footnote.link'
  | 'text.link.semibold'
  | 'text.button.underline'
  | 'text.infoAccordion.expanded.link';

type SizeScale = Exclude<keyof typeof sizes, 'default'>;

/** Steps of a scale are numbers there, and may be written as texts. */
export type SizeToken<Scale extends SizeScale> =
  `${keyof (typeof sizes)[Scale] & (string | number)}`;
