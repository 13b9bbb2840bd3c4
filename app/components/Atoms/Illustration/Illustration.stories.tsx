/*
 * Shows four illustrations at their default size, one of them with its own background and
 * foreground tokens, to compare with the theme's default colours.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Illustration } from './Illustration';

export default { title: 'Atoms' } satisfies Meta;

export const IllustrationExamples: StoryObj = {
  name: 'Illustration',
  render: () => (
    <Examples>
      <Illustration name="Savings" />
      <Illustration name="Solar" background="caution.10" foreground="alt.dark.purple" />
      <Illustration name="PowerLines" />
      <Illustration name="Plug" />
    </Examples>
  ),
};
