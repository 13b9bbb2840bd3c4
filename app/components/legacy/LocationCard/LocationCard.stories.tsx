/*
 * Shows the location card with a full region and with one that lacks its coordinates.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing, MAP_REGION } from '#/catalogue/samples';
import { LocationCard } from './LocationCard';

export default { title: 'Legacy/LocationCard' } satisfies Meta;

const CARD = { title: 'Home', subtitle: '12 Willow Lane, Notting…', onPress: doNothing };

export const ValidCoordinates: StoryObj = {
  name: 'Valid coordinates',
  render: () => <LocationCard {...CARD} region={MAP_REGION} />,
};

/**
 * The spread keeps the rest of `MAP_REGION` and replaces just latitude and longitude, to try the
 * card's handling of a missing place.
 */
export const NullCoordinates: StoryObj = {
  name: 'Null coordinates',
  render: () => (
    <LocationCard {...CARD} region={{ ...MAP_REGION, latitude: null, longitude: null }} />
  ),
};
