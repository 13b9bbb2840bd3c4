// The illustrations that take their colours from the theme while the app runs.
import { box, type Drawing, disc, fill, line, oval, place, type Shape, scene } from '../kit.ts';
import {
  bolt,
  cable,
  car,
  chargingPost,
  connector,
  house,
  pylon,
  solarPanel,
  wallbox,
} from '../things/home.ts';
import { coin, coins, gift, piggyBank } from '../things/money.ts';
import { cloud, factory, leaf, plant, sparkle, sun, tree, turbine } from '../things/nature.ts';
import { badge, bulb, calendar, clock, plug, sign, warningSign } from '../things/objects.ts';
import { seatedPerson } from '../things/people.ts';
import { FLOOR, object, stage } from './compose.ts';

/**
 * Shapes are painted in the order of the list, so the sky comes first and the car and its cable
 * last. Both hills close with an arc of radius 138, the radius of the ground, and their ends lie
 * on its edge: (29, 218) is 117.5 across and 72 down from the middle, which is about 138 away.
 * Keep those ends on the edge and below the middle at 146, or the short arc no longer follows the
 * round ground. The cable is drawn in the scene's own coordinates and ends at (228, 216), under
 * the small disc, so it has to be moved by hand whenever the post or the car moves.
 */
const landing = scene(
  293,
  286,
  disc(146.5, 146, 138, 'ground'),
  sparkle(78, 64, 8, 'extra1'),
  sparkle(140, 36, 5, 'extra1'),
  sparkle(250, 118, 6, 'extra1'),
  sparkle(44, 116, 4, 'extra1'),
  fill('M226 46a25 25 0 1 0 16 42 21 21 0 0 1-16-42Z', 'sun'),
  place(176, 108, cloud('extra2', 0.16), { scale: 0.7 }),
  fill('M14 184c40-34 88-34 132-12s92 10 131 20A138 138 0 0 1 14 184Z', 'deep', 0.5),
  fill('M29 218q118-12 235 0A138 138 0 0 1 29 218Z', 'figure'),
  place(30, 214, tree(), { scale: 0.72 }),
  place(98, 220, house({ wall: 'extra1', roof: 'body' }), { scale: 0.98 }),
  place(226, 226, chargingPost(), { scale: 0.6 }),
  place(180, 242, car('extra1', 'body'), { scale: 0.62, flip: true }),
  cable('M240 188c16 4 14 32-12 28', 'sun'),
  disc(227, 216, 4, 'sun'),
);

/** Cars that were set up, with what came of it. */
const carWith = (height: number, ...more: Shape[][]) =>
  scene(
    256,
    height,
    oval(128, height / 2, 122, height / 2 - 2, 'ground'),
    place(128, height - 26, car(), { scale: 1.02 }),
    ...more,
  );

/**
 * The carbon scenes tell their levels apart by this: high has two clouds at 0.34 and 0.2, medium
 * has one at 0.26, low has none. List it before the factory, so that the chimneys and walls cover
 * the cloud's lower edge and not the other way round. The result is an array, which the scene
 * flattens.
 */
const smoke = (x: number, y: number, scale: number, opacity: number) =>
  place(x, y, cloud('figure', opacity), { scale });

/**
 * The keys are the names the app asks for: the art script makes its IllustrationName type from
 * them, so a renamed or new key reaches the app only after that script has run. Within a scene the
 * later thing covers the earlier, and a larger y with a larger scale brings a thing nearer. A list
 * inside place must be flat, hence the spreads there, while object, stage and scene flatten one
 * level themselves. Nested places add up: the plant at (0, -28) in a group at (208, 208) has its
 * foot at y 180, hidden by the pot, which starts at 176.
 */
