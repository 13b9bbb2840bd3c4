import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { colorOrGradient } from '#/components/Atoms/CircularProgress/colorOrGradient';
import { Icon, type IconDescriptor, type IconSize } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { useTheme } from '#/theme/AppThemeProvider';
import { safeObjectValue } from '#/utils/safeObjectValue';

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
      <Disc token={iconBackgroundColor}>
        <Icon set="light" name={iconName} size={iconSize} fill={iconColor} />
      </Disc>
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

/** A circle in a colour or, from right to left, in a gradient of the theme. */
function Disc({ token, children }: { token: string; children: ReactNode }) {
  const id = useId();
  const { colors } = useTheme();
  const paint = colorOrGradient(String(safeObjectValue(colors, token) ?? token), token);
  const backgroundColor = paint.type === 'color' ? paint.value : undefined;
  return (
    <Box borderRadius="base.round" p="12" style={styles.disc}>
      {paint.type === 'color' ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      ) : (
        <Svg width="100%" height="100%" style={[StyleSheet.absoluteFill, styles.mirrored]}>
          <Defs>
            <LinearGradient
              id={id}
              x1={paint.values.x2 / 100}
              y1={paint.values.y2 / 100}
              x2={paint.values.x1 / 100}
              y2={paint.values.y1 / 100}
            >
              <Stop offset="0" stopColor={paint.values.color1} />
              <Stop offset="1" stopColor={paint.values.color2} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      )}
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  disc: { overflow: 'hidden' },
  badge: { position: 'absolute', right: -4, bottom: -4 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
