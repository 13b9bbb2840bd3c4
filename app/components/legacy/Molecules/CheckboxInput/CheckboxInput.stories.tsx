/*
 * Shows the checkbox in the catalogue unselected, selected and with an error, through one helper
 * that builds the stories.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentProps } from 'react';
import { CONSENT } from '#/catalogue/samples';
import { CheckboxInput } from './CheckboxInput';

export default { title: 'Legacy/Molecules/CheckboxInput' } satisfies Meta;

/**
 * The story's props are spread last, so they can replace the sample label and the press handler.
 */
const story = (name: string, props: ComponentProps<typeof CheckboxInput>): StoryObj => ({
  name: `CheckboxInput - ${name}`,
  render: () => <CheckboxInput htmlBody={CONSENT.body} onPress={() => console.log()} {...props} />,
});

export const CheckboxInputUnselected = story('Unselected', {});
export const CheckboxInputSelected = story('Selected', { selected: true });
export const CheckboxInputInvalidInput = story('Invalid Input', {
  invalidInputText: CONSENT.invalidInput,
});
