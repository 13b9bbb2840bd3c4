import { useCallback, useRef } from 'react';
import { Platform } from 'react-native';
import { normalizeRegion } from '#/i18n/formats';
import type { MapHandle } from '#/platform/MapView.types';
import type { LooseRegion } from './MapView';

const DURATION = 1000;

/** A screen's hold on its map. */
export function useMapView() {
  const mapViewRef = useRef<MapHandle>(null);
  const animateToRegion = useCallback((region: LooseRegion, milliseconds = DURATION) => {
    const known = normalizeRegion(region);
    // Sent gliding to where it stands, the iPhone's map doesn't tell of the user's next drag.
    const duration = Platform.OS === 'ios' ? 0 : milliseconds;
    if (known) mapViewRef.current?.animateToRegion(known, duration);
  }, []);
  return { mapViewRef, animateToRegion };
}
