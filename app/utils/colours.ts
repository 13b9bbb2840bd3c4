import { LegacyColors } from '#/theme/legacyColors';
import { safeObjectValue } from '#/utils/safeObjectValue';

type Palette = Readonly<Record<string, unknown>>;

/** An opaque colour, or the palette's colour of this name, made translucent. */
export function addOpacity(colour = 'WHITE', alpha = 1, palette: Palette = LegacyColors) {
  const known = safeObjectValue(palette, colour) ?? colour;
  return typeof known === 'string' ? known.replaceAll(', 1)', `, ${alpha})`) : colour;
}

/** "rgba(80, 186, 72, 1)" as "#50ba48". */
export function rgbToHex(colour: string): `#${string}` {
  const channels = colour.match(/\d{1,3}/g)?.slice(0, 3);
  if (!channels) return '#FFFFFF';
  return `#${channels.map((channel) => Number(channel).toString(16).padStart(2, '0')).join('')}`;
}
