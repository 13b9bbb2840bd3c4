/*
 * Shows LargeHeaderText in the catalogue in three steps: title alone, with a body, and with a body
 * and an icon.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ExampleLabel, Examples } from '#/catalogue/Examples';
import { LargeHeaderText } from './LargeHeaderText';

export default { title: 'Molecules/Headers' } satisfies Meta;

/**
 * Spread into each label, so that the captions stand out from the headers they announce.
 */
const UNDERLINED = { textDecoration: 'underline' } as const;

/**
 * Shared by the examples, so that the second and third differ in the icon alone.
 */
const HEADER = { title: 'Your account', body: 'Status: Active' };

export const LargeHeaderTextExample: StoryObj = {
  name: 'LargeHeaderText',
  render: () => (
    <Examples gap="24">
      <ExampleLabel {...UNDERLINED}>Title only</ExampleLabel>
      <LargeHeaderText title={HEADER.title} />
      <ExampleLabel {...UNDERLINED}>Title and body</ExampleLabel>
      <LargeHeaderText {...HEADER} />
      <ExampleLabel {...UNDERLINED}>Title and body & icon</ExampleLabel>
      <LargeHeaderText {...HEADER} icon={{ set: 'regular', name: 'CarSideBolt' }} />
    </Examples>
  ),
};
