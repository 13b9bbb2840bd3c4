import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentType } from 'react';
import {
  ExclamationAnimation,
  LoadingAnimation,
  LoadingCheckAnimation,
  LoadingThickAnimation,
  LostConnectionAnimation,
  ScheduleAnimation,
  SmartChargeEnabledAnimation,
  TickAnimation,
  TurnOffSmartChargeAnimation,
  TurnOnSmartChargeAnimation,
} from './animations';

export default { title: 'Legacy/Animations' } satisfies Meta;

const story = (name: string, Animation: ComponentType<{ style: { width: number } }>): StoryObj => ({
  name,
  render: () => <Animation style={{ width: 200 }} />,
});

export const _TurnOnSmartChargeAnimation = story(
  'TurnOnSmartChargeAnimation',
  TurnOnSmartChargeAnimation,
);
export const _TurnOffSmartChargeAnimation = story(
  'TurnOffSmartChargeAnimation',
  TurnOffSmartChargeAnimation,
);
export const _SmartChargeEnabledAnimation = story(
  'SmartChargeEnabledAnimation',
  SmartChargeEnabledAnimation,
);
export const _LoadingAnimation = story('LoadingAnimation', LoadingAnimation);
export const _LoadingThickAnimation = story('LoadingThickAnimation', LoadingThickAnimation);
export const _ScheduleAnimation = story('ScheduleAnimation', ScheduleAnimation);
export const _TickAnimation = story('TickAnimation', TickAnimation);
export const _ExclamationAnimation = story('ExclamationAnimation', ExclamationAnimation);
export const _LostConnectionAnimation = story('LostConnectionAnimation', LostConnectionAnimation);
export const _LoadingCheckAnimation = story('LoadingCheckAnimation', LoadingCheckAnimation);
