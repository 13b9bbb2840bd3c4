import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type MapPinProps = {
  /** A pin's icon. */
  children: ReactNode;
  /** How far the place is above the middle, see `useCentreShift`. */
  raisedBy?: number;
  testID?: string;
};

/** Lays a pin over a map, so that its tip stands on the middle. */
export const MapPin = ({ children, raisedBy = 0, testID }: MapPinProps) => (
  <View style={[styles.layer, { paddingBottom: 2 * raisedBy }]} pointerEvents="none">
    <View style={styles.pin} testID={testID}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The tip of every pin is a sixteenth above its icon's lower edge.
  pin: { transform: [{ translateY: '-43.75%' }] },
});
