import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Toggle } from './Toggle';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const ToggleExample: StoryObj = {
  name: 'Toggle',
  render: () => (
    <Stack axis="horizontal" justifyContent="center" gap="8">
      {[false, false, true, false].map((start, index) => (
        <Held key={index} start={start}>
          {(selected, setSelected) => (
            <Toggle selected={selected} onToggle={() => setSelected(!selected)} />
          )}
        </Held>
      ))}
    </Stack>
  ),
};
