/*
 * Shows ListFact in a CardList, once with a short value and once with a title and value long
 * enough to try the wrapping.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from './ListFact';

export default { title: 'Molecules/List' } satisfies Meta;

export const ListFactExample: StoryObj = {
  name: 'ListFact',
  render: () => (
    <CardList>
      <ListFact title="Model" value="Model 3" />
      <ListFact title="Vehicle identification number" value="5YJ3E7EA7KF000316" />
    </CardList>
  ),
};
