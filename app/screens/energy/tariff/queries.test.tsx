/** @jest-environment <rootDir>/jest/withBackend.js */
import { waitFor } from '@testing-library/react-native';
import { renderHookInApp } from '../../../../jest/render';
import { signIn } from '../../../../jest/session';
import { useGetTariffSuppliers, useGetTariffs } from './queries';

test('a search for a supplier waits for one answer, not for one page after the other', async () => {
  await signIn('anna');
  const { result } = await renderHookInApp(() => useGetTariffSuppliers());
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current.data?.pages[0].suppliers.length).toBeGreaterThan(40);
  expect(result.current.hasNextPage).toBe(false);
});

test('a supplier’s tariffs are asked for once a supplier is known', async () => {
  await signIn('anna');
  const { result, rerender } = await renderHookInApp((id: string) => useGetTariffs(id), '');
  expect(result.current.fetchStatus).toBe('idle');
  await rerender('supplier-1');
  await waitFor(() => expect(result.current.data?.pages[0].tariffs.length).toBeGreaterThan(0));
});
