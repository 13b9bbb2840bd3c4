/*
 * Shows the progress ring in its default look, at a larger size, and with other colours and a
 * thicker stroke. Each ring has a slider of its own below it, so that its filling can be tried by
 * hand.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentProps } from 'react';
import { Examples } from '#/catalogue/Examples';
import { Held } from '#/catalogue/Held';
import { Slider } from '#/components/Molecules/Slider/Slider';
import { formatPercent } from '#/i18n/formats';
import { Box } from '../Box/Box';
import { CircularProgress } from './CircularProgress';

export default { title: 'Atoms' } satisfies Meta;

/**
 * `value` is left out of the props because Held supplies it: it starts at 50, and the slider hands
 * each change back through setValue.
 */
const Example = (props: Omit<ComponentProps<typeof CircularProgress>, 'value'>) => (
  <Held start={50}>
    {(value, setValue) => (
      <Box>
        <CircularProgress {...props} value={value} />
        <Slider
          value={value}
          minValue={0}
          maxValue={100}
          step={1}
          format={formatPercent}
          onValueChange={setValue}
        />
      </Box>
    )}
  </Held>
);

export const CircularProgressExamples: StoryObj = {
  name: 'CircularProgress',
  render: () => (
    <Examples>
      <Example />
      <Example size={200} />
      <Example
        color="caution.10"
        secondaryColor="display.roundel.progress.boost.fill"
        thickness={22}
      />
    </Examples>
  ),
};