export const illustrations: Record<string, Drawing> = {
  Calendar: object(
    place(
      128,
      188,
      calendar([
        box(5, -39, 23, 23, 6, 'sun'),
        ...place(16.5, -27.5, bolt('deep'), { scale: 0.36 }),
      ]),
      { scale: 1.4 },
    ),
  ),
  CarSetupCaution: carWith(146, place(196, 38, badge('warning', '#E58F1B'))),
  CarSetupSuccess: carWith(
    180,
    place(190, 54, badge('check')),
    sparkle(62, 52, 10),
    sparkle(88, 32, 6),
  ),
  CarbonHigh: stage(
    smoke(84, 84, 1.15, 0.34),
    smoke(166, 38, 0.5, 0.2),
    place(122, FLOOR, factory(), { scale: 1.4 }),
  ),
  CarbonLow: stage(
    place(176, 78, sun(), { scale: 0.8 }),
    place(82, FLOOR, turbine(), { scale: 1.4 }),
    place(148, FLOOR + 4, tree(), { scale: 1 }),
    place(188, FLOOR - 2, tree(), { scale: 0.76 }),
  ),
  CarbonMedium: stage(
    smoke(140, 92, 0.85, 0.26),
    place(72, FLOOR, turbine(), { scale: 1.35 }),
    place(158, FLOOR, factory(), { scale: 0.98 }),
  ),
  Caution: scene(
    256,
    204,
    oval(128, 104, 124, 96, 'ground'),
    place(128, 170, warningSign(), { scale: 1.45 }),
    sparkle(40, 70, 8, 'body'),
    sparkle(212, 56, 10, 'body'),
  ),
  Electricity: object(
    place(128, 208, bulb(), { scale: 1.5 }),
    line('M50 100H36M206 100h14M66 54 54 44M190 54l12-10', 'sun', 7),
  ),
  Gift: object(place(128, 200, gift(), { scale: 1.55 })),
  Landing: landing,
  NoSignal: object(
    place(50, 182, cloud('soft'), { scale: 1.75 }),
    place(128, 140, [sign('wifi', 'deep', 4.5)], { scale: 2.3 }),
    place(190, 176, badge('cross', '#E8604C'), { scale: 1.15 }),
  ),
  PiggyBankSave: object(place(124, 194, piggyBank(), { scale: 1.5 })),
  Plug: object(
    cable('M106 150c-22 26-62 4-66 44', 'figure'),
    place(140, 116, plug(), { scale: 1.75, turn: 45 }),
  ),
  PowerLines: stage(
    place(200, 62, sun(), { scale: 0.62 }),
    line(
      'M10 100q50 24 83 2 70 36 102 6 20 16 46 6M14 132q46 18 67 4 72 36 106 4 26 14 52 4',
      'figure',
      2.5,
      0.7,
    ),
    place(194, FLOOR - 6, pylon(), { scale: 0.96 }),
    place(88, FLOOR + 4, pylon(), { scale: 1.32 }),
  ),
  Save: object(
    place(124, 206, piggyBank(), { scale: 1.45 }),
    place(114, 52, coin(), { scale: 1.35 }),
  ),
  Savings: object(
    place(66, 190, coins(3), { scale: 1.25 }),
    place(128, 190, coins(6), { scale: 1.25 }),
    place(190, 190, coins(9), { scale: 1.25 }),
  ),
  SeatedUser: stage(
    place(208, 208, [
      ...place(0, -28, plant(), { scale: 0.8 }),
      fill('M-16-32h32l-4 32h-24Z', 'white'),
    ]),
    place(116, 212, seatedPerson(), { scale: 1.06 }),
    place(196, 74, clock(), { scale: 0.5 }),
  ),
  SmartCharging: object(
    place(92, 122, wallbox(), { scale: 2.6 }),
    cable('M92 188c0 44 66 34 66 2v-12', 'figure'),
    place(158, 160, connector(), { scale: 1.1, turn: -90 }),
    place(180, 92, clock(), { scale: 0.78 }),
    place(206, 204, leaf(), { scale: 1.1, turn: 24 }),
  ),
  Solar: stage(
    place(196, 62, sun(), { scale: 0.8 }),
    place(122, FLOOR + 6, house(), { scale: 1.34 }),
  ),
  SolarThick: stage(
    place(174, 72, sun(), { scale: 1.05 }),
    place(124, FLOOR + 4, solarPanel(), { scale: 1.5 }),
  ),
  SunBankSave: object(
    place(112, 58, sun(), { scale: 0.9 }),
    place(124, 206, piggyBank(), { scale: 1.45 }),
  ),
  Welcome: stage(
    place(204, 60, sun(), { scale: 0.62 }),
    place(34, 78, cloud('white'), { scale: 0.5 }),
    place(40, FLOOR, tree(), { scale: 1.1 }),
    place(124, FLOOR, house(), { scale: 1.2 }),
    place(160, FLOOR + 22, car(), { scale: 0.7 }),
  ),
  presentPoints: object(
    place(118, 206, gift(), { scale: 1.4 }),
    place(190, 74, coin('star'), { scale: 1.5 }),
  ),
};
