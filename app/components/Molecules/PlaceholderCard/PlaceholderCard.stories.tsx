import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing } from '#/catalogue/samples';
import { PlaceholderCard } from './PlaceholderCard';

export default { title: 'Molecules' } satisfies Meta;

export const PlaceholderCardExamples: StoryObj = {
  name: 'PlaceholderCard',
  render: () => (
    <Examples>
      {[1, 2, 3].map((card) => (
        <PlaceholderCard
          key={card}
          title="A snappy title goes here"
          body="Wow! I never knew you could put TWO lines of body copy here. Look at all this copy WOAH now its on 3 lines"
          ctaLabel="Press me"
          onPressCTA={doNothing}
        />
      ))}
    </Examples>
  ),
};
