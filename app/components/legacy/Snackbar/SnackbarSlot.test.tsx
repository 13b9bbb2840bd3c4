/*
 * Renders the slot without its provider, and checks what it reads aloud on iOS and whether it
 * reports its own end through onHidden.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { testOnIos } from '../../../../jest/systems';
import type { SnackbarConfig } from './Snackbar';
import { SnackbarSlot } from './SnackbarSlot';

testOnIos('a message is read aloud, without its markup', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const message = '<p><span>Success!</span> Car connected.</p>';
  const config = { type: 'SUCCESS' as const, message };
  await render(<SnackbarSlot config={config} visible onHidden={() => {}} />);
  // Compares the whole list of calls, so a second announcement would fail as well.
  expect(announce.mock.calls).toEqual([['Success! Car connected.', { queue: true }]]);
});

// The last column is how often onHidden must have been called after a minute.
test.each([
  ['goes by itself', {}, 1],
  ['that asks for something waits for the user', { stays: true }, 0],
])('a message %s', async (_, options, times) => {
  jest.useFakeTimers();
  const onHidden = jest.fn();
  const config: SnackbarConfig = { type: 'ERROR', message: 'Check your password', ...options };
  await render(<SnackbarSlot config={config} visible onHidden={onHidden} />);
  const layout = { height: 50 };
  // The test renderer measures nothing, so the layout event is sent by hand.
  await fireEvent(screen.getByText('Check your password'), 'layout', { nativeEvent: { layout } });
  // Fake timers let the minute pass at once, inside act so that the resulting updates are applied
  // before the check.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(onHidden).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
