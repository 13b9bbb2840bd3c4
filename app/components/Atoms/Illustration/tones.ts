type Colours = Readonly<Record<string, unknown>>;

const HEX = /^#[\da-f]{6}$/i;

const channels = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** Moves a colour towards black (0) or white (255). */
const towards = (end: 0 | 255, colour: string, share: number) =>
  HEX.test(colour)
    ? `#${channels(colour)
        .map((value) => Math.round(value + (end - value) * share))
        .map((value) => value.toString(16).padStart(2, '0'))
        .join('')}`
    : colour;

function isDark(colour: string) {
  const [red = 0, green = 0, blue = 0] = HEX.test(colour) ? channels(colour) : [];
  return 0.3 * red + 0.59 * green + 0.11 * blue < 110;
}

/**
 * The tones that a drawing is shaded with. A dark foreground is its ink, beside which the brand's
 * second colour stands; any other foreground colours the whole drawing.
 */
export function tonesOf(foreground: string, colours: Colours) {
  const brand = (token: string) => (colours[token] as string | undefined) ?? foreground;
  const sun = brand('warning.9');
  if (isDark(foreground)) {
    return {
      figure: foreground,
      deep: brand('secondary.9'),
      body: brand('secondary.8'),
      soft: brand('secondary.4'),
      sun,
    };
  }
  return {
    figure: towards(0, foreground, 0.5),
    deep: foreground,
    body: towards(255, foreground, 0.35),
    soft: towards(255, foreground, 0.75),
    sun,
  };
}
