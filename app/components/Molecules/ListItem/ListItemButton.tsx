/*
 * Draws a compact text button for a list row. The look is built first from the style that
 * getButtonStyle gives for the current state; with onPress it goes inside a Pressable, without it
 * the look is returned by itself. Pressing in and out changes isPressed, which selects the style
 * of the next render.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { ButtonIcon, ButtonLoading } from '#/components/Atoms/Button/ButtonParts';
import { type ButtonAction, getButtonStyle } from '#/components/Atoms/Button/styles';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';

type ListItemButtonProps = {
  action?: ButtonAction;
  label: string;
  /** For screen readers, where the label says too little by itself. */
  accessibilityLabel?: string;
  /** Missing where the row around it takes the press: then it only looks like a button. */
  onPress?: () => void;
  /**
   * Drawn in the style's icon colour, whatever fill the descriptor holds, as that is set after the
   * spread. The same goes for trailingIcon.
   */
  leadingIcon?: IconDescriptor;
  trailingIcon?: IconDescriptor;
  /**
   * Replaces label and icons with the loading sign and blocks presses. The style stays that of an
   * active button unless inactive is set as well.
   */
  loading?: boolean;
  inactive?: boolean;
  testID?: string;
};

/** A small underlined text button at the end of a row. */
export function ListItemButton({
  action = 'primary',
  label,
  accessibilityLabel = label,
  onPress,
  leadingIcon,
  trailingIcon,
  loading = false,
  inactive = false,
  testID,
}: ListItemButtonProps) {
  // Changes only through the Pressable, so a button without onPress never looks selected.
  const [isPressed, setIsPressed] = useState(false);
  // Has to stand before the early return below, so that the hooks run in the same order whether or
  // not there is a handler.
  const press = useDebouncedPress(onPress);
  // Inactive wins over pressed, so a button that is switched off under the finger loses its
  // selected look at once.
  const style = getButtonStyle(
    'text',
    action,
    inactive ? 'inactive' : isPressed ? 'selected' : 'active',
  );
  const look = (
    <Box
      direction="row"
      alignItems="center"
      justifyContent="center"
      background={style.background}
      borderColor={style.border}
      borderWidth={style.border ? 'border.button.outlineButton' : undefined}
      borderRadius="button.primary"
      opacity={style.opacity}
    >
      <Stack axis="horizontal" alignItems="center" shrink={1} gap="8">
        {loading ? (
          <ButtonLoading color={style.icon} testID={testID} />
        ) : (
          <>
            {leadingIcon && <ButtonIcon {...leadingIcon} fill={style.icon} />}
            <Box shrink={1} borderBottomWidth="sm" borderColor={style.text}>
              <Text
                color={style.text}
                textAlign="right"
                testID={testID && `${testID}-text`}
                {...fontTokens('text.button.semibold')}
              >
                {label}
              </Text>
            </Box>
            {trailingIcon && <ButtonIcon {...trailingIcon} fill={style.icon} />}
          </>
        )}
      </Stack>
    </Box>
  );
  // No role and no touch area of its own: the row around it stays the one button and gets the
  // press. accessibilityLabel has no effect then, and testID appears only on the parts inside.
  if (!onPress) return look;
  // The reach style is at least 44 high but has margins of -12 above and below, so at that height
  // it takes up 20 in the row. A smaller margin would make rows with a button higher.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      disabled={inactive || loading}
      onPress={press}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.reach}
      testID={testID}
    >
      {look}
    </Pressable>
  );
}

/** The area for the finger is higher than the row has room for. */
const styles = StyleSheet.create({
  reach: {
    minWidth: 44,
    minHeight: 44,
    marginVertical: -12,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
