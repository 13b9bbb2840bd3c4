/*
 * Renders the bottom tabs that the user is to have, each with the screen registered under its
 * name. `TabStack`'s own parameters are handed on to the tab that recognises its key in them.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { unreachable } from '#/components/Atoms/Box/unreachable';
import { ScreenBoundary } from '#/screens/session/ScreenBoundary';
import { FootContext } from '#/utils/hooks/foot';
import { useAppRoute } from '../hooks';
import type { TabRouteName } from '../routeNames';
import { getScreen } from '../routes';
import { TabBar } from './TabBar';
import { useShownTabs } from './useTabBarConfig';

/** Each of these tabs knows its parameters by one key. */
const PARAM_KEYS: Partial<Record<TabRouteName, string>> = {
  Dashboard: 'appJustStarted',
  Settings: 'presentationLocation',
  Smart: 'isDeepLinkingToTariff',
};

/**
 * With `{ presentationLocation: 'dashboard' }`, `Settings` gets the whole object, while `Smart`
 * misses its key and `Stats` has none, so both get nothing.
 */
function getTabParams(tab: TabRouteName, params?: object) {
  const key = PARAM_KEYS[tab];
  return key && params && Object.hasOwn(params, key) ? params : undefined;
}

/**
 * Created once outside the component: a new navigator on each render would remount all tabs and
 * lose their state.
 */
const Tab = createBottomTabNavigator();

export function BottomTabStack() {
  const { params } = useAppRoute<'TabStack'>();
  const tabs = useShownTabs();
  return (
    <Tab.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        // In browsers the keyboard would still get to the tabs that aren't shown.
        const sceneStyle = routes[index].key !== route.key && unreachable;
        // The focused tab gets `false`, which adds no style.
        return { headerShown: false, sceneStyle };
      }}
      screenLayout={({ children }) => (
        <FootContext value={null}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </FootContext>
      )}
    >
      {tabs.map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={getScreen(name).component}
          initialParams={getTabParams(name, params)}
        />
      ))}
    </Tab.Navigator>
  );
}
