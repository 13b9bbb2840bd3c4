import type { ScaleName } from '#/theme/types';

export type PropEntry = { attribute: string | readonly string[]; scale?: ScaleName };
export type PropMap = Readonly<Record<string, PropEntry>>;

type SameName<Name extends string, Scale> = { [Each in Name]: { attribute: Each; scale: Scale } };

const sameName = <Name extends string, Scale extends ScaleName | undefined = undefined>(
  names: readonly Name[],
  scale?: Scale,
) =>
  Object.fromEntries(names.map((name) => [name, { attribute: name, scale }])) as SameName<
    Name,
    Scale
  >;

// Within a map a later entry wins over an earlier one that sets the same style.
export const space = {
  m: { attribute: 'margin', scale: 'space' },
  mb: { attribute: 'marginBottom', scale: 'space' },
  ml: { attribute: 'marginLeft', scale: 'space' },
  mr: { attribute: 'marginRight', scale: 'space' },
  mt: { attribute: 'marginTop', scale: 'space' },
  mx: { attribute: ['marginLeft', 'marginRight'], scale: 'space' },
  my: { attribute: ['marginTop', 'marginBottom'], scale: 'space' },
  p: { attribute: 'padding', scale: 'space' },
  pb: { attribute: 'paddingBottom', scale: 'space' },
  pl: { attribute: 'paddingLeft', scale: 'space' },
  pr: { attribute: 'paddingRight', scale: 'space' },
  pt: { attribute: 'paddingTop', scale: 'space' },
  px: { attribute: ['paddingLeft', 'paddingRight'], scale: 'space' },
  py: { attribute: ['paddingTop', 'paddingBottom'], scale: 'space' },
} as const satisfies PropMap;

export const background = {
  background: { attribute: 'backgroundColor', scale: 'colors' },
} as const satisfies PropMap;

export const border = {
  ...sameName(['borderBottomLeftRadius', 'borderBottomRightRadius'], 'radii'),
  ...sameName(['borderBottomWidth'], 'borderWidths'),
  ...sameName(['borderColor'], 'colors'),
  ...sameName(['borderLeftWidth'], 'borderWidths'),
  ...sameName(['borderRadius'], 'radii'),
  ...sameName(['borderRightWidth'], 'borderWidths'),
  ...sameName(['borderStyle'], 'other'),
  ...sameName(['borderTopLeftRadius', 'borderTopRightRadius'], 'radii'),
  ...sameName(['borderTopWidth', 'borderWidth'], 'borderWidths'),
};

export const flexbox = {
  ...sameName(['alignContent', 'alignItems', 'alignSelf']),
  basis: { attribute: 'flexBasis' },
  direction: { attribute: 'flexDirection' },
  ...sameName(['flex']),
  gap: { attribute: 'gap', scale: 'space' },
  grow: { attribute: 'flexGrow' },
  ...sameName(['justifyContent']),
  shrink: { attribute: 'flexShrink' },
  wrap: { attribute: 'flexWrap' },
} as const;

export const layout = sameName(
  ['height', 'maxHeight', 'maxWidth', 'minHeight', 'minWidth', 'width'],
  'sizing',
);

export const opacity = sameName(['opacity'], 'opacity');

export const position = {
  ...sameName(['bottom', 'left'], 'sizing'),
  ...sameName(['overflow', 'overflowX', 'overflowY', 'position']),
  ...sameName(['right', 'top'], 'sizing'),
  ...sameName(['zIndex']),
};

export const shadow = {
  ...sameName(['boxShadowBlur'], 'dimension'),
  ...sameName(['boxShadowColor'], 'colors'),
  ...sameName(['boxShadowOffsetX', 'boxShadowOffsetY'], 'dimension'),
};
