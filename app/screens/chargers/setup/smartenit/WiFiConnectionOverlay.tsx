import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { hidden, unreachable } from '#/components/Atoms/Box/unreachable';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingAnimation } from '#/components/legacy/Animations/animations';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { useKeepAwake } from '#/platform/keepAwake';

export type WiFiConnectionStep = {
  title: string;
  subtitle: string;
  isComplete?: boolean;
  buttonTitle?: string;
  onPress?: () => void;
};

/** A phone that locks itself would stop the work. */
function Step({ title, subtitle, isComplete, buttonTitle, onPress }: WiFiConnectionStep) {
  useKeepAwake();
  return (
    <ScreenFrame style={StyleSheet.absoluteFill}>
      <Box flex={1} alignItems="center" justifyContent="center" gap="16" px="24">
        {isComplete ? (
          <Icon set="solid" name="CircleCheck" size="sizing.64" testID="icon-transition-screen" />
        ) : (
          <LoadingAnimation style={{ width: 120 }} testID="loader-transition-screen" />
        )}
        <LiveRegion text={`${title}. ${subtitle}`} gap="8">
          <Text variant="title.sm" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {subtitle}
          </Text>
        </LiveRegion>
      </Box>
      {buttonTitle && onPress && (
        <StickyBottomNav withShadow={false}>
          <Button variant="filled" action="primary" label={buttonTitle} onPress={onPress} />
        </StickyBottomNav>
      )}
    </ScreenFrame>
  );
}

type OverlayProps = { step?: WiFiConnectionStep; children: ReactNode };

/** Covers a page while its Wi-Fi work runs, so that nothing on it can be pressed. */
export const WiFiConnectionOverlay = ({ step, children }: OverlayProps) => (
  <View style={styles.page}>
    <View collapsable={false} style={[styles.page, step && unreachable]} {...(step && hidden)}>
      {children}
    </View>
    {step && <Step {...step} />}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
