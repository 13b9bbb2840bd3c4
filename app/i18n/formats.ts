import type { BuildInfo } from '#/config/build';
import type { ScheduleDay } from '#/redux/smartSchedule/types';
import { safeObjectValue } from '#/utils/safeObjectValue';
import {
  formatCurrency,
  formatNumber,
  formatPrice,
  getNumberFormat,
  isKnown,
  UNKNOWN,
} from './currency';
import { inZone, type Moment, moment } from './dates';
import { type TranslationKey, translate } from './translator';

export const convertNumberToLocalisedString = (
  value: number,
  maximumFractionDigits = 1,
  minimumFractionDigits = 0,
) => formatNumber(value, { minimumFractionDigits, maximumFractionDigits });

/** What a number in the locale's form is made of, besides its digits. */
function getSeparators() {
  const format = getNumberFormat();
  const digits = Array.from({ length: 10 }, (_, digit) => format.format(digit));
  const dropDigits = (sample: number) =>
    [...format.format(sample)].filter((character) => !digits.includes(character)).join('');
  return { group: dropDigits(11111), decimal: dropDigits(1.1), digits };
}

/** The same with the digits and signs that a program reads: "−۱۲٫۵" is "-12.5". */
export function toPlainDigits(text: string) {
  const { digits } = getSeparators();
  return [...text]
    .map((character) => {
      const digit = digits.indexOf(character);
      return digit >= 0 ? String(digit) : character;
    })
    .join('')
    .replace(/[\u061c\u200e]/g, '')
    .replace('−', '-')
    .replace('٫', '.');
}

/** Reads a number that the user has typed in the locale's form. */
export function convertLocalisedStringToNumber(text: string) {
  const { group, decimal } = getSeparators();
  const plain = toPlainDigits(text.replaceAll(group, ''));
  return Number.parseFloat(plain.replace(decimal, '.'));
}

/**
 * "18 kWh": a number with its unit, which never stand on two lines. Without a number of digits it is
 * a whole one, and only what is small keeps a digit.
 */
export function formatWithUnit(value: number | null | undefined, unit: string, digits?: number) {
  if (!isKnown(value)) return UNKNOWN;
  const places = digits ?? (Math.abs(value) > 1 ? 0 : 1);
  return `${convertNumberToLocalisedString(value, places)}\u00a0${unit}`;
}

/** "50%", or "50 %" where people write it so. */
export const formatPercent = (value?: number | null) =>
  isKnown(value)
    ? formatNumber(value / 100, { style: 'percent', maximumFractionDigits: 0 })
    : UNKNOWN;

/** What follows the number of a percentage, for where it has letters of its own. */
export const getPercentSign = () => formatPercent(0).replace(convertNumberToLocalisedString(0), '');

const kWhUnit = () => translate('unit.KWH');

export const formatKWh = (kWh?: number | null, digits?: number) =>
  formatWithUnit(kWh, kWhUnit(), digits);
export const formatKW = (kW?: number | null, digits = 1) => formatWithUnit(kW, 'kW', digits);

/** "23.5p/kWh", from a price in major units. There is none without a currency. */
export function formatPricePerKWh(
  price?: number | null,
  currency?: string | null,
  isMajor = false,
) {
  return isKnown(price) && currency
    ? `${formatPrice(price, currency, isMajor)}/${kWhUnit()}`
    : UNKNOWN;
}

export const formatCost = (amount?: number | null, currency?: string | null) =>
  formatCurrency(amount, currency);
/** Whole amounts go without decimals. */
export const formatAmount = (amount?: number | null, currency?: string | null) =>
  formatCurrency(amount, currency, false, Number.isInteger(amount) ? 0 : undefined);
export const formatBillCredits = formatCost;

const CO2_UNITS = {
  g: 'unit.G_KWH',
  g_co2: 'unit.G_KWH_CO2',
  kg: 'unit.KG_CO2',
  lb: 'unit.LB_CO2',
  oz: 'unit.OZ_KWH',
  oz_co2: 'unit.OZ_KWH_CO2',
} as const;

export function formatCo2(value?: number | null, unit?: keyof typeof CO2_UNITS) {
  return unit ? formatWithUnit(value, translate(CO2_UNITS[unit]), 1) : '';
}

const KG_PER_POUND = 0.45359237;
const OUNCES_PER_GRAM = 0.035274;

const CONVERSIONS: Record<string, Record<string, (value: number) => number>> = {
  kg: { lb: (kg) => kg / KG_PER_POUND },
  g: {
    lb: (g) => g / 1000 / KG_PER_POUND,
    oz: (g) => g * OUNCES_PER_GRAM,
    kg: (g) => g / 1000,
  },
};

export function convertWeightUnits(value: number | null | undefined, from: string, to: string) {
  const targets = safeObjectValue(CONVERSIONS, from);
  if (!value || !targets) return value;
  return safeObjectValue(targets, to)?.(value);
}

export function formatWeightInGrams(grams?: number): { total?: string; unit?: 'kg' | 'g' } {
  if (!grams) return {};
  return grams >= 1000
    ? { total: convertNumberToLocalisedString(grams / 1000, 1), unit: 'kg' }
    : { total: convertNumberToLocalisedString(grams, 0), unit: 'g' };
}

