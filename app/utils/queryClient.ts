import { focusManager, type Query, QueryClient } from '@tanstack/react-query';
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

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: { isLoadedElsewhere?: boolean; isShown?: () => boolean };
  }
}

/**
 * The `meta` of a query that needs no reload with the others: its screen loads it when it is shown, or
 * the store hands over what the session loads.
 */
export const LOADED_ELSEWHERE = { isLoadedElsewhere: true };

/** Whether a screen with this query is shown. One that belongs to no screen always is. */
const isShown = ({ observers }: Query) =>
  observers.some(({ options: { meta } }) => meta?.isShown?.() ?? true);

/** When all that was shown was last asked for. */
let lastReload = 0;

const reloadShown = (isWanted = (_: Query) => true) =>
  queryClient.refetchQueries(
    {
      type: 'active',
      predicate: (query) => !query.meta?.isLoadedElsewhere && isWanted(query) && isShown(query),
    },
    { cancelRefetch: false },
  );

/** Asks again for all that the user sees: it may have changed. The rest follows when it is shown. */
export function refetchShown() {
  lastReload = Date.now();
  return reloadShown();
}

/** Asks for what is shown now and was hidden when the others were loaded again, or failed then. */
export const refetchMissed = () => reloadShown(({ state }) => state.dataUpdatedAt < lastReload);

/** A browser tells its focus itself. */
export function queryClientFocusManager(state: AppStateStatus) {
  if (Platform.OS !== 'web') focusManager.setFocused(state === 'active');
}
