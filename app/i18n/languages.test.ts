import { getLocales, type Locale } from 'expo-localization';
import { DATE_FORMAT } from '#/screens/rewards/rewardDetails';
import { formatPrice } from './currency';
import { moment } from './dates';
import {
  formatCo2,
  formatCost,
  formatDay,
  formatKW,
  formatKWh,
  formatMonthTo,
  formatPercent,
  formatPricePerKWh,
} from './formats';
import { setLocale, translate } from './translator';

jest.mock('#/platform/device', () => ({ getDeviceLocale: () => undefined }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }));

const DAY = '2026-12-03T14:05';
const missing = (count: number) => translate('rewardDetailScreen.earnMorePoints', { count });

const LANGUAGES = ['en-GB', 'en-US', 'de-DE', 'es-ES', 'it-IT', 'nl-NL', 'pt-PT'];

/** What each of them reads, in their order; one text is for all. */
const FIGURES: [string, () => string, string[]][] = [
  ['no energy known', () => formatKWh(null), ['–']],
  ['no energy', () => formatKWh(0), ['0 kWh']],
  ['one kWh', () => formatKWh(1), ['1 kWh']],
  [
    'a little energy',
    () => formatKWh(0.35),
    ['0.4 kWh', '0.4 kWh', '0,4 kWh', '0,4 kWh', '0,4 kWh', '0,4 kWh', '0,4 kWh'],
  ],
  [
    'much energy',
    () => formatKWh(12345.6),
    [
      ...['12,346 kWh', '12,346 kWh', '12.346 kWh', '12.346 kWh'],
      ...['12.346 kWh', '12.346 kWh', '12 346 kWh'],
    ],
  ],
  ['no power known', () => formatKW(undefined), ['–']],
  ['no power', () => formatKW(0), ['0 kW']],
  [
    'power',
    () => formatKW(6.44),
    ['6.4 kW', '6.4 kW', '6,4 kW', '6,4 kW', '6,4 kW', '6,4 kW', '6,4 kW'],
  ],
  ['no share known', () => formatPercent(null), ['–']],
  ['a share', () => formatPercent(50), ['50%', '50%', '50 %', '50 %', '50%', '50%', '50%']],
  ['no carbon known', () => formatCo2(null, 'kg'), ['–']],
  ['no carbon', () => formatCo2(0, 'kg'), ['0 kg CO₂']],
  ['no cost known', () => formatCost(null, 'EUR'), ['–']],
  [
    'no cost',
    () => formatCost(0, 'EUR'),
    ['€0.00', '€0.00', '0,00 €', '0,00 €', '0,00 €', '€ 0,00', '0,00 €'],
  ],
  [
    'a cost',
    () => formatCost(1234.5, 'EUR'),
    [
      ...['€1,234.50', '€1,234.50', '1.234,50 €', '1234,50 €'],
      ...['1234,50 €', '€ 1.234,50', '1234,50 €'],
    ],
  ],
  ['no price known', () => formatPricePerKWh(null, 'EUR'), ['–']],
  [
    'a free kWh',
    () => formatPricePerKWh(0, 'EUR'),
    ['0c/kWh', '0c/kWh', '0ct/kWh', '0c/kWh', '0c/kWh', '0ct/kWh', '0c/kWh'],
  ],
  [
    'a price',
    () => formatPricePerKWh(0.125, 'EUR'),
    ['12.5c/kWh', '12.5c/kWh', '12,5ct/kWh', '12,5c/kWh', '12,5c/kWh', '12,5ct/kWh', '12,5c/kWh'],
  ],
  ['pence', () => formatPrice(0.12, 'GBP'), ['12p']],
  [
    'one point',
    () => missing(1),
    [
      ...['Earn 1 more point to claim', 'Earn 1 more point to claim', 'Dir fehlt noch 1 Punkt'],
      ...['Te falta 1 punto', 'Ti manca 1 punto per riscattarlo', 'Nog 1 punt te gaan'],
      'Ganha mais 1 ponto para resgatares',
    ],
  ],
  [
    'many points',
    () => missing(20),
    [
      ...['Earn 20 more points to claim', 'Earn 20 more points to claim'],
      ...['Dir fehlen noch 20 Punkte', 'Te faltan 20 puntos'],
      ...['Ti mancano 20 punti per riscattarlo', 'Nog 20 punten te gaan'],
      'Ganha mais 20 pontos para resgatares',
    ],
  ],
  [
    'a day in a row',
    () => formatDay(DAY, 'rowDay'),
    [
      'Thu 03 Dec',
      'Thu, Dec 3',
      'Do. 03. Dez.',
      'jue. 03 dic.',
      'gio 03 dic',
      'do. 03 dec.',
      'Qui 03 dez',
    ],
  ],
  [
    'a day',
    () => formatDay(DAY, 'shortDay'),
    [
      ...['Thu 3rd Dec', 'Thu, Dec 3', 'Do. 3. Dez.', 'jue. 3 dic.'],
      ...['gio 3 dic', 'do. 3 dec.', 'Qui, 3 dez'],
    ],
  ],
  [
    'a moment',
    () => formatDay(DAY, 'longMoment'),
    [
      ...['Thursday 03 December 2026 - 14:05', 'Thursday, December 3, 2026 - 2:05 PM'],
      ...['Donnerstag, 3. Dezember 2026, 14:05', 'jueves, 3 de diciembre de 2026, 14:05'],
      ...['giovedì 3 dicembre 2026, 14:05', 'donderdag 3 december 2026, 14:05'],
      'Quinta-feira, 3 de dezembro de 2026, 14:05',
    ],
  ],
  [
    'the end of an offer',
    () => moment(DAY).format(DATE_FORMAT),
    [
      ...['3 Dec 2026', 'Dec 3, 2026', '3. Dez. 2026', '3 de dic. de 2026'],
      ...['3 dic 2026', '3 dec. 2026', '3 de dez de 2026'],
    ],
  ],
  [
    'a range of days',
    () => formatMonthTo(moment(DAY)),
    [
      ...['1 to 3 December', 'December 1 to 3', '1. bis 3. Dezember', 'Del 1 al 3 de diciembre'],
      ...['1 – 3 dicembre', '1 t/m 3 december', '1 a 3 de dezembro'],
    ],
  ],
  [
    'the first day alone',
    () => formatMonthTo(moment('2027-01-01T09:00')),
    [
      ...['1 January', 'January 1', '1. Januar', '1 de enero'],
      ...['1 gennaio', '1 januari', '1 de janeiro'],
    ],
  ],
];

describe.each(LANGUAGES)('on a phone in %s', (languageTag) => {
  beforeAll(() => {
    const languageCode = languageTag.split('-')[0];
    jest.mocked(getLocales).mockReturnValue([{ languageTag, languageCode } as Locale]);
    setLocale();
  });

  test.each(FIGURES)('%s', (_, write, texts) => {
    const expected = texts.length === 1 ? texts[0] : texts[LANGUAGES.indexOf(languageTag)];
    // Figures keep to their units with blanks that don't break.
    expect(write().replace(/\s/g, ' ')).toBe(expected);
  });
});
