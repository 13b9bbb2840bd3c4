import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { Preview } from '@storybook/react-native';
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '#/redux/store';
import { AppThemeProvider, useTheme } from '#/theme/AppThemeProvider';

function Ground({ children }: { children: ReactNode }) {
  const backgroundColor = useTheme().colors['appBackground.fill'];
  return <SafeAreaView style={{ flex: 1, padding: 8, backgroundColor }}>{children}</SafeAreaView>;
}

/** What every story stands in: a navigation of its own, and the app's own store and theme. */
export const preview: Preview = {
  decorators: [
    (Story) => (
      <NavigationIndependentTree>
        <NavigationContainer>
          <Provider store={store}>
            <AppThemeProvider>
              <Ground>
                <Story />
              </Ground>
            </AppThemeProvider>
          </Provider>
        </NavigationContainer>
      </NavigationIndependentTree>
    ),
  ],
  parameters: {},
};
