// What each brand's icons, logo and pictures are drawn in. Editions of one name share them.
import { palettes } from './scenes/palettes.ts';

/** The main brand's tones, in which everything is drawn first. */
const TONES = {
  /** The ink of night scenes. */
  dark: palettes.night.figure,
  figure: palettes.leaf.figure,
  deep: palettes.leaf.deep,
  body: palettes.leaf.body,
  soft: palettes.leaf.soft,
  sun: palettes.leaf.sun,
  /** What scenes stand on: by day, for variety, at night and at dusk. */
  ground: palettes.leaf.ground,
  sky: palettes.sky.ground,
  night: palettes.night.ground,
  dusk: palettes.dusk.ground,
};

type Tones = typeof TONES;

export type Brand = {
  name: string;
  font: string;
  /** A ring that fills around a bolt, on a ground. */
  icon: { ground: string; ring: string; bolt: string };
  /** The ring beside the name; the letters have the tone of the night. */
  mark: string;
  tones: Tones;
};

/** What the main brand's users can choose in the place of its icon. */
export const ALTERNATE_ICONS: Record<string, Brand['icon']> = {
  original: { ground: '#50BA48', ring: '#FFFFFF', bolt: '#FFFFFF' },
  darkMode: { ground: '#111111', ring: '#F4FAFB', bolt: '#50FB60' },
  pride: { ground: '#FFFFFF', ring: 'url(#rainbow)', bolt: '#0E2B2E' },
};

export const BRANDS: Record<string, Brand> = {
  orvane: {
    name: 'Orvane',
    font: 'Figtree',
    icon: { ground: '#0E2B2E', ring: '#50FB60', bolt: '#F4FAFB' },
    mark: '#13A538',
    tones: TONES,
  },
  drusk: {
    name: 'Drusk',
    font: 'ClanOT-Medium',
    icon: { ground: '#003D86', ring: '#FFCD00', bolt: '#FFFFFF' },
    mark: '#FFCD00',
    tones: {
      dark: '#00234E',
      figure: '#003472',
      deep: '#1D5BA5',
      body: '#5A98E2',
      soft: '#C2D9F4',
      ground: '#E5EFFA',
      sky: '#FFF3C2',
      night: '#003D86',
      dusk: '#174882',
      sun: '#FFCD00',
    },
  },
  pellan: {
    name: 'Pellan',
    font: 'NunitoSans',
    icon: { ground: '#00B098', ring: '#A3DAD6', bolt: '#FFFFFF' },
    mark: '#00B098',
    tones: {
      dark: '#062923',
      figure: '#0F4842',
      deep: '#008F7E',
      body: '#12C2AB',
      soft: '#B8EAE0',
      ground: '#DEF9F2',
      sky: '#E9F3DD',
      night: '#0C5E55',
      dusk: '#207E73',
      sun: '#FFD35C',
    },
  },
  yorrin: {
    name: 'Yorrin',
    font: 'Manrope',
    icon: { ground: '#00816D', ring: '#FF9E1B', bolt: '#FFFFFF' },
    mark: '#FF9E1B',
    tones: {
      dark: '#062923',
      figure: '#00463A',
      deep: '#007966',
      body: '#FF9E1B',
      soft: '#FFDCAE',
      ground: '#D9F3EC',
      sky: '#FFF0DA',
      night: '#004E42',
      dusk: '#1C6053',
      sun: '#FDDA25',
    },
  },
  hallix: {
    name: 'Hallix',
    font: 'SourceSans',
    icon: { ground: '#00148C', ring: '#0ABDFF', bolt: '#FFFFFF' },
    mark: '#0ABDFF',
    tones: {
      dark: '#00031C',
      figure: '#020946',
      deep: '#00148C',
      body: '#0ABDFF',
      soft: '#B7D1FF',
      ground: '#E3EDFF',
      sky: '#DDF5FF',
      night: '#00148C',
      dusk: '#0A31A4',
      sun: '#FFC44D',
    },
  },
};

/** A drawing of the main brand in the tones of another. */
export function inTonesOf({ tones }: Brand, svg: string) {
  const own = new Map(
    Object.entries(TONES).map(([role, tone]) => [tone, tones[role as keyof Tones]]),
  );
  return svg.replace(/#[\dA-F]{6}\b/g, (tone) => own.get(tone) ?? tone);
}

const rgb = (hex: string) =>
  [1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)));

/** The same for a moving picture, whose colours are shares of red, green and blue. */
export function moveInTonesOf({ mark, tones }: Brand, animation: string) {
  const own = new Map(
    Object.entries({
      '#285F54': tones.deep,
      '#D5F0E9': tones.ground,
      '#13A538': mark,
      '#19332E': tones.night,
    }).map(([tone, other]) => [rgb(tone).join(), rgb(other).join()]),
  );
  return animation.replace(/(?<=\[)[\d.]+,[\d.]+,[\d.]+(?=,1\])/g, (tone) => own.get(tone) ?? tone);
}
