import { useEffect } from 'react';
import { around, type MapRegion, type Place } from '#/config/mapRegions';

/** Keeps an open map at a place that another phone may move, until the user chooses one here. */
export function useFollowedPlace(
  place: Place | null | undefined,
  animateToRegion: (region: MapRegion) => void,
  isTouched: boolean,
) {
  const { latitude, longitude } = place ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each place
  useEffect(() => {
    if (isTouched || latitude === undefined || longitude === undefined) return;
    animateToRegion(around({ latitude, longitude }));
  }, [latitude, longitude]);
}
