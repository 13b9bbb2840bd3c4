// The editions' app icons: a charging ring around a bolt, in each brand's colours. Editions of one
// name share them.
import { join } from 'node:path';
import { renderPictures } from './render.ts';

const TARGET = join(import.meta.dirname, '../../assets/editions');

type Colours = { ground: string; ring: string; bolt: string };

const EDITIONS: Record<string, Colours> = {
  orvane: { ground: '#0E2B2E', ring: '#50FB60', bolt: '#F4FAFB' },
  drusk: { ground: '#003D86', ring: '#FFCD00', bolt: '#FFFFFF' },
  pellan: { ground: '#00B098', ring: '#A3DAD6', bolt: '#FFFFFF' },
  yorrin: { ground: '#00816D', ring: '#FF9E1B', bolt: '#FFFFFF' },
  hallix: { ground: '#00148C', ring: '#0ABDFF', bolt: '#FFFFFF' },
};

const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${content}</svg>`;

/** Three quarters of a ring, as of a car that is nearly full. */
const mark = ({ ring, bolt }: Colours, scale: number) => `
  <g transform="translate(512 512) scale(${scale})">
    <circle r="300" fill="none" stroke="${bolt}" stroke-opacity=".18" stroke-width="84"/>
    <circle r="300" fill="none" stroke="${ring}" stroke-width="84" stroke-linecap="round"
      stroke-dasharray="1414 1885" transform="rotate(-90)"/>
    <path d="M36-176-112 28h84l-24 148L104-36H16Z" fill="${bolt}" stroke="${bolt}"
      stroke-width="24" stroke-linejoin="round"/>
  </g>`;

const ground = (colour: string, radius: number) =>
  `<rect width="1024" height="1024" rx="${radius}" fill="${colour}"/>`;

const pictures = Object.entries(EDITIONS).flatMap(([edition, colours]) => {
  const file = (name: string) => join(TARGET, edition, name);
  return [
    { file: file('icon.png'), size: 1024, svg: svg(ground(colours.ground, 0) + mark(colours, 1)) },
    { file: file('adaptive-icon.png'), size: 1024, svg: svg(mark(colours, 0.7)) },
    { file: file('splash.png'), size: 512, svg: svg(mark(colours, 1.2)) },
    {
      file: file('favicon.png'),
      size: 64,
      svg: svg(ground(colours.ground, 200) + mark(colours, 1)),
    },
  ].map(({ size, ...picture }) => ({ ...picture, width: size, height: size }));
});

await renderPictures(pictures);
