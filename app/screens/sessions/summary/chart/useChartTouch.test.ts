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

testOnIos('a finger that goes further moves the chart from there, without a leap', async () => {
  const chart = { points: [], barsPerView: 24, firstStart: 6, lastStart: 12, left: 0, step: 10 };
  const options = { ...chart, setScrollEnabled: jest.fn() };
  const { result } = await renderHook(() => useChartTouch(options));
  await act(async () => result.current.handlers.onResponderGrant(at(50)));
  for (const [x, start] of [
    [58, 6],
    [63, 5.5],
    [58, 6],
    [53, 6.5],
  ]) {
    await act(async () => result.current.handlers.onResponderMove(at(x)));
    expect(result.current.start).toBe(start);
  }
});
