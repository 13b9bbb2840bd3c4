import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentProps } from 'react';
import { doNothing } from '#/catalogue/samples';
import { Checkbox } from './Checkbox';

export default { title: 'Legacy/Atoms/Checkbox' } satisfies Meta;

const story = (name: string, props: ComponentProps<typeof Checkbox>): StoryObj => ({
  name,
  render: () => <Checkbox {...props} onPress={doNothing} />,
});

export const CheckboxEnabledUnselected = story('Checkbox - Enabled - Unselected', {});
export const CheckboxEnabledSelected = story('Checkbox - Enabled - Selected', { selected: true });
export const CheckboxDisabledUnselected = story('Checkbox - Disabled - Unselected', {
  disabled: true,
});
export const CheckboxDisabledSelected = story('Checkbox - Disabled - Selected', {
  disabled: true,
  selected: true,
});
