import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet } from 'react-native';
import { FlatList } from './scrollers';

const listen = jest.spyOn(Keyboard, 'addListener');

const tell = (name: string, height: number) =>
  act(async () => {
    for (const [event, listener] of listen.mock.calls) {
      if (event === name) listener({ endCoordinates: { height } } as never);
    }
  });

test('the last row of a list can be scrolled above the keyboard', async () => {
  await render(
    <FlatList
      data={[]}
      renderItem={undefined}
      contentContainerStyle={{ paddingVertical: 8 }}
      testID="list"
    />,
  );
  const getEnd = () =>
    StyleSheet.flatten(screen.getByTestId('list').props.contentContainerStyle).paddingBottom;
  await tell('keyboardDidShow', 300);
  expect(getEnd()).toBe(308);
  await tell('keyboardDidHide', 0);
  expect(getEnd()).toBeUndefined();
});
