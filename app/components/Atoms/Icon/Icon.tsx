/*
 * Draws one icon as a single path, found by set and name, with its size and colours looked up in
 * the theme. Sizes may be short names or full sizing tokens.
 */
import { Path, Svg } from 'react-native-svg';
import { useTheme } from '#/theme/AppThemeProvider';
import type { SizeToken } from '#/theme/tokens';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { Box } from '../Box/Box';
import type { Colour } from '../Box/styleValues';
import { type IconName, type IconSet, Icons } from './Icons';

/**
 * Both the type and the check at run time are derived from this list, so a new size is added here,
 * and needs a "sizing.icon" token in the theme.
 */
const SIZES = ['xs', 'sm', 'md', 'lg', 'xl'] as const;
export type IconSize = (typeof SIZES)[number];

/** A set, and a drawing that it has. */
export type IconChoice = { [Set in IconSet]: { set: Set; name: IconName<Set> } }[IconSet];

export type IconLook = {
  /** One of the five sizes, or a sizing token. */
  size?: IconSize | SizeToken<'sizing'>;
  /**
   * False or null leaves the drawing unfilled.
   */
  fill?: Colour | false | null;
  color?: Colour;
  testID?: string;
};

export type IconDescriptor = IconChoice & IconLook;

export const isIconSizeOption = (size: string): size is IconSize =>
  (SIZES as readonly string[]).includes(size);

/**
 * The types rule out a wrong name, but a cast or outside data can still bring one; it throws here
 * rather than drawing nothing.
 */
function findDrawing(set: IconSet, name: string) {
  const drawings = safeObjectValue(Icons, set);
  const drawing = drawings && safeObjectValue(drawings, name);
  if (!drawing) throw new Error(`Selected icon (${name}) does not exist in set (${set})`);
  return drawing;
}

const DEFAULT_COLOUR = 'icon.list.fill';

export function Icon({
  set,
  name,
  size = 'sm',
  fill = DEFAULT_COLOUR,
  color,
  testID,
}: IconDescriptor) {
  const { colors, sizing } = useTheme();
  // "md" becomes "sizing.icon.md", while a full token is looked up as it is.
  const length = safeObjectValue(sizing, isIconSizeOption(size) ? `sizing.icon.${size}` : size);
  // What the theme doesn't know is passed on as it stands, so a plain colour such as "white" works
  // too.
  const paint = (token: string) => safeObjectValue(colors, token) ?? token;
  // Some hosts set only the colour, and mean the drawing to take it.
  const shown = color && fill === DEFAULT_COLOUR ? color : fill;
  return (
    <Box>
      <Svg
        width={length}
        height={length}
        viewBox="0 0 256 256"
        color={paint(color ?? DEFAULT_COLOUR)}
        fill={shown ? paint(shown) : 'none'}
        testID={testID}
      >
        <Path d={findDrawing(set, name)} />
      </Svg>
    </Box>
  );
}
