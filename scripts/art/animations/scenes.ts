// The moving pictures: the same things as in our still ones, which come in one after the other.
import {
  circle,
  drawn,
  fill,
  frames,
  group,
  layer,
  type Moving,
  path,
  rect,
  steadily,
  stroke,
  trim,
  write,
} from './kit.ts';
import { badge, car, ground, icon, path as line, type Role, sparkle } from './outlines.ts';

type Layer = ReturnType<typeof layer>;
type Colours = Record<Role, string>;

/**
 * Ground and figure are tones that `moveInTonesOf` replaces, so scenes in these colours get a copy
 * for other brands. With another hex value here the brands would lose their own look.
 */
const leaf: Colours = {
  ground: '#D5F0E9',
  figure: '#285F54',
  white: '#FFFFFF',
};
/**
 * These three take only white from `leaf`. Their own tones are not among those replaced for
 * brands, so they look the same in all of them.
 */
const sun: Colours = { ...leaf, ground: '#FBEBC0', figure: '#7A5200' };
const alarm: Colours = { ...leaf, ground: '#FFE3E1', figure: '#A8211B' };
const grey: Colours = { ...leaf, ground: '#ECEFED', figure: '#808784' };

/**
 * Grows from nothing past full size and settles: `popIn(24)` starts at frame 24, reaches 110
 * percent at 34 and rests at 100 from 39.
 */
const popIn = (from: number): Moving =>
  frames([from, [0, 0]], [from + 10, [110, 110]], [from + 15, [100, 100]]);

/** Up and down, and back where it began. */
const floating = frames([0, [0, 5]], [45, [0, -6]], [90, [0, 5]]);

/** A short swell, for signs of scenes that go round. */
const swelling = frames(
  [0, [100, 100]],
  [30, [100, 100]],
  [42, [114, 114]],
  [54, [100, 100]],
  [90, [100, 100]],
);

/**
 * Belongs last in a scene, since earlier layers cover later ones. Scenes that go round pass `{}`
 * to keep the ground still.
 */
const scenery = (colours: Colours = leaf, moves: Layer['moves'] = { scale: popIn(0) }): Layer =>
  layer('Background', drawn([ground], colours), moves);

const lights = layer('Lights', drawn([sparkle(48, 62, 9), sparkle(36, 90, 5)], leaf), {
  opacity: frames([20, 0], [32, 100], [50, 40], [70, 100]),
});

/**
 * The layer's name matters: a sign that is to move along with the thing names 'Figure' as its
 * parent.
 */
const thing = (
  name: string,
  colours: Colours = leaf,
  moves: Layer['moves'] = { scale: popIn(6) },
) => layer('Figure', drawn(icon(name, 128, 128, 150), colours), moves);

/** The badge grows where it stands, not from the middle of the picture. */
const sign = (
  name: string,
  x: number,
  y: number,
  colours: Colours = leaf,
  scale: Moving = popIn(24),
  parent?: string,
) =>
  layer(
    'Sign',
    drawn(badge(name, 128, 128, 28), colours),
    { position: [x - 128, y - 128], scale },
    parent,
  );

/**
 * At the default rate of 30 the 90 frames last three seconds, and the keyframes of a scene have to
 * fit into them.
 */
const scene = (file: string, ...layers: Layer[]) => write(file, { size: 256, frames: 90, layers });

// Cars
const appears = frames([0, 0], [12, 100]);
/** From the right, where the car's back is. */
const drivesIn = {
  position: frames([0, [80, 0]], [26, [-6, 0]], [32, [0, 0]]),
  opacity: appears,
};
/**
 * The road's height follows from the car's: the wheels end at 62 + 15 = 77, and 77 × 1.12 + 90 is
 * about 176. Whoever moves or scales the car has to move the line too.
 */
const carOnRoad = (colours: Colours) => [
  layer('Figure', drawn(car(42, 90, 1.12), colours), drivesIn),
  layer(
    'Road',
    drawn([line('M28 176h200', { stroke: 'figure', width: 4, opacity: 0.35 })], colours),
    { opacity: appears },
  ),
];
// The sign waits until frame 34, because the car comes to rest at 32.
scene('carSetup', sign('check', 196, 78, leaf, popIn(34)), ...carOnRoad(leaf), scenery());
scene('carSetupFailure', sign('x', 196, 78, alarm, popIn(34)), ...carOnRoad(alarm), scenery(alarm));

