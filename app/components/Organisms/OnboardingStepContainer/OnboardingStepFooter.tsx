import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';

/** The buttons of a step, at the bottom of its page and as wide as what stands above them. */
export const OnboardingStepFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>
    <StickyBottomNav withShadow={false} shouldFillBottom>
      {children}
    </StickyBottomNav>
  </View>
);

// The bar brings a margin of its own.
const styles = StyleSheet.create({ bar: { flex: 1, marginHorizontal: -16 } });
