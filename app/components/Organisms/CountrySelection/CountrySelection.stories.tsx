import type { Meta, StoryObj } from '@storybook/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { BottomModalProvider } from '../BottomModalProvider/BottomModalProvider';
import { CountrySelectionField } from './CountrySelectionField';

export default { title: 'Organisms' } satisfies Meta;

function Countries() {
  const form = useForm({ defaultValues: { home: 'GB', locked: 'IE' } });
  return (
    <FormProvider {...form}>
      <Stack gap="16">
        <CountrySelectionField name="locked" editable={false} />
        <CountrySelectionField name="home" onClear={() => form.setValue('home', '')} />
      </Stack>
      <BottomModalProvider />
    </FormProvider>
  );
}

export const CountrySelectionExample: StoryObj = {
  name: 'CountrySelectionField',
  render: () => <Countries />,
};
