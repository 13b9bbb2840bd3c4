import type { Meta, StoryObj } from '@storybook/react-native';
import { AxiosError } from 'axios';
import { LoadFailure, LoadFailureCard } from './LoadFailure';

export default { title: 'Molecules' } satisfies Meta;

const retry = () => {};

export const LoadFailureExample: StoryObj = {
  name: 'LoadFailure',
  render: () => (
    <>
      <LoadFailure error={new Error()} onRetry={retry} />
      <LoadFailureCard title="Schedule" error={new AxiosError()} onRetry={retry} />
    </>
  ),
};
