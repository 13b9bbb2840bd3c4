import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { MINUTE, passTime } from '../../../jest/clock';
import { queryClient, refetchMissed, refetchShown } from '../queryClient';
import { useQuery } from './useQuery';

type Tabs = { Figures: undefined; Other: undefined };
const Tab = createBottomTabNavigator<Tabs>();
const navigation = createNavigationContainerRef<Tabs>();

const load = jest.fn(async () => 'figures');
function Figures() {
  useQuery({ queryKey: ['figures'], queryFn: load, retry: false });
  return null;
}

const show = (name: keyof Tabs) => act(async () => navigation.navigate(name));
const comeBack = () => act(async () => [passTime(5 * MINUTE), await refetchShown()]);

test('what a screen shows is loaded again once the user sees it, until that works', async () => {
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigation} onStateChange={refetchMissed}>
        <Tab.Navigator>
          <Tab.Screen name="Figures" component={Figures} />
          <Tab.Screen name="Other">{() => null}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await comeBack();
  expect(load).toHaveBeenCalledTimes(2);
  await show('Other');
  await comeBack();
  expect(load).toHaveBeenCalledTimes(2);
  load.mockRejectedValueOnce(new Error('lost'));
  for (const loads of [3, 4, 4]) {
    await show('Figures');
    expect(load).toHaveBeenCalledTimes(loads);
    await show('Other');
  }
});
