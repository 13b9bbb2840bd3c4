/*
 * Tests the slot without its host: what it announces, and whether it reports the end of a message
 * through `onHidden`. Time is faked in the second test, as the bar waits for seconds before it
 * leaves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { testOnIos } from '../../../../jest/systems';
import { SnackbarSlot } from './SnackbarSlot';

testOnIos('a message is read aloud, without its markup', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const message = '<p><span>Success!</span> Car connected.</p>';
  const config = { id: 1, type: 'SUCCESS' as const, message };
  await render(<SnackbarSlot config={config} visible onHidden={() => {}} />);
  expect(announce.mock.calls).toEqual([['Success! Car connected.', { queue: true }]]);
});

test.each([
  ['goes by itself', false, 1],
  ['waits for who must find it with a screen reader', true, 0],
])('a message with something to press %s', async (_, isOn, times) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isOn);
  const onHidden = jest.fn();
  const config = { id: 1, type: 'ERROR' as const, message: 'Charger locked', onPress: jest.fn() };
  await render(<SnackbarSlot config={config} visible onHidden={onHidden} />);
  const layout = { height: 50 };
  // Without a height the slot keeps measuring, and the timer of the animated bar never starts.
  await fireEvent(screen.getByText('Charger locked'), 'layout', { nativeEvent: { layout } });
  // 13 letters give 100 * 13 + 2000 = 3300 ms, raised to the minimum of 5000, so a minute is ample
  // for the wait and both slides.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(onHidden).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
