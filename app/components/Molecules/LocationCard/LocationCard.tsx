import { memo, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { normalizeRegion } from '#/i18n/formats';
import type { MapViewProps } from '#/platform/MapView.types';
import { LocationIcon } from '../LocationIcon/LocationIcon';
import { MapPin } from '../MapView/MapPin';
import { type LooseRegion, MapView } from '../MapView/MapView';

type LocationCardProps = Pick<MapViewProps, 'mapType'> & {
  region: LooseRegion;
  title: string;
  subtitle?: string;
  onPress?: () => void;
};

/** A place on a map that stands still, and what it is. */
export const LocationCard = memo(
  ({ mapType = 'standard', region, title, subtitle, onPress }: LocationCardProps) => {
    const [isPressed, setIsPressed] = useState(false);
    const place = normalizeRegion(region);
    if (!place) return null;
    return (
      <Box
        as={OptionalButton}
        onPress={onPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        testID="location-card"
        background={`cards.default.${isPressed ? 'pressed' : 'active'}.fill`}
        borderRadius="cards.default"
        {...(onPress && shadowTokens(`card.${isPressed ? 'pressed' : 'active'}`))}
      >
        <Box
          height={106}
          overflow="hidden"
          borderTopLeftRadius="cards.default"
          borderTopRightRadius="cards.default"
          pointerEvents="none"
        >
          <MapView
            style={{ flex: 1 }}
            mapType={mapType}
            region={place}
            scrollEnabled={false}
            zoomEnabled={false}
            rotateEnabled={false}
            pitchEnabled={false}
            showsPointsOfInterests={false}
            cameraZoomRange={{ minCenterCoordinateDistance: 500 }}
            minZoomLevel={16}
          />
          <MapPin testID="view-location-homeIcon">
            <LocationIcon location="home" />
          </MapPin>
        </Box>
        <Box direction="row" alignItems="center" gap="8" p="16">
          <Box flex={1} gap="4">
            <SubHeading color="secondary.12">{title}</SubHeading>
            {subtitle && (
              <Text variant="footnote.body" color="secondary.12" numberOfLines={1}>
                {subtitle}
              </Text>
            )}
          </Box>
          {onPress && <Icon set="regular" name="ChevronRight" />}
        </Box>
      </Box>
    );
  },
);
