/*
 * Draws a small triangle out of the borders of an empty View; the caller's style comes last and
 * can turn it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LegacyColors } from '#/theme/legacyColors';

type TriangleProps = { triangleStyle?: StyleProp<ViewStyle> };

/** The tail of a card; it points up. */
export const Triangle = ({ triangleStyle }: TriangleProps) => (
  <View style={[styles.triangle, triangleStyle]} />
);

/**
 * Just the bottom border has a colour: 12 high and 10 + 10 = 20 wide at its base.
 */
const styles = StyleSheet.create({
  triangle: {
    width: 0,
    height: 0,
    borderBottomWidth: 12,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomColor: LegacyColors.WHITE,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
