import type { ColourBetween, SizeToken } from '#/theme/tokens';

type ShadowName = ColourBetween<'', '.color'> &
  (SizeToken<'dimension'> extends infer Each
    ? Each extends `${infer Name}.blur`
      ? Name
      : never
    : never);

/** The four tokens of a shadow, as a `Box` takes them. */
export const shadowTokens = (name: ShadowName) =>
  ({
    boxShadowBlur: `${name}.blur`,
    boxShadowColor: `${name}.color`,
    boxShadowOffsetX: `${name}.x`,
    boxShadowOffsetY: `${name}.y`,
  }) as const;
