/*
 * Checks how a language is chosen, how a text is found and filled, and how dates and country names
 * follow the language. The tests share the module state in `i18n`, which `setLocale` fills from
 * the mocked device language and developer mode. A test therefore sets its mocks first and calls
 * `setLocale` after them, and `beforeEach` brings back British English outside developer mode.
 * Keys that the types would refuse go through `Translator.translate`, the others through
 * `translate`.
 */
import { getLocales, type Locale } from 'expo-localization';
import { getIsInDevMode } from '#/config/build';
import { type DeviceLocale, findBestLanguage } from '#/platform/locales';
import { getCountries } from './countries';
import { moment } from './dates';
import { setLocale, Translator, translate } from './translator';

// Importing the translator already sets a language, before `beforeEach` has run, so the mock needs
// a list to return from the start.
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }));
jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getIsInDevMode: jest.fn(() => false),
}));
// German has just these two texts here, so that "Cancel" is sure to be missing from it.
jest.mock('./locales/de/table', () => ({ table: { Continue: 'Weiter', Save: '' } }));

const setDeviceLanguage = (languageTag: string) =>
  jest
    .mocked(getLocales)
    .mockReturnValue([{ languageTag, languageCode: languageTag.split('-')[0] } as Locale]);

const setDevMode = (isOn: boolean) => jest.mocked(getIsInDevMode).mockReturnValue(isOn);

beforeEach(() => {
  // Both mocks come before `setLocale`, which picks its tables by them and keeps these until its
  // next call.
  setDeviceLanguage('en-GB');
  setDevMode(false);
  setLocale();
});

// French and Japanese have no table: the first row moves on to the device's second language, and
// "ja-JP" ends at the fallback "en", as does an empty list. "es-MX" takes "es-US" rather than
// "es".
test.each([
  ['es', ['fr-FR', 'es-ES']],
  ['es-US', ['es-MX']],
  ['de', ['de-AT']],
  ['pt', ['pt-BR', 'en-US']],
  ['en', ['en-GB']],
  ['en-US', ['en-US']],
  ['en', ['ja-JP']],
  ['en', []],
])('chooses %s for a device that prefers %j', (expected, tags) => {
  const locales = tags.map((languageTag) => ({
    languageTag,
    languageCode: languageTag.split('-')[0],
  })) as DeviceLocale[];
  const findBest = (known: string[]) => findBestLanguage(known, locales);
  const { languageTag } = Translator.getLanguageTag(undefined, false, undefined, findBest);
  expect(languageTag).toBe(expected);
});

test('takes the language that the edition forces, if there is one', () => {
  expect(Translator.getLanguageTag('pt').languageTag).toBe('pt');
  // A forced language without a table is passed over, so the British device decides. The read-only
  // set has no "pt" either and gives its only language.
  expect(Translator.getLanguageTag('fr').languageTag).toBe('en');
  expect(Translator.getLanguageTag('pt', true).languageTag).toBe('en-US');
});

test('promises no smart charging to a user who has none, whatever the device speaks', () => {
  setDeviceLanguage('de-DE');
  setLocale(undefined, true);
  expect(translate('onboardingWelcome.body')).toBe(
    'To charge and receive rebates, add details about your',
  );
  expect(translate('addressCaptureSuccess.body')).toBe('');
  expect(translate('smartTab.titleHolidayLock')).toBe('Vacation lock');
  expect(moment('2026-12-22').format('MMMM')).toBe('December');

  // The device still speaks German: leaving out the read-only flag is enough to return to the
  // usual tables.
  setLocale();
  expect(translate('Continue')).toBe('Weiter');
  setLocale('en-US');
  expect(translate('onboardingWelcome.body')).toBe('To smart charge, add details about your');
});

test('borrows an English text that a language lacks, but shows developers the gap', () => {
  setLocale('de');
  expect(translate('Cancel')).toBe('Cancel');
  expect(translate('Save')).toBe('');

  // Whether English may stand in is settled in `setLocale`, so the language has to be set again
  // after the mode changes.
  setDevMode(true);
  setLocale('de');
  expect(translate('Cancel')).toContain('de.Cancel');
});

test('says something for a key without a text', () => {
  expect(Translator.translate('createAccount.note')).toBe('note');
  expect(Translator.translate('anyScreen.usageEmptyBody')).toBe('usage empty body');
  expect(Translator.translate('anyScreen.title', { defaultValue: 'Title' })).toBe('Title');
  // A plain lookup would find what every object inherits under this name. The key has to count as
  // missing and give its own last word.
  expect(Translator.translate('constructor')).toBe('constructor');

  // No `setLocale` is needed here, as the mode is read whenever a missing text is described.
  setDevMode(true);
  expect(Translator.translate('createAccount.note')).toContain('createAccount.note');
});

