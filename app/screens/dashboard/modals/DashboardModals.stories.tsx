import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { DashboardModalKeys } from './chooseModal';
import { DashboardModals } from './DashboardModals';

type Props = Parameters<typeof DashboardModals>[0];

const { NEW_FEATURES, TURN_ON_SMART_CHARGE } = DashboardModalKeys;

export default {
  title: 'Dashboard',
  args: { closeModal: doNothing, requestAppRating: doNothing, smartChargesLastMonth: 12 },
  argTypes: { visibleModal: { control: 'select', options: Object.values(DashboardModalKeys) } },
} satisfies Meta<Props>;

const render = (args: Props) => <DashboardModals {...args} />;

export const NewFeatures: StoryObj<Props> = { args: { visibleModal: NEW_FEATURES }, render };
export const TurnOnSmartCharge: StoryObj<Props> = {
  args: { visibleModal: TURN_ON_SMART_CHARGE },
  render,
};
