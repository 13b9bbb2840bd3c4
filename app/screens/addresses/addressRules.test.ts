import { getAddressFormat, getTwoLineAddress } from './addressFormats';
import { getPostalCodeName, validatePostalCode } from './postalCodes';
import { getRestOfLines } from './restOfLines';
import type { GeocodeHit } from './types';

test.each([
  ['HK', null],
  ['GB', 'postCode'],
  ['US', 'zipCode'],
  ['DE', 'postalRoutingNumber'],
  ['FR', 'postalCode'],
  ['', 'postalCode'],
])('the postal code of "%s" is called %s', (country, name) => {
  expect(getPostalCodeName(country)).toBe(name);
});

test.each([
  ['SW1A 2AA', 'GB', true],
  ['12345', 'GB', false],
  ['1012 lg', 'NL', true],
  ['12345-6789', 'US', true],
  [' 12345 ', 'US', true],
  ['', 'US', false],
  ['', 'AE', true],
  ['anything', 'AE', true],
  ['anything', '', true],
])('"%s" as a postal code of "%s": %s', (code, country, isValid) => {
  expect(validatePostalCode(code, country)).toBe(isValid);
});

test('a country without a format of its own takes the usual one', () => {
  expect(getAddressFormat('XK').format).toBe(
    'house_number road, settlement, region postcode, country',
  );
});

test.each([
  ['17 Beacon Hill', 'Flat 4', 'Flat 4'],
  ['Flat 4, 17 beacon hill', '', 'Flat 4'],
  ['Flat 4', '17 Beacon Hill', 'Flat 4'],
  ['17 Beacon Hill Apt 4', '', 'Apt 4'],
  ['17', 'Beacon Hill', ''],
  ['117 Beacon Hill', 'Flat 4', 'Flat 4'],
  ['Flat 4, 17 Beacon Hl', 'Rear', 'Flat 4, Rear'],
  ['Flat 17b, 17 Beacon Hl', '', 'Flat 17b'],
  ['Beaconsfield House, 17 Beacon Hl', '', 'Beaconsfield House'],
  ['Beacon House, 17a Beacon Hill', '', 'Beacon House'],
  ['17 Beacon Hl Apt 4', '', 'Apt 4'],
  ['Flat 4,17 Beacon Hl', '', 'Flat 4'],
])('"%s" and "%s" say "%s" besides the street', (address1, address2, rest) => {
  const entered = { address1, address2, city: '', postalCode: '', countryCode: 'GB' };
  expect(getRestOfLines(entered, '17 Beacon Hill')).toBe(rest);
});

