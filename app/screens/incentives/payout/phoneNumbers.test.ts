import { formatPhoneNumber, isValidPhoneNumber, unformatPhoneNumber } from './phoneNumbers';

test.each([
  ['2025550123', '(202) 555-0123', '+12025550123'],
  ['+1 202-555-0123', '(202) 555-0123', '+12025550123'],
  ['+49 30 901820', '+49 30 901820', '+4930901820'],
  ['12', '12', undefined],
])('%s reads %s and is sent as %s', (text, shown, sent) => {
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
  expect(isValidPhoneNumber(text)).toBe(isValid);
});