// Chargers: a sign on a disc that takes the brand's colour
const DISC = 'Background colour';
/**
 * The smaller disc comes first and so lies on top; of the larger one a rim of (228 - 196) / 2 = 16
 * stays visible.
 */
const discs = (colour: string, inner: Layer['moves'] = {}, outer: Layer['moves'] = {}) => [
  layer(DISC, [circle([196, 196]), fill(colour)], inner),
  layer('Outside circle', [circle([228, 228]), fill('#ECEFED')], outer),
];
const onDisc = (file: string, ...layers: Layer[]) =>
  scene(file, ...layers, ...discs('#50BA48', { scale: popIn(4) }, { scale: popIn(0) }));
const white: Colours = { ...leaf, figure: '#FFFFFF' };
/**
 * Giving a look replaces the whole default of `icon`, so `body` is undefined and the soft body is
 * left out. Only the white outline lands on the disc.
 */
const whiteIcon = (name: string) => drawn(icon(name, 128, 128, 116, { figure: 'figure' }), white);
/**
 * The order counts: the trim cuts the path before it, and the stroke paints what is left. Without
 * an argument the tick is complete, as the still pictures need it.
 */
const tick = (drawing: Moving = 100) => [
  path([
    [-40, 2],
    [-12, 30],
    [42, -28],
  ]),
  trim(drawing),
  stroke('#FFFFFF', 15),
];
/**
 * Two groups keep the trim and the stroke to the line, while the dot is filled and grows by
 * itself.
 */
const bang = (drawing: Moving = 100, dot: Moving = [18, 18]) => [
  group([
    path([
      [0, -46],
      [0, 14],
    ]),
    trim(drawing),
    stroke('#FFFFFF', 15),
  ]),
  group([circle(dot, [0, 42]), fill('#FFFFFF')]),
];
/**
 * Starts at frame 14, when the disc of `onDisc` is at its largest.
 */
const TICK = tick(frames([14, 0], [28, 100]));
const BANG = bang(frames([12, 0], [24, 100]), frames([22, [0, 0]], [30, [18, 18]]));
// Goes round while the answer is awaited
scene(
  'chargerLookup',
  layer('Magnifier', whiteIcon('magnifying-glass'), {
    position: frames(
      [0, [-14, -8]],
      [22, [12, -14]],
      [45, [16, 10]],
      [68, [-10, 14]],
      [90, [-14, -8]],
    ),
  }),
  ...discs('#50BA48'),
);
// The turn begins at 28, after the hourglass has finished growing at 23.
onDisc(
  'chargerPending',
  layer('Hourglass', whiteIcon('hourglass-medium'), {
    scale: popIn(8),
    rotation: frames([28, 0], [54, 180]),
  }),
);
onDisc('chargerSuccess', layer('Tick', TICK));
onDisc('chargerUnsupported', layer('Exclamation', BANG));
scene('charger', sign('lightning', 194, 74), thing('charging-station'), scenery());

// Plug and socket, each with its cable, drift apart
const CABLE = 9;
/**
 * `side` mirrors the x values: 1 puts the cable on the right, -1 on the left. The body reaches
 * from 19 to 65 and the cable starts at 64 beneath it, so no gap shows. What is passed as `more`
 * lies on top of both.
 */
const connector = (side: 1 | -1, ...more: object[]) => [
  ...more,
  group([rect([46, 60], [side * 42, 0], 13), fill(alarm.figure)]),
  group([
    path(
      [
        [side * 64, 0],
        [side * 98, 34],
      ],
      false,
      {
        i: [
          [0, 0],
          [side * -4, -24],
        ],
        o: [
          [side * 18, 0],
          [0, 0],
        ],
      },
    ),
    stroke(alarm.figure, CABLE),
  ]),
];
/**
 * The prongs reach from -23 to 7 and the plug's body ends at -19, so they overlap by 4 and look
 * attached.
 */
