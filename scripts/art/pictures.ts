// Draws the pictures into assets/images, for `npm run art`.
import { join } from 'node:path';
import { renderPictures } from './render.ts';
import { pictures } from './scenes/pictures.ts';

const TARGET = join(import.meta.dirname, '../../assets/images');

await renderPictures(
  Object.entries(pictures).map(([file, picture]) => ({
    ...picture,
    file: join(TARGET, `${file}.png`),
  })),
);
