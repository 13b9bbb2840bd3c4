import { focusManager, QueryClient } from '@tanstack/react-query';
import { type AppStateStatus, Platform } from 'react-native';

/** The one cache of the newer domains' server data; a logout empties it. */
export const queryClient = new QueryClient();

/** A browser tells its focus itself. */
export function queryClientFocusManager(state: AppStateStatus) {
  if (Platform.OS !== 'web') focusManager.setFocused(state === 'active');
}
