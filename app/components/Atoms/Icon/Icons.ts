import { brand } from './sets/brand.generated';
import { light } from './sets/light.generated';
import { regular } from './sets/regular.generated';
import { solid } from './sets/solid.generated';

/** Drawings that an edition's partner adds or replaces, by set. */
const partner: Record<IconSet, Record<string, string>> = {
  brand: {},
  light: {},
  regular: {},
  solid: {},
};

export type IconSet = 'brand' | 'light' | 'regular' | 'solid';

const sets = { brand, light, regular, solid };

/** The drawings of a set, or of any. */
export type IconName<Set extends IconSet = IconSet> = {
  [Each in Set]: keyof (typeof sets)[Each];
}[Set];

/** Every drawing: one path on a grid of 256 by 256, under its set and name. */
export const Icons: Record<IconSet, Record<string, string>> = {
  brand: { ...brand, ...partner.brand },
  light: { ...light, ...partner.light },
  regular: { ...regular, ...partner.regular },
  solid: { ...solid, ...partner.solid },
};
