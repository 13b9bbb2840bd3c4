import { APP_CONFIG } from '#/config/appConfig';
import { getIsInDevMode } from '#/config/build';
import { findBestLanguage } from '#/platform/locales';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { findCountryName } from './countries';
import { setDateLocale } from './dates';
import { withoutGreen } from './locales/withoutGreen';
import type { EditionPlaceholder, TranslationKey, ValuesFor } from './translationKeys';

export type { KeyBelow, TranslationKey } from './translationKeys';

export type LocaleTable = Readonly<Record<string, string>>;

type LocaleSet = { fallback: string; languages: Record<string, () => LocaleTable> };

/** Tables are required when their language is first chosen, so a start pays for two at most. */
const languages: LocaleSet['languages'] = {
  de: () => require('./locales/de/table').table,
  en: () => require('./locales/en/table').table,
  'en-US': () => require('./locales/en-US').table,
  es: () => require('./locales/es/table').table,
  'es-US': () => require('./locales/es-US').table,
  it: () => require('./locales/it/table').table,
  nl: () => require('./locales/nl/table').table,
  pt: () => require('./locales/pt/table').table,
};

type Settings = {
  enableFallback: boolean;
  /** A language that the edition prefers to the device's. */
  forcedLocale?: string;
  supportedLanguages: LocaleSet;
};

export const supportedLocales: Settings = {
  enableFallback: true,
  supportedLanguages: { fallback: 'en', languages },
};

const SETS = {
  base: supportedLocales.supportedLanguages,
  /** For users whose smart charging is hidden. */
  readOnly: {
    fallback: 'en-US',
    languages: { 'en-US': () => require('./locales/readOnly').table },
  } as LocaleSet,
};

/** An edition that only reads lays texts of its own over the usual ones. */
const withOwnTexts = (table: LocaleTable, language: string): LocaleTable =>
  APP_CONFIG.READ_ONLY
    ? { ...table, ...require('./locales/readOnlyEdition').ownTexts[language] }
    : table;

/** What `translate` reads; only `Translator.setConfig` changes it. */
export const i18n = {
  tag: 'en',
  table: {} as LocaleTable,
  fallbackTable: undefined as LocaleTable | undefined,
};

type Options = {
  count?: number;
  defaultValue?: string;
  /** A prefix of the key. */
  scope?: string;
  [placeholder: string]: unknown;
};

const EDITION: Record<EditionPlaceholder, string> = {
  appName: APP_CONFIG.APP_NAME,
  supportEmail: APP_CONFIG.EMAIL_SUPPORT,
};

const find = (key: string) =>
  safeObjectValue(i18n.table, key) ??
  findCountryName(key, i18n.tag) ??
  (i18n.fallbackTable && safeObjectValue(i18n.fallbackTable, key));

/** A developer sees which text is missing, anybody else the key's last word in plain letters. */
function describeMissing(key: string) {
  if (getIsInDevMode()) return `[missing "${i18n.tag}.${key}" translation]`;
  const word = key.split('.').at(-1) ?? '';
  return word.replace(/([a-z])([A-Z])/g, (_, end, start) => `${end} ${start.toLowerCase()}`);
}

/**
 * A hyphen beside a digit, after a mere letter or before a short word ends no line: "50–100",
 * "E-Mail", "Wi-Fi", "diz-nos", "palavra-passe".
 */
const HELD_HYPHEN = /(?:\b(?:[a-z]|wi)|\d)[-–](?=\w)|[-–](?=\d)|-(?=(?:[a-z]{1,3}|passe)\b)/gi;
/** Nor does a number end one before its "%", whether it is written out or filled in. */
const HELD_BLANK = /([\d}]) (?=%(?!\{))/g;

const keepTogether = (text: string) =>
  text.replace(HELD_HYPHEN, '$&\u2060').replace(HELD_BLANK, '$1\u00a0');

/** The text of any key, also of one that no table has. */
function translateAny(key: string, options: Options = {}): string {
  const fullKey = options.scope ? `${options.scope}.${key}` : key;
  const plural = options.count === undefined ? '' : options.count === 1 ? '.one' : '.other';
  const text =
    find(fullKey + plural) ?? find(fullKey) ?? options.defaultValue ?? describeMissing(fullKey);
  const values = { ...EDITION, ...options };
  return keepTogether(text).replace(/%\{(\w+)\}/g, (placeholder, name) =>
    String(safeObjectValue(values, name) ?? placeholder),
  );
}

/** The text of a key, with its placeholders filled. The type check knows both. */
export function translate<Key extends TranslationKey<string>>(
  key: Key,
  ...[values]: ValuesFor<Key>
): string {
  return translateAny(key, { ...values });
}

export class Translator {
  static translate = translateAny;

  static getBestLanguageKeyFrom(
    tables: LocaleSet['languages'],
    fallback = 'en',
    forced?: string,
    findBest = findBestLanguage,
  ) {
    if (forced && safeObjectValue(tables, forced)) return forced;
    return findBest(Object.keys(tables)) ?? fallback;
  }

  static getLanguageTag(
    forced?: string,
    isReadOnly = false,
    sets = SETS,
    findBest = findBestLanguage,
  ) {
    const { languages: tables, fallback } = isReadOnly ? sets.readOnly : sets.base;
    return {
      languageTag: Translator.getBestLanguageKeyFrom(tables, fallback, forced, findBest),
      usedReadOnly: isReadOnly,
    };
  }

  static setConfig(forced?: string, isReadOnly?: boolean) {
    const { languageTag, usedReadOnly } = Translator.getLanguageTag(forced, isReadOnly);
    const { languages: tables } = usedReadOnly ? SETS.readOnly : SETS.base;
    const mayFallBack =
      supportedLocales.enableFallback && !getIsInDevMode() && languageTag !== 'en' && !usedReadOnly;
    i18n.tag = languageTag;
    const table = tables[languageTag]();
    i18n.table = withOwnTexts(usedReadOnly ? table : withoutGreen(table), languageTag);
    i18n.fallbackTable = mayFallBack ? languages.en() : undefined;
  }
}

Translator.setConfig();

/** Sets the language of the texts and of the dates. */
export function setLocale(forced?: string, isReadOnly?: boolean) {
  Translator.setConfig(forced, isReadOnly);
  setDateLocale(i18n.tag);
}

export const getForcedLocale = (settings = supportedLocales) => settings.forcedLocale;
