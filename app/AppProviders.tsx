import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '#/redux/store';
import { AppThemeProvider } from '#/theme/AppThemeProvider';
import { queryClient } from '#/utils/queryClient';

/** What every screen finds around it. */
export const AppProviders = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>
      <AppThemeProvider>
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </AppThemeProvider>
    </Provider>
  </QueryClientProvider>
);
