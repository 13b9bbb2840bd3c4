import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import type { MapRegion } from '#/config/mapRegions';
import type { MapViewProps } from '#/platform/MapView.types';

type PlainMapProps = MapViewProps & { address?: string };

const toText = ({ latitude, longitude }: MapRegion) =>
  `${latitude.toFixed(4)}, ${longitude.toFixed(4)}`;

/**
 * Stands in the place of a map that can't be drawn: it names the address below the pin. There is
 * nothing to look at, so each place that it is sent to counts as looked at.
 */
export function PlainMap({ ref, address, style, testID, ...props }: PlainMapProps) {
  const [sentTo, setSentTo] = useState<MapRegion>();
  const latest = useRef(props);
  latest.current = props;
  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => {
      setSentTo(region);
      latest.current.onRegionChangeComplete?.(region, { isGesture: true });
    },
  }));
  useEffect(() => latest.current.onMapReady?.(), []);

  const shown = props.region ?? sentTo ?? props.initialRegion;
  return (
    <Box
      flex={1}
      justifyContent="center"
      px="24"
      background="secondary.3"
      style={style}
      testID={testID}
    >
      <Box position="absolute" top="50%" left={24} right={24} pt="24" gap="4">
        {address && (
          <Text variant="body.semibold" textAlign="center">
            {address}
          </Text>
        )}
        {props.region === undefined && shown && (
          <Text variant="footnote.body" textAlign="center">
            {toText(shown)}
          </Text>
        )}
      </Box>
    </Box>
  );
}
