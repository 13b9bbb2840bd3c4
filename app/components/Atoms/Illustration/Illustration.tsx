import { Path, Svg } from 'react-native-svg';
import { useTheme } from '#/theme/AppThemeProvider';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { illustrations } from './illustrations.generated';

type Role = 'ground' | 'figure' | 'extra1' | 'extra2' | 'white';

export type Drawing = {
  width: number;
  height: number;
  shapes: {
    d: string;
    fill?: string;
    stroke?: string;
    width?: number;
    opacity?: number;
    /** Moved by x and y, then enlarged. */
    at?: number[];
  }[];
};

export type IllustrationProps = {
  /** A name that the set lacks draws nothing. */
  name: string;
  /** Colour tokens of the theme. */
  background?: string;
  foreground?: string;
  additionalColors?: readonly string[];
  width?: number;
  height?: number;
  testID?: string;
};

const NONE: readonly string[] = [];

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
  if (!drawing) return null;
  const paint = (token: string) => safeObjectValue(colors, token) as string | undefined;
  const figure = paint(foreground) ?? 'purple';
  const [extra1 = figure, extra2 = extra1] = additionalColors.flatMap(
    (token) => paint(token) ?? [],
  );
  const colours: Record<Role, string> = {
    ground: paint(background) ?? 'yellow',
    figure,
    extra1,
    extra2,
    white: '#FFFFFF',
  };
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
          fill={stroke ? 'none' : colours[fill as Role]}
          stroke={stroke && colours[stroke as Role]}
          strokeWidth={line.width}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={opacity}
          transform={at && `translate(${at[0]} ${at[1]}) scale(${at[2]})`}
        />
      ))}
    </Svg>
  );
}
