import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Slider } from './Slider';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const SliderExample: StoryObj = {
  name: 'Slider',
  render: () => (
    <Stack gap="16">
      {['px', 'kwH', undefined, 'px'].map((unit, index) => (
        <Held key={index} start={5}>
          {(value, setValue) => (
            <Slider value={value} onValueChange={setValue} minValue={0} maxValue={10} unit={unit} />
          )}
        </Held>
      ))}
    </Stack>
  ),
};
