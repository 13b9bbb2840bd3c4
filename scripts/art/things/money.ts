// What is saved, earned and given.
import { box, disc, fill, line, place, type Shape } from '../kit.ts';
import { bolt, shadow } from './home.ts';

/**
 * Five points around (0, 0), in a size that fits the coin's inner disc without scaling.
 */
const star = 'M0-10 2.9-4 9.5-3.1 4.8 1.5 5.9 8.1 0 5-5.9 8.1-4.8 1.5-9.5-3.1-2.9-4Z';

/**
 * Both marks end up as lists of shapes, so either can be spread after the discs. The star is
 * filled and stroked alike, as the bolt is, to soften its points.
 */
export const coin = (mark: 'bolt' | 'star' = 'bolt'): Shape[] => [
  disc(0, 0, 18, 'sun'),
  disc(0, 0, 12.5, 'white', 0.45),
  ...(mark === 'bolt'
    ? place(0, 0, bolt('deep'), { scale: 0.33 })
    : [fill(star, 'deep'), line(star, 'deep', 1.5)]),
];

/** Coins that lie on each other, 44 wide. */
export const coins = (count: number): Shape[] =>
  Array.from({ length: count }, (_, index) => {
    // Coins are stacked upwards from the ground: the first lies from -11 to 0, and the top of a
    // stack of 4 is at -44. Every second one is pushed 3 to the right, so the pile looks uneven.
    const [x, y] = [-22 + (index % 2 ? 3 : 0), -11 * (index + 1)];
    // Each coin brings a shine and a dark strip along its lower edge, which sets it off from the
    // one below. The lists are joined by flat at the end.
    return [
      box(x, y, 44, 11, 5, 'sun'),
      line(`M${x + 9} ${y + 5.5}h26`, 'white', 2.5, 0.6),
      fill(`M${x + 4} ${y + 11}h36v-1.8h-36Z`, 'deep', 0.3),
    ];
  }).flat();

/** 130 wide and 92 high, its nose to the right. */
export const piggyBank = (): Shape[] => [
  shadow(58),
  line('M-50-54c-12 0-14-12-7-14s7 9-2 12', 'body', 4.5),
  ...[-12, 30].map((x) => box(x - 7, -22, 15, 22, 5, 'deep')),
  ...[-34, 12].map((x) => box(x - 3, -24, 17, 24, 5, 'body')),
  fill(
    'M-52-50c0-24 22-38 48-38 12 0 22 3 30 8l14-9q4-2 4 3l-1 16q5 5 7 12h8q6 0 6 6v14q0 6-6 6h-10c-10 13-28 20-48 20-30 0-52-14-52-38Z',
    'body',
  ),
  fill(
    'M-52-50c6 18 26 25 50 25 22 0 40-5 50-15h16v2q0 6-6 6h-10c-10 13-28 20-48 20-30 0-52-14-52-38Z',
    'deep',
    0.2,
  ),
  fill('M26-80q4 3 6 8l10 0 1-14Z', 'deep', 0.35),
  box(-22, -84, 30, 5, 2.5, 'figure'),
  disc(34, -58, 3.5, 'figure'),
  line('M57-50v6', 'deep', 3.5),
];

/** 96 wide and 98 high. */
export const gift = (): Shape[] => [
  shadow(54),
  box(-40, -56, 80, 56, 6, 'body'),
  fill('M-40-56h80v10h-80Z', 'deep', 0.35),
  fill('M12-56h28v50q0 6-6 6H12Z', 'deep', 0.16),
  fill('M-8-56H8V0H-8Z', 'sun'),
  line('M0-74c-10-24-34-24-32-10 1 9 18 11 32 10 14 1 31-1 32-10 2-14-22-14-32 10Z', 'sun', 7),
  box(-48, -74, 96, 20, 5, 'body'),
  fill('M-9-74H9v20H-9Z', 'sun'),
  fill('M-7-80q7-4 14 0v8H-7Z', 'sun'),
];
