/*
 * Shows the checkbox with its label in the catalogue, once plain and once with an error text, each
 * with its own ticked state.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentProps } from 'react';
import { ExampleLabel, Examples } from '#/catalogue/Examples';
import { Held } from '#/catalogue/Held';
import { CONSENT } from '#/catalogue/samples';
import { CheckboxInput } from './CheckboxInput';

export default { title: 'Molecules/Controls' } satisfies Meta;

/**
 * checked and onPress come after the spread, so the held state wins over any passed in.
 */
const CheckboxInputControl = (props: ComponentProps<typeof CheckboxInput>) => (
  <Held start={false}>
    {(checked, setChecked) => (
      <CheckboxInput {...props} checked={checked} onPress={() => setChecked(!checked)} />
    )}
  </Held>
);

export const CheckboxInputExample: StoryObj = {
  name: 'CheckboxInput',
  // The error text doesn't depend on the box, so ticking the second example won't bring its label
  // back.
  render: () => (
    <Examples>
      <ExampleLabel>Normal</ExampleLabel>
      <CheckboxInputControl htmlBody={CONSENT.body} />
      <ExampleLabel>Error state</ExampleLabel>
      <CheckboxInputControl htmlBody={CONSENT.body} invalidInputText={CONSENT.invalidInput} />
    </Examples>
  ),
};
