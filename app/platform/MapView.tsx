import { Platform } from 'react-native';
import NativeMapView, { Circle as NativeCircle } from 'react-native-maps';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CircleProps, MapViewProps } from './MapView.types';

const isPhoneOfApple = Platform.OS === 'ios';

/** The iPhone's own map reports its animations and the user's moves alike. */
export const tellsGestures = !isPhoneOfApple;

/**
 * How far above its own middle a map at the lower edge of the screen has the middle of its region:
 * the iPhone's map leaves the home bar's strip out.
 */
export function useCentreShift() {
  const { bottom } = useSafeAreaInsets();
  return isPhoneOfApple ? bottom / 2 : 0;
}

/** The phone's map: the maker's own on an iPhone, Google's on Android. */
export const MapView = ({ ref, ...props }: MapViewProps) => (
  <NativeMapView ref={ref as never} {...props} />
);

export const Circle = ({ testID: _, ...props }: CircleProps) => <NativeCircle {...props} />;
