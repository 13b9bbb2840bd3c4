/*
 * Renders the four combinations of disabled and selected, each beside a label that spells it out.
 * The outer pass goes over disabled, so both enabled rows come first. Keys repeat between the two
 * inner arrays, which is allowed, as they need to differ only within one.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing } from '#/catalogue/samples';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { RadioButton } from './RadioButton';

export default { title: 'Legacy/RadioButton' } satisfies Meta;

export const _RadioButton: StoryObj = {
  name: 'RadioButton',
  render: () => (
    <Examples>
      {[false, true].map((disabled) =>
        [false, true].map((selected) => (
          <Stack key={String(selected)} axis="horizontal" justifyContent="space-between">
            <Text variant="body.regular">
              {`${disabled ? 'Disabled' : 'Enabled'}, ${selected ? 'selected' : 'not selected'}`}
            </Text>
            <RadioButton disabled={disabled} selected={selected} onChange={doNothing} />
          </Stack>
        )),
      )}
    </Examples>
  ),
};
