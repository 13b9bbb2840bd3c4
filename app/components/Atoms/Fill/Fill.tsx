import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useTheme } from '#/theme/AppThemeProvider';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { Colour } from '../Box/styleValues';
import { type ColorOrGradient, colorOrGradient } from '../CircularProgress/colorOrGradient';

type GradientProps = Extract<ColorOrGradient, { type: 'gradient' }>['values'];

function Gradient({ color1, color2, x1, y1, x2, y2 }: GradientProps) {
  const id = useId();
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={id} x1={`${100 - x2}%`} y1={`${y2}%`} x2={`${100 - x1}%`} y2={`${y1}%`}>
          <Stop offset="0" stopColor={color1} />
          <Stop offset="1" stopColor={color2} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

type FillProps = {
  /** The theme may hold a gradient for it, which runs from right to left. */
  colour: Colour;
  borderRadius?: number;
};

/** Paints all of what it lies in, below what follows. */
export function Fill({ colour, borderRadius }: FillProps) {
  const { colors } = useTheme();
  const paint = colorOrGradient(String(safeObjectValue(colors, colour) ?? colour), colour);
  const backgroundColor = paint.type === 'color' ? paint.value : undefined;
  return (
    // Phones measure the drawing's percentages by this view, as they would leave out a padding.
    <View style={[styles.fill, { backgroundColor, borderRadius }]}>
      {paint.type === 'gradient' && <Gradient {...paint.values} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
