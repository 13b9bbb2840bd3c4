/*
 * Draws an icon centred in a rounded, tinted square. A variant picks the two colours and a size
 * picks the measures, each from a table of theme tokens whose keys also give the prop types. With
 * a label the square is announced as an image; without one it gets no accessibility props.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconChoice, type IconLook } from '#/components/Atoms/Icon/Icon';

/**
 * 'white' has the same icon colour as 'default' and differs only in its background.
 */
export const CONTAINED_ICON_VARIANTS = {
  blue: { background: 'alt.light.blue', icon: 'alt.dark.blue' },
  default: {
    background: 'icon.containedIcon.default.background.fill',
    icon: 'icon.containedIcon.default.icon.fill',
  },
  green: { background: 'alt.light.green', icon: 'alt.dark.green' },
  orange: { background: 'alt.light.orange', icon: 'alt.dark.orange' },
  purple: { background: 'alt.light.purple', icon: 'alt.dark.purple' },
  red: {
    background: 'icon.containedIcon.caution.background.fill',
    icon: 'icon.containedIcon.caution.icon.fill',
  },
  white: { background: 'icon.list.iconContainer', icon: 'icon.containedIcon.default.icon.fill' },
  yellow: {
    background: 'icon.containedIcon.warning.background.fill',
    icon: 'icon.containedIcon.warning.icon.fill',
  },
} as const;

/**
 * The radius names run one step ahead of the sizes: lg takes extraLarge and md takes large. side
 * serves as both width and height, which keeps the box square.
 */
export const CONTAINED_ICON_SIZES = {
  lg: { radius: 'icon.containedIcon.extraLarge', icon: 'sizing.icon.xl', side: 'sizing.64' },
  md: { radius: 'icon.containedIcon.large', icon: 'sizing.icon.md', side: 'sizing.48' },
  sm: { radius: 'icon.containedIcon.medium', icon: 'sizing.icon.xs', side: 'sizing.32' },
  xs: { radius: 'icon.containedIcon.small', icon: 'sizing.12', side: 'sizing.16' },
} as const;

/**
 * The icon's own size is left out of the type so that size can name a row of the table instead.
 */
export type ContainedIconProps = IconChoice &
  Omit<IconLook, 'size'> & {
    variant?: keyof typeof CONTAINED_ICON_VARIANTS;
    /** Of the square around the icon. */
    size?: keyof typeof CONTAINED_ICON_SIZES;
    /** For screen readers, where no words say what the icon tells. */
    label?: string;
  };

/** An icon in a tinted square. */
export function ContainedIcon({
  variant = 'default',
  size = 'sm',
  label,
  ...icon
}: ContainedIconProps) {
  const colours = CONTAINED_ICON_VARIANTS[variant];
  // Renamed because icon already holds the remaining props. Those are spread last on Icon, so one
  // with the same name wins over the variant's fill.
  const { radius, icon: iconSize, side } = CONTAINED_ICON_SIZES[size];
  return (
    <Box
      {...(label && { accessible: true, accessibilityRole: 'image', accessibilityLabel: label })}
      alignItems="center"
      justifyContent="center"
      background={colours.background}
      borderRadius={radius}
      width={side}
      height={side}
    >
      <Icon fill={colours.icon} size={iconSize} {...icon} />
    </Box>
  );
}
