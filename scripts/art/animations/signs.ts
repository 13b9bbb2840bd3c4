// The signs of short messages, and the spinners.
import {
  circle,
  fill,
  frames,
  group,
  layer,
  named,
  path,
  steadily,
  stroke,
  trim,
  write,
} from './kit.ts';

/**
 * Not among the tones replaced for brands, so signs in this green are shared by all of them.
 */
const GREEN = '#50BA48';
const pop = frames([0, [0, 0]], [10, [112, 112]], [16, [100, 100]]);

/**
 * A circle's outline begins at its top, so the quarter turn back lets the ring start on the left.
 * Both message signs use this one layer. With its line it is 44 wide and fits into their 48.
 */
const ring = layer(
  'Stroke 3',
  [circle([40, 40]), trim(frames([0, 0], [18, 100])), stroke(GREEN, 4)],
  { rotation: -90 },
);

/** A ring around a stroke and its dot. */
const messageSign = (file: string, dot: number, top: number, bottom: number) =>
  write(file, {
    size: 48,
    frames: 60,
    layers: [
      layer('Shape Layer 1', [circle([5, 5], [0, dot]), fill(GREEN)], { scale: pop }),
      layer('Stroke 2', [
        path([
          [0, top],
          [0, bottom],
        ]),
        trim(frames([8, 0], [20, 100])),
        stroke(GREEN, 4.5),
      ]),
      ring,
      layer('Shape Layer 2', [circle([40, 40]), fill(GREEN, 12)], { scale: pop }),
    ],
  });

// The line is drawn from `top` to `bottom`, and here it runs down towards the dot at 9.5.
messageSign('exclamation', 9.5, -10, 3);
// With the dot above, `top` is the lower end: the line grows upwards from 10 to -2.5.
messageSign('information', -9.5, 10, -2.5);

/** A point of the clock face: 0 and 100 are its top, 25 its right. */
const onFace = (percent: number): [number, number] => [
  Math.round(Math.sin(percent * 0.02 * Math.PI) * 180) / 10,
  Math.round(-Math.cos(percent * 0.02 * Math.PI) * 180) / 10,
];

// An arrow goes around the clock; the dots are the time still to come.
write('schedule', {
  size: 88,
  frames: 60,
  layers: [
    layer('Tick', [
      path([
        [-7, 0],
        [-2, 5],
        [7, -5],
      ]),
      trim(frames([20, 0], [32, 100])),
      stroke(GREEN, 4),
    ]),
    layer(
      'Arrow head',
      [
        path([
          [-4, -24.5],
          [2.5, -18],
          [-4, -11.5],
        ]),
        stroke(GREEN, 4),
      ],
      { rotation: frames([0, -252], [20, 0]) },
    ),
    layer('Arrow', [circle([36, 36]), trim(frames([0, 30], [20, 100]), 30), stroke(GREEN, 4)]),
    layer('Dots', [...[11, 18.5].map((at) => circle([4, 4], onFace(at))), fill(GREEN)], {
      opacity: frames([18, 0], [28, 100]),
    }),
    layer('Stroke', [circle([18, 18]), stroke(GREEN, 18, 12)], { scale: pop }),
  ],
});

/**
 * In the sign below, the tick is drawn small and hangs on a layer without shapes that grows to 660
 * percent, so its line of 8 ends up 52.8 wide. The ring's start reaches 100 percent at frame 14
 * and its end at 25; the ring is what lies between them, and it is gone once both have arrived.
 */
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
        named(
          'Group 1',
          group([
            named(
              'Path 1',
              path([
                [-20, 1],
                [-6, 15],
                [21, -14],
              ]),
            ),
            trim(frames([2, 0], [12, 100])),
            stroke(WHITE, 8),
          ]),
        ),
      ],
      {},
      'Background',
    ),
    layer('Stroke', [
      named(
        'Ellipse 1',
        group([
          named('Ellipse Path 1', circle([470, 470])),
          named('Trim Paths 1', trim(frames([1, 0], [25, 100]), frames([1, 0], [14, 100]))),
          named('Stroke 1', stroke(WHITE, 34)),
        ]),
      ),
    ]),
    layer('Background', [], { scale: frames([0, [0, 0]], [5, [660, 660]]) }),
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
        { rotation: steadily(60, 0, 360) },
      ),
    ),
  });

// The arcs cover 0 to 20, 33.3 to 53.3 and 66.6 to 86.6 percent of the circle, at opacities of
// 100, 70 and 40. They share one steady turn of 360 degrees in 60 frames, so the end meets the
// beginning.
spinner('loading', 8);
// Only the line is wider; with it the circle measures 84 + 14 = 98 and still fits into 120.
spinner('loadingThick', 14);
