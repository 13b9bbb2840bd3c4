/** The shadow of a card that can be pressed. */
export const cardShadow = (state: 'active' | 'pressed') => ({
  boxShadowBlur: `card.${state}.blur`,
  boxShadowColor: `card.${state}.color`,
  boxShadowOffsetX: `card.${state}.x`,
  boxShadowOffsetY: `card.${state}.y`,
});
