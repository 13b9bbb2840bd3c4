// The outlined things that the moving pictures show: icons as objects, a ground, a car.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Role = 'ground' | 'figure' | 'white';

export type Shape = {
  d: string;
  fill?: Role;
  stroke?: Role;
  width?: number;
  opacity?: number;
  /** Moved by x and y, then enlarged. */
  at?: [x: number, y: number, scale: number];
};

const FOLDER = join(import.meta.dirname, '../../../node_modules/@phosphor-icons/core/assets');

const round = (value: number) => Math.round(value * 100) / 100;

const circle = (cx: number, cy: number, r: number, look: Omit<Shape, 'd'>): Shape => ({
  d: `M${round(cx - r)} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`,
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
export const ground: Shape = {
  d: 'M128 14c46-4 92 20 106 64s6 92-28 124-92 44-134 24S4 158 14 108 82 18 128 14Z',
  fill: 'ground',
};

/** A small star of light. */
export const sparkle = (x: number, y: number, r: number): Shape => ({
  d: `M${x} ${y - r}q${r * 0.2} ${r * 0.8} ${r} ${r}q${-r * 0.8} ${r * 0.2} ${-r} ${r}q${-r * 0.2} ${-r * 0.8} ${-r} ${-r}q${r * 0.8} ${-r * 0.2} ${r} ${-r}Z`,
  fill: 'figure',
});

/** A small sign in a disc at the edge of the figure. */
export const badge = (name: string, x: number, y: number, r: number): Shape[] => [
  circle(x, y, r + 4, { fill: 'ground' }),
  circle(x, y, r, { fill: 'figure' }),
  ...icon(name, x, y, r * 1.3, { figure: 'white' }),
];

const wheel = (cx: number, r: number) =>
  `M${cx - r} 62a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

const CAR: Shape[] = [
  {
    d: 'M5 44q1-12 15-15l16-4 17-17q6-6 15-6h28q10 0 17 7l15 15q19 2 21 18v12q0 8-8 8H11q-8 0-8-8Z',
    fill: 'figure',
  },
  { d: 'M45 25 57 13q4-4 10-4h7v16ZM80 9h15q7 0 12 5l10 11H80Z', fill: 'white', opacity: 0.85 },
  { d: 'M80 32h9M136 38h8M6 42h7', stroke: 'white', width: 3, opacity: 0.7 },
  { d: wheel(36, 15), fill: 'figure' },
  { d: wheel(113, 15), fill: 'figure' },
  { d: wheel(36, 5), fill: 'white' },
  { d: wheel(113, 5), fill: 'white' },
];

/** A car from its side, about 150 by 76. */
export const car = (x: number, y: number, scale: number): Shape[] =>
  CAR.map((shape) => ({ ...shape, at: [x, y, scale] }));
