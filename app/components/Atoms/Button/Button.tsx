import { useState } from 'react';
import { Pressable, useWindowDimensions } from 'react-native';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { Box } from '../Box/Box';
import type { IconDescriptor } from '../Icon/Icon';
import { Stack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { fontTokens } from '../Text/variants';
import { ButtonIcon, ButtonLoading } from './ButtonParts';
import { type ButtonAction, type ButtonVariant, getButtonStyle } from './styles';

export type ButtonProps = {
  variant: ButtonVariant;
  action: ButtonAction;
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

const LABEL = fontTokens('text.button.semibold');

const HEIGHT = 48;
/** Large letters need more lines. */
const MOST_HEIGHT = 2 * HEIGHT;

export function Button({
  variant,
  action,
  label,
  accessibilityLabel = label,
  onPress,
  leadingIcon,
  trailingIcon,
  loading = false,
  inactive = false,
  testID,
}: ButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const press = useDebouncedPress(onPress);
  const { fontScale } = useWindowDimensions();
  const isText = variant === 'text';
  const style = getButtonStyle(
    variant,
    action,
    inactive ? 'inactive' : isPressed ? 'selected' : 'active',
  );
  const text = (
    <Text
      color={style.text}
      textAlign="center"
      shrink={1}
      testID={testID && `${testID}-text`}
      {...LABEL}
    >
      {label}
    </Text>
  );
  return (
    <Box grow={isText ? undefined : 1} maxHeight={fontScale > 1 ? MOST_HEIGHT : HEIGHT}>
      <Box
        as={Pressable}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-busy={loading}
        disabled={inactive || loading}
        onPress={() => press()}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        testID={testID}
        minHeight={HEIGHT}
        py="4"
        direction="row"
        alignItems="center"
        justifyContent="center"
        borderRadius="button.primary"
        background={style.background}
        borderColor={style.border}
        borderWidth={style.border ? 'border.button.outlineButton' : undefined}
        opacity={style.opacity}
        // A short word alone is too narrow for a finger.
        px={isText ? 8 : 'button.horizontalPadding'}
        mx={isText && -8}
      >
        <Stack axis="horizontal" gap="8" alignItems="center" shrink={1}>
          {leadingIcon && !loading && <ButtonIcon {...leadingIcon} fill={style.icon} />}
          {loading && <ButtonLoading color={style.icon} testID={testID} />}
          {isText ? (
            <Box borderBottomWidth="sm" borderColor={style.text} shrink={1}>
              {text}
            </Box>
          ) : (
            text
          )}
          {trailingIcon && <ButtonIcon {...trailingIcon} fill={style.icon} />}
        </Stack>
      </Box>
    </Box>
  );
}
