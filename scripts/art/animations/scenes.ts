// The moving pictures: the same things as in our still ones, which come in one after the other.
import {
  badge,
  circle as disc,
  ground,
  icon,
  path as line,
  type Role,
  type Shape,
  sparkle,
} from '../kit.ts';
import { car } from '../scenes/things.ts';
import {
  circle,
  drawn,
  fill,
  group,
  layer,
  type Moving,
  path,
  stroke,
  trim,
  write,
} from './kit.ts';

type Layer = ReturnType<typeof layer>;
type Colours = Record<Role, string>;

const leaf: Colours = {
  ground: '#D5F0E9',
  figure: '#285F54',
  extra1: '#FBFDFC',
  extra2: '#F4FAFB',
  white: '#FFFFFF',
};
const sun: Colours = { ...leaf, ground: '#FBEBC0', figure: '#7A5200' };
const alarm: Colours = { ...leaf, ground: '#FFE3E1', figure: '#A8211B' };
const grey: Colours = { ...leaf, ground: '#ECEFED', figure: '#808784' };

const frames = <V extends number | number[]>(...at: [number, V][]): Moving<V> => ({ at });

const popIn = (from: number): Moving =>
  frames([from, [0, 0]], [from + 10, [110, 110]], [from + 15, [100, 100]]);

/** Up and down, and back where it began. */
const floating = frames([0, [0, 5]], [45, [0, -6]], [90, [0, 5]]);

const scenery = (colours: Colours = leaf, name = 'Background'): Layer =>
  layer(name, drawn([ground()], colours), { scale: popIn(0) });

const lights = (colours: Colours = leaf): Layer =>
  layer('Lights', drawn([sparkle(48, 62, 9), sparkle(36, 90, 5)], colours), {
    opacity: frames([20, 0], [32, 100], [50, 40], [70, 100]),
  });

const thing = (
  name: string,
  colours: Colours = leaf,
  moves: Layer['moves'] = { scale: popIn(6) },
) => layer('Figure', drawn(icon(name, 128, 128, 150), colours), moves);

/** The badge grows where it stands, not from the middle of the picture. */
function sign(name: string, x: number, y: number, colours: Colours = leaf, from = 24): Layer {
  const centred = badge(name, 128, 128, 28);
  return layer('Sign', drawn(centred, colours), {
    position: [x - 128, y - 128],
    scale: popIn(from),
  });
}

const scene = (file: string, ...layers: Layer[]) => write(file, { size: 256, frames: 90, layers });

// Cars
const drivesIn = { position: frames([0, [-230, 0]], [26, [6, 0]], [32, [0, 0]]) };
const carShapes = (): Shape[] => [
  line('M28 176h200', { stroke: 'figure', width: 4, opacity: 0.35 }),
  ...car(42, 90, 1.12, { body: 'figure', glass: 'white', tyre: 'figure' }),
];
const carOnGround = (colours: Colours) => layer('Figure', drawn(carShapes(), colours), drivesIn);
scene('carSetup', sign('check', 196, 78, leaf, 34), carOnGround(leaf), scenery());
scene('carSetupFailure', sign('x', 196, 78, alarm, 34), carOnGround(alarm), scenery(alarm));

// Chargers: a sign on a disc that takes the brand's colour
const DISC = 'Background colour';
const onDisc = (file: string, ...layers: Layer[]) =>
  scene(
    file,
    ...layers,
    layer(DISC, [circle([196, 196]), fill('#50BA48')], { scale: popIn(4) }),
    layer('Outside circle', [circle([228, 228]), fill('#ECEFED')], { scale: popIn(0) }),
  );
const white: Colours = { ...leaf, figure: '#FFFFFF' };
const whiteIcon = (name: string) => drawn(icon(name, 128, 128, 116, { figure: 'figure' }), white);
const TICK = [
  path([
    [-40, 2],
    [-12, 30],
    [42, -28],
  ]),
  trim(frames([14, 0], [28, 100])),
  stroke('#FFFFFF', 15),
];
const BANG = [
  group([
    path([
      [0, -46],
      [0, 14],
    ]),
    trim(frames([12, 0], [24, 100])),
    stroke('#FFFFFF', 15),
  ]),
  group([circle(frames([22, [0, 0]], [30, [18, 18]]), [0, 42]), fill('#FFFFFF')]),
];
onDisc(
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
);
onDisc(
  'chargerPending',
  layer('Hourglass', whiteIcon('hourglass-medium'), {
    rotation: frames([20, 0], [45, 180], [90, 180]),
  }),
);
onDisc('chargerSuccess', layer('Tick', TICK));
onDisc('chargerUnsupported', layer('Exclamation', BANG));
scene('charger', sign('lightning', 194, 74), thing('charging-station'), scenery());
scene(
  'lostConnection',
  layer('Sparks', drawn([sparkle(122, 92, 11), sparkle(140, 166, 8)], alarm), {
    opacity: frames([0, 100], [12, 0], [30, 100], [48, 0], [90, 0]),
  }),
  layer('Plug', drawn(icon('plug', 100, 128, 96, { figure: 'figure', body: 'white' }), alarm), {
    position: frames([0, [16, 0]], [30, [-8, 0]], [90, [-8, 0]]),
    rotation: 0,
  }),
  layer(
    'Wall',
    drawn(icon('plug-charging', 176, 128, 76, { figure: 'figure', body: 'white' }), alarm),
    {
      position: frames([0, [-6, 0]], [30, [8, 0]], [90, [8, 0]]),
      opacity: frames([0, 100], [30, 45], [90, 45]),
    },
  ),
  scenery(alarm),
);

