import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { LegacyColors } from '#/theme/legacyColors';

type InfoSegmentProps = {
  text: string;
  icon?: IconName<'regular'>;
  iconColor?: Colour;
  textColor?: Colour;
};

/** A small note behind an icon. */
export const InfoSegment = ({
  text,
  icon = 'CircleExclamation',
  iconColor = LegacyColors.GREY300,
  textColor = 'text.body.fill',
}: InfoSegmentProps) => (
  <Box direction="row" alignItems="center" gap="8">
    <Icon set="regular" name={icon} fill={iconColor} testID={`icon-${icon}`} />
    <Box flex={1}>
      <Text variant="footnote.body" color={textColor}>
        {text}
      </Text>
    </Box>
  </Box>
);
