import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { HTMLView } from '../HTMLView/HTMLView';
import { containsHTML } from '../HTMLView/parseMarkup';

type SnackbarProps = {
  variant?: 'default' | 'success' | 'warning' | 'caution';
  /** May hold markup. */
  message: string;
  leadingIcon?: Partial<IconDescriptor>;
  onPress?: () => void;
  trailingIcon?: IconDescriptor;
  trailingIconOnPress?: () => void;
  shadow?: boolean;
  testID?: string;
};

const WORDS = { color: 'text.snackbar.fill', ...fontTokens('text.snackbar.regular') };
const MARKUP = {
  p: WORDS,
  span: { ...WORDS, fontWeight: 'text.typeset.fontWeight.semiBold' },
};
const SHADOW = shadowTokens('shadow.snackbar.default');
const REACH = { top: 10, right: 10, bottom: 10, left: 10 };

/** A note that stands within a screen's content. */
export const Snackbar = ({
  variant = 'default',
  message,
  leadingIcon,
  onPress,
  trailingIcon,
  trailingIconOnPress,
  shadow = true,
  testID,
}: SnackbarProps) => (
  <Touchable
    onPress={onPress}
    disabled={!onPress}
    accessibilityRole={onPress ? 'button' : undefined}
    testID={testID}
  >
    <Stack
      axis="horizontal"
      alignItems="center"
      background={`snackbar.${variant}.fill`}
      borderRadius="snackbar.default"
      gap="snackbar.horizontalGap"
      p="snackbar"
      {...(shadow && SHADOW)}
    >
      <Icon
        set="solid"
        name="CircleInfo"
        size="sizing.snackbar.16"
        {...leadingIcon}
        fill={leadingIcon?.fill || leadingIcon?.color || `icon.snackbar.${variant}.fill`}
      />
      <Box shrink={1} grow={1}>
        {containsHTML(message) ? (
          <HTMLView value={message} textPropOverrides={MARKUP} />
        ) : (
          <Text {...WORDS}>{message}</Text>
        )}
      </Box>
      {trailingIcon && (
        <Touchable hitSlop={REACH} onPress={trailingIconOnPress}>
          <Icon size="sm" {...trailingIcon} />
        </Touchable>
      )}
    </Stack>
  </Touchable>
);
