import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { changeAppState } from '../../../jest/appState';
import { netInfoStore } from '../stores/netInfoStore';
import { useLoadWhenShown, useShownAgain } from './useLoadWhenShown';

const Tab = createBottomTabNavigator<{ Figures: undefined; Other: undefined }>();
const navigation = createNavigationContainerRef<{ Figures: undefined; Other: undefined }>();

const load = jest.fn();
const loadAgain = jest.fn();
function Figures() {
  useLoadWhenShown(load);
  useShownAgain(loadAgain);
  return null;
}

const show = (name: 'Figures' | 'Other') => act(async () => navigation.navigate(name));
const setNetwork = (isInternetReachable: boolean) =>
  act(async () => netInfoStore.setState({ isInternetReachable }));
async function reopenApp() {
  await changeAppState('background');
  await changeAppState('active');
}
async function losesNetwork() {
  await setNetwork(false);
  await setNetwork(true);
}

const clock = jest.spyOn(Date, 'now');
const wait = (minutes: number) => clock.mockReturnValue(Date.now() + minutes * 60_000);

test.each([
  ['is opened', async () => {}, 1],
  ['is left for a moment', () => show('Other'), 1],
  ['is left for a while', async () => [await show('Other'), wait(5)], 2, 1],
  ['sees the app return', reopenApp, 2],
  ['sees the network return', losesNetwork, 2],
  ['is away when the app returns', async () => [await show('Other'), await reopenApp()], 2],
  ['is away when the network returns', async () => [await show('Other'), await losesNetwork()], 2],
])('a screen that %s', async (_, happens, loads, again = 0) => {
  load.mockClear();
  loadAgain.mockClear();
  // Those who listened in the test before are gone.
  jest.mocked(AppState.addEventListener).mockClear();
  clock.mockReturnValue(1_800_000_000_000);
  await render(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator>
        <Tab.Screen name="Figures" component={Figures} />
        <Tab.Screen name="Other">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await happens();
  await show('Figures');
  expect(load).toHaveBeenCalledTimes(loads);
  expect(loadAgain).toHaveBeenCalledTimes(again);
});
