import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { DualButtons } from './DualButtons';

export default { title: 'Legacy/Atoms/DualButtons' } satisfies Meta;

const first = { title1: 'Press me', button1Press: doNothing };
const second = { title2: 'Press me', button2Press: doNothing };

export const DualButtonsLeftButton: StoryObj = {
  name: 'DualButtons - Primary button',
  render: () => <DualButtons {...first} />,
};
export const DualButtonsRightButton: StoryObj = {
  name: 'DualButtons - Secondary button',
  render: () => <DualButtons {...second} />,
};
export const DualButtonsLeftAndRightButtons: StoryObj = {
  name: 'DualButtons - Primary and Secondary buttons',
  render: () => <DualButtons {...first} {...second} />,
};
