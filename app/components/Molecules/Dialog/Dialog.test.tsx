/*
 * Checks that a dialog's content gains bottom padding when the keyboard appears, and that on iOS a
 * dialog waits for the last one to leave before it shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { testOnIos } from '../../../../jest/systems';
import { Dialog } from './Dialog';
import '../../../../jest/patience';

/**
 * Set before the first render, so that it records the listeners the dialog adds.
 */
const listen = jest.spyOn(Keyboard, 'addListener');

test('a dialog makes room for the keyboard that its field opens', async () => {
  await render(
    <Dialog visible>
      <Text>Price</Text>
    </Dialog>,
  );
  const getContent = () => screen.getByText('Price').parent as NonNullable<typeof screen.root>;
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  // The view must know its frame before the keyboard comes. It ends at 800 and the keyboard starts
  // at 500, which leaves 800 - 500 = 300 to pad.
  await fireEvent(getContent(), 'layout', { persist() {}, nativeEvent: { layout } });
  await act(async () => {
    for (const [event, listener] of listen.mock.calls) {
      // Fits both keyboardWillShow and keyboardDidShow, whichever the view listens to.
      if (/Show$/.test(event)) listener({ endCoordinates: { screenY: 500 } } as never);
    }
  });
  expect(StyleSheet.flatten(getContent().props.style)).toMatchObject({ paddingBottom: 300 });
});

const Dialogs = ({ open }: { open: string }) =>
  ['First', 'Second'].map((name) => (
    <Dialog key={name} visible={name === open}>
      <Text>{name}</Text>
    </Dialog>
  ));

testOnIos('the next dialog shows once the last one has gone', async () => {
  const { rerender } = await render(<Dialogs open="First" />);
  await screen.findByText('First');
  await rerender(<Dialogs open="Second" />);
  expect(screen.queryByText(/First|Second/)).toBeNull();
  expect(await screen.findByText('Second')).toBeOnTheScreen();
});
