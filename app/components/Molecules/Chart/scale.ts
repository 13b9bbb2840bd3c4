/** Insets of the drawing in its area, for the axes and what stands around them. */
export type Padding = { top: number; right: number; bottom: number; left: number };

/** Turns a value into a place of the drawing, such as 5 kW into the height at which the bar ends. */
export const scaleOf =
  ([low, high]: [number, number], [from, to]: [number, number]) =>
  (value: number) =>
    from + ((value - low) / (high - low || 1)) * (to - from);

const STEPS = [1, 2, 2.5, 5, 10];

/** Round values from 0 on, about as many as asked for; the last is no lower than the highest bar. */
export function ticksUpTo(highest: number, count = 5) {
  const rough = (highest > 0 ? highest : 1) / (count - 1);
  const power = 10 ** Math.floor(Math.log10(rough));
  // What a division leaves behind a round number isn't worth a wider step.
  const step = (STEPS.find((one) => one * power >= rough * 0.999) ?? 10) * power;
  const last = Math.ceil((highest > 0 ? highest : 1) / step - 0.001);
  return Array.from({ length: last + 1 }, (_, index) => Number((index * step).toPrecision(12)));
}
