/*
 * Draws a progress ring as two arcs, a track and the value upon it. Each arc's token is resolved
 * to a colour or a gradient, and its path serves as a mask through which a painted square shows.
 * The ids of masks and gradients are built from the arc's name, which must be the same where they
 * are defined and where they are used. The drawing is positioned absolutely, so the children are
 * centred over it.
 */
import { type ReactNode, useId, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Mask, Path, Rect, Stop, Svg } from 'react-native-svg';
import { useTheme } from '#/theme/AppThemeProvider';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { type ColorOrGradient, circlePath, colorOrGradient } from './colorOrGradient';

type CircularProgressProps = {
  size?: number;
  /** In hundredths of the full circle. */
  value: number;
  /**
   * How far the track runs, in the same hundredths as `value`. It doesn't scale the value: 50
   * fills half of the circle whatever the total.
   */
  total?: number;
  thickness?: number;
  /** Colour tokens; the theme may hold a gradient for them. */
  color?: string;
  secondaryColor?: string;
  testID?: string;
  children?: ReactNode;
};

/** Just below 3.6 degrees, so that a full circle doesn't close onto nothing. */
const DEGREES = 3.59999;

/**
 * The fallback serves twice: when the theme lacks the token, and when its gradient can't be read.
 */
function usePaint(token: string, fallback: string) {
  const { colors } = useTheme();
  return useMemo(
    () => colorOrGradient(String(safeObjectValue(colors, token) ?? fallback), fallback),
    [colors, token, fallback],
  );
}

/**
 * A plain colour needs no definition, as the square is then filled with it directly.
 */
function Gradient({ id, paint }: { id: string; paint: ColorOrGradient }) {
  if (paint.type === 'color') return null;
  const { color1, color2, x1, y1, x2, y2 } = paint.values;
  return (
    <LinearGradient id={id} x1={`${x1}%`} y1={`${y1}%`} x2={`${x2}%`} y2={`${y2}%`}>
      <Stop offset="0" stopColor={color1} stopOpacity="1" />
      <Stop offset="1" stopColor={color2} stopOpacity="1" />
    </LinearGradient>
  );
}

/** A ring that fills clockwise from the top, with room for something in its middle. */
export function CircularProgress({
  size = 100,
  value,
  total = 100,
  thickness = 8,
  color = 'display.roundel.progress.charging.fill',
  secondaryColor = 'display.roundel.progress.background.fill',
  testID,
  children,
}: CircularProgressProps) {
  // Several rings may show at once, and browsers look ids up in the whole page.
  const id = useId();
  const centre = size / 2;
  // A stroke lies half on either side of its path, so the radius gives up half the thickness to
  // stay inside the drawing: size 100 and thickness 8 give a radius of 46, and an outer edge at
  // 50.
  const radius = centre - thickness / 2;
  // The track comes first so that the value is painted over it. Both entries call a hook, so
  // neither may become conditional; a value of 0 instead gets `false` for a path, which both loops
  // below skip, as round caps would otherwise leave a dot. A value of 25 runs from -90 to about 0
  // degrees, from the top to 3 o'clock.
  const arcs = [
    {
      name: `totalCircle${id}`,
      paint: usePaint(secondaryColor, '#052926'),
      path: circlePath(centre, centre, radius, 0, total * DEGREES),
    },
    {
      name: `valueCircle${id}`,
      paint: usePaint(color, '#e1DAD1'),
      path: value > 0 && circlePath(centre, centre, radius, -90, value * DEGREES - 90),
    },
  ];
  // The squares span the whole drawing, so a gradient runs across the full ring and doesn't shift
  // as the value's arc grows.
  return (
    <View style={[styles.ring, { width: size, height: size }]} testID={testID}>
      <Svg width={size} height={size} style={styles.canvas}>
        {arcs.map(
          ({ name, paint, path }) =>
            path && (
              <Defs key={name}>
                <Gradient id={`${name}Gradient`} paint={paint} />
                <Mask
                  id={`${name}Mask`}
                  maskUnits="userSpaceOnUse"
                  x="0"
                  y="0"
                  width={size}
                  height={size}
                >
                  <Path
                    d={path}
                    stroke="white"
                    strokeWidth={thickness}
                    strokeLinecap="round"
                    fill="none"
                  />
                </Mask>
              </Defs>
            ),
        )}
        {arcs.map(
          ({ name, paint, path }) =>
            path && (
              <Rect
                key={name}
                width={size}
                height={size}
                fill={paint.type === 'color' ? paint.value : `url(#${name}Gradient)`}
                mask={`url(#${name}Mask)`}
              />
            ),
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  canvas: { position: 'absolute', top: 0, left: 0 },
});
