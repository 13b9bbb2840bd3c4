import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Box, type BoxStyleProps } from '#/components/Atoms/Box/Box';

type OptionProps = BoxStyleProps & {
  value: string;
  label: string;
  isChosen: boolean;
  onChange: (value: string) => void;
  onWidth: (value: string, width: number) => void;
  children: ReactNode;
};

/** One option of a row; it tells how wide it has become. */
export const Option = ({
  value,
  label,
  isChosen,
  onChange,
  onWidth,
  children,
  ...box
}: OptionProps) => (
  <Box
    as={Pressable}
    accessibilityRole="radio"
    accessibilityLabel={label}
    aria-checked={isChosen}
    testID={`picker-option-${value}`}
    onPress={() => onChange(value)}
    onLayout={({ nativeEvent }: { nativeEvent: { layout: { width: number } } }) =>
      onWidth(value, nativeEvent.layout.width)
    }
    {...box}
  >
    {children}
  </Box>
);
