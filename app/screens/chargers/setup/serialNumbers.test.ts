import { translate } from '#/i18n/translator';
import { type SerialMake, useConfigurationForCharger } from './serialNumbers';

test.each<[SerialMake, string, string[], string[], string]>([
  [
    'chargepoint',
    'ChargePoint',
    ['012345678901'],
    ['01234567890', '0123456789012', '0123456789a1'],
    'Enter 12 digits',
  ],
  ['eo', 'EO', ['XX-12345'], ['XX-1234', 'XX-123456'], 'Enter 8 characters'],
  ['bg syncev', 'SyncEV', ['ABC123'], ['ABC12'], 'Enter a full serial number'],
  [
    'wallbox',
    'Wallbox',
    ['482913', '4829130000'],
    ['48291', '48291a'],
    'Please enter a valid serial number.',
  ],
  ['zaptec', 'Zaptec', ['Z'], [''], 'Please enter a valid serial number.'],
])('%s: numbers for %s', (make, provider, good, bad, refusal) => {
  const { backendProvider, title, invalidTextInput, validateMethod } =
    useConfigurationForCharger(make);
  expect(backendProvider).toBe(provider);
  expect(title).toMatch(make === 'chargepoint' ? 'charger' : provider);
  expect(translate(invalidTextInput, { input: '' })).toBe(refusal);
  expect(good.filter((text) => !validateMethod(text))).toEqual([]);
  expect(bad.filter(validateMethod)).toEqual([]);
});
