// Ways to put a scene together.
import { type Drawing, ground, icon, type Shape, sparkle } from '../kit.ts';

export const square = (...shapes: (Shape | Shape[])[]): Drawing => ({
  width: 256,
  height: 256,
  shapes: shapes.flat(),
});

/** One object on its ground, with a little light around it. */
export const object = (name: string, ...more: (Shape | Shape[])[]) =>
  square(
    ground(),
    icon(name, 128, 128, 150),
    sparkle(48, 62, 9),
    more.length === 0 ? sparkle(214, 92, 6) : sparkle(36, 88, 5),
    ...more,
  );
