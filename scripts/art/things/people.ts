// People, flat and friendly. Limbs are thick lines.
import { box, disc, fill, line, type Paint, place, type Shape } from '../kit.ts';
import { bolt, shadow } from './home.ts';

export const SKIN = { light: '#F2C09F', tan: '#D99A6C', dark: '#8D5A3C' } as const;

/** An open hand that comes from the left, its palm below (0, 0). */
export const hand = (skin: Paint, sleeve: Paint): Shape[] => [
  line('M-84 44-62 30', sleeve, 34),
  line('M-58 27-50 22', 'white', 30),
  fill('M-54 6C-36-2-20 4-6 8l42-6c14-2 18 9 7 14L12 32C-4 40-22 42-46 38Z', skin),
  line('M-26 10C-14 2-4-4 10-6', skin, 12),
  line('M-8 14 12 9', 'figure', 2, 0.18),
];

type Look = { skin: Paint; hair: Paint; shirt: Paint; long?: boolean };

/** Head and shoulders, 74 wide and 100 high. */
export const bust = ({ skin, hair, shirt, long }: Look): Shape[] => [
  ...(long ? [fill('M-22-70c0-34 44-34 44 0v30q0 6-6 6h-32q-6 0-6-6Z', hair)] : []),
  fill('M-37 0v-12c0-16 12-24 26-24h22c14 0 26 8 26 24V0Z', shirt),
  fill('M-8-50H8v14q-8 10-16 0Z', skin),
  fill('M-8-46q8 8 16 2v-6H-8Z', 'figure', 0.15),
  disc(0, -66, 18, skin),
  fill('M-19-66c-4-30 42-32 38 0q-4-4-5-11-16 3-24-3-3 8-9 14Z', hair),
];

/** A chair with someone in it who looks at a phone. */
export const seatedPerson = (): Shape[] => [
  shadow(84),
  line('M-52-4v-14M34-4v-14', 'figure', 6),
  fill(
    'M-74-112q0-16 18-16h10q14 0 15 14l7 64H50q10 0 10 10v16q0 10-10 10H-54q-14 0-15-14Z',
    'body',
  ),
  fill('M-40-50H50q10 0 10 10v16q0 10-10 10H-54q-8 0-12-6 26 0 26-30Z', 'deep', 0.25),
  // the far leg
  line('M-14-62 40-58 34-12', 'figure', 19),
  line('M34-6h14', 'deep', 11),
  // the near one
  line('M-16-64 50-66 60-14', 'deep', 20),
  line('M61-7h14', 'figure', 12),
  line('M-16-74-20-106', 'white', 36),
  line('M-6-70-8-84', 'figure', 12, 0.08),
  line('M-18-122v-12', SKIN.tan, 12),
  disc(-14, -146, 17, SKIN.tan),
  fill('M-34-138c-10-30 36-44 40-14q-12 3-21-3-2 9-8 10 0 8-5 10Z', 'figure'),
  // the phone in the hand
  ...place(
    34,
    -112,
    [
      box(-10, -18, 20, 36, 4, 'figure'),
      box(-7.5, -15, 15, 30, 2, 'soft'),
      ...place(0, 0, bolt('deep'), { scale: 0.3 }),
    ],
    { turn: 14 },
  ),
  line('M-18-106-2-84 24-98', 'white', 14),
  line('M-18-104-2-83 16-93', 'figure', 2, 0.15),
  line('M25-99 30-102', SKIN.tan, 11),
];
