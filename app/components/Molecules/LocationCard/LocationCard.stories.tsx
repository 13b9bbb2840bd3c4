import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing, MAP_REGION } from '#/catalogue/samples';
import { Text } from '#/components/Atoms/Text/Text';
import { LocationCard } from './LocationCard';

export default { title: 'Molecules/LocationCard' } satisfies Meta;

export const ValidCoordinates: StoryObj = {
  name: 'Valid coordinates',
  render: () => (
    <Examples gap="24">
      <Text variant="title.sm">Without onPress prop</Text>
      <LocationCard region={MAP_REGION} title="Home" />
      <Text variant="title.sm">With onPress prop</Text>
      <LocationCard
        region={MAP_REGION}
        title="Home"
        subtitle="14 Lantern Row, London SE1 4QX"
        onPress={doNothing}
      />
    </Examples>
  ),
};
