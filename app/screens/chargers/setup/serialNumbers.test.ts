import { type SerialMake, useConfigurationForCharger } from './serialNumbers';

test.each<[SerialMake, string, string[], string[]]>([
  [
    'chargepoint',
    'ChargePoint',
    ['012345678901'],
    ['01234567890', '0123456789012', '0123456789a1', ' 12345678901'],
  ],
  ['eo', 'EO', ['XX-12345', '  !?abcd'], ['XX-1234', 'XX-12345 ']],
  ['bg syncev', 'SyncEV', ['ABC123', '12345 '], ['ABC12']],
  ['wallbox', 'Wallbox', ['482913', '4829130000'], ['48291', '48291a', '482 913']],
  ['zaptec', 'Zaptec', ['Z', ' '], ['']],
])('%s: numbers for %s', (make, provider, good, bad) => {
  const { backendProvider, title, validateMethod } = useConfigurationForCharger(make);
  expect(backendProvider).toBe(provider);
  expect(title).toMatch(make === 'chargepoint' ? 'charger' : provider);
  expect(good.filter((text) => !validateMethod(text))).toEqual([]);
  expect(bad.filter(validateMethod)).toEqual([]);
});
