/*
 * Loads the font files of the families that a theme names. Loads are kept in a map shared by all
 * calls, so a family is started once however often themes change. A load that fails is logged and
 * does not reject `loadFonts`.
 */
import type { FontSource } from 'expo-font';
import { loadAsync } from 'expo-font';
import { logError } from '#/utils/crashReporting';
import type { AppTheme } from './types';

/**
 * A family may lack the 400 weight, but not 500 or 600.
 */
type Faces = { 400?: FontSource; 500: FontSource; 600: FontSource };

/** Each family's files, required when a brand that wears it is shown. */
const FAMILIES: Record<string, () => Faces> = {
  // Borrows the files of `SourceSans`, yet they are registered as `BerninoSans`, since
  // `loadFamily` uses the name it was asked for.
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

/**
 * Entries stay after a load ends, also after a failed one, so a family is not tried twice.
 */
const loading = new Map<string, Promise<unknown>>();

function loadFamily(fontFamily: string) {
  const faces = Object.entries(FAMILIES[fontFamily]());
  return loadAsync([
    { fontFamily, fontDefinitions: faces.map(([weight, path]) => ({ path, weight })) },
  ]).catch(logError);
}

/** Loads the brand's fonts, once. Texts that are drawn before stay in the system's font. */
export async function loadFonts({ fonts }: AppTheme) {
  // Many tokens name the same family, and the set reduces them to one. `System` has no entry in
  // `FAMILIES` and is passed over.
  for (const family of new Set(Object.values(fonts).map(String))) {
    if (FAMILIES[family] && !loading.has(family)) loading.set(family, loadFamily(family));
  }
  // Also waits for loads that earlier calls began.
  await Promise.all(loading.values());
}
