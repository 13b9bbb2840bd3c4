/*
 * Shows the loading cover in the catalogue, switched on from the start.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { LoadingOverlay } from './LoadingOverlay';

export default { title: 'Legacy/LoadingOverlay' } satisfies Meta;

export const _LoadingOverlay: StoryObj = {
  name: 'LoadingOverlay',
  render: () => <LoadingOverlay visible />,
};