const prongs = group([rect([30, 9], [-8, -14], 4), rect([30, 9], [-8, 14], 4), fill(alarm.figure)]);
/**
 * Painted in the ground's colour, these look like holes in the socket. Their heights of -14 and 14
 * match the prongs.
 */
const slots = group([rect([16, 9], [30, -14], 4), rect([16, 9], [30, 14], 4), fill(alarm.ground)]);
const spark = (x: number, reach: number) =>
  path([
    [x, -46],
    [x + reach, -64],
  ]);
// The socket lies above the plug and hides the prongs' tips while the two are joined: at frame 14
// its edge is at 19 - 14 = 5 and the tips are at 7 + 6 = 13. By frame 30 the edge is at 27 and the
// tips are at -1.
scene(
  'lostConnection',
  layer('Sparks', [spark(-4, -12), spark(7, 0), spark(18, 12), stroke(alarm.figure, 6)], {
    opacity: frames([16, 0], [24, 100], [34, 25], [44, 100], [54, 25], [64, 100]),
  }),
  layer('Socket', connector(1, slots), {
    position: frames([0, [-14, 0]], [14, [-14, 0]], [30, [8, 0]]),
    opacity: appears,
  }),
  layer('Plug', connector(-1, prongs), {
    position: frames([0, [6, 0]], [14, [6, 0]], [30, [-8, 0]]),
    opacity: appears,
  }),
  scenery(alarm),
);

// Papers: these go round
const paper = (file: string, badgeName: string, colours: Colours = leaf) =>
  scene(
    file,
    sign(badgeName, 186, 186, colours, swelling, 'Figure'),
    thing('file-text', colours, { position: floating }),
    scenery(colours, {}),
  );
// The papers can repeat without a jump: `floating` and `swelling` end at frame 90 with the values
// they had at 0, and the ground doesn't move. The badge is a child of the paper and floats with
// it.
paper('exportError', 'x', alarm);
paper('exportGeneric', 'magnifying-glass');
paper('exportSuccess', 'check');
scene('tariffSuccess', sign('check', 190, 78), thing('receipt'), lights, scenery());
scene(
  'friendPlane',
  layer('Plane', drawn(icon('paper-plane-tilt', 128, 128, 130), leaf), {
    position: frames([0, [-70, 60]], [36, [8, -8]], [46, [0, 0]], [68, [3, -6]], [90, [0, 0]]),
    opacity: appears,
  }),
  layer('Trail', [
    path(
      [
        [-104, 84],
        [-40, 42],
      ],
      false,
      {
        i: [
          [0, 0],
          [-24, 4],
        ],
        o: [
          [20, 14],
          [0, 0],
        ],
      },
    ),
    trim(frames([8, 0], [36, 100])),
    stroke('#285F54', 4, 45),
  ]),
  scenery(),
);

// Places and the sun
scene(
  'locationSuccess',
  layer('Pin', whiteIcon('map-pin'), {
    position: frames([4, [0, -56]], [22, [0, 4]], [28, [0, -10]], [34, [0, -4]]),
    opacity: frames([4, 0], [14, 100]),
  }),
  layer('Shadow', [circle([52, 12], [0, 62]), fill('#FFFFFF', 45)], {
    scale: frames([10, [0, 0]], [24, [100, 100]]),
    anchor: [0, 62],
    position: [0, 62],
  }),
  scenery({ ...leaf, ground: '#50BA48' }),
);
// The sun is drawn around the middle and then moved by its layer, so it turns on the spot, one
// degree a frame. Drawn at its final place it would circle around the picture's middle.
scene(
  'solarSuccess',
  layer('Panel', drawn(icon('solar-roof', 122, 156, 140), sun)),
  layer('Sun', drawn(icon('sun', 128, 128, 96), sun), {
    position: [52, -58],
    rotation: steadily(90, 0, 90),
  }),
  scenery(sun, {}),
);

