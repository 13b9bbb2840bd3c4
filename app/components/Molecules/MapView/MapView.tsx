import { memo } from 'react';
import { type Degrees, normalizeCoordinate, normalizeRegion } from '#/i18n/formats';
import * as platform from '#/platform/MapView';
import type { CircleProps, MapViewProps } from '#/platform/MapView.types';

type Loose<Place> = Omit<Place, 'latitude' | 'longitude'> & {
  latitude?: Degrees;
  longitude?: Degrees;
};

/** A region whose place may be missing, or written as the server writes it. */
export type LooseRegion = Loose<NonNullable<MapViewProps['region']>>;

type Props = Omit<MapViewProps, 'initialRegion' | 'region'> & {
  initialRegion?: LooseRegion;
  region?: LooseRegion;
};

/** The map of all screens. Without a place it stays where it is. */
export const MapView = ({ initialRegion, region, ...props }: Props) => (
  <platform.MapView
    {...props}
    initialRegion={initialRegion && normalizeRegion(initialRegion)}
    region={region && normalizeRegion(region)}
  />
);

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
