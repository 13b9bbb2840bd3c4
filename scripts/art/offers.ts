// Draws the pictures of the local backend's offers, for `npm run art`.
import { join } from 'node:path';
import { toSvg } from './kit.ts';
import { openStudio, save, toPalette } from './render.ts';
import { offers, SIZES } from './scenes/offers.ts';
import { palettes } from './scenes/palettes.ts';

/**
 * Draws each offer in each size, one after another on the studio's single page, always in the leaf
 * palette.
 */
const studio = await openStudio();
for (const [name, offer] of Object.entries(offers)) {
  for (const [size, draw] of Object.entries(SIZES)) {
    const drawing = draw(offer);
    const svg = toSvg(drawing, palettes.leaf);
    // Two pixels to a unit: a card of 500 by 200 becomes 1000 by 400.
    const picture = { svg, width: drawing.width * 2, height: drawing.height * 2 };
    const file = join(import.meta.dirname, `../../backend/pictures/${name}-${size}.png`);
    save(file, await toPalette(await studio.draw(picture)));
  }
}
await studio.close();
