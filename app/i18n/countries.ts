import { safeObjectValue } from '#/utils/safeObjectValue';

type Names = Record<string, string | string[]>;

/** Country names by language, required when one is first asked for. */
const LANGUAGES: Record<string, () => { countries: Names }> = {
  de: () => require('i18n-iso-countries/langs/de.json'),
  en: () => require('i18n-iso-countries/langs/en.json'),
  es: () => require('i18n-iso-countries/langs/es.json'),
  it: () => require('i18n-iso-countries/langs/it.json'),
  nl: () => require('i18n-iso-countries/langs/nl.json'),
  pt: () => require('i18n-iso-countries/langs/pt.json'),
};

const getNames = (tag: string) =>
  (safeObjectValue(LANGUAGES, tag.split('-')[0]) ?? LANGUAGES.en)().countries;

/** English has the standard's own short form, such as "Korea, Republic of". */
const choose = (name: string | string[]) =>
  typeof name === 'string' ? name : (name.find((one) => one.includes(', ')) ?? name[0]);

/** The text of a key such as "country.GB". */
export function findCountryName(key: string, tag: string) {
  if (!key.startsWith('country.')) return undefined;
  const name = safeObjectValue(getNames(tag), key.slice('country.'.length));
  return name && choose(name);
}

/** Every country by its code, with its English name. */
export const getCountries = () =>
  Object.entries(LANGUAGES.en().countries).map(([code, name]) => ({ code, name: choose(name) }));
