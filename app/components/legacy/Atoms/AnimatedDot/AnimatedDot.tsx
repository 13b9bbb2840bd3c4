import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { LegacyColors } from '#/theme/legacyColors';

/** A dot that pops in and asks to be noticed. */
export function AnimatedDot() {
  const scale = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const popIn = Animated.spring(scale, {
      toValue: 1,
      delay: 250,
      bounciness: 20,
      speed: 5,
      useNativeDriver: Platform.OS !== 'web',
    });
    popIn.start();
    return () => popIn.stop();
  }, [scale]);
  return (
    <View style={styles.box} testID="animated-dot">
      <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 7 },
  dot: { width: 10, height: 10, borderRadius: 10, backgroundColor: LegacyColors.BRAND_PRIMARY },
});
