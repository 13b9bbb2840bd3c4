// A house and what is charged beside it. Each thing stands on the point (0, 0).
import { box, disc, fill, line, oval, type Paint, place, type Shape } from '../kit.ts';

/**
 * An ellipse centred on the ground line, half of it below. It goes first in a thing's list, so
 * that the thing is painted over it.
 */
export const shadow = (halfWidth: number): Shape => oval(0, 0, halfWidth, 5, 'figure', 0.12);

/**
 * Centred on (0, 0), so it can be scaled into discs, boxes and badges without shifting.
 */
export const bolt = (paint: Paint): Shape[] => {
  const d = 'M5-24-13 4H-2L-6 24 13-5H2Z';
  // The same path is filled and then stroked in the same paint, which makes the bolt 2 units
  // fatter on every side.
  return [fill(d, paint), line(d, paint, 4)];
};

/**
 * The middle lies one radius above the ground, so the tyre just touches y = 0. Dark, light and
 * dark discs go on in that order, each smaller than the last.
 */
const wheel = (x: number): Shape[] => [
  disc(x, -17, 17, 'figure'),
  disc(x, -17, 9.5, 'soft'),
  disc(x, -17, 3.5, 'figure'),
];

/** A car from its side, 190 wide and 76 high, its nose to the right. */
export const car = (paint: Paint = 'body', shade: Paint = 'deep'): Shape[] => [
  oval(0, 0, 98, 5, 'figure', 0.14),
  fill(
    'M-94-22c-4-10-4-20 0-27l5-3c10-15 24-24 45-24H2c20 0 33 9 48 24 20 2 37 6 43 15 4 6 4 12 2 17q-2 5-9 5H-86q-6 0-8-7Z',
    paint,
  ),
  fill('M-95-30q48 5 191-2 0 8-2 12-2 5-8 5H-86q-6 0-8-7Z', shade, 0.35),
  fill('M-75-51c8-11 18-17 33-17h20v17Z', 'figure', 0.82),
  fill('M-15-68H1c15 0 25 6 36 17h-52Z', 'figure', 0.82),
  fill('M-54-51l12-17h8l-12 17ZM6-51l10-16 7 3-9 13Z', 'white', 0.22),
  fill('M-83-15a23 23 0 0 1 46 0ZM37-15a23 23 0 0 1 46 0Z', 'figure', 0.9),
  line('M-18-48v27M-12-40h9', shade, 2.4, 0.7),
  fill('M84-43q9 3 11 10-11 0-14-6Z', 'white'),
  fill('M-94-48h9q1 6-2 8h-9Z', '#F2836B'),
  ...wheel(-60),
  ...wheel(60),
];

/**
 * Panels seen at a slant: the lower edge is 22 longer than the upper one. With 3 columns it runs
 * from 0 to 79 below and from 11 to 68 above. One column gets no dividers.
 */
const panels = (columns: number): Shape[] => [
  fill(`M0 0 11-27H${columns * 19 + 11}l11 27Z`, 'deep'),
  line(`M6-13.5h${columns * 19 + 10}`, 'soft', 1.6, 0.8),
  ...Array.from({ length: columns - 1 }, (_, index) => {
    // Each divider splits both edges evenly, so it leans by its place. With 3 columns the first
    // runs from 26 below to 30 above, the second from 53 to 49.
    const foot = ((columns * 19 + 22) * (index + 1)) / columns;
    const top = 11 + 19 * (index + 1);
    return line(`M${Math.round(foot)} 0 ${top}-27`, 'soft', 1.6, 0.8);
  }),
];

/**
 * Placed by its upper left corner, unlike the things themselves; the bars cross at its middle, 12
 * in from each side.
 */
const window = (x: number, y: number): Shape[] => [
  box(x, y, 24, 24, 3, 'sun'),
  line(`M${x + 12} ${y}v24M${x} ${y + 12}h24`, 'white', 2),
];

/**
 * Both paints are optional, and house() without an argument works too, giving a white wall and a
 * roof in figure.
 */
type HouseLook = { wall?: Paint; roof?: Paint };

