import { QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ComponentCatalogueWrapper } from '#/catalogue/ComponentCatalogueWrapper';
import { store } from '#/redux/store';
import { AppThemeProvider } from '#/theme/AppThemeProvider';
import { queryClient } from '#/utils/queryClient';
import { App } from './App';

/** The app inside its app-wide providers. */
export const RNRedux = () => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>
      <AppThemeProvider>
        <ComponentCatalogueWrapper>
          <SafeAreaProvider>
            <App />
          </SafeAreaProvider>
        </ComponentCatalogueWrapper>
      </AppThemeProvider>
    </Provider>
  </QueryClientProvider>
);
