import type { Meta, StoryObj } from '@storybook/react-native';
import { AnimatedDot } from './AnimatedDot';

export default { title: 'Legacy/Atoms/AnimatedDot' } satisfies Meta;

export const _AnimatedDot: StoryObj = { name: 'AnimatedDot', render: () => <AnimatedDot /> };
