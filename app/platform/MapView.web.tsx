import { createContext, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { DrawnMap } from './leafletMap';
import { followPosition } from './location.web';
import type { CircleProps, MapViewProps } from './MapView.types';

export const tellsGestures = true;
export const useCentreShift = () => 0;

/** The library comes with the first map. */
const loadMaps = () => import('./leafletMap');

const MapContext = createContext<DrawnMap | undefined>(undefined);

export function MapView({ ref, style, testID, children, ...props }: MapViewProps) {
  const frame = useRef(null);
  const latest = useRef<MapViewProps>(props);
  latest.current = props;
  const [drawn, setDrawn] = useState<DrawnMap>();
  useImperativeHandle(ref, () => ({ animateToRegion: drawn?.animateToRegion ?? (() => {}) }));

  useEffect(() => {
    let made: DrawnMap | undefined;
    let isGone = false;
    loadMaps().then(({ createMap }) => {
      if (isGone || !frame.current) return;
      made = createMap(frame.current, () => latest.current);
      setDrawn(made);
    });
    return () => {
      isGone = true;
      made?.map.remove();
    };
  }, []);

  useEffect(() => {
    if (drawn) latest.current.onMapReady?.();
  }, [drawn]);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = props.region ?? {};
  useEffect(() => {
    if (latitude === undefined || longitude === undefined) return;
    if (latitudeDelta === undefined || longitudeDelta === undefined) return;
    drawn?.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta }, 0);
  }, [drawn, latitude, longitude, latitudeDelta, longitudeDelta]);

  return (
    <View ref={frame} style={style} testID={testID}>
      <MapContext value={drawn}>
        {props.showsUserLocation && <OwnPlace />}
        {children}
      </MapContext>
    </View>
  );
}

/** The dot where the user stands. */
function OwnPlace() {
  const drawn = use(MapContext);
  useEffect(() => {
    if (!drawn) return;
    const dot = drawn.makeDot();
    const stop = followPosition(({ coords }) =>
      dot.setLatLng([coords.latitude, coords.longitude]).addTo(drawn.map),
    );
    return () => {
      stop();
      dot.remove();
    };
  }, [drawn]);
  return null;
}

export function Circle({ center, radius, fillColor, strokeColor, testID }: CircleProps) {
  const drawn = use(MapContext);
  const [circle, setCircle] = useState<ReturnType<DrawnMap['drawCircle']>>();
  const { latitude, longitude } = center;

  useEffect(() => {
    if (!drawn) return;
    const made = drawn.drawCircle({ radius, color: strokeColor, fillColor });
    made.getElement()?.setAttribute('data-testid', testID ?? '');
    setCircle(made);
    return () => {
      made.remove();
    };
  }, [drawn, radius, fillColor, strokeColor, testID]);

  useEffect(() => {
    circle?.setLatLng([latitude, longitude]);
  }, [circle, latitude, longitude]);
  return null;
}
