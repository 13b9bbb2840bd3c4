import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';

/** The signs of features, for places that have no picture of them. */
export const FeatureIcons = {
  SMART_CHARGE_ICON: { set: 'regular', name: 'Leaf' },
  CHARGING_GREENER_ICON: { set: 'regular', name: 'Leaf' },
} satisfies Record<string, IconDescriptor>;
