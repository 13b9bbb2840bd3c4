/*
 * Builds one brand's table of design tokens, keyed by dotted names. Colours are resolved by
 * merging the shared ramps with the brand's own and looking up each component's step in the
 * result. Typography is spread out from the shared text styles into one table per property, while
 * the sizes pass through unchanged. Later spreads win over earlier ones, so their order matters.
 */
import { componentColours } from '../componentColours';
import { borderWidths, dimension, opacity, other, radii, sizing, space } from '../sizes';
import { type TextStyle, textStyles } from '../textStyles';
import type {
  BrandColour,
  BrandGradient,
  ColourToken,
  RampColour,
  RareColour,
  UnderlinedStyle,
} from '../tokens';
import type { AppTheme, Scale } from '../types';
import { sharedGradients, sharedRamps } from './statusRamps';

/**
 * Maps a token to a colour or, for component colours, to the name of a ramp step.
 */
type Colours = Record<string, string>;

/**
 * What a brand must bring itself; only `colours` may be left out.
 */
type Brand = {
  fonts: { body: string; headings: string };
  ramps: Record<BrandColour, string>;
  gradients: Record<BrandGradient, string>;
  /** Component colours for which the brand takes another ramp step than the others. */
  colours?: { [Token in ColourToken | RareColour]?: RampColour | `#${string}` };
};

/** Builds a brand's whole token table from what is its own. */
export function makeBrand({ fonts, ramps, gradients, colours }: Brand): AppTheme {
  return {
    colors: makeColours(
      { ...sharedRamps, ...ramps },
      { ...sharedGradients, ...gradients },
      colours,
    ),
    ...makeTypography(fonts),
    borderWidths,
    space,
    dimension,
    other,
    radii,
    opacity,
    sizing,
  };
}

/**
 * Expects ramps that are already merged. Steps are looked up once and not followed further, so a
 * component colour cannot point to another component colour.
 */
function makeColours(ramps: Colours, gradients: Colours, own: Colours = {}) {
  // A step is a ramp's key or a colour: `caution.9` from the shared ramp becomes `#E5484D`, while
  // a hex value finds no entry and is kept. `own` is spread last, so the brand's choice replaces
  // the common one.
  const components = Object.entries({ ...componentColours, ...own }).map(([token, step]) => [
    token,
    ramps[step] ?? step,
  ]);
  // The ocean and electric gradients and the neutral ramp are not among the shared ones, so the
  // brand has to supply them. Component colours come last and win over an equal name above.
  return {
    ...ramps,
    ...gradients,
    'display.roundel.progress.charging.fill': gradients['gradient.ocean.linear'],
    'display.roundel.progress.boost.fill': gradients['gradient.electric.linear'],
    'shadow.snackbar.default.color': translucent(ramps['neutral.11']),
    'shadow.actionSheet.dropShadow.color': translucent(ramps['neutral.9']),
    ...Object.fromEntries(components),
  } as AppTheme['colors'];
}

/**
 * Needs the form `#RRGGBB`: `#30A46C` gives `rgba(48, 164, 108, 0.25)`. With three digits the last
 * channel would be NaN.
 */
function translucent(colour: string) {
  const channel = (at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  return `rgba(${channel(1)}, ${channel(3)}, ${channel(5)}, 0.25)`;
}

const UNDERLINED: UnderlinedStyle[] = [
  'text.caption.link',
  'text.footnote.link',
  'text.link.semibold',
  'text.button.underline',
  'text.infoAccordion.expanded.link',
];

/**
 * Plain strings, so the compiler does not catch a misspelt name here as it does in `UNDERLINED`.
 */
const UPPERCASE = [
  'text.list.titleRow.title.default',
  'text.list.titleRow.label.default',
  'text.cards.placeholderCard.subTitle.semibold',
];

const px = (length: number) => `${length}px`;

/**
 * The length is both name and value: the prefix `text.typeScale.fontSize` with 8 gives
 * `text.typeScale.fontSize.8` as `8px`.
 */
const numbered = (prefix: string, lengths: number[]): Scale =>
  Object.fromEntries(lengths.map((length) => [`${prefix}.${length}`, px(length)]));

function makeTypography(fonts: Brand['fonts']) {
  // The wider type lets optional fields such as `paragraph` be read on each style.
  const styles: [string, TextStyle][] = Object.entries(textStyles);
  // Makes one entry per text style: a style of size 14 gets its name plus `.fontSize`, with the
  // value `14px`.
  const scale = (suffix: string, value: (style: TextStyle) => string | number) =>
    Object.fromEntries(styles.map(([name, style]) => [`${name}.${suffix}`, value(style)]));
  // For properties that only some styles have; the listed names all get the same value.
  const marked = (names: string[], suffix: string, value: string) =>
    Object.fromEntries(names.map((name) => [`${name}.${suffix}`, value]));

  // Tables with generated entries add the fixed names after them. Styles without paragraph
  // spacing, or with zero, get no entry instead of `0px`.
  return {
    fonts: {
      ...scale('fontFamily', ({ family }) => fonts[family]),
      'typeset.fontFamily.iOS.body': fonts.body,
      'typeset.fontFamily.iOS.headings': fonts.headings,
      'typeset.fontFamily.android': 'System',
    },
    fontSizes: {
      ...scale('fontSize', ({ size }) => px(size)),
      ...numbered('text.typeScale.fontSize', [8, 10, 12, 14, 16, 20, 24, 28, 32, 36]),
    },
    lineHeights: {
      ...scale('lineHeight', ({ line }) => px(line)),
      ...numbered('text.typeset.lineHeight', [12, 16, 20, 24, 28, 32, 40]),
    },
    fontWeights: {
      ...scale('fontWeight', ({ weight }) => weight),
      'text.typeset.fontWeight.regular': 400,
      'text.typeset.fontWeight.medium': 600,
      'text.typeset.fontWeight.semiBold': 600,
      'text.typeset.fontWeight.bold': 500,
    },
    paragraphSpacing: {
      ...Object.fromEntries(
        styles
          .filter(([, { paragraph }]) => paragraph)
          .map(([name, { paragraph = 0 }]) => [`${name}.paragraphSpacing`, px(paragraph)]),
      ),
      'text.typeset.paragraphSpacing.xs': '8px',
      'text.typeset.paragraphSpacing.sm': '12px',
      'text.typeset.paragraphSpacing.md': '16px',
      'text.typeset.paragraphSpacing.lg': '20px',
    },
    textCase: {
      ...marked(UPPERCASE, 'textCase', 'uppercase'),
      'text.typeset.textCase.uppercase': 'uppercase',
    },
    textDecoration: {
      ...marked(UNDERLINED, 'textDecoration', 'underline'),
      'text.strikethrough.regular.textDecoration': 'line-through',
      'text.textDecoration.underline': 'underline',
      'text.textDecoration.strikethrough': 'line-through',
    },
    letterSpacing: {
      'text.cards.demandResponse.title.semiBold.letterSpacing': '0px',
      'text.cards.gauge.offpeakCard.title.semiBold.letterSpacing': '0em',
      'letterSpacing.0': '0em',
    },
  };
}
