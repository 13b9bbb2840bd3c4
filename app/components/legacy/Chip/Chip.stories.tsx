import type { Meta, StoryObj } from '@storybook/react-native';
import { Chip } from './Chip';

export default { title: 'Legacy/Chip' } satisfies Meta;

export const ChipWarning: StoryObj = { render: () => <Chip title="pending" type="WARNING" /> };
export const ChipDanger: StoryObj = { render: () => <Chip title="offline" type="DANGER" /> };
export const ChipSuccess: StoryObj = { render: () => <Chip title="online" type="SUCCESS" /> };
