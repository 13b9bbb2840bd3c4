// A small vocabulary for Lottie documents: layers of shapes that move between keyframes.
import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { BRANDS, moveInTonesOf } from '../brands.ts';
import type { Role, Shape } from './outlines.ts';

const paper = createRequire(import.meta.url)('paper/dist/paper-core.js');
// New paper items go into the active project, so this has to run before `drawn` builds its first
// CompoundPath.
paper.setup(new paper.Size(256, 256));

type Point = [number, number];
type Value = number | number[];
/** A value, or values at frames, eased between them. */
export type Moving<V extends Value = Value> =
  V | { at: [frame: number, value: V][]; isSteady?: boolean };

/**
 * Inside `write` the document's length has the same name and hides this helper there.
 */
export const frames = <V extends Value>(...at: [frame: number, value: V][]): Moving<V> => ({ at });

/** From one value to another, at the same speed all the way. */
export const steadily = (last: number, from: number, to: number): Moving => ({
  at: [
    [0, from],
    [last, to],
  ],
  isSteady: true,
});

const STEADY = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
/**
 * The handles sit on the keyframe that a stretch starts from: `o` leaves it and `i` arrives at the
 * next one. These flatten both ends, so a move starts and stops softly, while those of STEADY make
 * a straight line.
 */
const EASE = { i: { x: [0.4], y: [1] }, o: { x: [0.3], y: [0] } };
const list = (value: Value) => (Array.isArray(value) ? value : [value]);

/**
 * A plain value becomes a fixed property, keyframes a moving one. An array is an object too, hence
 * the second check. `frames([0, 0], [12, 100])` gives `s: [0]` with easing at 0 and `s: [100]`
 * without it at 12, since nothing follows the last keyframe.
 */
function property(moving: Moving) {
  if (typeof moving !== 'object' || Array.isArray(moving)) return { a: 0, k: moving };
  const { at } = moving;
  return {
    a: 1,
    k: at.map(([t, value], index) =>
      index < at.length - 1
        ? { t, s: list(value), ...(moving.isSteady ? STEADY : EASE) }
        : { t, s: list(value) },
    ),
  };
}

/**
 * Turns '#50BA48' into [0.314, 0.729, 0.282, 1]. `moveInTonesOf` in brands.ts looks for numbers of
 * this form in the finished JSON, so the three decimals and the closing 1 must agree in both
 * places; transparency goes into the separate opacity.
 */
const rgb = (hex: string) => [
  ...[1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3))),
  1,
];

export const fill = (colour: string, opacity: Moving = 100) => ({
  ty: 'fl',
  c: { a: 0, k: rgb(colour) },
  o: property(opacity),
  r: 1,
});

export const stroke = (colour: string, width: number, opacity: Moving = 100) => ({
  ty: 'st',
  c: { a: 0, k: rgb(colour) },
  o: property(opacity),
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});

/**
 * The size is width and height, so a ring of radius 20 needs [40, 40].
 */
export const circle = (size: Moving, center: Moving = [0, 0]) => ({
  ty: 'el',
  p: property(center),
  s: property(size),
});

export const rect = (size: Moving, center: Moving = [0, 0], radius: Moving = 0) => ({
  ty: 'rc',
  p: property(center),
  s: property(size),
  r: property(radius),
});

/** Straight lines through the points; `curves` gives handles for each point instead. */
export const path = (points: Point[], closed = false, handles?: { i: Point[]; o: Point[] }) => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: closed,
      v: points,
      i: handles?.i ?? points.map(() => [0, 0]),
      o: handles?.o ?? points.map(() => [0, 0]),
    },
  },
});

/** Shows a part of the lines before it, in percent of their length. */
export const trim = (end: Moving, start: Moving = 0, offset: Moving = 0) => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(offset),
  m: 1,
});

type Transform = {
  position?: Moving;
  scale?: Moving;
  rotation?: Moving;
  opacity?: Moving;
  anchor?: Moving;
};

const transform = ({ position, scale, rotation, opacity, anchor }: Transform) => ({
  p: property(position ?? [0, 0]),
  s: property(scale ?? [100, 100]),
  r: property(rotation ?? 0),
  o: property(opacity ?? 100),
  a: property(anchor ?? [0, 0]),
});

export const group = (items: object[], moves: Transform = {}) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform(moves) }],
});

/** Gives a shape the name by which a screen recolours it. */
export const named = (nm: string, shape: object) => ({ ...shape, nm });

