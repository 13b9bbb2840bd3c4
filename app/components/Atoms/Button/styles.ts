/*
 * Maps a button's variant, action and state to the colour tokens it is drawn with. Small builders
 * turn a look such as "primary.active" into full token names, and the table is put together from
 * them once, when the module loads. getButtonStyle then walks the table level by level and falls
 * back to one default style, so callers get a style for any combination.
 */
import type { ColourBetween, ColourToken, SizeToken } from '#/theme/tokens';
import { safeObjectValue } from '#/utils/safeObjectValue';

export type ButtonVariant = 'filled' | 'outline' | 'text';
export type ButtonAction = 'primary' | 'caution' | 'special';
export type ButtonState = 'active' | 'inactive' | 'selected';

/**
 * Tokens, not colours: the theme has yet to resolve them. A part that is left out has no token, as
 * the background of the active outline primary.
 */
export type ButtonStyle = {
  background?: ColourToken;
  border?: ColourToken;
  icon?: ColourToken;
  text?: ColourToken;
  opacity?: SizeToken<'opacity'>;
};

/**
 * Plain string keys let the table leave out actions and states, so a lookup in it can miss.
 */
type Actions = { [action: string]: { [state: string]: ButtonStyle } };

/**
 * The intersection admits just the looks found under both prefixes, so that an icon token can't be
 * built without its text token.
 */
type Words = ColourBetween<'icon.button.', '.fill'> & ColourBetween<'text.button.', '.fill'>;

const words = (look: Words): ButtonStyle => ({
  icon: `icon.button.${look}.fill`,
  text: `text.button.${look}.fill`,
});

type Filled = ColourBetween<'button.filledButton.', '.fill'> &
  ColourBetween<'text.button.filledButton.', '.fill'> &
  ColourBetween<'icon.button.filledButton.', '.fill'>;

/**
 * "primary.active" gives "button.filledButton.primary.active.fill" and, by way of words(), the
 * matching icon and text tokens.
 */
const filled = (look: Filled): ButtonStyle => ({
  background: `button.filledButton.${look}.fill`,
  ...words(`filledButton.${look}`),
});

/**
 * One object shared by the primary and special actions, so changing it in place would change both.
 */
const inactive = filled('primary.inactive');
const DIMMED_TEXT = 'opacity.button.textButton.inactive.50';

export const variants: Record<ButtonVariant, Actions> = {
  filled: {
    caution: { active: filled('caution.active'), selected: filled('caution.selected') },
    primary: {
      active: filled('primary.active'),
      inactive,
      selected: filled('primary.selected'),
    },
    special: {
      active: filled('special.active'),
      inactive,
      selected: filled('special.selected'),
    },
  },
  outline: {
    caution: {
      active: {
        background: 'button.outlineButton.caution.active.fill',
        border: 'button.outlineButton.caution.active.border',
        ...words('outlineButton.caution.active'),
      },
      selected: {
        background: 'button.outlineButton.caution.selected.fill',
        border: 'button.outlineButton.caution.selected.fill',
        ...words('outlineButton.caution.selected'),
      },
    },
    primary: {
      active: {
        border: 'button.outlineButton.primary.active.border',
        ...words('outlineButton.primary.active'),
      },
      inactive: {
        border: 'button.outlineButton.primary.inactive.border',
        ...words('outlineButton.primary.inactive'),
      },
      selected: {
        background: 'button.outlineButton.primary.selected.fill',
        border: 'button.outlineButton.primary.selected.border',
        ...words('outlineButton.primary.selected'),
      },
    },
  },
  text: {
    caution: {
      active: words('textButton.caution.active'),
      selected: { ...words('textButton.caution.selected'), opacity: DIMMED_TEXT },
    },
    primary: {
      active: words('textButton.primary.active'),
      inactive: words('textButton.primary.inactive'),
      selected: words('textButton.primary.selected'),
    },
  },
};

const DEFAULT_STYLES = filled('primary.active');

/** A look that the table lacks is drawn as the filled primary button. */
export function getButtonStyle(variant: ButtonVariant, action: ButtonAction, state: ButtonState) {
  // Outline has no special action, for example: `states` is then undefined, and the whole default
  // style is returned, not merged with anything.
  const actions = safeObjectValue(variants, variant);
  const states = actions && safeObjectValue(actions, action);
  return (states && safeObjectValue(states, state)) ?? DEFAULT_STYLES;
}
