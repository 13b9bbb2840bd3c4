// The drawing tools of our pictures and illustrations: flat shapes in a few roles, whose colours
// come from the brand.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Ground and figure, and up to two further colours. */
export type Role = 'ground' | 'figure' | 'extra1' | 'extra2' | 'white';

export type Shape = {
  d: string;
  fill?: Role;
  stroke?: Role;
  width?: number;
  opacity?: number;
  /** Moved by x and y, then enlarged. */
  at?: [x: number, y: number, scale: number];
};

export type Drawing = { width: number; height: number; shapes: Shape[] };

const FOLDER = join(import.meta.dirname, '../../node_modules/@phosphor-icons/core/assets');

const round = (value: number) => Math.round(value * 100) / 100;

export const circle = (cx: number, cy: number, r: number, look: Omit<Shape, 'd'>): Shape => ({
  d: `M${round(cx - r)} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`,
  ...look,
});

export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  look: Omit<Shape, 'd'>,
): Shape => ({
  d:
    `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
    `h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}Z`,
  ...look,
});

export const path = (d: string, look: Omit<Shape, 'd'>): Shape => ({ d, ...look });

type IconLook = { figure?: Role; body?: Role };

/** An icon as an object: its outline, over a body that hides what lies behind it. */
export function icon(
  name: string,
  cx: number,
  cy: number,
  size: number,
  { figure, body }: IconLook = { figure: 'figure', body: 'white' },
): Shape[] {
  const svg = readFileSync(join(FOLDER, 'duotone', `${name}-duotone.svg`), 'utf8');
  const scale = round(size / 256);
  const at: Shape['at'] = [round(cx - size / 2), round(cy - size / 2), scale];
  return [...svg.matchAll(/<path d="([^"]+)"( opacity="0.2")?\/>/g)].flatMap(
    ([, d = '', isBody]): Shape[] => {
      if (!isBody) return [{ d, at, fill: figure }];
      if (!body) return [];
      return [
        { d, at, fill: body },
        { d, at, fill: figure, opacity: 0.18 },
      ];
    },
  );
}

/** The soft ground that a figure stands on. */
export const ground = (cx = 128, cy = 128, scale = 1): Shape => ({
  d: 'M128 14c46-4 92 20 106 64s6 92-28 124-92 44-134 24S4 158 14 108 82 18 128 14Z',
  fill: 'ground',
  at: [round(cx - 128 * scale), round(cy - 128 * scale), scale],
});

/** A small star of light. */
export const sparkle = (x: number, y: number, r: number, fill: Role = 'figure'): Shape => ({
  d: `M${x} ${y - r}q${r * 0.2} ${r * 0.8} ${r} ${r}q${-r * 0.8} ${r * 0.2} ${-r} ${r}q${-r * 0.2} ${-r * 0.8} ${-r} ${-r}q${r * 0.8} ${-r * 0.2} ${r} ${-r}Z`,
  fill,
});

/** A small sign in a disc at the edge of the figure. */
export const badge = (name: string, x: number, y: number, r: number): Shape[] => [
  circle(x, y, r + 4, { fill: 'ground' }),
  circle(x, y, r, { fill: 'figure' }),
  ...icon(name, x, y, r * 1.3, { figure: 'white' }),
];

export function toSvg({ width, height, shapes }: Drawing, colours: Record<Role, string>) {
  const paths = shapes.map(({ d, fill, stroke, width: line, opacity, at }) => {
    const transform = at ? ` transform="translate(${at[0]} ${at[1]}) scale(${at[2]})"` : '';
    const paint = stroke
      ? `fill="none" stroke="${colours[stroke]}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round"`
      : `fill="${colours[fill ?? 'figure']}"`;
    return `<path d="${d}" ${paint} opacity="${opacity ?? 1}"${transform}/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${paths.join('')}</svg>`;
}
