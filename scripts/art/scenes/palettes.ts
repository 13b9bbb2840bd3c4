// The colours in which pictures that are files are drawn; ../brands.ts has each brand's own for them.
import type { Role } from '../kit.ts';

type Colours = Record<Role, string>;

const leaf: Colours = {
  figure: '#14343A',
  deep: '#28675B',
  body: '#63B8A4',
  soft: '#CDEBE3',
  white: '#FFFFFF',
  sun: '#FFC44D',
  ground: '#E4F4EF',
  extra1: '#FBFDFC',
  extra2: '#F4FAFB',
};

export const palettes = {
  leaf,
  sunny: { ...leaf, ground: '#FFF1CF' },
  sky: { ...leaf, ground: '#DDEFF5' },
  earth: { ...leaf, ground: '#F1EBE2' },
  alarm: { ...leaf, ground: '#FDE6E1' },
  night: { ...leaf, figure: '#0E2B2E', ground: '#19332E' },
  dusk: { ...leaf, figure: '#0E2B2E', ground: '#234A4F' },
  /** For what is off, missing or nothing. */
  grey: {
    ...leaf,
    figure: '#4A5553',
    deep: '#808A87',
    body: '#B3BCB9',
    soft: '#E2E7E5',
    sun: '#D5DBD8',
    ground: '#F0F3F2',
  },
} satisfies Record<string, Colours>;
