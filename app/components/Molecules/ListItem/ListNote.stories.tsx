import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { ListHeader } from './ListHeader';
import { ListItem, ListItemChevron } from './ListItem';
import { ListNote } from './ListNote';

export default { title: 'Molecules/List' } satisfies Meta;

const Row = (texts: { title: string; subtitle: string }) => (
  <ListItem {...texts} onPress={doNothing} trailingComponent={<ListItemChevron />} />
);

export const ListNoteExample: StoryObj = {
  name: 'ListNote',
  render: () => (
    <Stack divider>
      <ListHeader title="Your account" />
      <Row title="Profile" subtitle="Manage your profile information" />
      <Row title="Cars" subtitle="Manage your cars" />
      <ListNote>
        Here is some helpful text to assist the user in understanding how a certain feature works.
      </ListNote>
      <Row title="Smart Charging" subtitle="Manage how your car charges" />
      <ListNote withBackground>A small helpful hint</ListNote>
      <Row title="Privacy" subtitle="Change your privacy settings" />
    </Stack>
  ),
};
