import { useNavigation, useRoute } from '@react-navigation/native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useOpenSettings } from '#/navigation/tabs/useOpenSettings';
import { LogoutButton } from '../onboarding/LogoutButton';

/** Stands for a screen that failed to draw: it can be left, tried again, or ended with a log-out. */
export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const openSettings = useOpenSettings();
  const hasSettings = name !== AppStackRouteNames.Settings;
  return (
    <ScreenFrame testID="screen-failure">
      <NavBar hasBackButton={navigation.canGoBack()} />
      <Box flex={1} justifyContent="center" px="24" gap="8">
        <LoadFailure error={undefined} onRetry={onRetry} />
        {hasSettings && (
          <Button
            variant="text"
            action="primary"
            label={translate('settingsScreen.title')}
            onPress={openSettings}
            testID="button-failure-settings"
          />
        )}
        <LogoutButton testID="button-failure-logout" />
      </Box>
    </ScreenFrame>
  );
}
