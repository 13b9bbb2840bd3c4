// The illustrations that take their colours from the theme while the app runs.
import {
  badge,
  box,
  circle,
  type Drawing,
  ground,
  icon,
  path,
  type Shape,
  sparkle,
} from '../kit.ts';
import { object, square } from './compose.ts';
import { car, cloud, house, wallbox } from './things.ts';

const seatedUser = square(
  ground(),
  // the chair
  path('M70 118q-14 0-14 14v52q0 12 12 12h88q14 0 14-12v-16H86v-36q0-14-16-14Z', {
    fill: 'figure',
    opacity: 0.25,
  }),
  path('M72 196v26M152 196v26', { stroke: 'figure', width: 7, opacity: 0.5 }),
  // the person
  path('M98 168V124q0-26 25-26t27 24l4 26h-24v22Z', { fill: 'figure' }),
  path('M100 158h60q14 0 16 14l6 40', { stroke: 'figure', width: 22 }),
  path('M176 218h22', { stroke: 'figure', width: 10 }),
  circle(124, 72, 19, { fill: 'white' }),
  circle(124, 72, 19, { fill: 'figure', opacity: 0.3 }),
  path('M104 70q0-22 21-22t19 18q-12 2-18-6-6 10-22 10Z', { fill: 'figure' }),
  // the phone in the hand
  path('M132 114l14 20h22', { stroke: 'white', width: 9 }),
  box(166, 108, 20, 34, 5, { fill: 'white' }),
  path('M176 114l-6 11h6l-1 9 7-12h-6Z', { fill: 'figure' }),
  sparkle(206, 74, 10),
  sparkle(50, 76, 7),
);

const landing: Drawing = {
  width: 293,
  height: 286,
  shapes: [
    circle(146.5, 146, 138, { fill: 'ground' }),
    // the night
    circle(214, 76, 17, { fill: 'extra2' }),
    circle(206, 71, 15, { fill: 'ground' }),
    sparkle(76, 70, 7, 'extra1'),
    sparkle(144, 38, 5, 'extra1'),
    sparkle(258, 124, 5, 'extra1'),
    ...cloud(178, 112, 0.55, 'extra1', 0.18),
    // the hills
    path('M12 178q60-38 120-14t148 6q-6 62-52 92-80 48-162 0-46-30-54-84Z', { fill: 'figure' }),
    ...house(40, 88, 1.12, { wall: 'extra2', roof: 'extra1', shade: 'figure' }),
    ...wallbox(147, 168, 1, { case_: 'figure', sign: 'extra1' }),
    path('M155 196q-2 30 10 32t12-12', { stroke: 'figure', width: 4 }),
    ...car(136, 171, 0.84, { body: 'extra1', glass: 'ground', tyre: 'ground' }),
    path('M48 234h214', { stroke: 'extra1', width: 3, opacity: 0.35 }),
  ],
};

const welcome = square(
  ground(),
  house(60, 40, 0.96, { wall: 'white', roof: 'figure', shade: 'figure' }),
  car(52, 138, 1.02, { body: 'figure', glass: 'white', tyre: 'figure' }),
  path('M26 208h204', { stroke: 'figure', width: 4, opacity: 0.4 }),
  sparkle(214, 66, 9),
);

const LINE = { stroke: 'figure', width: 8 } as const;
const powerLines = square(
  ground(),
  path('M34 92q44 22 94 0 50 22 94 0M34 132q44 22 94 0 50 22 94 0', {
    ...LINE,
    width: 4,
    opacity: 0.45,
  }),
  path('M128 44 98 208M128 44l30 164M110 142l42 34M146 142l-42 34M86 208h28M142 208h28', LINE),
  path('M82 92h92M82 92l46-14 46 14M76 132h104M76 132l52-16 52 16', LINE),
  badge('lightning', 192, 184, 26),
);

/** How much haze a unit of energy leaves. */
const carbon = (name: string, ...more: (Shape | Shape[])[]) =>
  square(circle(128, 128, 116, { fill: 'ground' }), icon(name, 128, 132, 156), ...more);

export const illustrations: Record<string, Drawing> = {
  Calendar: object('calendar-check'),
  CarSetupCaution: object('car-profile', badge('warning', 190, 82, 28)),
  CarSetupSuccess: object('car-profile', badge('check', 190, 82, 28)),
  CarbonHigh: carbon('factory'),
  CarbonLow: carbon('plant'),
  CarbonMedium: carbon('cloud-sun'),
  Caution: object('warning'),
  Electricity: object('lightning'),
  Gift: object('gift'),
  Landing: landing,
  NoSignal: object('wifi-slash'),
  PiggyBankSave: object('piggy-bank', badge('plus', 198, 80, 24)),
  Plug: object('plug-charging'),
  PowerLines: powerLines,
  Save: object('piggy-bank'),
  Savings: square(circle(128, 128, 116, { fill: 'ground' }), icon('coins', 128, 128, 160)),
  SeatedUser: seatedUser,
  SmartCharging: object('charging-station', badge('leaf', 190, 72, 28)),
  Solar: object('solar-panel'),
  SolarThick: object('solar-roof', badge('sun', 192, 72, 28)),
  SunBankSave: object('sun-horizon', badge('coins', 186, 186, 28)),
  Welcome: welcome,
  presentPoints: object('gift', badge('star', 194, 74, 28)),
};
