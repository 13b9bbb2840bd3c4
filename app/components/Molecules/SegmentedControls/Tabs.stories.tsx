import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { type TabOption, Tabs } from './Tabs';

export default { title: 'Molecules/Controls' } satisfies Meta;

const TabsControl = ({ options }: { options: TabOption[] }) => (
  <Held start={options[0].value}>
    {(value, setValue) => <Tabs options={options} value={value} onChange={setValue} />}
  </Held>
);

export const TabsExample: StoryObj = {
  name: 'Tabs',
  render: () => (
    <Stack gap="24">
      <TabsControl
        options={[
          { title: 'Energy tariff', value: 'energyTariff' },
          { title: 'Home solar', value: 'homeSolar', label: 'beta' },
        ]}
      />
      <TabsControl
        options={[
          { title: '24 hours', value: 'hours' },
          { title: '30 days', value: 'days' },
          { title: '1 year', value: 'year' },
        ]}
      />
    </Stack>
  ),
};
