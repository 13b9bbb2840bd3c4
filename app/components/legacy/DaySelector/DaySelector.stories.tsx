import type { Meta, StoryObj } from '@storybook/react-native';
import { DaySelector } from './DaySelector';

export default { title: 'Legacy/DaySelector' } satisfies Meta;

export const _DaySelector: StoryObj = {
  name: 'DaySelector',
  render: () => (
    <DaySelector
      selectedDays={['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN']}
      onChange={console.log}
    />
  ),
};