// Papers
scene(
  'exportError',
  sign('x', 186, 186, alarm),
  thing('file-text', alarm, { position: floating }),
  scenery(alarm),
);
scene(
  'exportGeneric',
  sign('magnifying-glass', 186, 186),
  thing('file-text', leaf, { position: floating }),
  scenery(),
);
scene(
  'exportSuccess',
  sign('check', 186, 186),
  thing('file-text', leaf, { position: floating }),
  scenery(),
);
scene('tariffSuccess', sign('check', 190, 78), thing('receipt'), lights(), scenery());
scene(
  'friendPlane',
  layer('Plane', drawn(icon('paper-plane-tilt', 128, 128, 130), leaf), {
    position: frames([0, [-150, 130]], [36, [8, -8]], [46, [0, 0]], [68, [3, -6]], [90, [0, 0]]),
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
  layer('Pin', drawn(icon('map-pin', 128, 118, 140), leaf), {
    position: frames([4, [0, -170]], [22, [0, 6]], [28, [0, -8]], [34, [0, 0]]),
  }),
  layer('Shadow', drawn([disc(128, 192, 26, { fill: 'figure', opacity: 0.2 })], leaf), {
    scale: frames([10, [0, 0]], [24, [100, 22]]),
    anchor: [0, 64],
    position: [0, 64],
  }),
  scenery(),
);
const turning: Moving = {
  at: [
    [0, 0],
    [90, 90],
  ],
  isSteady: true,
};
scene(
  'solarSuccess',
  layer('Panel', drawn(icon('solar-roof', 122, 156, 140), sun), { scale: popIn(6) }),
  layer('Sun', drawn(icon('sun', 128, 128, 96), sun), { position: [52, -58], rotation: turning }),
  scenery(sun),
);

// Smart charging
scene(
  'tourGuideSmartCharging',
  sign('leaf', 194, 74),
  thing('charging-station'),
  lights(),
  scenery(),
);
scene(
  'tourGuideFirstSmartCharge',
  sign('leaf', 196, 74, leaf, 34),
  carOnGround(leaf),
  lights(),
  scenery(),
);
scene(
  'turnOffSmartCharge',
  sign('power', 194, 74, grey),
  thing('charging-station', grey),
  scenery(grey),
);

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
const gauge = (colour: string, end: Moving = 100) => [half, trim(end), stroke(colour, 22)];
const full: Moving = {
  at: [
    [0, 0],
    [100, 100],
  ],
  isSteady: true,
};
write('OffpeakIncentives', {
  size: 256,
  frames: 101,
  layers: [layer('Progress', gauge('#13A538', full)), layer('Track', gauge('#E6E9E8'))],
});
/** Runs along the gauge with the progress; it turns around the gauge's middle. */
const marker = (colour: string, ...more: object[]) =>
  layer('Target', [...more, circle([30, 30], [-100, 0]), fill('#FFFFFF'), stroke(colour, 5)], {
    position: [0, 22],
    rotation: {
      at: [
        [0, 0],
        [100, 180],
      ],
      isSteady: true,
    },
  });
write('OffPeakIncentivesTarget', { size: 256, frames: 101, layers: [marker('#19332E')] });
write('OffPeakIncentivesTargetSuccess', {
  size: 256,
  frames: 101,
  layers: [
    marker(
      '#13A538',
      group([
        path([
          [-106, 0],
          [-102, 5],
          [-93, -6],
        ]),
        stroke('#13A538', 4),
      ]),
    ),
  ],
});

// Still pictures of a charger's state, for the editions that don't animate them
const still = (file: string, shapes: object[]) =>
  write(file, {
    size: 300,
    frames: 150,
    rate: 25,
    title: 'Onboarding-generic',
    layers: [
      layer('Icon', shapes),
      layer(DISC, [circle([196, 196]), fill('#8A918E')]),
      layer('Outside circle', [circle([228, 228]), fill('#ECEFED')]),
    ],
  });
still('stillMagnifier', whiteIcon('magnifying-glass'));
still('stillTick', whiteIcon('check-fat'));
still('stillExclamation', whiteIcon('exclamation-mark'));
