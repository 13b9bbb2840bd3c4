import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { InfoItem } from './InfoItem';
import { InfoSegment } from './InfoSegment';

export default { title: 'Molecules' } satisfies Meta;

export const InfoItemExample: StoryObj = {
  name: 'InfoItem',
  render: () => (
    <Examples gap="16">
      <InfoItem iconName="Check" title="Grant access" subtitle="You can take it back at any time" />
      <InfoItem iconName="ArrowRightToBracket" title="Log in" overlayIconName="Check" />
      <InfoItem iconName="Check" iconBackgroundColor="secondary.9" title="In one colour" />
    </Examples>
  ),
};

export const InfoSegmentExample: StoryObj = {
  name: 'InfoSegment',
  render: () => (
    <Examples gap="16">
      <InfoSegment text="We keep your password only until your charger is linked." />
      <InfoSegment icon="CircleQuestion" text="You can change your plan later." />
    </Examples>
  ),
};
