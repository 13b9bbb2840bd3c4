/*
 * Checks where a message appears while a bottom sheet is open or closing. Both providers are
 * mounted before each test and then driven through their static functions.
 */
import { act, render, screen, waitFor, within } from '@testing-library/react-native';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { SnackbarProvider } from './SnackbarProvider';

const openSheet = () =>
  act(() => BottomModalProvider.show({ children: null, options: { testID: 'sheet' } }));
const say = (message: string) => SnackbarProvider.show({ type: 'ERROR', message });

beforeEach(async () => {
  await render(
    <>
      <SnackbarProvider />
      <BottomModalProvider />
    </>,
  );
});

test('a message shows above the sheet that is open, and goes with it', async () => {
  await openSheet();
  await act(() => say('Failed'));
  // The message isn't there at once: with a dialog open, show holds it back for 100 ms.
  await waitFor(() => within(screen.getByTestId('sheet')).getByText('Failed'));
  await act(() => BottomModalProvider.hide());
  expect(screen.queryByText('Failed')).toBeNull();
});

test('what is said as a sheet closes shows on the screen', async () => {
  await openSheet();
  await act(() => {
    // Both calls share one act, so the message is spoken while the sheet is only starting to
    // close.
    BottomModalProvider.hide();
    say('Done');
  });
  await waitFor(() => screen.getByText('Done'));
});
