// Weather, plants and the planet.
import { disc, fill, line, type Paint, place, type Shape } from '../kit.ts';

/**
 * Calls draw for evenly spread directions and joins the results into one path.
 */
const around = (count: number, draw: (x: number, y: number) => string) =>
  Array.from({ length: count }, (_, index) => {
    // Measured from the right; as y grows downwards, the turn goes clockwise. With 8 rays each
    // step is 45 degrees.
    const angle = (index * 2 * Math.PI) / count;
    // The caller gets a point at distance 1 and stretches it: the sun's first ray is M33.0
    // 0.0L42.0 0.0.
    return draw(Math.cos(angle), Math.sin(angle));
  }).join('');

/**
 * Keeps path data short, and turns tiny leftovers of the cosine, which would print with an
 * exponent, into plain zeros.
 */
const fixed = (value: number) => value.toFixed(1);

/** The sun's middle is at (0, 0), its disc 48 wide. */
export const sun = (): Shape[] => [
  disc(0, 0, 24, 'sun'),
  line(
    around(8, (x, y) => `M${fixed(x * 33)} ${fixed(y * 33)}L${fixed(x * 42)} ${fixed(y * 42)}`),
    'sun',
    6,
  ),
];

/** 90 by 50, from its left lower end. */
export const cloud = (paint: Paint = 'white', opacity = 0): Shape[] => [
  fill('M16 0a16 16 0 0 1-1-32 26 26 0 0 1 49-9A21 21 0 0 1 74 0Z', paint, opacity),
];

/**
 * Grows upwards from its foot at (0, 0), so turning it swings the tip. The second fill covers only
 * the right half, closed along the middle, to shade it.
 */
export const leaf = (paint: Paint = 'body', vein: Paint = 'deep'): Shape[] => [
  fill('M0 0c-20-8-22-32 0-52 22 20 20 44 0 52Z', paint),
  fill('M0 0c20-8 22-32 0-52Z', vein, 0.3),
  line('M0 4v-40M0-14l8-8M0-8l-8-8', vein, 2.2, 0.8),
];

/**
 * The outer leaves come first and the larger middle one covers their feet. That one is painted
 * deep, so its vein has to be figure to be seen.
 */
export const plant = (): Shape[] => [
  ...place(0, -4, leaf(), { turn: -48, scale: 0.95 }),
  ...place(0, -4, leaf(), { turn: 48, scale: 0.95 }),
  ...place(0, -8, leaf('deep', 'figure'), { scale: 1.15 }),
];

/** 44 wide and 80 high. */
export const tree = (): Shape[] => [
  line('M0 0v-40M0-24l9-9', 'figure', 4),
  fill('M0-80c14 0 22 14 22 30S14-22 0-22-22-34-22-50-14-80 0-80Z', 'body'),
  fill('M0-80c14 0 22 14 22 30S14-22 0-22c10-8 14-18 14-30S10-74 0-80Z', 'deep', 0.3),
  line('M0-6v-40', 'figure', 3),
];

/**
 * One upright blade is turned about the hub at -84 to 12, 132 and 252 degrees, 120 apart. The disc
 * comes last and covers the blades' roots.
 */
export const turbine = (): Shape[] => [
  fill('M-3.5 0-2-84h4L3.5 0Z', 'deep'),
  ...[12, 132, 252].flatMap((turn) =>
    place(0, -84, [fill('M-2.5 0q-6-14 2.5-46Q4-20 2.5 0Z', 'deep')], { turn }),
  ),
  disc(0, -84, 4.5, 'deep'),
];

/** A factory whose smoke drifts to the right, 110 wide and 120 high. */
export const factory = (): Shape[] => [
  fill('M-52 0v-50l28 18v-18l28 18v-18l28 18h20V0Z', 'deep'),
  fill('M26 0 30-82h16L50 0Z', 'figure'),
  fill('M29.5-72h17l.5 9H29Z', 'soft'),
  ...[-40, -14, 12].map((x) => fill(`M${x}-20h12v10h-12Z`, 'sun')),
];

/**
 * Its middle, not its foot, is at (0, 0), with a radius of 56. The sea has a fixed colour while
 * the land follows the palette's body, so another palette changes only the land.
 */
export const globe = (): Shape[] => [
  disc(0, 0, 56, '#A5D8E8'),
  fill(
    'M-49-27C-38-46-20-56-2-56c6 4 4 10-3 13-9 4-3 11-11 15-8 3-9 10-4 15s-4 12-12 9-20-2-20-12c0-4 1-8 3-11Z',
    'body',
  ),
  fill(
    'M-18 3c10-4 22 2 26 9 8 3 9 12 2 19-6 6-5 15-12 20-7 2-12-6-12-16s-12-12-13-20 3-10 9-12Z',
    'body',
  ),
  fill(
    'M24-50c14 7 25 19 30 34-3 8-1 15-9 18-8 2-8-8-15-9s-12-6-10-13 8-6 6-13-8-12-2-17Z',
    'body',
  ),
  fill('M34 24c7-4 13-3 16-1-4 10-11 18-19 24-7-3-6-17 3-23Z', 'body'),
  fill('M20-52a56 56 0 0 1-30 107A56 56 0 0 0 20-52Z', 'deep', 0.16),
];

/** A small star of light. */
export const sparkle = (x: number, y: number, r: number, paint: Paint = 'sun'): Shape[] =>
  place(x, y, [fill('M0-10Q1.5-1.5 10 0 1.5 1.5 0 10-1.5 1.5-10 0-1.5-1.5 0-10Z', paint)], {
    scale: r / 10,
  });
