/*
 * Draws a square pressable box, rounded and shadowed by the theme, with an icon or a spinner in
 * its middle. The press state held here and `inactive` together pick one state name, which goes
 * into the tokens of both background and icon, so the two change together. Presses pass through
 * the debouncing hook on their way to `onPress`.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useTheme } from '#/theme/AppThemeProvider';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { Box } from '../Box/Box';
import type { IconDescriptor } from '../Icon/Icon';
import { Stack } from '../Stack/Stack';
import { ButtonIcon, ButtonLoading } from './ButtonParts';

type FloatingActionButtonProps = {
  icon: IconDescriptor;
  /** For screen readers; it isn't shown. */
  label: string;
  onPress?: () => void;
  /**
   * Swaps the icon for a spinner and no more; it is `inactive` that disables the button.
   */
  loading?: boolean;
  inactive?: boolean;
  /** Its diameter. */
  size?: number;
  testID?: string;
};

/** A round button that floats over the content. */
export function FloatingActionButton({
  icon,
  label,
  onPress,
  loading = false,
  inactive = false,
  size = 64,
  testID,
}: FloatingActionButtonProps) {
  const { colors, dimension } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const press = useDebouncedPress(onPress);
  // `inactive` is asked first, so a button that is disabled while held down isn't drawn as
  // selected.
  const state = inactive ? 'inactive' : isPressed ? 'selected' : 'active';
  // `as const` keeps the type a union of three exact tokens instead of a string, which the colour
  // props need.
  const fill = `icon.button.fabButton.${state}.fill` as const;
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={inactive}
      onPress={() => press()}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID={testID}
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="button.fabButton"
      background={`button.fabButton.${state}.fill`}
      style={{
        shadowOpacity: 0.1,
        shadowColor: colors['shadow.button.fabButton.color'],
        shadowOffset: {
          width: Number(dimension['shadow.button.fabButton.x']),
          height: Number(dimension['shadow.button.fabButton.y']),
        },
        shadowRadius: Number(dimension['shadow.button.fabButton.blur']),
      }}
    >
      <Stack axis="horizontal" gap="8">
        {loading ? <ButtonLoading color={fill} /> : <ButtonIcon {...icon} fill={fill} />}
      </Stack>
    </Box>
  );
}
