import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, Platform, StyleSheet } from 'react-native';
import { FlatList } from './scrollers';

const listen = jest.spyOn(Keyboard, 'addListener');

/** Android's keyboard stands on the phone's bar, and is told without it. */
const BAR = Platform.OS === 'android' ? 48 : 0;

const tell = (name: string, covered: number) =>
  act(async () => {
    const screenY = Dimensions.get('window').height - covered;
    for (const [event, listener] of listen.mock.calls) {
      if (event === name) listener({ endCoordinates: { height: covered - BAR, screenY } } as never);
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
