import { useCallback, useRef } from 'react';
import { normalizeRegion } from '#/i18n/formats';
import type { MapHandle } from '#/platform/MapView.types';
import type { LooseRegion } from './MapView';

const DURATION = 1000;

/** A screen's hold on its map. */
export function useMapView() {
  const mapViewRef = useRef<MapHandle>(null);
  const animateToRegion = useCallback((region: LooseRegion, milliseconds = DURATION) => {
    const known = normalizeRegion(region);
    if (known) mapViewRef.current?.animateToRegion(known, milliseconds);
  }, []);
  return { mapViewRef, animateToRegion };
}
