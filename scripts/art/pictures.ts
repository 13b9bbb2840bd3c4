// Draws the pictures into assets/images, for `npm run art`: all in the main brand's colours, and for
// each other brand those that look different in its own. The bundler picks.
import { join } from 'node:path';
import { BRANDS, inTonesOf } from './brands.ts';
import { openStudio, save, toPalette } from './render.ts';
import { repaint } from './repaint.ts';
import { logo } from './scenes/marks.ts';
import { clientPictures, pictures } from './scenes/pictures.ts';

const fileOf = (name: string) => join(import.meta.dirname, `../../assets/images/${name}.png`);
const { orvane: _, ...clients } = BRANDS;

const studio = await openStudio();
for (const [name, picture] of Object.entries(pictures)) {
  const drawn = await toPalette(await studio.draw(picture));
  save(fileOf(name), drawn);
  for (const [brand, look] of picture.isFixed ? [] : Object.entries(clients)) {
    const svg = inTonesOf(look, picture.svg);
    if (svg === picture.svg) continue;
    const own = await studio.draw({ ...picture, svg });
    save(fileOf(name.replace(/^[^/]+/, brand)), await repaint(drawn, own));
  }
}
for (const [brand, look] of Object.entries(BRANDS)) {
  for (const [name, picture] of Object.entries(clientPictures[brand] ?? {})) {
    const own = { ...picture, svg: inTonesOf(look, picture.svg) };
    save(fileOf(`${brand}/${name}`), await toPalette(await studio.draw(own)));
  }
  save(fileOf(`${brand}/logo/LogoNavBar`), await toPalette(await studio.draw(logo(look))));
}
// Each brand has a logo of its own, but one maker.
save(fileOf('general/logo/maker'), await toPalette(await studio.draw(logo(BRANDS.orvane))));
await studio.close();
