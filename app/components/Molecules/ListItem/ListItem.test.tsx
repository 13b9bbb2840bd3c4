/*
 * Checks how ListItem shares presses and roles with a control at its end: the row must neither be
 * announced twice nor run its handler twice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Checkbox } from '../Checkbox/Checkbox';
import { ListItem } from './ListItem';
import { ListItemButton } from './ListItemButton';

test('a row that repeats its checkbox is met once, with its name and state', async () => {
  // Row and checkbox get the same mock, so a press that reached both would count as two.
  const toggle = jest.fn();
  await render(
    <ListItem
      title="Boost"
      onPress={toggle}
      repeatsControl
      trailingComponent={<Checkbox checked accessibilityLabel="Boost" onPress={toggle} />}
    />,
  );
  // The row is still touchable but must not show up as a button beside the checkbox.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('checkbox', { name: 'Boost', checked: true })).toBeTruthy();
  // Pressing the title goes to the row's own handler, not to the checkbox.
  await fireEvent.press(screen.getByText('Boost'));
  expect(toggle).toHaveBeenCalledTimes(1);
});

test('a row with the look of a button in it is one button', async () => {
  const edit = jest.fn();
  await render(
    <ListItem title="Monday" onPress={edit} trailingComponent={<ListItemButton label="07:00" />} />,
  );
  expect(screen.getAllByRole('button')).toHaveLength(1);
  // The label belongs to a ListItemButton without onPress, so the press has to travel up to the
  // row.
  await fireEvent.press(screen.getByText('07:00'));
  expect(edit).toHaveBeenCalledTimes(1);
});
