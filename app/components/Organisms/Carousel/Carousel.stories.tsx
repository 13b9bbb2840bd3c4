import type { Meta, StoryObj } from '@storybook/react-native';
import { ExamplePage, PAGES } from '#/catalogue/ExamplePages';
import { Carousel } from './Carousel';

export default { title: 'Organisms' } satisfies Meta;

export const CarouselExample: StoryObj = {
  name: 'Carousel',
  render: () => <Carousel data={PAGES} renderItem={({ item }) => <ExamplePage {...item} />} />,
};
