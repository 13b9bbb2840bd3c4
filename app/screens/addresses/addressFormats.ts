// How each country writes an address, from the house to the country.

import { toAlpha2 } from '#/i18n/countryCodes';
import type { GeocodeHit } from './types';

type AddressFormat = { codes: string[]; format: string };

const row = (codes: string, format: string): AddressFormat => ({
  codes: codes.split(' '),
  format,
});

const DEFAULT_ADDRESS_FORMAT = 'house_number road, settlement, region postcode, country';

const ADDRESS_FORMATS = [
  row(
    'AD AZ BL DZ FR GF GP LU MA MC MF MQ NC PF PM RE SN TF TN WF YT ZM',
    'house_number road, postcode settlement, country',
  ),
  row('AE', 'house_number road, settlement_part, settlement, region, country'),
  row('AF BW KP NI SO SR TD', 'road house_number, settlement_part, settlement, country'),
  row(
    'AG BB BZ CI CK DJ DM FJ GH GI GM GY MS MW NR NU RW SC SL TO UG ZW',
    'house_number road, settlement, country',
  ),
  row('AI', 'road house_number, settlement, postcode country'),
  row(
    'AL AT AX BA BE BQ BV CH CL CV CY CZ DE DK EE ET FI FO GE GL GR GW HN HR HT IL IS JO LI LR LT ME MK NL NO PL PS PT PW PY RO RS SD SE SI SJ TJ TR UY',
    'road house_number, postcode settlement, country',
  ),
  row('AM OM', 'house_number road, postcode, settlement, region, country'),
  row('AO CU LV SZ', 'road house_number, settlement, postcode, country'),
  row('AQ PN', 'house_number, settlement, country'),
  row('AR BG', 'road house_number, settlement_part, postcode settlement, country'),
  row('AS CA FM GU MH MP PR UM US VI', 'house_number road, settlement, region postcode, country'),
  row('AU CC CX HM NF', 'house_number road, settlement region postcode, country'),
  row(
    'AW BI BO CF CM CW EH ER GD GQ KI LC LY ML MO QA SB SS ST SX TL VC VU WS',
    'road house_number, settlement, country',
  ),
  row('BD', 'house_number road, settlement_part, settlement- postcode, country'),
  row('BF', 'house_number road, settlement, county, region, country'),
  row('BH BM KY LB LS MV NA SG SK', 'house_number road, settlement postcode, country'),
  row('BJ CD CG MR MU NE TG YE', 'house_number, road, settlement, country'),
  row('BN', 'house_number, road, settlement, region postcode, country'),
  row('BR', 'road house_number, settlement_part, settlement - region, postcode, country'),
  row('BS', 'road house_number, settlement, county, country'),
  row('BT', 'road house_number, settlement_part, settlement postcode, country'),
  row('BY KG KZ', 'country, region, postcode settlement, suburb, road, house_number'),
  row('CN', 'house_number road, settlement_part, county, postcode settlement, country'),
  row('CO MX', 'road house_number, settlement_part, postcode settlement, region, country'),
  row('CR', 'road house_number, region, settlement, settlement_part, postcode country'),
  row('DO', 'road house_number, settlement_part, settlement, region, postcode, country'),
  row('EC MN', 'road house_number, postcode, settlement, country'),
  row('EG TT ZA', 'house_number road, settlement_part, settlement, postcode, country'),
  row('ES MD MZ', 'road, house_number, postcode settlement, country'),
  row(
    'FK GB GG GS IM IO JE JM KH LK NZ SH TC TK TW',
    'house_number road, settlement_part, settlement postcode, country',
  ),
  row('GA', 'house_number road, settlement_part, settlement, country'),
  row('GN TZ', 'house_number road, postcode settlement, region, country'),
  row('GT', 'road house_number, postcode-settlement, country'),
  row('HU', 'settlement, road house_number, postcode, country'),
  row('ID', 'road house_number, settlement_part, settlement postcode, region, country'),
  row('IE', 'house_number road, settlement_part, settlement, county, country'),
  row('IN', 'house_number, road, settlement_part, settlement- postcode, region, country'),
  row('IQ', 'house_number settlement_part, road, settlement, postcode, country'),
  row('IT SM VA', 'road, house_number, postcode settlement county, country'),
  row('JP KR TH', 'house_number road, settlement_part, settlement, region postcode, country'),
  row('KE MM MT', 'house_number road, settlement, postcode, country'),
  row('KM', 'road house_number, settlement, settlement_part, country'),
  row('KN TV', 'house_number road, settlement, region, country'),
  row('KW', 'settlement_part, road, house_number postcode settlement, country'),
  row('LA TM', 'house_number, road, postcode settlement, country'),
  row('MG', 'house_number road, settlement_part, postcode settlement, country'),
  row('MY', 'house_number road, settlement_part, postcode settlement, region, country'),
  row('NG', 'house_number road, settlement postcode, region, country'),
  row('NP', 'road house_number, settlement, region postcode, country'),
  row('PA', 'road house_number, settlement_part, postcode, settlement, region, country'),
  row('PE', 'road house_number, settlement_part, settlement postcode, country'),
  row('PG', 'house_number road, settlement postcode region, country'),
  row('PH', 'house_number road, settlement, postcode region, country'),
  row('PK SA', 'house_number road, settlement_part, settlement postcode, country'),
  row('RU', 'road house_number, settlement_part, settlement, region, country, postcode'),
  row('SV', 'road house_number, postcode - settlement, region, country'),
  row('SY', 'road, house_number, settlement, country'),
  row('UA', 'road, house_number, settlement_part, settlement, postcode, country'),
  row('UZ', 'road house_number, settlement, region, country, postcode'),
  row('VE', 'road house_number, settlement postcode, region, country'),
  row('VG', 'house_number road, settlement, island, country, postcode'),
  row('VN', 'house_number, road, settlement_part, settlement, region postcode, country'),
];

