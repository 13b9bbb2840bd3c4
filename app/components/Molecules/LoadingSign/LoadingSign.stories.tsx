import type { Meta, StoryObj } from '@storybook/react-native';
import { LoadingSign } from './LoadingSign';

export default { title: 'Molecules' } satisfies Meta;

export const LoadingSignExample: StoryObj = {
  name: 'LoadingSign',
  render: () => <LoadingSign style={{ width: 108 }} />,
};
