/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { queryClient } from '#/utils/queryClient';
import { renderHookInApp } from '../../jest/render';
import { getDemoSessions } from './sessions';
import { updateCurrency } from './updateCurrency';
import { useDemoMode } from './useDemoMode';

test('the demo’s costs are all in the currency of the edition', () => {
  expect(JSON.stringify(updateCurrency(getDemoSessions(), 'USD'))).not.toContain('GBP');
});

test('nothing of the demo stays when it ends', async () => {
  await act(async () => store.dispatch(resetStore()));
  const before = store.getState();
  const { result } = await renderHookInApp(useDemoMode, undefined);
  await act(async () => result.current.setupDemoData());
  expect(result.current.isDemoMode).toBe(true);
  expect(store.getState().carsById.cars).toHaveLength(1);
  queryClient.setQueryData(['of the demo'], 1);
  await act(async () => result.current.closeDemo());
  expect(result.current.isDemoMode).toBe(false);
  expect(store.getState()).toEqual(before);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});
