/*
 * Builds the app's root navigation and reports where the user goes. The stack gets a screen for
 * each name in `rootRouteNames` and wraps it in a `ScreenBoundary`. The container hands its handle
 * to `navigationRef`, through which code outside the components can navigate. Once ready it calls
 * `followNavigation`; each later change of its state is logged and then lets missed queries be
 * fetched again.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { Analytics } from '#/analytics/Analytics';
import { ScreenBoundary } from '#/screens/session/ScreenBoundary';
import { useTheme } from '#/theme/AppThemeProvider';
import { addBreadcrumb, BREADCRUMB_TYPE, followNavigation } from '#/utils/crashReporting';
import { refetchMissed } from '#/utils/queryClient';
import { getCurrentScene, navigationRef } from './navigationService';
import { AppStackRouteNames } from './routeNames';
import { getScreen, rootRouteNames } from './routes';

const Stack = createNativeStackNavigator();

function logNavigationRouteChange() {
  const scene = getCurrentScene({ findScreenWithinTabStack: true });
  // Without a current scene there is nothing to name, so neither the breadcrumb nor the screen
  // view is written.
  if (!scene) return;
  addBreadcrumb({
    type: BREADCRUMB_TYPE.Navigation,
    message: `Navigated to ${scene}`,
    data: { scene },
  });
  Analytics.logScreenView(scene);
}

function followNavigationChange() {
  logNavigationRouteChange();
  refetchMissed();
}

/** The one root navigator, with every screen of the app. */
export function NewAppStack() {
  const background = useTheme().colors['appBackground.fill'];
  // The theme stays the same object until the background changes. A new one on every render would
  // make everything that reads the navigation theme render again.
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onReady={followNavigation}
      onStateChange={followNavigationChange}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        initialRouteName={AppStackRouteNames.Loading}
        // An iPhone's swipe back begins at the edge: elsewhere it would take the slider's drag.
        screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {rootRouteNames.map((name) => {
          const { component, options } = getScreen(name);
          return <Stack.Screen key={name} name={name} component={component} options={options} />;
        })}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
