// Small things that say what a screen is about.
import { box, disc, fill, line, type Paint, place, type Shape } from '../kit.ts';
import { bolt, shadow } from './home.ts';

/** Signs are lines around (0, 0), about 24 wide. */
const SIGNS = {
  check: 'M-11 1-3 9 12-8',
  cross: 'M-9-9 9 9M9-9-9 9',
  plus: 'M0-11V11M-11 0H11',
  minus: 'M-11 0H11',
  warning: 'M0-11V2M0 10v.5',
  link: 'M-3 7-4 8a5.6 5.6 0 0 1-8-8l5-5a5.6 5.6 0 0 1 8 0M3-7 4-8a5.6 5.6 0 0 1 8 8L7 5a5.6 5.6 0 0 1-8 0',
  wifi: 'M-13-4a19 19 0 0 1 26 0M-7 3a10 10 0 0 1 14 0M0 10v.5',
};

/**
 * Taken from the table's keys, so a path added there can be used in sign and badge at once. The
 * bolt is not among them because it is a filled shape, not a line; badge draws it on its own.
 */
export type Sign = keyof typeof SIGNS;

/**
 * Gives a single shape, so place needs it wrapped in a list. The width grows with the scale it is
 * placed at: the large tick's 4.5 at scale 3.6 comes out about 16 wide.
 */
export const sign = (name: Sign, paint: Paint, width: number): Shape =>
  line(SIGNS[name], paint, width);

/** A sign in a disc, 44 wide, at the edge of something. */
export const badge = (name: Sign | 'bolt', paint: Paint = 'deep'): Shape[] => [
  disc(0, 0, 27, 'ground'),
  disc(0, 0, 22, paint),
  ...(name === 'bolt'
    ? place(0, 0, bolt('sun'), { scale: 0.55 })
    : [sign(name, 'white', name === 'link' ? 3.6 : 5)]),
];

/** 66 by 124, standing; what it shows lies around the screen's middle. */
export const phone = (...content: Shape[][]): Shape[] => [
  box(-33, -124, 66, 124, 13, 'figure'),
  box(-28, -119, 56, 114, 9, 'white'),
  box(-8, -115, 16, 4, 2, 'figure', 0.8),
  ...place(0, -60, content.flat()),
];

/** 100 by 96; the days' dots are four by three, one is chosen. */
export const calendar = (chosen: Shape[]): Shape[] => [
  shadow(58),
  box(-50, -92, 100, 92, 11, 'white'),
  fill('M-50-66v-15q0-11 11-11h78q11 0 11 11v15Z', 'deep'),
  line('M-24-98v14M24-98v14', 'figure', 7),
  ...[-50, -33, -16].flatMap((y) =>
    [-33, -11, 11, 33].map((x) => box(x - 6, y - 5, 12, 11, 3, 'soft')),
  ),
  ...chosen,
];

/**
 * Hangs around (0, 0) instead of standing on it. The white face leaves a rim of 9, both hands are
 * one line bent at the middle, and the last disc covers that bend.
 */
export const clock = (): Shape[] => [
  disc(0, 0, 46, 'deep'),
  disc(0, 0, 37, 'white'),
  line('M0-30v4M30 0h-4M0 30v-4M-30 0h4', 'figure', 3.5, 0.35),
  line('M0-20V0l14 9', 'figure', 5.5),
  disc(0, 0, 4, 'sun'),
];

/** A plug with its cable hanging down, its pins up, 60 wide. */
export const plug = (): Shape[] => [
  line('M-13-34v-18M13-34v-18', 'figure', 7),
  fill('M-30-36q0-4 4-4h52q4 0 4 4v12C30 0 16 10 8 12v10H-8V12C-16 10-30 0-30-24Z', 'deep'),
  fill('M8-40h18q4 0 4 4v12C30 0 16 10 8 12Z', 'figure', 0.2),
  ...place(0, -15, bolt('sun'), { scale: 0.42 }),
];

