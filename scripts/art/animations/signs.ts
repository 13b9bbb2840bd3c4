// The signs of short messages, and the spinners.
import { circle, fill, layer, path, rect, stroke, trim, write } from './kit.ts';

const GREEN = '#50BA48';
const pop = {
  at: [
    [0, [0, 0]],
    [10, [112, 112]],
    [16, [100, 100]],
  ] as [number, number[]][],
};

const ring = (name: string) =>
  layer(
    name,
    [
      circle([40, 40]),
      trim({
        at: [
          [0, 0],
          [18, 100],
        ],
      }),
      stroke(GREEN, 4),
    ],
    {
      rotation: -90,
    },
  );

write('exclamation', {
  size: 48,
  frames: 60,
  layers: [
    layer('Shape Layer 1', [circle([5, 5], [0, 9.5]), fill(GREEN)], { scale: pop }),
    layer('Stroke 2', [
      path([
        [0, -10],
        [0, 3],
      ]),
      trim({
        at: [
          [8, 0],
          [20, 100],
        ],
      }),
      stroke(GREEN, 4.5),
    ]),
    ring('Stroke 3'),
    layer('Shape Layer 2', [circle([40, 40]), fill(GREEN, 12)], { scale: pop }),
  ],
});

write('information', {
  size: 48,
  frames: 60,
  layers: [
    layer('Shape Layer 1', [circle([5, 5], [0, -9.5]), fill(GREEN)], { scale: pop }),
    layer('Stroke 2', [
      path([
        [0, 10],
        [0, -2.5],
      ]),
      trim({
        at: [
          [8, 0],
          [20, 100],
        ],
      }),
      stroke(GREEN, 4.5),
    ]),
    ring('Stroke 3'),
    layer('Shape Layer 2', [circle([40, 40]), fill(GREEN, 12)], { scale: pop }),
  ],
});

write('schedule', {
  size: 88,
  frames: 60,
  layers: [
    layer('Tick', [
      path([
        [-8, 8],
        [-2, 14],
        [9, 2],
      ]),
      trim({
        at: [
          [22, 0],
          [34, 100],
        ],
      }),
      stroke(GREEN, 4),
    ]),
    layer('Dots', [circle([4, 4], [-10, -16]), circle([4, 4], [10, -16]), fill(GREEN)], {
      scale: pop,
    }),
    layer('Arrow', [
      path([
        [-18, -6],
        [18, -6],
      ]),
      trim({
        at: [
          [8, 0],
          [18, 100],
        ],
      }),
      stroke(GREEN, 4),
    ]),
    layer('Arrow head', [
      path([
        [-10, -23],
        [-10, -16],
      ]),
      path([
        [10, -23],
        [10, -16],
      ]),
      stroke(GREEN, 4),
    ]),
    layer('Stroke', [
      rect([36, 36], [0, 2], 6),
      trim({
        at: [
          [0, 0],
          [20, 100],
        ],
      }),
      stroke(GREEN, 4),
    ]),
  ],
});

const WHITE = '#FFFFFF';

// A ring sweeps around and away; the tick stays.
write('Success-tick', {
  size: 600,
  frames: 50,
  rate: 25,
  layers: [
    layer(
      'Tick',
      [
        path([
          [-20, 1],
          [-6, 15],
          [21, -14],
        ]),
        trim({
          at: [
            [2, 0],
            [12, 100],
          ],
        }),
        stroke(WHITE, 8),
      ],
      {},
      'Background',
    ),
    layer(
      'Stroke',
      [
        circle([470, 470]),
        trim(
          {
            at: [
              [1, 0],
              [25, 100],
            ],
          },
          {
            at: [
              [1, 0],
              [14, 60],
              [25, 100],
            ],
          },
        ),
        stroke(WHITE, 34),
      ],
      { rotation: -90 },
    ),
    layer('Background', [], {
      scale: {
        at: [
          [0, [0, 0]],
          [5, [660, 660]],
        ],
      },
    }),
  ],
});

/** Three arcs that chase each other. */
const spinner = (file: string, width: number) =>
  write(file, {
    size: 120,
    frames: 60,
    layers: ['animated circle', 'animated circle 2', 'animated circle 3'].map((name, index) =>
      layer(
        name,
        [
          circle([84, 84]),
          trim(index * 33.3 + 20, index * 33.3),
          stroke('#3A7165', width, 100 - index * 30),
        ],
        {
          rotation: {
            at: [
              [0, 0],
              [60, 360],
            ],
            isSteady: true,
          },
        },
      ),
    ),
  });

spinner('loading', 8);
spinner('loadingThick', 14);
