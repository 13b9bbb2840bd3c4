// Flags, names and labels: what is drawn in its own colours.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Brand } from '../brands.ts';
import { toSvg } from '../kit.ts';
import { cup } from '../things/objects.ts';
import { palettes } from './palettes.ts';

/**
 * Builds complete SVG texts with the size in pixels at which they are to be drawn. Everything goes
 * through raw, which wraps the content and embeds a font where there are letters; fixed does the
 * same and sets the flag that keeps the picture script from drawing it again in another brand's
 * tones. Small helpers such as label, flag and star supply the repeated parts. The constants are
 * built as soon as the module is imported, while appIcon and logo are called with a brand's own
 * values.
 */
export type Picture = {
  svg: string;
  width: number;
  height: number;
  /** It looks the same in every brand. */
  isFixed?: boolean;
};

/**
 * The font travels inside the SVG as base64, so the page that draws it has nothing to fetch. The
 * file is read anew at each call, and a missing one makes the import of this module fail, even for
 * a script that wants only the rainbow.
 */
const fontFace = (font: string) => {
  const file = join(import.meta.dirname, `../../../assets/fonts/${font}/semibold.ttf`);
  return `<style>@font-face{font-family:Brand;src:url(data:font/ttf;base64,${readFileSync(file, 'base64')})}text{font-family:Brand}</style>`;
};

/**
 * Width and height are in drawing units and scale is pixels per unit: 320 by 200 at 3 gives 960 by
 * 600. The font is left out when the content has no text element, which keeps those SVG texts
 * short.
 */
