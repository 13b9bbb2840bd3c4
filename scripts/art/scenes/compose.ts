// Ways to put a scene together. Scenes are 256 wide and stand on a round ground.
import { type Drawing, disc, fill, place, type Shape, scene } from '../kit.ts';
import { cable, car, chargingPost, connector } from '../things/home.ts';

/** The floor's height in a scene. */
export const FLOOR = 200;

const backdrop: Shape = disc(128, 128, 120, 'ground');

/** A thing by itself on the round ground. */
export const object = (...shapes: (Shape | Shape[])[]): Drawing =>
  scene(256, 256, backdrop, ...shapes);

/** Things that stand on a floor. */
export const stage = (...shapes: (Shape | Shape[])[]): Drawing =>
  object(fill('M24 188q104-14 208 0A120 120 0 0 1 24 188Z', 'body', 0.22), ...shapes);

/** A car on its cable, 240 wide, its floor at the given height. */
export const chargingCar = (floor: number, paint: Parameters<typeof car>[0] = 'body'): Shape[] => [
  ...place(40, floor - 4, chargingPost(), { scale: 0.9 }),
  ...place(160, floor + 8, car(paint), { scale: 0.76 }),
  cable(`M48 ${floor - 46}c0 30 4 44 12 44s4-20 10-22`),
  ...place(82, floor - 25, connector(), { scale: 0.66 }),
];
