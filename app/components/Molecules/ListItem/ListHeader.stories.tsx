/*
 * Shows ListHeader in the catalogue, first with a title alone and then with a button at its end.
 * The buttons get doNothing as their handler, as without one ListItemButton would draw only its
 * look.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ExampleLabel, Examples } from '#/catalogue/Examples';
import { doNothing } from '#/catalogue/samples';
import { ListHeader } from './ListHeader';
import { ListItemButton } from './ListItemButton';

export default { title: 'Molecules/List' } satisfies Meta;

export const ListHeaderExample: StoryObj = {
  name: 'ListHeader',
  // The long German title with its long button tries the wrap: on a narrow screen the button
  // should take the next line, still at the right.
  render: () => (
    <Examples gap="8">
      <ExampleLabel>Title only</ExampleLabel>
      <ListHeader title="Your account" />
      <ExampleLabel>Title and trailing component (link)</ExampleLabel>
      <ListHeader
        title="Firmware status"
        trailingComponent={<ListItemButton action="primary" label="Update" onPress={doNothing} />}
      />
      <ListHeader
        title="Die letzten Ladevorgänge deines Autos"
        trailingComponent={<ListItemButton label="Einstellungen" onPress={doNothing} />}
      />
    </Examples>
  ),
};
