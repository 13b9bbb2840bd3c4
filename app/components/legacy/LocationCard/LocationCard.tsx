/*
 * Draws a still map with a pin and a circle, and below it a title, a subtitle and a chevron. The
 * loose region first goes through `normalizeRegion`, and the result serves both as the map's
 * region and as the circle's centre, so the two agree. The whole card is one button when `onPress`
 * is given.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { LocationIcon } from '#/components/Molecules/LocationIcon/LocationIcon';
import { MapPin } from '#/components/Molecules/MapView/MapPin';
import { Circle, type LooseRegion, MapView } from '#/components/Molecules/MapView/MapView';
import { normalizeRegion } from '#/i18n/formats';
import { LegacyColors } from '#/theme/legacyColors';
import { addOpacity } from '#/utils/colours';

type LocationCardProps = {
  region: LooseRegion;
  title: string;
  /**
   * Chooses the picture inside the pin; 'general' if left out.
   */
  sessionLocation?: 'general' | 'supercharger';
  subtitle?: string;
  /**
   * The chevron at the right is drawn just when this is set, so a card that does nothing does not
   * look pressable.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** In metres. */
const RADIUS = 50;

/** A charger on the road, with the ground around it. Without a place there is no card. */
export const LocationCard = memo(
  ({ region, title, sessionLocation = 'general', subtitle, onPress, style }: LocationCardProps) => {
    // Has to come before any drawing, because the map and the circle both need a complete place.
    // The map's box takes no touches (`pointerEvents` is "none"), so a press on it goes to the
    // card, and scrolling and zooming are off as well. The pin is a sibling after the map, not a
    // child of it, and so lies on top.
    const place = normalizeRegion(region);
    if (!place) return null;
    return (
      <Box
        as={OptionalButton}
        onPress={onPress}
        background="cards.default.active.fill"
        borderRadius="cards.default"
        overflow="hidden"
        style={style}
        testID="location-card"
      >
        <Box height={160} pointerEvents="none">
          <MapView
            style={{ flex: 1 }}
            region={place}
            scrollEnabled={false}
            zoomEnabled={false}
            showsPointsOfInterests={false}
          >
            <Circle
              center={place}
              radius={RADIUS}
              fillColor={addOpacity(LegacyColors.BRAND_PRIMARY, 0.2)}
              strokeColor={addOpacity(LegacyColors.BRAND_PRIMARY, 0.4)}
              testID="view-location-radius"
            />
          </MapView>
          <MapPin testID="view-location-homeIcon">
            <LocationIcon location={sessionLocation} />
          </MapPin>
        </Box>
        <Box direction="row" alignItems="center" gap="8" p="16">
          <Box flex={1} gap="4">
            <SubHeading color="secondary.12">{title}</SubHeading>
            {subtitle && (
              <Text variant="footnote.body" numberOfLines={1}>
                {subtitle}
              </Text>
            )}
          </Box>
          {onPress && <Icon set="regular" name="ChevronRight" fill={LegacyColors.BRAND_PRIMARY} />}
        </Box>
      </Box>
    );
  },
);
