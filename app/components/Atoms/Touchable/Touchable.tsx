import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { Box, type BoxProps } from '../Box/Box';

type TouchableProps = BoxProps<typeof TouchableOpacity> &
  Pick<ComponentProps<typeof TouchableOpacity>, 'onPress' | 'disabled'>;

const REACH = { top: 8, right: 8, bottom: 8, left: 8 };

/** An area that dims while it is pressed; a finger may miss it a little. */
export const Touchable = (props: TouchableProps) => (
  <Box as={TouchableOpacity} accessibilityRole="button" hitSlop={REACH} {...props} />
);
