import { StyleSheet, type TouchableOpacity } from 'react-native';
import type { BoxProps } from '../Box/Box';
import { Touchable } from './Touchable';

type IconButtonProps = BoxProps<typeof TouchableOpacity> & {
  /** For screen readers: what a press does, unless the content says it. */
  label?: string;
};

/** An icon to press. Around it the area is large enough for a finger, and takes no room. */
export const IconButton = ({ label, ...props }: IconButtonProps) => (
  <Touchable accessibilityLabel={label} hitSlop={0} style={styles.reach} {...props} />
);

const REACH = 14;

const styles = StyleSheet.create({ reach: { padding: REACH, margin: -REACH } });
