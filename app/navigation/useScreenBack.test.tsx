import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { testOnIos } from '../../jest/systems';
import { useScreenBack } from './useScreenBack';

type Routes = { Start: undefined; Ruled: undefined; Flow: undefined; End: undefined };
const Root = createNativeStackNavigator<Routes>();
const Inner = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

const Plain = () => null;
function Ruled() {
  useScreenBack(() => {});
  return null;
}
const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen name="Ruled" component={Ruled} />
  </Inner.Navigator>
);

/** Whether the phone may swipe each native screen away, from the lowest to the one in front. */
const getSwipes = () =>
  screen.container
    .queryAll(({ type }) => type === 'RNSScreen', { includeSelf: true })
    .map(({ props }) => props.gestureEnabled !== false);

testOnIos('a screen with a rule for going back can’t be swiped, nor what holds it', async () => {
  await render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator>
        <Root.Screen name="Start" component={Plain} />
        <Root.Screen name="Ruled" component={Ruled} />
        <Root.Screen name="Flow" component={Flow} />
        <Root.Screen name="End" component={Plain} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Ruled'));
  expect(getSwipes()).toEqual([true, false]);
  await act(async () => navigation.navigate('Flow'));
  expect(getSwipes()).toEqual([true, false, false, false]);
  await act(async () => navigation.navigate('End'));
  expect(getSwipes().at(-1)).toBe(true);
});
