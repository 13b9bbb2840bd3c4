// The drawing tools of our pictures and illustrations: flat shapes whose colours are roles, so that
// one drawing serves every brand.

/** From the darkest to the lightest; "sun" is the warm light, "ground" what a scene stands on. */
export type Role =
  'figure' | 'deep' | 'body' | 'soft' | 'white' | 'sun' | 'ground' | 'extra1' | 'extra2';

/** Skin and signal colours are the same in every brand. */
export type Paint = Role | `#${string}`;

export type Shape = {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  width?: number;
  opacity?: number;
  /** The six numbers of an SVG matrix. */
  at?: number[];
};

export type Drawing = { width: number; height: number; shapes: Shape[] };

const round = (value: number) => Math.round(value * 100) / 100;

export const fill = (d: string, paint: Paint, opacity?: number): Shape => ({
  d,
  fill: paint,
  ...(opacity && { opacity }),
});

export const line = (d: string, paint: Paint, width: number, opacity?: number): Shape => ({
  d,
  stroke: paint,
  width,
  ...(opacity && { opacity }),
});

export const oval = (cx: number, cy: number, rx: number, ry: number, paint: Paint, opacity = 0) =>
  fill(
    `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`,
    paint,
    opacity,
  );

export const disc = (cx: number, cy: number, r: number, paint: Paint, opacity = 0) =>
  oval(cx, cy, r, r, paint, opacity);

export function box(
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  paint: Paint,
  opacity = 0,
) {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return fill(
    `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}` +
      `h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}Z`,
    paint,
    opacity,
  );
}

type Placing = { scale?: number; turn?: number; flip?: boolean };

/** Moves a thing to a point; before that turns it (in degrees, clockwise), enlarges or mirrors it. */
export function place(
  x: number,
  y: number,
  shapes: Shape[],
  { scale = 1, turn = 0, flip = false }: Placing = {},
): Shape[] {
  const cos = Math.cos((turn * Math.PI) / 180) * scale;
  const sin = Math.sin((turn * Math.PI) / 180) * scale;
  const side = flip ? -1 : 1;
  const [a, b, c, d] = [cos * side, sin * side, -sin, cos];
  return shapes.map(({ at = [1, 0, 0, 1, 0, 0], ...shape }) => {
    const [a2, b2, c2, d2, e2, f2] = at;
    const matrix = [
      a * a2 + c * b2,
      b * a2 + d * b2,
      a * c2 + c * d2,
      b * c2 + d * d2,
      a * e2 + c * f2 + x,
      b * e2 + d * f2 + y,
    ];
    return { ...shape, at: matrix.map(round) };
  });
}

export const scene = (width: number, height: number, ...shapes: (Shape | Shape[])[]): Drawing => ({
  width,
  height,
  shapes: shapes.flat(),
});

export function toSvg({ width, height, shapes }: Drawing, colours: Record<Role, string>) {
  const colour = (paint: Paint) => colours[paint as Role] ?? paint;
  const paths = shapes.map(({ d, fill: inner, stroke, width: thick, opacity = 1, at }) => {
    const transform = at ? ` transform="matrix(${at.join(' ')})"` : '';
    const paint = stroke
      ? `fill="none" stroke="${colour(stroke)}" stroke-width="${thick}" stroke-linecap="round" stroke-linejoin="round"`
      : `fill="${colour(inner ?? 'figure')}"`;
    return `<path d="${d}" ${paint} opacity="${opacity}"${transform}/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${paths.join('')}</svg>`;
}
