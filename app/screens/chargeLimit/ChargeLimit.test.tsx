/** @jest-environment <rootDir>/jest/withBackend.js */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { store } from '#/redux/store';
import { AppThemeProvider } from '#/theme/AppThemeProvider';
import { queryClient } from '#/utils/queryClient';
import { get } from '#/utils/rest/client';
import { control, signIn } from '../../../jest/session';
import { ChargeLimit } from './ChargeLimit';

jest.mock('#/platform/LottieView', () => ({ LottieView: () => null }));

const ANNAS_CAR = 11;
const PATH = `/devices/${ANNAS_CAR}`;
const Stack = createNativeStackNavigator();

const open = () =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AppThemeProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen
                name="ChargeLimit"
                component={ChargeLimit}
                initialParams={{ vehicleId: ANNAS_CAR }}
              />
            </Stack.Navigator>
          </NavigationContainer>
          <SnackbarProvider />
        </AppThemeProvider>
      </QueryClientProvider>
    </Provider>,
  );

const move = async (steps: number) => {
  const slider = await screen.findByRole('adjustable');
  const nativeEvent = { actionName: steps > 0 ? 'increment' : 'decrement' };
  for (let step = 0; step < Math.abs(steps); step++) {
    await fireEvent(slider, 'accessibilityAction', { nativeEvent });
  }
};

const getStoredLimit = async () =>
  (await get<any>({ endpoint: `${PATH}/` })).data.max_charge_percent;

beforeAll(async () => {
  queryClient.setDefaultOptions({ queries: { retry: false } });
  await signIn('anna');
});
afterEach(() => queryClient.clear());

test('a failed load can be tried again', async () => {
  await control('next', { path: PATH, status: 500 });
  await open();
  await fireEvent.press(await screen.findByTestId('button-load-retry'));
  expect(await screen.findByText('90%')).toBeOnTheScreen();
});

test('a failed save is sent again, with the limit of that moment, from its message', async () => {
  await open();
  await move(-2);
  await control('next', { path: PATH, status: 500 });
  await fireEvent.press(screen.getByTestId('save-charge-limit-button'));
  const message = await screen.findByText(/Unable to save charge limit/);
  expect(await getStoredLimit()).toBe(90);
  await move(-1);
  await fireEvent.press(message);
  await screen.findByText(/saved your settings/);
  expect(await getStoredLimit()).toBe(87);
});
