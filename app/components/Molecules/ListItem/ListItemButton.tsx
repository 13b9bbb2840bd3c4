import { useState } from 'react';
import { Pressable } from 'react-native';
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
  onPress?: () => void;
  leadingIcon?: IconDescriptor;
  trailingIcon?: IconDescriptor;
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
  const [isPressed, setIsPressed] = useState(false);
  const press = useDebouncedPress(onPress);
  const style = getButtonStyle(
    'text',
    action,
    inactive ? 'inactive' : isPressed ? 'selected' : 'active',
  );
  return (
    <Box maxHeight="sizing.48">
      <Box
        as={Pressable}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={label}
        accessibilityState={{ busy: loading, disabled: inactive || loading }}
        disabled={inactive || loading}
        onPress={press}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        testID={testID}
        direction="row"
        alignItems="center"
        justifyContent="center"
        background={style.background}
        borderColor={style.border}
        borderWidth={style.border && 'border.button.outlineButton'}
        borderRadius="button.primary"
        opacity={style.opacity}
      >
        <Stack axis="horizontal" alignItems="center" gap="8">
          {loading ? (
            <ButtonLoading color={style.icon} testID={testID} />
          ) : (
            <>
              {leadingIcon && <ButtonIcon {...leadingIcon} fill={style.icon} />}
              <Box borderBottomWidth="sm" borderColor={style.text}>
                <Text
                  color={style.text}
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
    </Box>
  );
}
