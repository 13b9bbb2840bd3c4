// Writes the icon tables of the app. Run it after a change of the drawings: npm run icons
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { COMPOSED, FROM_FAMILY, LINES_FROM_FAMILY } from './drawings.ts';
import { disc, makeKit, readGlyph, type Shape, union, type Weight } from './kit.ts';

const TARGET = join(import.meta.dirname, '../../app/components/Atoms/Icon/sets');

/** Names that only some weights have; every other name is in all three. */
const ONLY_IN: Record<string, Weight[]> = {
  BullseyeArrow: ['solid'],
  ChargeLimit: ['regular'],
  ChartMixedUpCircleDollar: ['regular'],
  Dot: ['solid'],
  License: ['regular'],
  Sliders: ['light', 'solid'],
  Solar: ['regular'],
  SubscriptionCoins: ['regular'],
  SubscriptionDollar: ['regular', 'solid'],
  SwapArrows: ['light', 'regular'],
  Table: ['regular'],
  UnlockKeyhole: ['regular'],
};

/**
 * Sorting keeps the written tables in the same order however the drawings are arranged. A name
 * must stand in one of the three tables only, or its key would be written twice.
 */
const NAMES = [
  ...Object.keys(FROM_FAMILY),
  ...Object.keys(LINES_FROM_FAMILY),
  ...Object.keys(COMPOSED),
].sort();

/**
 * Takes the first table that has the name. In the solid set a glyph comes filled and a line
 * drawing bold; composed drawings ask the kit themselves.
 */
function draw(name: string, weight: Weight): Shape {
  const kit = makeKit(weight);
  if (FROM_FAMILY[name]) return kit.glyph(FROM_FAMILY[name]);
  if (LINES_FROM_FAMILY[name]) return kit.line(LINES_FROM_FAMILY[name]);
  return COMPOSED[name](kit);
}

/** Two decimals are finer than any screen shows. */
const pathData = (shape: Shape): string =>
  shape.pathData.replace(/-?\d*\.\d+/g, (digits: string) =>
    String(Number(Number(digits).toFixed(2))),
  );

/**
 * Names become bare object keys, so they must be valid identifiers. The empty last entry ends the
 * file with a line break.
 */
function write(set: string, drawings: [string, Shape][]) {
  const lines = drawings.map(([name, shape]) => `  ${name}: '${pathData(shape)}',`);
  const source = [
    '// Written by scripts/icons/make.ts.',
    `export const ${set} = {`,
    ...lines,
    '};',
    '',
  ].join('\n');
  writeFileSync(join(TARGET, `${set}.generated.ts`), source);
}

mkdirSync(TARGET, { recursive: true });
for (const weight of ['light', 'regular', 'solid'] as const) {
  // A name without an entry in ONLY_IN gives undefined and is kept. It has to be `??`: with `||` a
  // plain false would turn into true and no name would be left out.
  const names = NAMES.filter((name) => ONLY_IN[name]?.includes(weight) ?? true);
  write(
    weight,
    names.map((name) => [name, draw(name, weight)]),
  );
}

/**
 * What remains is the part of the frame that the filled logo leaves open, which is its letters. A
 * frame reaching beyond the logo's edge would keep a rim as well.
 */
const letters = (logo: string, frame: Shape) => frame.subtract(readGlyph(logo, 'fill'));
/**
 * Five rays over the upper half of a sun at (128, 152). The sine is subtracted because y grows
 * downwards: at 90 degrees the ray runs from (128, 68) to (128, 44). Starting at 84, it stays
 * clear of the disc's radius of 60.
 */
const rays = [0, 45, 90, 135, 180].map((angle) => {
  const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return makeKit('regular').pen([
    [128 + 84 * x, 152 - 84 * y],
    [128 + 108 * x, 152 - 108 * y],
  ]);
});
// Brand marks look the same in every weight, so they have one set. The sun's disc is cut by a
// strip from y = 168 to 184 that reaches past both its edges and so divides it in two.
write('brand', [
  ['BadTwitter', readGlyph('x-logo', 'bold')],
  ['Facebook', readGlyph('facebook-logo', 'fill')],
  ['FacebookF', letters('facebook-logo', disc(128, 128, 100))],
  ['Instagram', readGlyph('instagram-logo', 'fill')],
  ['LinkedIn', readGlyph('linkedin-logo', 'fill')],
  ['LinkedInIn', letters('linkedin-logo', disc(128, 128, 84))],
  [
    'SunPower',
    union(
      disc(128, 152, 60).subtract(
        makeKit('solid').pen(
          [
            [60, 176],
            [196, 176],
          ],
          16,
        ),
      ),
      ...rays,
    ),
  ],
  ['Twitter', readGlyph('twitter-logo', 'fill')],
]);
