import { act, renderHook } from '@testing-library/react-native';
import type { DashboardModalKey } from './chooseModal';
import { useOneWindow } from './DashboardModals';

test('an iPhone shows the next modal once the last one has gone', async () => {
  const { result, rerender } = await renderHook<
    ReturnType<typeof useOneWindow>,
    DashboardModalKey | undefined
  >(useOneWindow, { initialProps: 'TESLA_KEY_PAIR' });
  expect(result.current.shown).toBe('TESLA_KEY_PAIR');
  await rerender('SMART_CHARGE_ON_BY_DEFAULT');
  expect(result.current.shown).toBeUndefined();
  await act(() => result.current.onDismiss());
  expect(result.current.shown).toBe('SMART_CHARGE_ON_BY_DEFAULT');
});
