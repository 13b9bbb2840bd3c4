import { useState } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import type { ColourToken, SizeToken } from '#/theme/tokens';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';

type TileVariant = {
  background: ColourToken;
  border: ColourToken;
  borderWidth?: SizeToken<'borderWidths'>;
  iconColour: ColourToken;
  icon: IconName<'regular'>;
  pressedBackground?: ColourToken;
  pressedBorder?: ColourToken;
};

const CHEVRON = { icon: 'ChevronRight', iconColour: 'icon.cards.tile.default.fill' } as const;

export const variants = {
  default: {
    ...CHEVRON,
    background: 'cards.tile.active.fill',
    border: 'cards.tile.active.border',
    pressedBackground: 'cards.tile.pressed.fill',
    pressedBorder: 'cards.tile.pressed.border',
  },
  error: {
    ...CHEVRON,
    background: 'cards.tile.error.active.fill',
    border: 'cards.tile.error.active.border',
    pressedBackground: 'cards.tile.error.pressed.fill',
    pressedBorder: 'cards.tile.error.pressed.border',
  },
  focused: {
    ...CHEVRON,
    background: 'cards.tile.focused.fill',
    border: 'cards.tile.focused.border',
    borderWidth: 'border.cards.tile.focused',
    pressedBackground: 'cards.tile.pressed.fill',
    pressedBorder: 'cards.tile.focused.border',
  },
  success: {
    background: 'cards.tile.success.fill',
    border: 'cards.tile.success.border',
    icon: 'Check',
    iconColour: 'icon.cards.tile.success.fill',
  },
} satisfies Record<string, TileVariant>;

type TileProps = {
  title: string;
  body?: string;
  errorMessage?: string;
  hideRightChevron?: boolean;
  inactive?: boolean;
  onPress?: () => void;
  testID?: string;
  variant?: keyof typeof variants;
};

const ICON_SIZE = 'sizing.icon.cards.tile.default';

/** One choice out of a few. */
export function Tile({
  title,
  body,
  errorMessage,
  hideRightChevron = false,
  inactive = false,
  onPress,
  testID,
  variant,
}: TileProps) {
  const [isPressed, setIsPressed] = useState(false);
  const press = useDebouncedPress(onPress);
  const look: TileVariant = variants[variant || 'default'];
  const words = inactive ? 'inactive' : 'default';
  const background = inactive ? 'cards.tile.inactive.fill' : look.background;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={inactive || !onPress}
      onPress={press}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID={testID}
    >
      <Box
        borderRadius="cards.tile.default"
        p="cards.tile.default"
        gap="cards.tile.gap"
        borderWidth={look.borderWidth ?? 'sm'}
        background={isPressed ? look.pressedBackground : background}
        borderColor={isPressed ? look.pressedBorder : look.border}
      >
        <Box gap="8">
          <Box direction="row" justifyContent="space-between">
            <Text
              shrink={1}
              color={`text.cards.tile.${words}.title.fill`}
              {...fontTokens('text.cards.tile.title')}
            >
              {title}
            </Text>
            {!hideRightChevron && (
              <Icon
                set="regular"
                size={ICON_SIZE}
                name={inactive ? 'LockKeyhole' : look.icon}
                fill={inactive ? 'icon.cards.tile.inactive.fill' : look.iconColour}
              />
            )}
          </Box>
          {body && (
            <Text
              color={`text.cards.tile.${words}.body.fill`}
              {...fontTokens('text.cards.tile.body')}
            >
              {body}
            </Text>
          )}
        </Box>
        {errorMessage && (
          <Box direction="row" alignItems="center" gap="cards.tile.error.gap">
            <Icon set="light" name="TriangleExclamation" size={ICON_SIZE} color={look.iconColour} />
            <Text
              shrink={1}
              color="text.cards.tile.error.body.fill"
              {...fontTokens('text.cards.tile.error.body')}
            >
              {errorMessage}
            </Text>
          </Box>
        )}
      </Box>
    </Pressable>
  );
}
