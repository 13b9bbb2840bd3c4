/*
 * Checks that the hook reports an already active app when it mounts, as no change event may follow
 * and react-query would stay paused after the earlier `background`.
 */
import { focusManager } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { queryClientFocusManager } from '#/utils/queryClient';
import { useAppState } from './useAppState';

test('an app that is drawn anew as it comes to the front goes on trying what has failed', async () => {
  queryClientFocusManager('background');
  AppState.currentState = 'active';
  await renderHook(() => useAppState({ onChange: queryClientFocusManager }));
  expect(focusManager.isFocused()).toBe(true);
});