// Smart charging
scene(
  'tourGuideSmartCharging',
  sign('leaf', 194, 74),
  thing('charging-station'),
  lights,
  scenery(),
);
scene(
  'tourGuideFirstSmartCharge',
  sign('leaf', 196, 74, leaf, popIn(34)),
  ...carOnRoad(leaf),
  lights,
  scenery(),
);
scene(
  'turnOffSmartCharge',
  sign('power', 194, 74, grey),
  thing('charging-station', grey),
  scenery(grey),
);

scene('rewards', sign('lightning', 194, 74, sun), thing('gift', sun), lights, scenery(sun));

// A tick on a disc
scene(
  'tick',
  layer('Tick', TICK),
  layer('Background', [circle([200, 200]), fill('#50BA48')], { scale: popIn(0) }),
);

// Three dots that take turns
write('loadingCheck', {
  size: [96, 32],
  frames: 45,
  layers: [0, 1, 2].map((index) =>
    layer(`Shape Layer ${index + 1}`, [circle([14, 14]), fill('#50BA48')], {
      position: [(index - 1) * 28, 0],
      scale: frames(
        [0, [70, 70]],
        [5 + index * 8, [70, 70]],
        [13 + index * 8, [115, 115]],
        [21 + index * 8, [70, 70]],
        [45, [70, 70]],
      ),
      opacity: frames(
        [0, 45],
        [5 + index * 8, 45],
        [13 + index * 8, 100],
        [21 + index * 8, 45],
        [45, 45],
      ),
    }),
  ),
});

// The gauge of off-peak charging: how far it has come is how far it has filled
const half = path(
  [
    [-100, 22],
    [0, -78],
    [100, 22],
  ],
  false,
  {
    i: [
      [0, 0],
      [-55, 0],
      [0, -55],
    ],
    o: [
      [0, -55],
      [55, 0],
      [0, 0],
    ],
  },
);
/**
 * `half` is a half circle of radius 100 around (0, 22), from left over the top to right; handles
 * of 55 bend its two quarters round. The trim follows that direction, so 50 percent ends at the
 * top.
 */
const gauge = (colour: string, end: Moving = 100) => [half, trim(end), stroke(colour, 22)];
// Frame n shows n percent. The length is 101 so that frame 100, the full gauge, still belongs to
// the animation.
write('OffpeakIncentives', {
  size: 256,
  frames: 101,
  layers: [
    layer('Progress', gauge('#13A538', steadily(100, 0, 100))),
    layer('Track', gauge('#E6E9E8')),
  ],
});
/** Runs along the gauge with the progress; it turns around the gauge's middle. */
const marker = (colour: string) =>
  layer('Target', [circle([30, 30], [-100, 0]), fill('#FFFFFF'), stroke(colour, 5)], {
    position: [0, 22],
    rotation: steadily(100, 0, 180),
  });
// Must keep the gauge's length and steady speed to stay at the end of the filled part: at frame 50
// it has turned by 90 degrees and stands at the top, (0, -78).
write('OffPeakIncentivesTarget', { size: 256, frames: 101, layers: [marker('#19332E')] });
// The tick is a child of the marker and turns back as fast as its parent turns: at frame 50, 90
// and -90 cancel out. Its position of [-100, 0] is the marker's disc, seen from the parent.
write('OffPeakIncentivesTargetSuccess', {
  size: 256,
  frames: 101,
  layers: [
    layer(
      'Tick',
      [
        path([
          [-6, 0],
          [-2, 5],
          [7, -6],
        ]),
        stroke('#13A538', 4),
      ],
      // Upright all the way
      { position: [-100, 0], rotation: steadily(100, 0, -180) },
      'Target',
    ),
    marker('#13A538'),
  ],
});

// Still pictures of a charger's state, for the editions that don't animate them
const still = (file: string, shapes: object[]) =>
  write(file, {
    size: 300,
    frames: 150,
    rate: 25,
    title: 'Onboarding-generic',
    layers: [layer('Icon', shapes), ...discs('#8A918E')],
  });
// Nothing moves in these: `discs` gets no moves, and `tick` and `bang` are called without
// keyframes, which leaves them fully drawn.
still('stillMagnifier', whiteIcon('magnifying-glass'));
still('stillTick', tick());
still('stillExclamation', bang());
