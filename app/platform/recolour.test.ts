import type { AnimationDocument } from './LottieView.types';
import { recolour } from './recolour';

const fill = (red: number) => ({ ty: 'fl', c: { a: 0, k: [red, 0, 0, 1] } });

const picture = (): AnimationDocument => ({
  w: 10,
  h: 10,
  layers: [
    { nm: 'Disc', shapes: [{ ty: 'gr', it: [fill(0.1), { ...fill(0.2), nm: 'Rim' }] }] },
    { nm: 'Sign', shapes: [fill(0.3), { nm: 'Dot', ty: 'gr', it: [fill(0.4)] }] },
  ],
});

const reds = (document: AnimationDocument) =>
  [...JSON.stringify(document).matchAll(/"k":\[([\d.]+),/g)].map(([, red]) => Number(red));

it.each([
  [[], [0.1, 0.2, 0.3, 0.4]],
  [['Disc'], [1, 1, 0.3, 0.4]],
  [
    ['Dot', 'Rim'],
    [0.1, 1, 0.3, 1],
  ],
  [['Nobody'], [0.1, 0.2, 0.3, 0.4]],
])('paints what is named %j and nothing else', (names, expected) => {
  const filters = names.map((keypath) => ({ keypath, color: '#ff0000' }));
  expect(reds(recolour(picture(), filters))).toEqual(expected);
});
