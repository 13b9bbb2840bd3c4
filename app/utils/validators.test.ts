import {
  type AddressField,
  getErrorMessage,
  getInputFields,
  isAddressValid,
  isVINValid,
  validateEmail,
} from './validators';

const LABEL = 'a'.repeat(63);

test.each([
  'ANNA@Example.TEST',
  '.anna..marsh.@example.test',
  "o'neil+cars@sub.example.test",
  `anna@${LABEL}.test`,
])('%s is an e-mail address', (text) => {
  expect(validateEmail(text)).toBe(true);
});

test.each([
  '',
  '@example.test',
  'anna@',
  'anna@example',
  'anna@home@example.test',
  'anna@-example.test',
  'anna@example-.test',
  'anna@example..test',
  'anna@example.test.',
  ' anna@example.test',
  'anna@example.test\n',
  'änna@example.test',
  `anna@a${LABEL}.test`,
])('%j is none', (text) => {
  expect(validateEmail(text)).toBe(false);
});

test.each([
  ['1HGCM82633A004352', true],
  ['1hgcm82633a004352', true],
  ['1HGCM82633A00435', false],
  ['1HGCM82633A0043521', false],
  ['IHGCM82633A004352', false],
  ['1HGCM82633A00435q', false],
  ['', false],
  [null, false],
  [1234567, false],
])('the vehicle number %p: %s', (value, isValid) => {
  expect(isVINValid(value)).toBe(isValid);
});

test.each([
  [null, ''],
  ['Try again', 'Try again'],
  [{ userMessage: '', message: 'Timeout' }, 'Timeout'],
  [{ userMessage: 'Try again', message: 'Timeout' }, 'Try again'],
  [{}, ''],
])('of the error %j the banner says "%s"', (error, text) => {
  expect(getErrorMessage(error)).toBe(text);
});

const [UK, TEXAS] = [1, 2];

test.each<[number, Partial<Record<AddressField, string>>, [boolean, AddressField[]]]>([
  [UK, { Line1: '1', Postcode: 'N1 9G' }, [true, []]],
  [UK, { Line1: '', Postcode: 'N1 9' }, [false, ['Line1', 'Postcode']]],
  [UK, { Line1: '1 High Street' }, [false, ['Postcode']]],
  // The state only has to be there.
  [TEXAS, { Line1: '1', State: '', Zipcode: '73301' }, [true, []]],
  [TEXAS, { Line1: '1', Zipcode: '73301' }, [false, ['State']]],
])('a consent of type %i judges the address %j', (type, address, verdict) => {
  expect(isAddressValid(address, getInputFields(type).required)).toEqual(verdict);
});

test('an unknown consent asks for a British address, and no address is no verdict', () => {
  expect(getInputFields(3)).toEqual(getInputFields(UK));
  expect(getInputFields(null)).toEqual(getInputFields(UK));
  expect(isAddressValid(null, ['Line1'])).toEqual([null, []]);
  expect(isAddressValid({ Line1: '1' }, [])).toEqual([null, []]);
});
