import { formatPhoneNumber, isValidPhoneNumber, unformatPhoneNumber } from './phoneNumbers';

let mockCountry = 'US';
jest.mock('#/platform/locales', () => ({ getDeviceCountryCode: () => mockCountry }));

test.each([
  ['US', '2025550123', '(202) 555-0123', '+12025550123'],
  ['US', '+1 202-555-0123', '(202) 555-0123', '+12025550123'],
  ['US', '+49 30 901820', '+49 30 901820', '+4930901820'],
  ['DE', '+12025550123', '+1 202 555 0123', '+12025550123'],
  ['US', '12', '12', undefined],
])('on a phone in %s, %s reads %s and is sent as %s', (country, text, shown, sent) => {
  mockCountry = country;
  expect(formatPhoneNumber(text)).toBe(shown);
  expect(unformatPhoneNumber(text)).toBe(sent);
  // What is shown can be sent again.
  expect(unformatPhoneNumber(shown)).toBe(sent);
});

test.each([
  ['(202) 555-0123', true],
  ['(555) 123-4567', false],
  ['', false],
])('the number "%s" is valid: %p', (text, isValid) => {
  mockCountry = 'US';
  expect(isValidPhoneNumber(text)).toBe(isValid);
});
