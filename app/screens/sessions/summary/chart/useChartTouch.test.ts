import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { testOnIos } from '../../../../../jest/systems';
import { useChartTouch } from './useChartTouch';

const at = (pageX: number) =>
  ({ nativeEvent: { locationX: pageX, pageX } }) as GestureResponderEvent;

testOnIos('a finger that rests on the chart gets its value, though it trembles', async () => {
  const setScrollEnabled = jest.fn();
  const chart = { points: [], barsPerView: 24, firstStart: 6, lastStart: 12, left: 0, step: 15 };
  const { result } = await renderHook(() => useChartTouch({ ...chart, setScrollEnabled }));
  await act(async () => result.current.handlers.onResponderGrant(at(50)));
  await act(async () => result.current.handlers.onResponderMove(at(51)));
  await waitFor(() => expect(result.current.touchX).toBe(50));
});
