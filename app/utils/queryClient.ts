import { focusManager, QueryClient } from '@tanstack/react-query';
import { isAxiosError, isCancel } from 'axios';
import { type AppStateStatus, Platform } from 'react-native';

const TIMED_OUT = ['ECONNABORTED', 'ETIMEDOUT'];

/** A refusal stays one, and whoever has waited a minute for nothing shouldn't wait for another. */
function isWorthRetrying(error: unknown) {
  if (!isAxiosError(error)) return true;
  const { code = '', response } = error;
  const isRefused = response !== undefined && response.status < 500;
  return !isCancel(error) && !TIMED_OUT.includes(code) && !isRefused;
}

/** Without a network a request fails at once: waiting for one, it would neither load nor say so. */
const networkMode = 'always';

/** The one cache of the newer domains' server data; a logout empties it. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode,
      // The session knows how long the app and its network were away, and asks accordingly.
      refetchOnReconnect: false,
      refetchOnWindowFocus: false,
      retry: (failures, error) => failures < 2 && isWorthRetrying(error),
    },
    mutations: { networkMode },
  },
});

/** Asks again for all on the screen that couldn't be loaded. */
export const refetchFailures = () =>
  queryClient.refetchQueries(
    { type: 'active', predicate: ({ state }) => state.status === 'error' },
    { cancelRefetch: false },
  );

/**
 * The `meta` of a query that needs no reload with the others: its screen loads it when it is shown, or
 * the store hands over what the session loads.
 */
export const LOADED_ELSEWHERE = { isLoadedElsewhere: true };

/** Asks again for all that screens show: it may have changed. */
export const refetchShown = () =>
  queryClient.refetchQueries(
    { type: 'active', predicate: ({ meta }) => !meta?.isLoadedElsewhere },
    { cancelRefetch: false },
  );

/** A browser tells its focus itself. */
export function queryClientFocusManager(state: AppStateStatus) {
  if (Platform.OS !== 'web') focusManager.setFocused(state === 'active');
}
