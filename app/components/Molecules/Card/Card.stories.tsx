import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing } from '#/catalogue/samples';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from './ContentCard';
import { CTACard } from './CTACard';

export default { title: 'Molecules' } satisfies Meta;

const CARD = {
  title: 'A snappy title goes here',
  body: 'Wow! I never knew you could put TWO lines of body copy here. Look at all this copy WOAH now its on 3 lines',
  ctaLabel: 'Press me',
  onDismiss: doNothing,
  onPressCTA: doNothing,
};

export const CTACardExamples: StoryObj = {
  name: 'CTACard',
  render: () => (
    <Examples>
      <CTACard {...CARD} />
      <CTACard {...CARD} variant="outlined" />
      <CTACard {...CARD} variant="outlined" ctaVariant="text" />
    </Examples>
  ),
};

export const ContentCardExamples: StoryObj = {
  name: 'ContentCard',
  render: () => (
    <Examples>
      <ContentCard>
        <Text variant="title.xs">Content</Text>
        <Text variant="body.regular">This is an example of the content card</Text>
      </ContentCard>
    </Examples>
  ),
};
