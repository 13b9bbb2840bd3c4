// What the local backend shows of its offers: wide on the cards, taller with the details.
import { box, type Drawing, fill, line, place, type Shape, scene } from '../kit.ts';
import {
  cable,
  car,
  chargingPost,
  connector,
  house,
  pylon,
  solarPanel,
  wallbox,
} from '../things/home.ts';
import { coin, coins } from '../things/money.ts';
import { cloud, sparkle, sun, tree, turbine } from '../things/nature.ts';
import { cup, magnifier, phone } from '../things/objects.ts';

/**
 * An offer is a ground colour and a flat list of shapes whose origin is the middle of the floor,
 * with y negative above it. SIZES holds one function per format, which puts the same things on a
 * larger or smaller sheet, so an offer is drawn once and must look right in both. The keys of
 * offers and SIZES together make the names of the picture files, such as coffee-card.
 */
type Offer = { ground: `#${string}`; things: Shape[] };

/**
 * The white top is painted after the body and covers its slanting upper edge; the filling and the
 * plate follow. The body ends at 0, so the slice stands on the floor like the other things.
 */
const cake: Shape[] = [
  fill('M-34 0v-30L30-42q6 4 6 12V0Z', '#F2C09F'),
  fill('M-34-30 30-42q6 4 6 12Z', 'white'),
  fill('M-34-19h70v7h-70Z', '#F2836B'),
  line('M-44 2h90', 'white', 5),
];

/** Around the middle of the floor, about 250 wide and 120 high. */
export const offers: Record<string, Offer> = {
  coffee: {
    ground: '#B9795A',
    things: [
      ...place(-66, 0, cup(), { scale: 1.05 }),
      ...place(66, 0, cup(), { scale: 1.05 }),
      ...place(0, 4, cake, { scale: 0.9 }),
    ],
  },
  grid: {
    ground: '#3F8C84',
    things: [
      ...place(-92, 0, pylon(), { scale: 0.95 }),
      line('M-58-61Q-20-44 14-86', 'figure', 2.5),
      ...place(62, 0, house()),
      ...place(-30, -96, sun(), { scale: 0.5 }),
    ],
  },
  texas: {
    ground: '#D08A3E',
    things: [
      ...place(-96, 0, turbine(), { scale: 1.15 }),
      ...place(-44, 0, turbine(), { scale: 0.85 }),
      ...place(98, 0, turbine()),
      ...place(36, 4, car('white'), { scale: 0.6 }),
      ...place(40, -84, sun(), { scale: 0.7 }),
    ],
  },
  wallbox: {
    ground: '#4C7F9E',
    things: [
      ...place(-74, 4, car('white'), { scale: 0.62 }),
      ...place(82, 4, car(), { scale: 0.62 }),
      ...place(2, -80, wallbox(), { scale: 1.15 }),
      cable('M-8-52C-10-20-16-24-18-22M12-52c2 30 14 34 18 30'),
    ],
  },
  show: {
    ground: '#514F7D',
    things: [
      fill('M-120-170h26L30 2h-104ZM120-170H94L-30 2H74Z', 'sun', 0.2),
      box(-100, -6, 200, 14, 7, 'white'),
      ...place(0, -6, car('sun', 'figure'), { scale: 0.95 }),
      ...sparkle(-60, -98, 9),
      ...sparkle(34, -108, 7),
    ],
  },
  tree: {
    ground: '#5E9C5B',
    things: [
      ...place(-96, 0, tree(), { scale: 0.95 }),
      ...place(-48, 0, tree(), { scale: 1.25 }),
      ...place(12, 0, tree(), { scale: 1.5 }),
      ...place(66, 0, tree(), { scale: 1.1 }),
      ...place(110, 0, tree(), { scale: 0.8 }),
    ],
  },
  home: {
    ground: '#4F93A8',
    things: [
      ...place(-24, 0, house({ roof: 'deep' }), { scale: 1.05 }),
      ...place(70, -46, magnifier(), { scale: 0.78 }),
    ],
  },
  paypal: {
    ground: '#2C6E8F',
    things: [
      ...place(-34, 4, phone(place(0, -6, coin('star'), { scale: 1.2 })), { scale: 0.98 }),
      ...place(40, 0, coins(6)),
      ...place(92, 0, coins(3)),
    ],
  },
  road: {
    ground: '#6C7F93',
    things: [
      ...place(-78, 0, chargingPost(), { scale: 1.05 }),
      cable('M-78-46c0 40 8 44 22 40s8-20 18-20'),
      ...place(-36, -26, connector(), { scale: 0.7 }),
      ...place(48, 4, car(), { scale: 0.86 }),
    ],
  },
  solar: {
    ground: '#C9953C',
    things: [
      ...place(-58, 0, solarPanel(), { scale: 0.95 }),
      ...place(62, 0, solarPanel(), { scale: 0.95 }),
      ...place(0, -104, sun(), { scale: 0.62 }),
      ...place(66, -100, cloud('white', 0.9), { scale: 0.6 }),
    ],
  },
};

/**
 * Takes the format first and the offer later. The floor is a dark veil over the ground colour: it
 * starts 6 above the given height at the sides and rises 11 more in the middle, half of the
 * curve's 22. On a card with its floor at 142 that is 136 and 125, so things stand inside the band
 * and not on its rim.
 */
const frame =
  (width: number, height: number, floor: number, scale: number) =>
  ({ ground, things }: Offer): Drawing =>
    scene(
      width,
      height,
      fill(`M0 0h${width}v${height}H0Z`, ground),
      fill(`M0 ${floor - 6}q${width / 2}-22 ${width} 0V${height}H0Z`, 'figure', 0.16),
      place(width / 2, floor, things, { scale }),
    );

/**
 * Things 250 wide and 120 high take about 238 by 114 units on a card and 338 by 162 with the
 * details. The beams of the show begin 170 above the floor and so leave the sheet at the top in
 * both: 142 - 161.5 and 214 - 229.5 are below zero.
 */
export const SIZES = {
  card: frame(500, 200, 142, 0.95),
  detail: frame(411, 300, 214, 1.35),
};
