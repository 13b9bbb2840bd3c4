import { useDispatch } from 'react-redux';
import { Analytics } from '#/analytics/Analytics';
import { ErrorBoundary } from '#/components/legacy/ErrorBoundary/ErrorBoundary';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { setDefaultTimeZone } from '#/i18n/dates';
import { NewAppStack } from '#/navigation/NewAppStack';
import { navigationRef } from '#/navigation/navigationService';
import { useAppLinks } from '#/navigation/useAppLinks';
import { useBackHandler } from '#/navigation/useBackHandler';
import { crashReporter } from '#/platform/crashReporter';
import { getDeviceTimeZone } from '#/platform/locales';
import { showDarkStatusBar } from '#/platform/statusBar';
import {
  useFreshDemo,
  useLocaleSwitcher,
  useNetInfoSubscription,
  useReturnToApp,
} from '#/screens/session/hooks';
import { startSession } from '#/screens/session/start';
import { UpdateInstallModal } from '#/screens/updates/UpdateInstallModal';
import { useUpdates } from '#/screens/updates/useUpdates';
import { useAppState } from '#/utils/hooks/useAppState';
import { useMount } from '#/utils/hooks/useMount';
import { queryClientFocusManager } from '#/utils/queryClient';

function Root() {
  const dispatch = useDispatch();
  useLocaleSwitcher();
  useNetInfoSubscription();
  useBackHandler();
  useAppLinks();
  const update = useUpdates();
  useReturnToApp();
  useFreshDemo();
  useAppState({
    onForeground: () => {
      const scene = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name;
      if (scene) Analytics.logScreenView(scene);
    },
    onChange: queryClientFocusManager,
  });
  useMount(() => {
    showDarkStatusBar();
    setDefaultTimeZone(getDeviceTimeZone());
    startSession(dispatch);
  });
  // Later siblings lie above earlier ones: messages and sheets cover every screen.
  return (
    <ErrorBoundary>
      <UpdateInstallModal {...update} />
      <NewAppStack />
      <SnackbarProvider />
      <BottomModalProvider />
    </ErrorBoundary>
  );
}

export const App = crashReporter.wrap(Root);
