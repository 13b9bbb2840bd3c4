import type { Meta, StoryObj } from '@storybook/react-native';
import type { ReactElement } from 'react';
import { doNothing } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import type { TranslationKey } from '#/i18n/translator';
import { ListItem, ListItemChevron, ListItemSubtitle, ListItemTitle } from '../ListItem/ListItem';
import { CardList, CardSectionList, renderSectionTitle } from './CardList';

export default { title: 'Molecules' } satisfies Meta;

const ROW = { title: 'Charger Settings', subtitle: 'change them' };

const chargerRows = [
  <ListItem key="1" {...ROW} />,
  <ListItem key="2" {...ROW} onPress={doNothing} trailingComponent={<ListItemChevron />} />,
  <ListItem
    key="3"
    {...ROW}
    trailingComponent={
      <Box>
        <ListItemTitle>Title</ListItemTitle>
        <ListItemSubtitle>Subtitle</ListItemSubtitle>
      </Box>
    }
  />,
];

const SECTIONS: { title: TranslationKey; data: ReactElement[] }[] = [
  {
    title: 'Account',
    data: [
      <ListItem key="1" title="Robin Example" subtitle="your name" />,
      <ListItem
        key="2"
        title="Address"
        subtitle="1 Example Street, London"
        onPress={doNothing}
        trailingComponent={<ListItemChevron />}
      />,
    ],
  },
  { title: 'Charger', data: chargerRows },
];

export const CardListExample: StoryObj = {
  name: 'CardList',
  render: () => <CardList>{chargerRows}</CardList>,
};

export const CardSectionListExample: StoryObj = {
  name: 'CardSectionList',
  render: () => (
    <Box flex={1} gap="16">
      <Text variant="body.regular">A sectioned list that puts each section into a card.</Text>
      <CardSectionList
        sections={SECTIONS}
        renderItem={({ item }) => item}
        renderSectionHeader={renderSectionTitle}
      />
    </Box>
  ),
};
