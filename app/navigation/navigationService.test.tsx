/*
 * Runs the navigation helpers and the held links against a real React Navigation container, so the
 * assertions read actual root state instead of mocked calls. Before each test a fresh container is
 * mounted on the shared `navigationRef`, starting at `Loading`, and the helpers then act on that
 * ref. The link tests add a Redux store with the real root reducer and drive it by dispatching
 * actions. Every step that changes screens or the store is awaited inside `act`, so that renders,
 * state listeners and promises have settled before the next expectation.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { carsByIdSelect } from '#/redux/carsById/slice';
import { resetStore, rootReducer } from '#/redux/rootReducer';
import { statusByCarIdRequest, statusByCarIdSuccess } from '#/redux/statusByCarId/slice';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { setUserProfileEmail } from '#/redux/userProfile/slice';
import {
  forget,
  navigate,
  navigationRef,
  pop,
  popTo,
  push,
  rememberScreen,
  untilLeft,
} from './navigationService';
import { AppStackRouteNames } from './routeNames';
import { holdLinks } from './useAppLinks';

const Empty = () => null;
const Tab = createBottomTabNavigator();
/**
 * `Dashboard` comes first, so it is the tab that shows when `TabStack` opens without a `screen`.
 * The link tests rely on this: still being on `Dashboard` means that no link to `Stats` was
 * followed.
 */
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Dashboard" component={Empty} />
    <Tab.Screen name="Stats" component={Empty} />
  </Tab.Navigator>
);

const Stack = createNativeStackNavigator();
/**
 * Root routes from the bottom of the history to the top. Tabs don't appear here, only `TabStack`
 * as a whole.
 */
const opened = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * The innermost focused route, so with the tabs in front this is a tab's name and not `TabStack`.
 */
const current = () => navigationRef.getCurrentRoute()?.name;

/** The app's stack as a start finds it, without its screens. */
beforeEach(() =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Loading">
        {Object.values(AppStackRouteNames).map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'TabStack' ? Tabs : Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  ),
);

test('nothing goes back to the screens that bridge a start', async () => {
  await act(() => push('Offline', { onNetworkReachable: () => {} }));
  expect(opened()).toEqual(['Offline']);
  // `Offline` is a bridge as well, so this push replaces it just as the one before replaced
  // `Loading`. From here on the screen is an ordinary one, and `TabStack` goes on top of it.
  await act(() => push('ProgramTierSelectionWelcome'));
  expect(opened()).toEqual(['ProgramTierSelectionWelcome']);
  await act(() => navigate('TabStack'));
  await act(() => pop());
  expect(opened()).toEqual(['ProgramTierSelectionWelcome']);
});

test('going back to a tab by its name', async () => {
  await act(() => navigate('TabStack'));
  await act(() => push('ChargeHistory'));
  // No root route is called `Stats`, so `popTo` looks for a route whose nested navigator knows
  // that name, finds `TabStack` and navigates there with `pop`, which also drops `ChargeHistory`.
  await act(() => popTo('Stats'));
  expect(opened()).toEqual(['TabStack']);
  expect(current()).toBe('Stats');
});

test('what is forgotten is gone from the history, and moves nobody', async () => {
  await act(() => navigate('TabStack'));
  await act(() => push('EVSetup'));
  await act(() => push('Notifications'));
  const isStillThere = rememberScreen();
  // `Notifications` is named too but stays because it is focused. Only `EVSetup` goes, the index
  // moves from 2 to 1, and the route object keeps its key, which is what `rememberScreen`
  // compares.
  await act(() => forget(['EVSetup', 'Notifications']));
  expect(opened()).toEqual(['TabStack', 'Notifications']);
  expect(isStillThere()).toBe(true);
});