const pair = ({ x, y }: { x: number; y: number }): Point => [
  Math.round(x * 10) / 10,
  Math.round(y * 10) / 10,
];

/** Shapes of a scene (256 by 256) as they are drawn in our pictures. */
export const drawn = (shapes: Shape[], colours: Record<Role, string>) =>
  shapes
    .map(
      ({
        d,
        fill: filled,
        stroke: line,
        width = 1,
        opacity = 1,
        at: [x, y, scale] = [0, 0, 1],
      }) => {
        const outline = new paper.CompoundPath({ pathData: d });
        // Scaling comes first and around the origin, so x and y stay in scene units. Taking off
        // 128 then makes the coordinates count from the middle: the origin of `car(42, 90, 1.12)`
        // lands at (-86, -38).
        outline.scale(scale, new paper.Point(0, 0));
        outline.translate(new paper.Point(x - 128, y - 128));
        // One `d` may hold several outlines. They share a group and its paint, so inner outlines
        // can still cut holes. Paper's handles are relative to their point, as Lottie wants them.
        const parts = outline.children.map((part: any) =>
          path(
            part.segments.map((segment: any) => pair(segment.point)),
            part.closed,
            {
              i: part.segments.map((segment: any) => pair(segment.handleIn)),
              o: part.segments.map((segment: any) => pair(segment.handleOut)),
            },
          ),
        );
        // A line goes before a fill, and a shape with neither is filled as 'figure'. Paper has
        // scaled just the outline, so the width has to be scaled here.
        const paint = line
          ? stroke(colours[line], width * scale, 100 * opacity)
          : fill(colours[filled ?? 'figure'], 100 * opacity);
        return group([...parts, paint]);
      },
    )
    // Within a layer the first shape lies on top; in a scene the last does.
    .reverse();

/** Earlier layers lie above later ones; (0, 0) is the middle of the picture. */
export const layer = (name: string, shapes: object[], moves: Transform = {}, parent?: string) => ({
  name,
  shapes,
  moves,
  parent,
});

type Animation = {
  size: number | Point;
  frames: number;
  layers: ReturnType<typeof layer>[];
  rate?: number;
  title?: string;
};

/**
 * A parent is given by name and becomes the number of the first layer so called, counted from 1,
 * so the name has to occur among `layers`. A child's position stays relative to its parent and
 * skips `middle`, or the shift would count twice.
 */
export function write(file: string, { size, frames, layers, rate = 30, title = file }: Animation) {
  const [w, h] = typeof size === 'number' ? [size, size] : size;
  const document = {
    v: '5.7.0',
    fr: rate,
    ip: 0,
    op: frames,
    w,
    h,
    nm: title,
    ddd: 0,
    assets: [],
    layers: layers.map(({ name, shapes, moves, parent }, index) => ({
      ddd: 0,
      ind: index + 1,
      // A layer without shapes only carries others.
      ty: shapes.length > 0 ? 4 : 3,
      ...(parent && { parent: layers.findIndex((other) => other.name === parent) + 1 }),
      nm: name,
      sr: 1,
      ks: transform(parent ? moves : middle(moves, w, h)),
      ao: 0,
      ...(shapes.length > 0 && { shapes: [group(shapes)] }),
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    })),
  };
  const animation = JSON.stringify(document);
  save(`${file}.json`, animation);
  for (const [brand, look] of Object.entries(BRANDS)) {
    // Recolours the finished text. A copy that would equal the shared file is not written;
    // metro.config.js falls back to the shared picture when a brand has none of its own.
    const own = moveInTonesOf(look, animation);
    if (brand !== 'orvane' && own !== animation) save(`${brand}/${file}.json`, own);
  }
}

function save(file: string, animation: string) {
  const target = join(import.meta.dirname, '../../../assets/animations', file);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, animation);
}

/** Layers turn and grow around the middle, wherever they are moved to. */
function middle(moves: Transform, w: number, h: number): Transform {
  // Keyframed and fixed positions both need this shift: in a square of 256, [68, -50] becomes
  // [196, 78].
  const shift = (value: number[]) => [value[0] + w / 2, value[1] + h / 2];
  const position = moves.position ?? [0, 0];
  const moved =
    typeof position === 'object' && !Array.isArray(position)
      ? {
          ...position,
          at: position.at.map(([t, value]): [number, number[]] => [t, shift(value as number[])]),
        }
      : shift(position as number[]);
  return { ...moves, anchor: moves.anchor ?? [0, 0], position: moved };
}
