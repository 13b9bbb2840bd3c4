// The editions' app icons: a charging ring around a bolt, in each brand's colours. Editions of one
// name share them.
import { join } from 'node:path';
import { ALTERNATE_ICONS, BRANDS, type Brand } from './brands.ts';
import { openStudio, save, toPalette } from './render.ts';
import { rainbow } from './scenes/marks.ts';

/**
 * Every icon is first listed as a record of file, size and SVG text, and the loop at the end draws
 * and saves the records one after another. All share one mark on a 1024 square; they differ in its
 * scale, in the ground under it and in their size in pixels.
 */
const TARGET = join(import.meta.dirname, '../../assets/editions');

const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${content}</svg>`;

/** Three quarters of a ring, as of a car that is nearly full. */
const mark = ({ ring, bolt }: Brand['icon'], scale: number) => `${rainbow}
  <g transform="translate(512 512) scale(${scale})">
    <circle r="300" fill="none" stroke="${bolt}" stroke-opacity=".18" stroke-width="84"/>
    <circle r="300" fill="none" stroke="${ring}" stroke-width="84" stroke-linecap="round"
      stroke-dasharray="1414 1885" transform="rotate(-90)"/>
    <path d="M36-176-112 28h84l-24 148L104-36H16Z" fill="${bolt}" stroke="${bolt}"
      stroke-width="24" stroke-linejoin="round"/>
  </g>`;

/**
 * Has to come before the mark in the text, as SVG paints in order and the ground would cover it.
 */
const ground = (colour: string, radius: number) =>
  `<rect width="1024" height="1024" rx="${radius}" fill="${colour}"/>`;

/** Phones round the corners themselves. */
const appIcon = (file: string, icon: Brand['icon']) => ({
  file: join(TARGET, file),
  size: 1024,
  svg: svg(ground(icon.ground, 0) + mark(icon, 1)),
});

const alternates = Object.entries(ALTERNATE_ICONS).map(([name, icon]) =>
  appIcon(`orvane/${name}.png`, icon),
);

const brands = Object.entries(BRANDS).flatMap(([brand, { icon }]) => {
  const file = (name: string) => join(TARGET, brand, name);
  // Without a ground, the adaptive icon and the splash stay transparent. The ring reaches 300 + 42
  // from the middle, so it is about 479 of 1024 across at 0.7 and 821 at 1.2.
  return [
    appIcon(`${brand}/icon.png`, icon),
    { file: file('adaptive-icon.png'), size: 1024, svg: svg(mark(icon, 0.7)) },
    { file: file('splash.png'), size: 512, svg: svg(mark(icon, 1.2)) },
    {
      file: file('favicon.png'),
      size: 64,
      svg: svg(ground(icon.ground, 200) + mark(icon, 1)),
    },
  ];
});

const studio = await openStudio();
// One at a time, because the studio has a single page and each drawing replaces the last.
for (const { file, size, svg } of [...brands, ...alternates]) {
  save(file, await toPalette(await studio.draw({ svg, width: size, height: size })));
}
await studio.close();
