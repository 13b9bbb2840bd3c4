import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing, MAP_REGION } from '#/catalogue/samples';
import { MapView } from '#/components/Molecules/MapView/MapView';
import { Box } from '../Box/Box';
import type { IconDescriptor } from '../Icon/Icon';
import { Stack } from '../Stack/Stack';
import { Button, type ButtonProps } from './Button';
import { FloatingActionButton } from './FloatingActionButton';
import type { ButtonAction, ButtonVariant } from './styles';

export default { title: 'Atoms/button' } satisfies Meta;

const BELL: IconDescriptor = { set: 'regular', name: 'Bell' };
const WITHOUT_INACTIVE: ButtonAction[] = ['caution', 'special'];

const story = (name: string, variant: ButtonVariant, options: string[]): StoryObj<ButtonProps> => ({
  name,
  args: { action: 'primary', label: 'Press me', onPress: doNothing },
  argTypes: { action: { control: 'select', options } },
  render: (args) => {
    const props = { ...args, variant };
    return (
      <Examples gap="24">
        <Stack axis="horizontal" justifyContent="center" gap="8">
          <Button {...props} leadingIcon={BELL} />
          <Button {...props} trailingIcon={BELL} />
        </Stack>
        <Stack gap="8">
          <Button {...props} />
          <Button {...props} leadingIcon={BELL} />
          <Button {...props} trailingIcon={BELL} />
          <Button {...props} loading />
          {!WITHOUT_INACTIVE.includes(args.action) && <Button {...props} inactive />}
        </Stack>
      </Examples>
    );
  },
});

export const ButtonFilledStory = story('Filled', 'filled', [
  'primary',
  'secondary',
  'caution',
  'special',
]);
export const ButtonOutlineStory = story('Outline', 'outline', ['primary', 'caution']);
export const ButtonTextStory = story('Text', 'text', ['primary', 'caution']);

const HINT = {
  icon: { set: 'regular', name: 'CircleExclamation' },
  label: 'Helpful hint',
  onPress: doNothing,
} as const;

export const FloatingActionButtonStory: StoryObj = {
  name: 'Floating Action Button',
  render: () => (
    <Stack gap="8">
      <FloatingActionButton {...HINT} />
      <FloatingActionButton {...HINT} loading />
      <FloatingActionButton {...HINT} inactive />
      <Box height={200} borderRadius="base.md" overflow="hidden">
        <MapView style={{ flex: 1 }} initialRegion={MAP_REGION} showsPointsOfInterests />
        <Box position="absolute" bottom={20} right={20}>
          <FloatingActionButton
            icon={{ set: 'regular', name: 'LocationArrow' }}
            label="Find your location"
            onPress={doNothing}
          />
        </Box>
      </Box>
    </Stack>
  ),
};
