import { StyleSheet } from 'react-native';
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Fill } from '#/components/Atoms/Fill/Fill';
import { Icon, type IconDescriptor, type IconSize } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';

type InfoItemProps = {
  iconName: IconName<'light'>;
  iconSize?: IconSize;
  iconColor?: Colour;
  /** A colour token; the theme may hold a gradient for it. */
  iconBackgroundColor?: Colour;
  /** A badge at the icon's corner. */
  overlayIconName?: IconName<'solid'>;
  overlayIconSize?: IconDescriptor['size'];
  overlayIconColor?: Colour;
  overlayIconBackgroundColor?: Colour;
  title: string;
  subtitle?: string;
  testID?: string;
  style?: BoxProps['style'];
  textContainerStyle?: BoxProps['style'];
};

/** One thing worth knowing: a round icon with a title and a line below it. */
export const InfoItem = ({
  iconName,
  iconSize = 'md',
  iconColor = 'neutral.1',
  iconBackgroundColor = 'gradient.ocean.linear',
  overlayIconName,
  overlayIconSize = 'sizing.12',
  overlayIconColor = 'secondary.12',
  overlayIconBackgroundColor = 'tertiary.3',
  title,
  subtitle,
  testID,
  style,
  textContainerStyle,
}: InfoItemProps) => (
  <Box direction="row" alignItems="center" gap="16" width="100%" testID={testID} style={style}>
    <Box>
      <Box borderRadius="base.round" p="12" overflow="hidden">
        <Fill colour={iconBackgroundColor} />
        <Icon set="light" name={iconName} size={iconSize} fill={iconColor} />
      </Box>
      {overlayIconName && (
        <Box
          background={overlayIconBackgroundColor}
          borderColor="neutral.1"
          borderWidth={1}
          borderRadius="base.round"
          p="4"
          style={styles.badge}
        >
          <Icon set="solid" name={overlayIconName} size={overlayIconSize} fill={overlayIconColor} />
        </Box>
      )}
    </Box>
    <Box flex={1} style={textContainerStyle}>
      <Text variant="body.semibold">{title}</Text>
      {subtitle && (
        <Text variant="body.regular" color="neutral.11">
          {subtitle}
        </Text>
      )}
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: -4, bottom: -4 },
});
