/*
 * Plays a keyboard by hand, without a device: it lays out the dialog's content, then calls the
 * recorded keyboard listeners itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { Dialog } from './Dialog';

/**
 * Set before rendering, so that listeners added on mount are recorded.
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
  await fireEvent(getContent(), 'layout', { persist() {}, nativeEvent: { layout } });
  await act(async () => {
    for (const [event, listener] of listen.mock.calls) {
      // Matches both the "will show" and "did show" events, whichever was listened to.
      if (/Show$/.test(event)) listener({ endCoordinates: { screenY: 500 } } as never);
    }
  });
  // The content's bottom at 800 less the keyboard's top at 500.
  expect(StyleSheet.flatten(getContent().props.style)).toMatchObject({ paddingBottom: 300 });
});
