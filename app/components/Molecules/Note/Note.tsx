import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { translate } from '#/i18n/translator';
import { HTMLView } from '../HTMLView/HTMLView';
import { containsHTML, getPlainText } from '../HTMLView/parseMarkup';

type NoteProps = {
  variant?: 'default' | 'success' | 'warning' | 'caution';
  /** May hold markup. */
  message: string;
  leadingIcon?: IconDescriptor;
  onPress?: () => void;
  trailingIcon?: IconDescriptor;
  trailingIconOnPress?: () => void;
  shadow?: boolean;
  testID?: string;
};

const WORDS = { color: 'text.snackbar.fill', ...fontTokens('text.snackbar.regular') } as const;
const MARKUP = {
  p: WORDS,
  span: { ...WORDS, fontWeight: 'text.typeset.fontWeight.semiBold' },
} as const;
const INFO: IconDescriptor = { set: 'solid', name: 'CircleInfo' };
const SHADOW = shadowTokens('shadow.snackbar.default');

/** A note that stands within a screen's content. */
export const Note = ({
  variant = 'default',
  message,
  leadingIcon,
  onPress,
  trailingIcon,
  trailingIconOnPress,
  shadow = true,
  testID,
}: NoteProps) => (
  <LiveRegion
    text={getPlainText(message)}
    // What has happened is news, other notes belong to the screen.
    isNews={variant !== 'default'}
    direction="row"
    alignItems="center"
    background={`snackbar.${variant}.fill`}
    borderRadius="snackbar.default"
    {...(shadow && SHADOW)}
  >
    <Box
      as={OptionalButton}
      control={TouchableOpacity}
      direction="row"
      alignItems="center"
      flex={1}
      gap="snackbar.horizontalGap"
      p="snackbar"
      onPress={onPress}
      testID={testID}
    >
      <Icon
        size="sizing.snackbar.16"
        {...(leadingIcon ?? INFO)}
        fill={leadingIcon?.fill || leadingIcon?.color || `icon.snackbar.${variant}.fill`}
      />
      <Box shrink={1} grow={1}>
        {containsHTML(message) ? (
          <HTMLView value={message} textPropOverrides={MARKUP} />
        ) : (
          <Text {...WORDS}>{message}</Text>
        )}
      </Box>
      {trailingIcon && !trailingIconOnPress && <Icon size="sm" {...trailingIcon} />}
    </Box>
    {trailingIcon && trailingIconOnPress && (
      <Box pr="snackbar">
        <IconButton onPress={trailingIconOnPress} label={translate('Close')}>
          <Icon size="sm" {...trailingIcon} />
        </IconButton>
      </Box>
    )}
  </LiveRegion>
);