export const getAddressFormat = (countryCode: string): AddressFormat =>
  ADDRESS_FORMATS.find(({ codes }) => codes.includes(countryCode)) ??
  row(countryCode, DEFAULT_ADDRESS_FORMAT);

type Address = GeocodeHit['address'];

/** What stands for each word of a format. */
function getParts(address: Address): Record<string, string | undefined> {
  const area = address.district ?? address.subdistrict;
  return {
    country: address.countryCode,
    county: address.county,
    house_number: address.houseNumber,
    island: area,
    postcode: address.postalCode,
    region: address.stateCode,
    region_part: address.county,
    road: address.streets?.length ? address.streets.join(' & ') : address.street,
    settlement: address.city,
    settlement_part: area,
    suburb: area,
  };
}

/** Puts the parts in the place of their words; what is missing leaves no comma or dash behind. */
const fill = (format: string, parts: Record<string, string | undefined>) =>
  format.replace(/[a-z_]+/g, (word) => parts[word] ?? '').replace(/^[\s,-]+|[\s,-]+$/g, '');

const STREET = /house_number,? road|road,? house_number/;

const getFormatOf = (countryCode?: string) => getAddressFormat(toAlpha2(countryCode) ?? '').format;

/** The street and the house, in the order of the country. */
export function getStreetLine(address: Address) {
  const [order] = getFormatOf(address.countryCode).match(STREET) ?? ['house_number road'];
  return fill(order, getParts(address));
}

/** The town with its postal code, in the order of the country. */
export function getTownLine({ city, countryCode, postalCode, stateCode }: Address) {
  const format = getFormatOf(countryCode);
  const parts = { settlement: city, region: stateCode, postcode: postalCode };
  const lines = format.split(', ').map((line) => fill(line, parts));
  // Some countries have got their postal codes only lately.
  if (!format.includes('postcode')) lines.push(postalCode ?? '');
  return lines.filter(Boolean).join(', ');
}

/** A found address as a title and a line below, the way its own country writes it. */
export function getTwoLineAddress(address: Address): [title: string, rest: string] | null {
  const country = toAlpha2(address.countryCode);
  if (!country) return null;
  const lines = getAddressFormat(country).format.replace(STREET, 'street').split(', ');
  // Everybody here lives in the country, so it is left out where it stands by itself.
  if (lines[0] === 'country') lines.shift();
  else if (lines.at(-1) === 'country') lines.pop();
  const parts = { ...getParts(address), street: getStreetLine(address) };
  const [title = '', ...rest] = lines.map((line) => fill(line, parts)).filter(Boolean);
  return [title, rest.join(', ')];
}