const raw = (
  width: number,
  height: number,
  content: string,
  scale: number,
  font = 'Figtree',
): Picture => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content.includes('<text') ? fontFace(font) : ''}${content}</svg>`,
  width: width * scale,
  height: height * scale,
});

/** What belongs to somebody else or has colours with a meaning. */
const fixed = (...drawing: Parameters<typeof raw>): Picture => ({
  ...raw(...drawing),
  isFixed: true,
});

const INK = '#14343A';

/** A partner's name beside a sign of ours: three rising strokes in a rounded square. */
const partner = (name: string, colour: string, width: number) =>
  fixed(
    width,
    64,
    `<rect x="4" y="10" width="44" height="44" rx="13" fill="${colour}"/>
    <path d="M17 38v-6M26 38V26M35 38V20" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
    <text x="60" y="44" font-size="36" fill="${INK}">${name}</text>`,
    4,
  );

/** A way to be paid, by what it takes: a mail address or a phone. Rows show it at 28 points. */
const payout = (colour: string, sign: string) =>
  fixed(
    64,
    64,
    `<rect width="64" height="64" rx="15" fill="${colour}"/>
    <g fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round">${sign}</g>
    <circle cx="45" cy="44" r="12" fill="${colour}"/><circle cx="45" cy="44" r="9" fill="#FFC44D"/>`,
    3,
  );

/**
 * The coin in the corner is two discs: one of radius 12 in the ground's colour cuts a gap of 3
 * into the sign, then the yellow one of radius 9 goes on top.
 */
export const payouts = {
  mail: payout('#2C6E8F', '<path d="M13 19h38v26H13ZM14 20l18 14 18-14"/>'),
  phone: payout(
    '#3B8C7B',
    '<rect x="20" y="12" width="24" height="40" rx="5"/><path d="M29 19h6"/>',
  ),
};

/**
 * The width is set by hand to fit the name. Letters start at 60, which leaves 108 units here and
 * 214 in the next; whatever runs past the edge is cut off.
 */
export const easee = partner('Easee', '#3E5C76', 168);
export const chargePoint = partner('ChargePoint', '#B5562B', 274);

/** Where a charger carries its number: the line to look for is marked. */
const label = (maker: string, line: string, place: string) =>
  raw(
    320,
    200,
    `<rect width="320" height="200" rx="18" fill="#E4F4EF"/>
    <rect x="22" y="24" width="276" height="152" rx="12" fill="#fff"/>
    ${place}
    <text x="112" y="62" font-size="19" fill="${INK}">${maker}</text>
    <path d="M112 78h164M112 150h96M112 162h64" stroke="#DDE8E5" stroke-width="6" stroke-linecap="round"/>
    <rect x="106" y="92" width="176" height="42" rx="9" fill="#FFF1CF" stroke="#FFC44D" stroke-width="3"/>
    <text x="118" y="120" font-size="19" fill="${INK}">${line}</text>`,
    3,
  );

/**
 * The mark comes last and so lies over the body's edge: at the left side for one maker, at the
 * foot for the other.
 */
const charger = (mark: string) =>
  `<rect x="40" y="52" width="50" height="78" rx="13" fill="#CDEBE3"/>
  <rect x="48" y="62" width="34" height="30" rx="8" fill="#28675B"/>
  <path d="m67 66-9 13h6l-2 10 9-13h-6Z" fill="#FFC44D"/>
  <path d="M65 130v16q0 10 12 10" fill="none" stroke="${INK}" stroke-width="4" stroke-linecap="round"/>${mark}`;

export const wallboxLabel = label(
  'Wallbox',
  'SN 482913',
  charger('<rect x="36" y="76" width="9" height="30" rx="4" fill="#FFC44D"/>'),
);
export const zaptecLabel = label(
  'Zaptec',
  'ZAP012345',
  charger('<rect x="50" y="122" width="30" height="10" rx="4" fill="#FFC44D"/>'),
);

/** The charger's front with the button that starts pairing. */
export const setButton = raw(
  320,
  200,
  `<rect width="320" height="200" rx="18" fill="#E4F4EF"/>
  <rect x="92" y="18" width="136" height="164" rx="22" fill="#fff"/>
  <rect x="112" y="36" width="96" height="52" rx="10" fill="#28675B"/>
  <path d="m166 42-15 22h10l-4 18 16-23h-10Z" fill="#FFC44D"/>
  <circle cx="160" cy="130" r="34" fill="#FFF1CF"/><circle cx="160" cy="130" r="25" fill="#FFC44D"/>
  <text x="160" y="137" font-size="18" text-anchor="middle" fill="${INK}">SET</text>
  <path d="M244 112l14-8M250 130h16M244 148l14 8" stroke="#28675B" stroke-width="5" stroke-linecap="round"/>`,
  3,
);

/**
 * The clip rounds the corners and cuts off strokes that run past the edge. The id can be the same
 * in all flags because each is an SVG of its own.
 */
const flag = (content: string) =>
  fixed(
    60,
    40,
    `<clipPath id="f"><rect width="60" height="40" rx="4"/></clipPath><g clip-path="url(#f)">${content}</g>`,
    4,
  );

/**
 * The order matters: white diagonals, thin red ones shifted off their middle, then the upright
 * cross, which hides where the red halves meet. Red 8 wide on white 13 leaves an edge of 2.5 on
 * either side.
 */
const crosses = `<path d="M0 0l60 40M60 0 0 40" stroke="#fff" stroke-width="8"/>
  <path d="M0 0l30 20M60 40 30 20" stroke="#C8102E" stroke-width="2.7" transform="translate(-.8 1.2)"/>
  <path d="M60 0 30 20M0 40l30-20" stroke="#C8102E" stroke-width="2.7" transform="translate(-.8 -1.2)"/>
  <path d="M30 0v40M0 20h60" stroke="#fff" stroke-width="13"/>
  <path d="M30 0v40M0 20h60" stroke="#C8102E" stroke-width="8"/>`;
const union = `<path d="M0 0h60v40H0Z" fill="#012169"/>${crosses}`;

/**
 * The path has radius 1 and its tip at the top, so r is the radius in flag units: star(15, 30, 5)
 * has its tip at (15, 25).
 */
const star = (x: number, y: number, r: number) =>
  `<path transform="translate(${x} ${y}) scale(${r})" fill="#fff" d="M0-1 .22-.31H.95L.36.12.59.81 0 .38-.59.81-.36.12-.95-.31h.73Z"/>`;

/**
 * Seven red bands, each a thirteenth of 40 high and two thirteenths apart; the white between them
 * is the ground. The last runs from 36.92 to 40.
 */
const stripes = Array.from({ length: 7 }, (_, row) => `M0 ${(row * 80) / 13}h60v3.080H0Z`).join('');
/**
 * Rows of six and five take turns, 50 stars in all. The shift of 2, half the step of 4, sets the
 * shorter rows between the longer ones.
 */
const states = Array.from({ length: 9 }, (_, row) =>
  Array.from({ length: row % 2 ? 5 : 6 }, (_, at) =>
    star(2.2 + (row % 2 ? 2 : 0) + at * 4, 2.2 + row * 2.15, 0.95),
  ).join(''),
).join('');

export const flags = {
  australia: flag(
    `<path d="M0 0h60v40H0Z" fill="#012169"/><clipPath id="c"><path d="M0 0h30v20H0Z"/></clipPath>
    <g clip-path="url(#c)"><g transform="scale(.5)">${union}</g></g>
    ${star(15, 30, 5)}${star(45, 33, 2.6)}${star(45, 7, 2.6)}${star(37.5, 17, 2.6)}${star(52, 14.5, 2.6)}${star(48, 21.5, 1.5)}`,
  ),
  britain: flag(union),
  /** With an edge, for brands whose fields are as blue as the flag. */
  britainOnWhite: flag(
    `${union}<rect x="1" y="1" width="58" height="38" rx="3" fill="none" stroke="#fff" stroke-width="2"/>`,
  ),
  america: flag(
    `<path d="M0 0h60v40H0Z" fill="#fff"/><path d="${stripes}" fill="#B22234"/><path d="M0 0h26v21.540H0Z" fill="#3C3B6E"/>${states}`,
  ),
  world: flag(
    `<path d="M0 0h60v40H0Z" fill="#2C6E8F"/><circle cx="30" cy="20" r="12.5" fill="none" stroke="#fff" stroke-width="1.8"/>
    <path d="M17.5 20h25M30 7.500v25M30 7.500q-11 12.5 0 25 11-12.5 0-25M20 13q10 5 20 0M20 27q10-5 20 0" fill="none" stroke="#fff" stroke-width="1.5"/>`,
  ),
};

/**
 * The divisor is one less than the number of colours, so that the stops run from 0 to 1. Change it
 * along with the list.
 */
const colours = ['#E40303', '#FF8C00', '#FFED00', '#008026', '#24408E', '#732982']
  .map((colour, at) => `<stop offset="${at / 5}" stop-color="${colour}"/>`)
  .join('');

/** Paints what is filled or drawn with `url(#rainbow)`. */
export const rainbow = `<linearGradient id="rainbow" x1="0" x2="1">${colours}</linearGradient>`;

/** The app's icon in other colours. */
export const appIcon = ({ ground, ring, bolt }: Brand['icon']) =>
  fixed(
    120,
    120,
    `${rainbow}
    <rect width="120" height="120" rx="26" fill="${ground}"/>
    <circle cx="60" cy="60" r="35" fill="none" stroke="${bolt}" stroke-opacity=".18" stroke-width="10"/>
    <circle cx="60" cy="60" r="35" fill="none" stroke="${ring}" stroke-width="10" stroke-linecap="round" stroke-dasharray="165 220" transform="rotate(-90 60 60)"/>
    <path d="M64 39 47 63h10l-3 18 19-25H62Z" fill="${bolt}"/>`,
    2,
  );

/** A brand's mark and name, in its own letters. */
export const logo = ({ name, font, mark, tones }: Brand) =>
  raw(
    36 + name.length * 14 + 6,
    32,
    `<g transform="translate(16 16)"><circle r="11" fill="none" stroke="${tones.night}" stroke-opacity=".2" stroke-width="4"/><circle r="11" fill="none" stroke="${mark}" stroke-width="4" stroke-linecap="round" stroke-dasharray="52 70" transform="rotate(-90)"/><path d="M1.5-6-4 1.400h3L-2 7l6-8H.6Z" fill="${tones.night}"/></g><text x="36" y="24" font-size="24" fill="${tones.night}">${name}</text>`,
    4,
    font,
  );

export const placeholder = raw(
  75,
  32,
  '<rect x="6" y="8" width="63" height="16" rx="8" fill="#ECEFED"/>',
  3,
);

/**
 * Takes off the outer svg tag so that a drawing can sit inside another. Its viewBox goes too,
 * which is why the banner can pass a width and height of 1.
 */
const inner = (svg: string) => svg.replace(/^<svg[^>]*>|<\/svg>$/g, '');

export const coffeeBanner = raw(
  343,
  120,
  `<rect width="343" height="120" rx="12" fill="#F2E6D3"/><circle cx="270" cy="66" r="78" fill="#fff" opacity=".45"/>
  <g transform="translate(270 100) scale(1.05)">${inner(toSvg({ width: 1, height: 1, shapes: cup() }, palettes.leaf))}</g>
  <path d="M28 44h92M28 64h132M28 84h60" stroke="#E0CDB0" stroke-width="9" stroke-linecap="round"/>`,
  3,
);
