// What the scenes are made of. Each is drawn from its upper left corner.
import type { Role, Shape } from '../kit.ts';

/**
 * A shape in its thing's own units, before it has a position. Paints are roles only, so a hex
 * colour does not type-check here.
 */
type Placed = { d: string; fill?: Role; stroke?: Role; width?: number; opacity?: number };

/**
 * Gives each shape the same position and scale, on a copy, and leaves the path data as written.
 */
const place = (x: number, y: number, scale: number, shapes: Placed[]): Shape[] =>
  shapes.map((shape) => ({ ...shape, at: [x, y, scale] }));

/**
 * A circle as two half arcs, because a single SVG arc cannot end where it starts. For wheel(36,
 * 15) the path starts at x = 21, runs to 51 and back, around the height 62.
 */
const wheel = (cx: number, r: number) =>
  `M${cx - r} 62a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * Body and tyre may be the same role; the hubs then take the glass colour, or they would vanish in
 * the tyres.
 */
type CarColours = { body: Role; glass: Role; tyre: Role };

/** A car from its side, about 150 by 76. */
export const car = (x: number, y: number, scale: number, { body, glass, tyre }: CarColours) =>
  place(x, y, scale, [
    {
      d: 'M5 44q1-12 15-15l16-4 17-17q6-6 15-6h28q10 0 17 7l15 15q19 2 21 18v12q0 8-8 8H11q-8 0-8-8Z',
      fill: body,
    },
    { d: 'M45 25 57 13q4-4 10-4h7v16ZM80 9h15q7 0 12 5l10 11H80Z', fill: glass, opacity: 0.85 },
    { d: 'M80 32h9M136 38h8M6 42h7', stroke: glass, width: 3, opacity: 0.7 },
    { d: wheel(36, 15), fill: body },
    { d: wheel(113, 15), fill: body },
    { d: wheel(36, 12), fill: tyre },
    { d: wheel(113, 12), fill: tyre },
    { d: wheel(36, 5), fill: body === tyre ? glass : body },
    { d: wheel(113, 5), fill: body === tyre ? glass : body },
  ]);

/**
 * Shade is laid on at several opacities, for roof, panels, window and door, so one role gives them
 * all their tones.
 */
type HouseColours = { wall: Role; roof: Role; shade: Role };

/** A house with panels on its roof, about 120 by 130. */
export const house = (x: number, y: number, scale: number, colours: HouseColours) =>
  place(x, y, scale, [
    { d: 'M14 52h96v74q0 4-4 4H18q-4 0-4-4Z', fill: colours.wall },
    { d: 'M62 4q-4-4-8 0L4 54q-4 6 4 6h108q8 0 4-6Z', fill: colours.roof },
    { d: 'M62 4q-4-4-8 0L4 54q-4 6 4 6h108q8 0 4-6Z', fill: colours.shade, opacity: 0.22 },
    { d: 'M66 20h18l23 29H66Z', fill: colours.shade, opacity: 0.75 },
    { d: 'M66 34h29M84 20l4 29', stroke: colours.wall, width: 1.6, opacity: 0.8 },
    { d: 'M28 74h20v20H28Z', fill: colours.shade, opacity: 0.55 },
    { d: 'M38 74v20M28 84h20', stroke: colours.wall, width: 2 },
    { d: 'M68 130V84q0-4 4-4h16q4 0 4 4v46Z', fill: colours.shade, opacity: 0.4 },
  ]);

/**
 * The underscore is needed because case is a reserved word and could not be destructured under its
 * own name.
 */
type WallboxColours = { case_: Role; sign: Role };

/** A charger on its wall, 14 by 28. */
export const wallbox = (x: number, y: number, scale: number, { case_, sign }: WallboxColours) =>
  place(x, y, scale, [
    { d: 'M3 0h10q4 0 4 4v20q0 4-4 4H3q-4 0-4-4V4q0-4 4-4Z', fill: case_ },
    { d: 'M9 5 3 15h4l-1 8 7-11H9Z', fill: sign },
  ]);

/**
 * The arcs end at the height they began, 44, so closing the path gives a flat base.
 */
export const cloud = (x: number, y: number, scale: number, fill: Role, opacity = 1) =>
  place(x, y, scale, [
    { d: 'M24 44a18 18 0 0 1 0-36 26 26 0 0 1 48-2 20 20 0 0 1 6 38Z', fill, opacity },
  ]);
