import { memo } from 'react';
import { getHasMaps } from '#/config/build';
import { type Degrees, normalizeCoordinate, normalizeRegion } from '#/i18n/formats';
import * as platform from '#/platform/MapView';
import type { CircleProps, MapViewProps } from '#/platform/MapView.types';
import { PlainMap } from './PlainMap';

type Loose<Place> = Omit<Place, 'latitude' | 'longitude'> & {
  latitude?: Degrees;
  longitude?: Degrees;
};

/** A region whose place may be missing, or written as the server writes it. */
export type LooseRegion = Loose<NonNullable<MapViewProps['region']>>;

type Props = Omit<MapViewProps, 'initialRegion' | 'region'> & {
  initialRegion?: LooseRegion;
  region?: LooseRegion;
  /** What is said in the place of a map that can't be drawn. */
  address?: string;
};

/** The map of all screens. Without a place it stays where it is. */
export function MapView({ initialRegion, region, address, ...props }: Props) {
  const regions = {
    initialRegion: initialRegion && normalizeRegion(initialRegion),
    region: region && normalizeRegion(region),
  };
  return getHasMaps() ? (
    <platform.MapView {...props} {...regions} />
  ) : (
    <PlainMap {...props} {...regions} address={address} />
  );
}

/** A circle on the map that it is a child of. */
export const Circle = memo(
  ({
    center,
    ...props
  }: Omit<CircleProps, 'center'> & { center: Loose<CircleProps['center']> }) => {
    const place = normalizeCoordinate(center);
    return place ? <platform.Circle {...props} center={place} /> : null;
  },
);
