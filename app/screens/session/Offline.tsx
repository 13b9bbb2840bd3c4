import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { getEmailSupportAddress } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { useAppState } from '#/utils/hooks/useAppState';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';
import { openEmptyEmail } from '#/utils/mail';
import { netInfoStore } from '#/utils/stores/netInfoStore';

/** Holds a start that can't reach the server until it can. */
export function Offline() {
  const { params } = useAppRoute<'Offline'>();
  const isReachable = netInfoStore.use.isInternetReachable();
  const isFocused = useIsFocused();
  const tellReachable = params.onNetworkReachable;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return of the network counts once
  useEffect(() => {
    if (isReachable && isFocused) tellReachable?.();
  }, [isReachable]);

  // Whoever comes back to the app needn't wait for its next try.
  useAppState({ onForeground: () => isFocused && tellReachable?.() });

  // Below lies nothing to go back to.
  const leaveApp = useCallback(() => {
    if (!isFocused) return false;
    BackHandler.exitApp();
    return true;
  }, [isFocused]);
  useHardwareBackButton(leaveApp);

  const email = getEmailSupportAddress();
  return (
    <ScreenFrame>
      <ScrollView alwaysBounceVertical={false}>
        <Box alignItems="center" gap="16" px="24" style={{ marginTop: '30%' }}>
          <Illustration name="NoSignal" width={100} height={100} />
          <Text variant="title.sm" textAlign="center">
            {translate(isReachable ? 'connectionError.title' : 'offlineScreen.noInternet')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {translate(isReachable ? 'connectionError.subtitle' : 'offlineScreen.goOnline')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {`${translate('offlineScreen.support')}\u00A0`}
            <Text
              variant="link.semibold"
              textDecoration="text.link.semibold.textDecoration"
              accessibilityRole="link"
              onPress={() => openEmptyEmail(email)}
            >
              {email}
            </Text>
          </Text>
        </Box>
      </ScrollView>
    </ScreenFrame>
  );
}