/**
 * The clapper and the loop on top are drawn before the body, which hides their inner halves; only
 * what sticks out below -12 and above -102 is seen. The shade on the right is a fixed colour and
 * does not follow the palette.
 */
export const bell = (): Shape[] => [
  line('M0-100v-8', 'figure', 8),
  disc(0, -10, 11, 'figure'),
  fill(
    'M0-102c24 0 36 18 36 40v20q0 8 9 17 6 11-5 13h-80q-11-2-5-13 9-9 9-17v-20c0-22 12-40 36-40Z',
    'sun',
  ),
  fill('M0-102c24 0 36 18 36 40v20q0 8 9 17 6 11-5 13H10c16-20 16-76-10-90Z', '#E58F1B', 0.3),
];

/**
 * The lens has its middle at (0, 0), and the handle is drawn first so that the lens covers its
 * upper end. The glass is opaque white below its tint: whatever a scene places earlier is hidden
 * by it, and what should be seen inside must come later, as the pin does in the onboarding
 * picture.
 */
export const magnifier = (): Shape[] => [
  line('M26 26 56 56', 'figure', 15),
  line('M42 42 56 56', 'deep', 15),
  disc(0, 0, 40, 'figure'),
  disc(0, 0, 31, 'white'),
  disc(0, 0, 31, 'soft', 0.55),
  line('M-18-8A20 20 0 0 1-4-19', 'white', 6),
];

/** 84 by 110, its lower edge torn. */
export const receipt = (): Shape[] => [
  fill('M-42-102q0-8 8-8h68q8 0 8 8V0l-10.5-8L21 0 10.5-8 0 0-10.5-8-21 0-31.5-8-42 0Z', 'white'),
  ...place(-20, -84, bolt('sun'), { scale: 0.5 }),
  line('M0-90h26M0-78h16', 'deep', 6),
  line('M-26-56h24M-26-42h32M-26-28h20M18-56h8M18-42h8M18-28h8', 'soft', 6),
];

/**
 * The handle goes first, so the cup covers the places where it joins. The steam is white and needs
 * a darker ground behind it to be seen.
 */
export const cup = (): Shape[] => [
  shadow(48),
  line('M34-48h8a12 12 0 0 1 0 24h-12', 'deep', 7),
  fill('M-36-58h72v26c0 20-14 32-36 32s-36-12-36-32Z', 'deep'),
  fill('M-36-58h72v8h-72Z', 'figure', 0.4),
  line('M-14-72q-7-8 0-16t0-16M10-72q-7-8 0-16t0-16', 'white', 5),
];

/** Two pans in balance, 130 wide and 120 high. */
export const scales = (left: Shape[], right: Shape[]): Shape[] => [
  shadow(44),
  line('M0-6v-104M-52-98Q0-112 52-98', 'figure', 6.5),
  box(-26, -9, 52, 9, 4, 'figure'),
  disc(0, -110, 7, 'sun'),
  ...[-52, 52].map((x) => line(`M${x}-98l-20 46M${x}-98l20 46`, 'deep', 3)),
  ...place(-52, -54, left),
  ...place(52, -54, right),
  ...[-52, 52].map((x) => fill(`M${x - 27}-54h54q-3 20-27 20t-27-20Z`, 'deep')),
];

/**
 * Glass and liquid end in the same round foot of radius 14, so the liquid fills the tube exactly
 * up to its wavy top at -46. Changing the one foot means changing the other. It has no shadow, so
 * a scene can tilt it without a shadow tilting along.
 */
export const testTube = (): Shape[] => [
  fill('M-14-88h28v74a14 14 0 0 1-28 0Z', 'white'),
  fill('M-14-46q7-6 14 0t14 0v32a14 14 0 0 1-28 0Z', 'body'),
  disc(-4, -24, 3.5, 'white', 0.7),
  disc(5, -12, 2.5, 'white', 0.7),
  box(-19, -96, 38, 11, 5, 'deep'),
  line('M-8-76v22', 'soft', 3.5),
];

