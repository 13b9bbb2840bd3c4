import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { RadioButton } from './RadioButton';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const RadioButtonExample: StoryObj = {
  name: 'RadioButton',
  render: () => (
    <Stack axis="horizontal" justifyContent="center" gap="8">
      {[false, false, true, false].map((start, index) => (
        <Held key={index} start={start}>
          {(selected, setSelected) => (
            <RadioButton selected={selected} onPress={() => setSelected(!selected)} />
          )}
        </Held>
      ))}
    </Stack>
  ),
};
