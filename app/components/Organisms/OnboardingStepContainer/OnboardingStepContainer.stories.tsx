import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { Text } from '#/components/Atoms/Text/Text';
import { OnboardingInputContainer } from './OnboardingInputContainer';
import { OnboardingStepContainer } from './OnboardingStepContainer';

export default { title: 'Organisms/OnboardingStepContainer' } satisfies Meta;

const description = 'You find it on the label at the side of your charger.';

export const OnboardingStep: StoryObj = {
  name: 'OnboardingStepContainer',
  render: () => (
    <OnboardingStepContainer iconName="Plug" title="Your charger" description={description}>
      <Text variant="body.regular">What the step asks for stands here.</Text>
    </OnboardingStepContainer>
  ),
};

export const OnboardingInput: StoryObj = {
  name: 'OnboardingInputContainer',
  render: () => (
    <OnboardingInputContainer
      icon="Plug"
      title="Serial number"
      description={description}
      inputPlaceholder="Serial number"
      note="It has eight digits."
      isInputValid={(text) => /^\d{8}$/.test(text)}
      invalidInputText={(text) => (text ? `“${text}” isn't a serial number` : 'Type the number')}
      onContinuePress={doNothing}
      testID="serial"
    />
  ),
};
