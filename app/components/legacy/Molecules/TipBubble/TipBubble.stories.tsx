/*
 * Shows one bubble with its tail above the box, near the left edge, a title over a subtitle, and
 * an icon and colour given by the caller.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { LegacyColors } from '#/theme/legacyColors';
import { TipBubble } from './TipBubble';

export default { title: 'Legacy/Molecules/TipBubble' } satisfies Meta;

export const TitleSubtitle: StoryObj = {
  name: 'Title & subtitle',
  render: () => (
    <TipBubble
      title="Test title"
      subtitle="Test subtitle"
      iconName="CircleExclamation"
      iconColor={LegacyColors.BRAND_PRIMARY}
      hasTriangle
      trianglePosition="topLeft"
    />
  ),
};
