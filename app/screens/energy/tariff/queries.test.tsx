/** @jest-environment <rootDir>/jest/withBackend.js */
import { waitFor } from '@testing-library/react-native';
import { renderHookInApp } from '../../../../jest/render';
import { signIn } from '../../../../jest/session';
import { useGetTariffSuppliers, useGetTariffs } from './queries';

test('the suppliers come page by page, until there are no more', async () => {
  await signIn('anna');
  const { result } = await renderHookInApp(() => useGetTariffSuppliers());
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  while (result.current.hasNextPage) {
    const pages = result.current.data?.pages.length ?? 0;
    result.current.fetchNextPage();
    await waitFor(() => expect(result.current.data?.pages.length).toBe(pages + 1));
  }
  const suppliers = result.current.data?.pages.flatMap((page) => page.suppliers) ?? [];
  expect(suppliers.length).toBeGreaterThan(40);
  expect(new Set(suppliers.map(({ id }) => id)).size).toBe(suppliers.length);
});

test('a supplier’s tariffs are asked for once a supplier is known', async () => {
  await signIn('anna');
  const { result, rerender } = await renderHookInApp((id: string) => useGetTariffs(id), '');
  expect(result.current.fetchStatus).toBe('idle');
  await rerender('supplier-1');
  await waitFor(() => expect(result.current.data?.pages[0].tariffs.length).toBeGreaterThan(0));
});