test('fills in values and chooses the plural by the count', () => {
  // Only a count of exactly 1 takes the ".one" form, so 0 reads as a plural.
  const points = [0, 1, 2].map((count) => translate('rewardsScreen.balancePoints', { count }));
  expect(points).toEqual(['0 points', '1 point', '2 points']);
  // In a replacement string, "$&" and "$'" would insert parts of the matched text. They stay as
  // typed because the values are filled in by a function.
  expect(translate('NoSearchResultsFor', { searchString: "$& $'" })).toContain(`"$& $'"`);
});

// Region and language both count: "en-GB" and "en-AU" share the order of the date but not the
// clock. A forced language brings its own clock, so "en" on an American device gives 15:29.
test.each([
  ['en-GB', undefined, '22 December 2026 15:29'],
  ['en-US', undefined, 'December 22, 2026 3:29 PM'],
  ['en-IE', undefined, '22 December 2026 15:29'],
  ['en-AU', undefined, '22 December 2026 3:29 PM'],
  ['en-ZA', undefined, '22 December 2026 15:29'],
  ['en', undefined, '22 December 2026 15:29'],
  ['nb-NO', undefined, '22 December 2026 15:29'],
  ['fr-FR', undefined, '22 December 2026 15:29'],
  ['es-US', undefined, '22 de diciembre de 2026 3:29 PM'],
  ['es-AR', undefined, '22 de diciembre de 2026 15:29'],
  ['de-AT', undefined, '22. Dezember 2026 15:29'],
  ['de-DE', 'pt', '22 de dezembro de 2026 15:29'],
  ['de-DE', 'en-US', 'December 22, 2026 3:29 PM'],
  ['en-US', 'en', '22 December 2026 15:29'],
])('on a device in %s, with %s forced, a moment is %s', (tag, forced, expected) => {
  setDeviceLanguage(tag);
  setLocale(forced);
  expect(moment('2026-12-22T15:29').format('LL LT')).toBe(expected);
});

// The scope is put before the code, as in "country.KR". A code without a name comes back as it is,
// since the last word "XK" has no small letter before a capital where it could be split.
test.each([
  ['en', 'KR', 'Korea, Republic of'],
  ['en', 'TW', 'Taiwan, Province of China'],
  ['en', 'CN', 'China'],
  ['en', 'CD', 'Democratic Republic of the Congo'],
  ['en-US', 'GB', 'United Kingdom'],
  ['nl', 'NL', 'Nederland'],
  ['it', 'TW', 'Taiwan'],
  ['en', 'XK', 'XK'],
])('in %s, the country %s is %s', (language, code, expected) => {
  setLocale(language);
  expect(Translator.translate(code, { scope: 'country' })).toBe(expected);
});

test('lists the countries of the standard', () => {
  const names = getCountries().map(({ name }) => name);
  // The set counts a name once, so two countries under one name would make the number too small.
  expect(new Set(names).size).toBe(249);
});

test('speaks to Americans in their own Spanish', () => {
  setDeviceLanguage('es-419');
  setLocale();
  expect(translate('evSetupScreen.subtitle')).toMatch(/^Ingresa la placa para buscar tu carro\./);
  expect(translate('addressCaptureForm.address2')).toBe('Apartamento, puerta, etc.');
  setDeviceLanguage('es-ES');
  setLocale();
  expect(translate('addressCaptureForm.address2')).toBe('Piso, puerta, etc.');
});

// Each text is read in a function because it must be looked up after `setLocale`. "50-100 %" gets
// a word joiner after the hyphen and a no-break space before the sign. "Off-peak" stays breakable:
// "Off" is more than one letter and "peak" longer than three.
test.each([
  ['es', () => translate('chargeLimits.bodyText'), '(50-\u2060100\u00a0%)'],
  ['pt', () => translate('errorMessage.noAccount'), 'e-\u2060mail'],
  ['en', () => translate('smartenIt.selectWiFi.title'), 'Wi-\u2060Fi'],
  ['pt', () => translate('homeBattery.otherBatteryBody'), 'Diz-\u2060nos'],
  ['pt', () => translate('userProfile.password'), 'Palavra-\u2060passe'],
  ['en', () => translate('tariffDetails.offPeak'), 'Off-peak'],
])('in %s, no line ends within what belongs together', (language, read, expected) => {
  setLocale(language);
  expect(read()).toContain(expected);
});
