/*
 * Shows the contained icon in the catalogue, first in each colour as a list, then in each size as
 * a row. Both sets are read from the component's own tables, so an entry added there shows up here
 * as well.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { Header } from '../Header/Header';
import { ListItem } from '../ListItem/ListItem';
import {
  CONTAINED_ICON_SIZES,
  CONTAINED_ICON_VARIANTS,
  ContainedIcon,
  type ContainedIconProps,
} from './ContainedIcon';

export default { title: 'Atoms' } satisfies Meta;

/**
 * Object.keys gives plain strings, hence the cast. The order is that of the table, from blue to
 * yellow.
 */
const variants = Object.keys(CONTAINED_ICON_VARIANTS) as ContainedIconProps['variant'][];
const sizes = Object.keys(CONTAINED_ICON_SIZES) as ContainedIconProps['size'][];

export const ContainedIconExamples: StoryObj = {
  name: 'ContainedIcon',
  // The list leaves the size at its default and the row stays blue, so each part varies one thing.
  render: () => (
    <Examples>
      <Header>
        <Text variant="title.xs">Examples</Text>
      </Header>
      <Stack divider gap="2">
        {variants.map((variant) => (
          <ListItem
            key={variant}
            title={variant}
            leadingComponent={<ContainedIcon set="solid" name="Leaf" variant={variant} />}
          />
        ))}
      </Stack>
      <Header>
        <Text variant="title.xs">Sizes</Text>
      </Header>
      <Stack axis="horizontal" gap="8">
        {sizes.map((size) => (
          <ContainedIcon key={size} set="solid" name="Leaf" variant="blue" size={size} />
        ))}
      </Stack>
    </Examples>
  ),
};
