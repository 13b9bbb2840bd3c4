import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LegacyColors } from '#/theme/legacyColors';

const line: ViewStyle = { height: 1, width: '100%', backgroundColor: LegacyColors.GREY050 };

export const HorizontalSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[line, style]} />
);
