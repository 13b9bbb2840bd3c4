// Drawing tools for the icons: one kit per weight, everything on a 256 by 256 grid.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const paper = createRequire(import.meta.url)('paper/dist/paper-core.js');
paper.setup(new paper.Size(256, 256));

export type Weight = 'light' | 'regular' | 'solid';
export type Shape = any;
type Point = [number, number];

const FOLDER = join(import.meta.dirname, '../../node_modules/@phosphor-icons/core/assets');
const STROKE: Record<Weight, number> = { light: 12, regular: 16, solid: 24 };

export function readGlyph(name: string, style: 'light' | 'regular' | 'bold' | 'fill'): Shape {
  const suffix = style === 'regular' ? '' : `-${style}`;
  const svg = readFileSync(join(FOLDER, style, `${name}${suffix}.svg`), 'utf8');
  const data = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, d]) => d).join(' ');
  return new paper.CompoundPath({ pathData: data, fillRule: 'nonzero' });
}

export const union = (...shapes: Shape[]): Shape => shapes.reduce((all, shape) => all.unite(shape));

export function disc(x: number, y: number, radius: number): Shape {
  return new paper.Path.Circle(new paper.Point(x, y), radius);
}

export function box(x: number, y: number, width: number, height: number, radius = 0): Shape {
  const frame = new paper.Rectangle(x, y, width, height);
  return new paper.Path.Rectangle(frame, new paper.Size(radius, radius));
}

function stick([x1, y1]: Point, [x2, y2]: Point, width: number): Shape {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const shape = box(x1 - width / 2, y1 - width / 2, length + width, width, width / 2);
  shape.rotate((Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI, new paper.Point(x1, y1));
  return shape;
}

/** A closed form through these points, rounded where they are smooth. */
export function blob(points: Point[]): Shape {
  const path = new paper.Path({ segments: points, closed: true });
  path.smooth({ type: 'catmull-rom', factor: 0.5 });
  return path;
}

export const grown = (shape: Shape, factor: number): Shape => {
  const copy = shape.clone();
  copy.scale(factor);
  return copy;
};

export const placed = (shape: Shape, x: number, y: number, scale: number): Shape => {
  const copy = shape.clone();
  copy.scale(scale, new paper.Point(128, 128));
  copy.translate(new paper.Point(x - 128, y - 128));
  return copy;
};

export function makeKit(weight: Weight) {
  const stroke = STROKE[weight];
  const isSolid = weight === 'solid';
  const outline = isSolid ? 'bold' : weight;

  const kit = {
    isSolid,
    stroke,
    /** The family's drawing in this weight; `line` keeps it an outline in the solid set too. */
    glyph: (name: string) => readGlyph(name, isSolid ? 'fill' : weight),
    line: (name: string) => readGlyph(name, outline),
    full: (name: string) => readGlyph(name, 'fill'),
    pen: (points: Point[], width = stroke): Shape =>
      union(...points.slice(1).map((point, i) => stick(points[i], point, width))),
    /** A ring, filled in the solid set. */
    ring: (x: number, y: number, radius: number): Shape =>
      isSolid
        ? disc(x, y, radius + 8)
        : disc(x, y, radius + stroke / 2).subtract(disc(x, y, radius - stroke / 2)),
    /** Puts a mark on a form: cut out of a solid one, drawn into an outline. */
    mark: (form: Shape, mark: Shape): Shape => (isSolid ? form.subtract(mark) : form.unite(mark)),
    /** A struck-out form. */
    struck: (form: Shape): Shape => {
      const gap = stick([30, 50], [196, 232], stroke * 2.6);
      return form.subtract(gap).unite(stick([48, 40], [208, 216], stroke));
    },
    /** A form with a small mark at its lower right, in a gap of its own. */
    badged: (form: Shape, mark: Shape, isRound = true): Shape => {
      const base = placed(form, 116, 116, 0.9);
      if (!isRound) return base.subtract(disc(190, 190, 56)).unite(placed(mark, 192, 192, 0.44));
      const badge = isSolid
        ? disc(192, 192, 46).subtract(placed(mark, 192, 192, 0.26))
        : union(
            disc(192, 192, 46).subtract(disc(192, 192, 46 - stroke)),
            placed(mark, 192, 192, 0.24),
          );
      return base.subtract(disc(192, 192, 60)).unite(badge);
    },
    /** A map pin around a mark. */
    pin: (mark: Shape): Shape => {
      const full = readGlyph('map-pin', 'fill').unite(disc(128, 104, 44));
      const form = isSolid ? full : readGlyph('map-pin', weight).subtract(disc(128, 104, 52));
      return kit.mark(form, placed(mark, 128, 104, 0.36));
    },
  };
  return kit;
}

export type Kit = ReturnType<typeof makeKit>;
