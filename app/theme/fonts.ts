import type { FontSource } from 'expo-font';
import { loadAsync } from 'expo-font';

type Faces = { 400?: FontSource; 500: FontSource; 600: FontSource };

/** Each family's files, required when a brand that wears it is shown. */
const FAMILIES: Record<string, () => Faces> = {
  BerninoSans: () => FAMILIES.SourceSans(),
  'ClanOT-Medium': () => ({
    500: require('../../assets/fonts/ClanOT-Medium/medium.ttf'),
    600: require('../../assets/fonts/ClanOT-Medium/semibold.ttf'),
  }),
  Figtree: () => ({
    400: require('../../assets/fonts/Figtree/regular.ttf'),
    500: require('../../assets/fonts/Figtree/medium.ttf'),
    600: require('../../assets/fonts/Figtree/semibold.ttf'),
  }),
  Manrope: () => ({
    400: require('../../assets/fonts/Manrope/regular.ttf'),
    500: require('../../assets/fonts/Manrope/medium.ttf'),
    600: require('../../assets/fonts/Manrope/semibold.ttf'),
  }),
  NunitoSans: () => ({
    400: require('../../assets/fonts/NunitoSans/regular.ttf'),
    500: require('../../assets/fonts/NunitoSans/medium.ttf'),
    600: require('../../assets/fonts/NunitoSans/semibold.ttf'),
  }),
  SourceSans: () => ({
    400: require('../../assets/fonts/SourceSans/regular.ttf'),
    500: require('../../assets/fonts/SourceSans/medium.ttf'),
    600: require('../../assets/fonts/SourceSans/semibold.ttf'),
  }),
};

const loading = new Map<string, Promise<void>>();

function loadFamily(fontFamily: string) {
  const faces = Object.entries(FAMILIES[fontFamily]());
  return loadAsync([
    { fontFamily, fontDefinitions: faces.map(([weight, path]) => ({ path, weight })) },
  ]);
}

/** Loads the brand's fonts, once for each family. Texts show in the system's font until then. */
export function loadFonts(families: string[]) {
  for (const family of families) {
    if (FAMILIES[family] && !loading.has(family)) loading.set(family, loadFamily(family));
  }
  return Promise.all(families.map((family) => loading.get(family)));
}