test.each([
  ['Bahnhofstr. 12 a', 'Bahnhofstraße 12a', 'Hof'],
  ['Bahnhofstr. 12 a Parkhaus', 'Bahnhofstraße 12a', 'Parkhaus, Hof'],
  ['Bahnhofstr.12', 'Bahnhofstraße 12', 'Hof'],
  ['C/ Alcala, 12', 'Calle Alcalá, 12', 'Hof'],
  ['Lindenallee 8, Apartment 4', 'Lindenallee 8a', 'Apartment 4, Hof'],
  ['Calle de Mallorca 12, Bajo', 'Carrer de Mallorca, 12', 'Bajo, Hof'],
  ['12 Main St Apt 4', '12 N Main Street', 'Apt 4, Hof'],
  ['12 Main Street North Apt 4', '12 N Main Street', 'Apt 4, Hof'],
  ['1600 Pennsylvania Ave Apt 4', '1600 Pennsylvania Avenue NW', 'Apt 4, Hof'],
  ['10 Portland St Flat 3', '10 Great Portland Street', 'Flat 3, Hof'],
  ['12 N Main St North Tower', '12 N Main Street', 'North Tower, Hof'],
  ['12 rue Haute, boîte 3', 'Rue Haute 12', 'boîte 3, Hof'],
  ['C/Mayor, 12 3ºB', 'Calle Mayor, 12', '3ºB, Hof'],
  ['7 Green Ct Annex', '75 Green Court', 'Annex, Hof'],
  ['Pº de Goya 43, Bajo', 'Paseo de Goya, 43', 'Bajo, Hof'],
  ['Rosenhof', 'Lindenweg 5', 'Rosenhof, Hof'],
  ['Mill House', '7 Mill Road', 'Mill House, Hof'],
  ['Karl Marx Allee 12', 'Karl-Marx-Allee 12', 'Hof'],
  ['Calle Mayor, nº 12, 3ºB', 'Calle Mayor, 12', '3ºB, Hof'],
  ['ul. Długa 5/12', 'Długa 5', '12, Hof'],
  ['Rue Haute 12 Bât. C', '12 Rue Haute', 'Bât. C, Hof'],
  ['Unit 4/12 George St', '12 George Street', 'Unit 4, Hof'],
  ['Fő utca 3. fszt. 1.', 'Fő utca 3', 'fszt. 1., Hof'],
  ['12 Main St - Rear', '12 Main Street', 'Rear, Hof'],
  ['12 Main St Suite 200', '12 S Main Street', 'Suite 200, Hof'],
  ['12 Main St Suite 200', '12 Main Street SE', 'Suite 200, Hof'],
  ['12 Main St N.W.', '12 Main Street NW', 'Hof'],
  ['Lindenallee 8a Anbau', 'Lindenallee 8a', 'Anbau, Hof'],
  ['100 MLK Blvd Apt 9', '100 Martin Luther King Jr Blvd', 'Apt 9, Hof'],
  ['12 St Mary’s Flat 4', "12 St Mary's", 'Flat 4, Hof'],
])('who enters "%s" means "%s", and besides "%s"', (address1, street, rest) => {
  const entered = { address1, address2: 'Hof', city: '', postalCode: '', countryCode: '' };
  expect(getRestOfLines(entered, street)).toBe(rest);
});

const DOWNING = {
  countryCode: 'GBR',
  houseNumber: '10',
  street: 'Downing Street',
  city: 'London',
  postalCode: 'SW1A 2AA',
};

test.each<[string, GeocodeHit['address'], [string, string] | null]>([
  [
    'with a district',
    { ...DOWNING, district: 'Westminster' },
    ['10 Downing Street', 'Westminster, London SW1A 2AA'],
  ],
  ['without one', DOWNING, ['10 Downing Street', 'London SW1A 2AA']],
  [
    'house after the street',
    {
      countryCode: 'BEL',
      street: 'Rue Neuve',
      houseNumber: '12',
      postalCode: '1000',
      city: 'Brussels',
    },
    ['Rue Neuve 12', '1000 Brussels'],
  ],
  [
    'a junction',
    { countryCode: 'us', streets: ['Main St', 'Oak Ave'], city: 'Springfield', stateCode: 'MA' },
    ['Main St & Oak Ave', 'Springfield, MA'],
  ],
  [
    'country first',
    { countryCode: 'KAZ', stateCode: 'ALA', city: 'Almaty', street: 'Abay', houseNumber: '5' },
    ['ALA', 'Almaty, Abay, 5'],
  ],
  [
    'country in the middle',
    { countryCode: 'RUS', street: 'Arbat', houseNumber: '1', city: 'Moscow', postalCode: '119002' },
    ['Arbat 1', 'Moscow, RUS, 119002'],
  ],
  [
    'names that are words of the formats',
    { countryCode: 'GBR', houseNumber: '1', street: 'Old road', city: 'settlement $&' },
    ['1 Old road', 'settlement $&'],
  ],
  ['an unknown country', { ...DOWNING, countryCode: 'QQQ' }, null],
  ['no country', { ...DOWNING, countryCode: undefined }, null],
])('two lines: %s', (_, address, lines) => {
  expect(getTwoLineAddress(address)).toEqual(lines);
});
