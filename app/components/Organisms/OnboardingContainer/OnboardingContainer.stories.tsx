import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { Button } from '#/components/Atoms/Button/Button';
import { OnboardingContainer } from './OnboardingContainer';

export default { title: 'Organisms/OnboardingContainer' } satisfies Meta;

const Footer = () => (
  <Button variant="filled" action="primary" label="Continue" onPress={doNothing} />
);

export const OnboardingResult: StoryObj = {
  name: 'OnboardingContainer',
  render: () => (
    <OnboardingContainer
      illustrationProps={{
        name: 'SeatedUser',
        background: 'paper.2',
        foreground: 'secondary.12',
        width: 204,
        height: 204,
      }}
      headline="Well done"
      title="Your charger is connected"
      subtitle="Wallbox Pulsar"
      description="From now on it charges when electricity is cheap and clean."
      FooterComponent={Footer}
      footerShadow
    />
  ),
};
