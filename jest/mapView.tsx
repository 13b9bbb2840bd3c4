// The map in tests: nothing to see, but it reports where it is sent. A test moves it with
// fireEvent(map, 'regionChangeComplete', region, { isGesture: true }).
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { CircleProps, MapViewProps } from '#/platform/MapView.types';

export const tellsGestures = true;
export const useCentreShift = () => 0;

export function MapView({ ref, ...props }: MapViewProps) {
  const latest = useRef(props);
  latest.current = props;
  useImperativeHandle(ref, () => ({
    animateToRegion: (region) =>
      latest.current.onRegionChangeComplete?.(region, { isGesture: false }),
  }));
  useEffect(() => latest.current.onMapReady?.(), []);
  return <View {...props} />;
}

export const Circle = (props: CircleProps) => <View {...props} />;
