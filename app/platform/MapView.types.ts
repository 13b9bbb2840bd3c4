import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { MapRegion, Place } from '#/config/mapRegions';

export type MapHandle = { animateToRegion: (region: MapRegion, milliseconds?: number) => void };

/** Whether the user has moved the map. Not every map can tell, see `tellsGestures`. */
export type MapMove = { isGesture?: boolean };

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  mapType?: 'standard' | 'hybrid';
  initialRegion?: MapRegion;
  /** Holds the map there. */
  region?: MapRegion;
  onMapReady?: () => void;
  onRegionChange?: (region: MapRegion, move: MapMove) => void;
  /** The map has come to rest. */
  onRegionChangeComplete?: (region: MapRegion, move: MapMove) => void;
  onTouchStart?: () => void;
  onPanDrag?: () => void;
  showsUserLocation?: boolean;
  showsMyLocationButton?: boolean;
  showsPointsOfInterests?: boolean;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  /** Android's bound for the zoom. */
  minZoomLevel?: number;
  /** The iPhone's bounds for the zoom. */
  cameraZoomRange?: { minCenterCoordinateDistance?: number };
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What is drawn on the map. */
  children?: ReactNode;
};

export type CircleProps = {
  center: Place;
  /** In metres. */
  radius: number;
  fillColor?: string;
  strokeColor?: string;
  testID?: string;
};