const DAY_NAMES = {
  MON: 'monday',
  TUE: 'tuesday',
  WED: 'wednesday',
  THU: 'thursday',
  FRI: 'friday',
  SAT: 'saturday',
  SUN: 'sunday',
} as const satisfies Record<ScheduleDay, string>;

export function getDayString(day: string) {
  const name = `smartSchedule.${safeObjectValue(DAY_NAMES, day) ?? DAY_NAMES.SUN}` as const;
  return {
    longName: translate(name),
    shortName: translate(`${name}Short`),
    shortNameDaySelector: translate(`${name}ShortDaySelector`),
  };
}

const isWeekend = (day: string) => day === 'SAT' || day === 'SUN';

/** "Weekdays", "Mon and Sat" or "Mon, Wed and Fri". */
export function formatScheduleDays(days?: string[] | null) {
  if (!days?.length) return '';
  if (days.length === 1) return getDayString(days[0]).longName;
  if (days.length === 7) return translate('smartSchedule.everyDay');
  if (days.length === 2 && days.every(isWeekend)) return translate('smartSchedule.weekends');
  if (days.length === 5 && !days.some(isWeekend)) return translate('smartSchedule.weekdays');
  const names = days.map((day) => getDayString(day).shortName);
  const first = names.slice(0, -1).join(', ');
  return `${first} ${translate('smartSchedule.and')} ${names.at(-1)}`;
}

/** A day as the language puts it together: "Tue 01 Dec", "Di. 01. Dez.". */
export const formatDay = (
  time: string | Moment | null | undefined,
  pattern: 'dayAndMonth' | 'shortDay' | 'rowDay' | 'rowDayAndYear' | 'longMoment',
  zone?: string | null,
) => (time ? inZone(time, zone).format(translate(pattern)) : '');

type PastPattern = 'shortDay' | 'rowDay';

/** The letters of the calendar for a day that may be long ago: one of another year names it. */
export const getPastPattern = (date: Moment, pattern: PastPattern) =>
  translate(date.isSame(moment(), 'year') ? pattern : 'rowDayAndYear');

export function formatPastDay(time: string | Moment, pattern: PastPattern, zone?: string | null) {
  const date = inZone(time, zone);
  return date.format(getPastPattern(date, pattern));
}

/** Many languages write days and months small; a heading begins with a capital all the same. */
export const asHeading = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

/** "1 to 24 December": the days of a month up to this one. */
export function formatMonthTo(last: Moment) {
  if (last.date() === 1) return formatDay(last, 'dayAndMonth');
  const month = last.format('MMMM');
  return translate('chargeSessionExport.dateRange', { first: 1, last: last.date(), month });
}

/** "Today" and "Tomorrow" alone; any other day as the calendar of the language says it. */
export function formatTodayTomorrow(date: string | Moment) {
  const literal = (key: TranslationKey) => `[${translate(key)}]`;
  return moment(date).calendar({
    sameDay: literal('Today'),
    nextDay: literal('Tomorrow'),
    sameElse: 'll',
  });
}

/** "07:00 tomorrow": the moment for which a car is being charged. */
export const formatReadyByTime = (date: Moment) =>
  date.calendar({ sameDay: translate('todayAt'), nextDay: translate('tomorrowAt') });

export function formatZipCode(zip?: string | null, extension?: string | null) {
  const code = zip?.trim() ?? '';
  const rest = extension?.trim();
  return code && rest ? `${code}-${rest}` : code;
}

/** A charger's id as its label has it, with a blank after the fourteenth character. */
export const formatEnelXId = (id: string) =>
  id
    .replace(/\W/g, '')
    .replace(/^.{14}/, '$& ')
    .trim();

type ServiceAddress = Partial<
  Record<
    | 'address_street_name'
    | 'address_street_name_1'
    | 'address_street_name_2'
    | 'city'
    | 'zip_code'
    | 'zip_code_extension',
    string | null
  >
>;

/** The utility's service address in the form of the app's addresses. */
export function formatServiceAddressAsAppAddress(
  address: ServiceAddress | null | undefined,
  countryCode: string,
) {
  if (!address) return undefined;
  const street = address.address_street_name ?? '';
  const more = address.address_street_name_1;
  return {
    address1: street && more ? `${street}, ${more}` : street,
    address2: address.address_street_name_2 ?? '',
    city: address.city ?? '',
    countryCode,
    postalCode: formatZipCode(address.zip_code, address.zip_code_extension),
  };
}

export const numberValueToFloat = <Value>(value: Value) =>
  typeof value === 'string' ? Number.parseFloat(value) : value;

export type Degrees = number | string | null;
type Coordinate = { latitude?: Degrees; longitude?: Degrees };

/** The server sends coordinates as texts, the map wants numbers. */
export function normalizeCoordinate<Place extends Coordinate>(place: Place) {
  const { latitude = null, longitude = null } = place;
  if (latitude === null || longitude === null) return undefined;
  return {
    ...place,
    latitude: Number(numberValueToFloat(latitude)),
    longitude: Number(numberValueToFloat(longitude)),
  };
}
export const normalizeRegion = normalizeCoordinate;

export const formatAppVersion = (build: BuildInfo, label?: string) =>
  `${build.STAGING ? 'Staging' : ''} v${build.SEMVER_NUMBER} [${build.BUILD_NUMBER}] ${label || build.COMMIT_HASH}\n`;
