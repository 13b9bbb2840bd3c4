/*
 * Draws a four by four grid of checkboxes in the catalogue, which can be ticked one by one. Each
 * cell has its own Held, which starts from the grid's value and hands the checkbox its state and a
 * setter.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Checkbox } from './Checkbox';

export default { title: 'Molecules/Controls' } satisfies Meta;

/**
 * Rows run from top to bottom. The grid never changes, so indexes will do as keys.
 */
const GRID = [
  [false, false, false, false],
  [false, false, true, false],
  [false, true, false, false],
  [false, false, false, false],
];

export const CheckboxExample: StoryObj = {
  name: 'Checkbox',
  render: () => (
    <Stack flex={1} alignItems="center" justifyContent="center" gap="8">
      {GRID.map((row, y) => (
        <Stack key={y} axis="horizontal" gap="8">
          {row.map((start, x) => (
            <Held key={x} start={start}>
              {(checked, setChecked) => (
                <Checkbox checked={checked} onPress={() => setChecked(!checked)} />
              )}
            </Held>
          ))}
        </Stack>
      ))}
    </Stack>
  ),
};
