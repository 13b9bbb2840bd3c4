/** The four tokens of a shadow, as a `Box` takes them. */
export const shadowTokens = (name: string) => ({
  boxShadowBlur: `${name}.blur`,
  boxShadowColor: `${name}.color`,
  boxShadowOffsetX: `${name}.x`,
  boxShadowOffsetY: `${name}.y`,
});
