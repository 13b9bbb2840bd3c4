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

/** Kosovo: in wide use, but no code of the standard. */
const UNOFFICIAL_CODE = 'XK';

const FULL_NAME = /Republic of (?!the Congo)|^State of/;

/** English has the standard's own short form, such as "Korea, Republic of". */
const chooseEnglish = (names: string[]) =>
  names.find((name) => name.includes(', ')) ??
  names.find((name) => !FULL_NAME.test(name)) ??
  names[0];

const chooseShortest = (names: string[]) =>
  names.reduce((shortest, name) => (name.length < shortest.length ? name : shortest));

const readNames = (code: string, language: string) =>
  [safeObjectValue(LANGUAGES[language]().countries, code) ?? []].flat();

const findLanguage = (language: string) => (safeObjectValue(LANGUAGES, language) ? language : 'en');

function getName(code: string, language: string) {
  const known = findLanguage(language);
  const names = readNames(code, known);
  if (names.length === 0 || code === UNOFFICIAL_CODE) return undefined;
  return (known === 'en' ? chooseEnglish : chooseShortest)(names);
}

/** What people say who live there. */
const PARTS: Record<string, string[]> = {
  GB: ['England', 'Scotland', 'Wales', 'Northern Ireland'],
  NL: ['Holland'],
};

/** Everything that a country is called, such as "USA", in a language and in English. */
export const getAllNames = (code: string, tag: string) => [
  ...readNames(code, findLanguage(tag.split('-')[0])),
  ...readNames(code, 'en'),
  ...(PARTS[code] ?? []),
];

/** The text of a key such as "country.GB". */
export const findCountryName = (key: string, tag: string) =>
  key.startsWith('country.') ? getName(key.slice('country.'.length), tag.split('-')[0]) : undefined;

export type Country = { code: string; name: string };

let countries: Country[] | undefined;

/** Every country by its code, with its English name; read when it is first asked for. */
export function getCountries() {
  countries ??= Object.keys(LANGUAGES.en().countries).flatMap((code) => {
    const name = getName(code, 'en');
    return name ? [{ code, name }] : [];
  });
  return countries;
}
