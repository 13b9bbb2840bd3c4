import { renderHook } from '@testing-library/react-native';
import { useDebouncedPress } from './useDebouncedPress';

test('a double press acts once, however long the phone draws what it opens', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000);
  // React draws in a microtask after the press.
  const open = jest.fn(() => queueMicrotask(() => clock.mockReturnValue(2000)));
  const { result } = await renderHook(() => useDebouncedPress(open));
  result.current();
  await Promise.resolve();
  result.current();
  expect(open).toHaveBeenCalledTimes(1);
  clock.mockReturnValue(2300);
  result.current();
  expect(open).toHaveBeenCalledTimes(2);
  clock.mockRestore();
});
