import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { formatKWh, formatPercent } from '#/i18n/formats';
import { Slider } from './Slider';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const SliderExample: StoryObj = {
  name: 'Slider',
  render: () => (
    <Stack gap="16">
      {[undefined, formatPercent, formatKWh].map((format, index) => (
        <Held key={index} start={5}>
          {(value, setValue) => (
            <Slider
              value={value}
              onValueChange={setValue}
              minValue={0}
              maxValue={10}
              format={format}
            />
          )}
        </Held>
      ))}
    </Stack>
  ),
};
