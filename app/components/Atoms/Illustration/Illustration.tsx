/*
 * Draws a named illustration from generated shapes whose colours are mostly names of tones. The
 * foreground token yields the shading tones, the background and additional tokens yield the rest,
 * and each shape looks up its fill and stroke among them.
 */
import { Path, Svg } from 'react-native-svg';
import { useTheme } from '#/theme/AppThemeProvider';
import type { ColourToken } from '#/theme/tokens';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { type IllustrationName, illustrations } from './illustrations.generated';
import { tonesOf } from './tones';

export type Drawing = {
  width: number;
  height: number;
  /**
   * Painted in this order, so later shapes cover earlier ones.
   */
  shapes: {
    d: string;
    /**
     * A tone's name or a colour; without one the shape isn't filled.
     */
    fill?: string;
    stroke?: string;
    /**
     * The stroke's width, in the drawing's own units.
     */
    width?: number;
    opacity?: number;
    /** The six numbers of an SVG matrix. */
    at?: number[];
  }[];
};

export type IllustrationProps = {
  name: IllustrationName;
  background?: ColourToken;
  foreground?: ColourToken;
  additionalColors?: readonly ColourToken[];
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  testID?: string;
};

const NONE: readonly ColourToken[] = [];

/** A drawing in the brand's colours. */
export function Illustration({
  name,
  background = 'illustrations.default.background.fill',
  foreground = 'illustrations.default.foreground.fill',
  additionalColors = NONE,
  width = 300,
  height = 250,
  testID,
}: IllustrationProps) {
  const { colors } = useTheme();
  const drawing = safeObjectValue(illustrations, name);
  // Must stay below useTheme, since a hook may not be skipped when the name changes.
  if (!drawing) return null;
  const paint = (token: string) => safeObjectValue(colors, token) as string | undefined;
  const figure = paint(foreground) ?? 'purple';
  // Tokens that the theme lacks become empty lists, which flatMap drops, so the later ones move
  // up: an unknown token followed by "alt.dark.purple" makes that purple `extra1`. `extra2` then
  // takes the same colour, and with no tokens at all both take the figure's.
  const [extra1 = figure, extra2 = extra1] = additionalColors.flatMap(
    (token) => paint(token) ?? [],
  );
  // These keys are the words that the generated shapes may use in `fill` and `stroke`; renaming
  // one here would pass the bare word on as if it were a colour.
  const tones: Record<string, string> = {
    ...tonesOf(figure, colors),
    ground: paint(background) ?? 'yellow',
    white: '#FFFFFF',
    extra1,
    extra2,
  };
  // what is no tone is a colour of its own, as skin is
  const colourOf = (name?: string) => name && (tones[name] ?? name);
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
      testID={testID}
    >
      {drawing.shapes.map(({ d, fill, stroke, at, opacity, ...line }, index) => (
        <Path
          key={index}
          d={d}
          fill={colourOf(fill) ?? 'none'}
          stroke={colourOf(stroke)}
          strokeWidth={line.width}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={opacity}
          transform={at && `matrix(${at.join(' ')})`}
        />
      ))}
    </Svg>
  );
}
