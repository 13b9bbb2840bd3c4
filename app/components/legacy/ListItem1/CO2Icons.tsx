import { Rect, Svg, Text } from 'react-native-svg';
import { addOpacity } from '#/utils/colours';

export type Intensity = { color: string; label: string };

/** A letter for how much carbon a unit of energy has cost. */
export const CO2Icons = ({ intensity: { color, label } }: { intensity: Intensity }) => (
  <Svg width={14} height={14}>
    <Rect width={14} height={14} rx={3} fill={addOpacity(color, 0.15)} />
    <Text x={7} y={11} textAnchor="middle" fontWeight="600" fontSize={11} fill={color}>
      {label}
    </Text>
  </Svg>
);
