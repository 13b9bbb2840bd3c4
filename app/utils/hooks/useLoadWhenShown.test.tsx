import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { reopenApp } from '../../../jest/appState';
import { MINUTE, passTime } from '../../../jest/clock';
import { useLoadWhenShown, useShownAgain } from './useLoadWhenShown';

const Tab = createBottomTabNavigator<{ Figures: undefined; Other: undefined }>();
const navigation = createNavigationContainerRef<{ Figures: undefined; Other: undefined }>();

const load = jest.fn();
const loadAgain = jest.fn();
let isUrgent = false;
function Figures() {
  useLoadWhenShown(load, isUrgent);
  useShownAgain(loadAgain);
  return null;
}

const show = (name: 'Figures' | 'Other') => act(async () => navigation.navigate(name));
const WHILE = 5 * MINUTE;

test.each([
  ['is opened', async () => {}, 1],
  ['is left for a moment', () => show('Other'), 1],
  ['is left for a moment, and is urgent', () => show('Other'), 2, 0, true],
  ['is left for a while', async () => [await show('Other'), passTime(WHILE)], 2, 1],
  ['sees the app return after a while', () => reopenApp(WHILE), 2],
  ['sees the app return at once', () => reopenApp(5), 1],
  ['sees the app return at once, and is urgent', () => reopenApp(5), 2, 0, true],
  ['is away when the app returns', async () => [await show('Other'), await reopenApp(WHILE)], 2],
])('a screen that %s', async (_, happens, loads, again = 0, urgent = false) => {
  isUrgent = urgent;
  load.mockClear();
  loadAgain.mockClear();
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
