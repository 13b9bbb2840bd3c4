/*
 * Lays out a screen's heading inside Header as one column: icon, title, body. Icon and body are
 * left out when they are missing, while the title's Text is drawn in any case and carries the
 * header role for screen readers.
 */
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import type { TextVariant } from '#/components/Atoms/Text/variants';
import { Header } from '../Header/Header';

type LargeHeaderTextProps = {
  title?: string;
  titleVariant?: TextVariant;
  body?: string;
  /**
   * Its own color or size replaces the defaults, as it is spread after them. textColor doesn't
   * reach the icon.
   */
  icon?: IconDescriptor;
  /** Replaces the colour of title and body. */
  textColor?: Colour;
  /**
   * Spread before gap, so the distance of 16 between the parts can't be changed from here.
   */
  containerProps?: BoxProps;
};

/** What a screen is about: a heading with an icon above and a text below. */
export const LargeHeaderText = ({
  title,
  titleVariant = 'title.md',
  body,
  icon,
  textColor,
  containerProps,
}: LargeHeaderTextProps) => (
  <Header>
    <Box {...containerProps} gap="16">
      {icon && (
        <Icon
          color="icon.headers.largeHeader.fill"
          size="sizing.icon.headers.largeHeader.48"
          {...icon}
        />
      )}
      <Text
        accessibilityRole="header"
        variant={titleVariant}
        color={textColor ?? 'text.headers.largeHeader.title.fill'}
      >
        {title}
      </Text>
      {body && (
        <Text variant="body.regular" color={textColor ?? 'text.headers.largeHeader.body.fill'}>
          {body}
        </Text>
      )}
    </Box>
  </Header>
);