/** A house with panels on its roof, 140 wide and 112 high. */
export const house = ({ wall = 'white', roof = 'figure' }: HouseLook = {}) => [
  shadow(76),
  box(28, -112, 13, 30, 2, 'deep'),
  box(-58, -66, 116, 66, 3, wall),
  fill('M-58-64H58v9H-58Z', 'figure', 0.12),
  fill('M-50-104q1-4 6-4H44q5 0 6 4L71-65q2 5-3 5H-68q-5 0-3-5Z', roof),
  ...place(-44, -69, panels(3)),
  ...window(-46, -46),
  ...window(22, -46),
  fill('M-12 0v-36q0-4 4-4H8q4 0 4 4V0Z', 'body'),
  disc(7, -18, 1.8, 'white'),
];

/** A charger as it hangs on a wall, 34 by 50, its middle at (0, 0). */
export const wallbox = (): Shape[] => [
  box(-17, -25, 34, 50, 9, 'figure', 0.14),
  box(-17, -27, 34, 50, 9, 'white'),
  box(-11, -21, 22, 22, 6, 'deep'),
  ...place(0, -10, bolt('sun'), { scale: 0.34 }),
  box(-8, 8, 16, 3.5, 1.7, 'body'),
  disc(0, 17, 2.5, 'figure', 0.35),
];

/** The same on a post of its own, 110 high. */
export const chargingPost = (): Shape[] => [
  shadow(34),
  box(-7, -62, 14, 62, 2, 'deep'),
  box(-18, -6, 36, 6, 3, 'figure'),
  ...place(0, -72, wallbox(), { scale: 1.45 }),
];

/**
 * Returns one shape, not a list, and its path is in the coordinates of whatever scene it is put
 * into.
 */
export const cable = (d: string, paint: Paint = 'figure') => line(d, paint, 4.5);

/** The plug at the end of a cable, pointing right. */
export const connector = (): Shape[] => [
  box(-20, -7, 22, 14, 6, 'figure'),
  box(0, -5, 7, 10, 2, 'deep'),
];

/**
 * The white shape lies under the dark panel and is a little larger, so its edge shows as a frame.
 * It also hides the top of the post.
 */
export const solarPanel = (): Shape[] => [
  shadow(66),
  line('M0-24V-2M-20-2h40', 'figure', 6),
  fill('M-44-84q1-4 5-4h78q4 0 5 4l17 56q1 5-4 5h-114q-5 0-4-5Z', 'white'),
  fill('M-40-83h80l16 55H-56Z', 'deep'),
  fill('M-40-83h30l-18 55h-28Z', 'white', 0.1),
  line('M-45-65h90M-51-47h102M-13.5-83-19-28M13.5-83 19-28', 'soft', 2.4),
];

/**
 * The level is a share from 0 to 1 of the 88 units inside the case. The fill's foot stays at -8:
 * at 0.6 it is 52.8 high and its top lies at -60.8. Nothing limits the value, so more than 1 would
 * rise out of the white.
 */
export const battery = (level: number): Shape[] => [
  shadow(42),
  box(-13, -112, 26, 12, 4, 'figure'),
  box(-36, -104, 72, 104, 14, 'figure'),
  box(-28, -96, 56, 88, 8, 'white'),
  box(-28, -8 - 88 * level, 56, 88 * level, 8, 'body'),
];

/**
 * The short lines at the end hang from the tips of the two arms, so their x and y must match the
 * arms' ends: 36 at -64 and 28 at -92.
 */
export const pylon = (): Shape[] => [
  shadow(34),
  line('M-22 0-6-96 0-120 6-96 22 0M-18-24 13-56M18-24-13-56M-12-60 7-86M12-60-7-86', 'deep', 4),
  line('M-36-64h72M-28-92h56M-36-64-9-74M36-64 9-74M-28-92-4-104M28-92 4-104', 'deep', 4),
  ...[-36, 36].map((x) => line(`M${x}-64v7`, 'figure', 4)),
  ...[-28, 28].map((x) => line(`M${x}-92v7`, 'figure', 4)),
];
