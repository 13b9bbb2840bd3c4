export type ColorOrGradient =
  | { type: 'color'; value: string }
  | {
      type: 'gradient';
      /** From (x1, y1) to (x2, y2), in percent of the painted box. */
      values: { color1: string; color2: string; x1: number; y1: number; x2: number; y2: number };
    };

const GRADIENT = /linear-gradient\(([^,]+),\s*([^ ]+) ([^,]+),\s*([^ ]+) ([^)]+)\)/;

/** Reads a theme colour that may be a gradient, such as "linear-gradient(15deg, #5A98E2 5%, …)". */
export function colorOrGradient(themeValue: string, fallback: string): ColorOrGradient {
  if (!themeValue.includes('linear-gradient(')) return { type: 'color', value: themeValue };
  const parts = themeValue.match(GRADIENT);
  if (!parts) return { type: 'color', value: fallback };
  const [, angle = '', color1 = '', stop1 = '', color2 = '', stop2 = ''] = parts;
  const turn = (Number.parseInt(angle, 10) * Math.PI) / 180;
  const at = (stop: string, share: number) => Math.ceil(Number.parseInt(stop, 10) * share) || 0;
  return {
    type: 'gradient',
    values: {
      color1,
      color2,
      x1: at(stop1, Math.sin(turn)),
      y1: at(stop1, Math.cos(turn)),
      x2: at(stop2, Math.sin(turn)),
      y2: at(stop2, Math.cos(turn)),
    },
  };
}

/** The screen's y axis points down: 0 degrees is 3 o'clock, -90 is 12 o'clock. */
export function polarToCartesian(cx: number, cy: number, r: number, angle: number) {
  const turn = (angle * Math.PI) / 180;
  return { x: cx + r * Math.cos(turn), y: cy + r * Math.sin(turn) };
}

/** The path of an arc that runs clockwise from the start to the end angle. */
export function circlePath(
  cx: number,
  cy: number,
  r: number,
  startAngle: number,
  endAngle: number,
) {
  const from = polarToCartesian(cx, cy, r, endAngle * 0.9999);
  const to = polarToCartesian(cx, cy, r, startAngle);
  const isLarge = endAngle - startAngle <= 180 ? '0' : '1';
  return ['M', from.x, from.y, 'A', r, r, 0, isLarge, 0, to.x, to.y].join(' ');
}
