/*
 * Draws two kinds of short label: a bordered chip with an optional icon, whose text may wrap and
 * shrink, and a smaller one without a border, kept to one line. Both build token names from a
 * variant or a state, so a new one needs matching tokens in the theme. Neither holds state or
 * takes presses.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';

/**
 * Icon colours by variant. The keys are also the allowed variants, and go into the names of the
 * background, border and text colours.
 */
const LARGE = {
  default: 'icon.controls.chip.badge.fill',
  caution: 'icon.controls.chip.badge.caution.fill',
  warning: 'icon.controls.chip.badge.warning.fill',
} as const;

const DOT: IconDescriptor = { set: 'solid', name: 'CircleSmall', size: 'xs' };

type LargeChipProps = {
  variant?: keyof typeof LARGE;
  /**
   * Undefined gives the dot and null gives no icon, since a default value steps in only for
   * undefined.
   */
  leadingIcon?: IconDescriptor | null;
  /**
   * Must be a string because it is split at spaces to count the lines: 'Verbindung unterbrochen'
   * may take 2.
   */
  children?: string;
};

/** A state in a word. */
export const LargeChip = ({ variant = 'default', leadingIcon = DOT, children }: LargeChipProps) => (
  <Stack
    axis="horizontal"
    alignItems="center"
    justifyContent="center"
    minHeight={32}
    maxWidth="100%"
    background={`controls.chip.${variant}.fill`}
    borderColor={`controls.chip.${variant}.border`}
    borderWidth="sm"
    borderRadius="controls.chip.default"
    gap="4"
    py="4"
    pl="controls.chip.leftPadding"
    pr="controls.chip.rightPadding"
  >
    {leadingIcon && <Icon {...leadingIcon} fill={LARGE[variant]} />}
    <Text
      shrink={1}
      // Each word may take a line; what is still too long gets smaller letters.
      numberOfLines={children?.split(' ').length}
      adjustsFontSizeToFit
      color={`text.controls.chip.${variant}.fill`}
      {...fontTokens('text.control.chip.semibold')}
    >
      {children}
    </Text>
  </Stack>
);

type SmallChipProps = { active?: boolean; children?: string; testID?: string };

/** A small label beside a title. */
export function SmallChip({ active = false, children, testID }: SmallChipProps) {
  // Picks the background, the text colour and the font together.
  const state = active ? 'active' : 'inactive';
  return (
    <Box
      minHeight={16}
      background={`controls.label.${state}.fill`}
      borderRadius="controls.label.default"
      px="controls.label.horizontalPadding"
      testID={testID}
    >
      <Text
        numberOfLines={1}
        color={`text.label.${state}.fill`}
        {...fontTokens(`text.control.label.${state}`)}
      >
        {children}
      </Text>
    </Box>
  );
}
