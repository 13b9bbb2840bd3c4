/*
 * Tests the provider together with a real bottom modal and a view that reports its height as a
 * bottom bar, all mounted anew for each test. Messages come through static calls, not props, so
 * these are wrapped in `act`. The bar is then awaited, because its code is loaded lazily and a
 * message said while a dialog is open is held back for 100 ms.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { useBottomBar } from '#/components/Molecules/StickyBottomNav/bottomBars';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { passTime } from '../../../../jest/clock';
import { SnackbarProvider } from './SnackbarProvider';
import '../../../../jest/patience';

const Buttons = () => <View onLayout={useBottomBar()} testID="buttons" />;
const openSheet = () =>
  act(() => BottomModalProvider.show({ children: null, options: { testID: 'sheet' } }));
const say = (message: string) => SnackbarProvider.show({ type: 'ERROR', message });

beforeEach(async () => {
  // An iPhone shows no dialog right after the last one.
  passTime(1);
  await render(
    <>
      <Buttons />
      <SnackbarProvider />
      <BottomModalProvider />
    </>,
  );
});

test('a message shows above the sheet that is open, and goes with it', async () => {
  await openSheet();
  await act(() => say('Failed'));
  await waitFor(() => within(screen.getByTestId('sheet')).getByText('Failed'));
  await act(() => BottomModalProvider.hide());
  expect(screen.queryByText('Failed')).toBeNull();
});

test('what is said as a sheet closes shows on the screen', async () => {
  await openSheet();
  // Both calls share one `act`, so the sheet's host can still be registered when the message is
  // said. The provider therefore waits and only then picks the last host, which by that time is
  // the screen's.
  await act(() => {
    BottomModalProvider.hide();
    say('Done');
  });
  await waitFor(() => screen.getByText('Done'));
});

test('a message makes way at once for buttons that come while it shows', async () => {
  await act(() => say('Saved'));
  await screen.findByText('Saved');
  // Climbs from the text to the nearest ancestor with a `bottom` style. It compares with undefined
  // because 0 is a valid place.
  const getBottom = () => {
    let view = screen.getByText('Saved').parent;
    while (view && StyleSheet.flatten(view.props.style)?.bottom === undefined) view = view.parent;
    return StyleSheet.flatten(view?.props.style)?.bottom;
  };
  expect(getBottom()).toBe(0);
  const layout = { height: 80 };
  // The place is `buttonsHeight` plus the height of the tabs, which is 0 here, so 0 becomes 80. A
  // change of the bar is measured without a timer, hence no waiting before the next check.
  await fireEvent(screen.getByTestId('buttons'), 'layout', { nativeEvent: { layout } });
  expect(getBottom()).toBe(80);
});

test('the same message again is read again: it comes anew', async () => {
  await act(() => say('Failed'));
  const layout = { height: 50 };
  // The slot first draws a copy to measure it. This event gives it a height and brings in the
  // animated bar, whose key is the number of the message.
  await fireEvent(await screen.findByText('Failed'), 'layout', { nativeEvent: { layout } });
  const first = screen.getByText('Failed');
  await act(() => say('Failed'));
  expect(await screen.findByText('Failed')).not.toBe(first);
});

test('the end of a message takes no newer one away', async () => {
  await act(() => say('First'));
  await screen.findByText('First');
  // Taken before the second message, so its handler still carries the first config. The host
  // ignores the end of any config but its latest.
  const closeFirst = screen.getByLabelText('Close');
  await act(async () => {
    say('Second');
    await fireEvent.press(closeFirst);
  });
  expect(await screen.findByText('Second')).toBeOnTheScreen();
});

test('the failure of the last attempt doesn’t lie over the next one', async () => {
  // A later `render` points `screen` at its own tree, so the tree with the messages is kept here.
  const messages = screen;
  const overlay = await render(<LoadingOverlay visible={false} />);
  await act(() => say('Failed'));
  await messages.findByText('Failed');
  await overlay.rerender(<LoadingOverlay visible />);
  expect(messages.queryByText('Failed')).toBeNull();
});