test('an answer knows whether the user has left, also for another tab or the same screen anew', async () => {
  await act(() => navigate('TabStack'));
  const isOnDashboard = rememberScreen();
  await act(() => navigate('TabStack', { screen: 'Stats' }));
  expect(isOnDashboard()).toBe(false);
  await act(() => push('ChargeLimit'));
  const isOnLimit = rememberScreen();
  expect(isOnLimit()).toBe(true);
  await act(() => pop());
  // The second `ChargeLimit` has the same name but a new key, so the check made for the first one
  // stays false.
  await act(() => push('ChargeLimit'));
  expect(isOnLimit()).toBe(false);
});

test('what waits for the user to leave goes on when they do, not before', async () => {
  await act(() => push('Login'));
  const goOn = jest.fn();
  untilLeft().then(goOn);
  // No `landing` is open, so `forget` returns before it dispatches and the promise stays pending.
  await act(() => forget(['landing']));
  expect(goOn).not.toHaveBeenCalled();
  // `Login` remains in the history underneath. Leaving means that another screen is in front, not
  // that the old one is closed.
  await act(() => push('ForgotPassword'));
  expect(goOn).toHaveBeenCalledTimes(1);
});

describe('a link', () => {
  const email = (name: string) => setUserProfileEmail({ email: name });
  // The cast lets an empty record pass as a status: for these tests it matters that car 11 has
  // one, not what it says.
  const loaded = statusByCarIdSuccess({ carId: 11, status: {} as CarStatus });
  // Car 11 is selected before the links are held, so that the status in `loaded` belongs to the
  // selected car.
  const hold = () => {
    const store = configureStore({ reducer: rootReducer });
    store.dispatch(carsByIdSelect({ carId: 11 }));
    return { store, links: holdLinks(store) };
  };

  test('is held until a car has its status and the tabs are open', async () => {
    const { store, links } = hold();
    links.open('https://orvane.test/applinks/stats');
    // The later link ends on top, and its `powercast=true` arrives as the boolean
    // `powerSupplyNotifications`.
    links.open('https://orvane.test/applinks/settings/notifications?powercast=true');
    await act(() => push('Login'));
    await act(() => store.dispatch(email('anna')));
    // User, car and status are all there now, but the tabs aren't open yet, so `Login` has to
    // stay.
    await act(() => store.dispatch(loaded));
    expect(current()).toBe('Login');
    await act(() => navigate('TabStack', { screen: 'Dashboard' }));
    expect(opened()).toEqual(['Login', 'TabStack', 'PushNotifications']);
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ powerSupplyNotifications: true });
    links.end();
  });

  test('opens at once while a known status loads anew, or fails to', async () => {
    const { store, links } = hold();
    await act(() => store.dispatch(email('anna')));
    await act(() => navigate('TabStack'));
    await act(() => store.dispatch(loaded));
    await act(() => store.dispatch(statusByCarIdRequest({ carId: 11 })));
    await act(() => links.open('https://orvane.test/applinks/stats'));
    expect(current()).toBe('Stats');
    links.end();
  });

  test('that waited for one user never opens for the next', async () => {
    const { store, links } = hold();
    await act(() => store.dispatch(email('anna')));
    links.open('https://orvane.test/applinks/stats');
    await act(() => store.dispatch(resetStore()));
    await act(() => store.dispatch(email('ben')));
    // The car is selected again for the second user, so that everything a link waits for is met
    // and only the change of user can explain why none opens.
    await act(() => store.dispatch(carsByIdSelect({ carId: 11 })));
    await act(() => navigate('TabStack'));
    await act(() => store.dispatch(loaded));
    expect(current()).toBe('Dashboard');
    links.end();
  });

  test('waits for the end of the demo', async () => {
    const { store, links } = hold();
    // The demo store is shared by the whole module, so the test has to switch the mode off again
    // before it ends.
    demoStore.getState().setIsDemoMode(true);
    links.open('https://orvane.test/applinks/stats');
    await act(() => navigate('TabStack'));
    await act(() => store.dispatch(loaded));
    expect(current()).toBe('Dashboard');
    demoStore.getState().setIsDemoMode(false);
    await act(() => store.dispatch(email('anna')));
    await act(() => store.dispatch(loaded));
    expect(current()).toBe('Stats');
    links.end();
  });
});