/**
 * The two boards come last and cover the ends of the glass, and the lower one also the foot of the
 * sand. The thin line from -50 to -28 is the falling sand that joins the upper heap to the lower
 * one.
 */
export const hourglass = (): Shape[] => [
  shadow(40),
  fill('M-27-100h54c0 30-20 38-20 50S27-30 27 0h-54C-27-30-7-38-7-50s-20-20-20-50Z', 'white'),
  fill('M-20-78h40C16-64 5-58 2-50h-4c-3-8-14-14-18-28Z', 'sun'),
  fill('M-24-6C-20-22-6-24 0-30 6-24 20-22 24-6Z', 'sun'),
  line('M0-50v22', 'sun', 3),
  box(-36, -110, 72, 12, 6, 'deep'),
  box(-36, -12, 72, 12, 6, 'deep'),
];

/**
 * The tip is at (0, 0), so the point given to place is the very spot the pin marks, at any scale.
 * The head is centred at -50, where the disc and the bolt sit too.
 */
export const pin = (): Shape[] => [
  fill('M0 0C-8-14-27-30-27-50a27 27 0 0 1 54 0C27-30 8-14 0 0Z', '#F2836B'),
  disc(0, -50, 15, 'white'),
  ...place(0, -50, bolt('deep'), { scale: 0.4 }),
];

/** 118 by 78. */
export const card = (): Shape[] => [
  box(-59, -78, 118, 78, 10, 'white'),
  fill('M-59-58v-10q0-10 10-10h98q10 0 10 10v10Z', 'deep'),
  disc(-32, -32, 15, 'soft'),
  ...place(-32, -32, bolt('deep'), { scale: 0.45 }),
  line('M-4-42h46M-4-29h32M-4-16h40', 'soft', 6),
];

/**
 * The tube is made of thick lines: a white one 28 wide, with a coloured one 11 wide inside it,
 * each ending in a disc for the bulb. The reading is the length of the inner line, 56 of the 78
 * that the white one rises. The bulb reaches 5 below (0, 0). The filling has a fixed colour and
 * stays the same in every palette.
 */
export const thermometer = (): Shape[] => [
  line('M0-18v-78', 'white', 28),
  disc(0, -18, 23, 'white'),
  line('M0-18v-56', '#E8604C', 11),
  disc(0, -18, 15, '#E8604C'),
  line('M21-92h9M21-76h9M21-60h9', 'figure', 4, 0.6),
];

/** A rounded triangle, 100 wide and 90 high. */
export const warningSign = (): Shape[] => [
  shadow(54),
  fill('M-9-84q9-14 18 0l40 68q7 14-8 16h-82q-15-2-8-16Z', 'sun'),
  fill('M9-84l40 68q7 14-8 16H8C34-20 26-60 0-91q5 1 9 7Z', '#E58F1B', 0.25),
  line('M0-60v26M0-17v.5', 'figure', 10),
];

/** A wall socket, 60 wide, its middle at (0, 0). */
export const socket = (): Shape[] => [
  box(-32, -32, 64, 64, 14, 'white'),
  disc(0, 0, 21, 'soft'),
  line('M-8-4v8M8-4v8', 'figure', 6),
];

/** A light bulb, 76 wide and 112 high. */
export const bulb = (): Shape[] => [
  fill('M0-112c22 0 38 16 38 37 0 18-14 24-17 41h-42c-3-17-17-23-17-41 0-21 16-37 38-37Z', 'sun'),
  fill('M0-112c22 0 38 16 38 37 0 18-14 24-17 41H6c16-20 22-66-6-78Z', '#E58F1B', 0.22),
  ...place(0, -72, bolt('deep'), { scale: 0.95 }),
  box(-19, -31, 38, 9, 4, 'deep'),
  box(-17, -20, 34, 9, 4, 'deep'),
  fill('M-10-9h20q-2 9-10 9t-10-9Z', 'figure'),
];
