import { moment } from '#/i18n/dates';
import { isEVSEOnline } from './slice';

const ago = (seconds: number) => moment().subtract(seconds, 'seconds').toISOString();

test.each([
  ['the car 14:59 minutes ago', { vehicle_modified_at_externally: ago(899) }, true],
  ['the car 15 minutes ago', { vehicle_modified_at_externally: ago(900) }, false],
  [
    'the car long ago, the charger just now',
    { vehicle_modified_at_externally: ago(9000), evse_modified_at_externally: ago(1) },
    false,
  ],
  ['only the charger', { evse_modified_at_externally: ago(300) }, true],
  ['nobody', {}, false],
])('is it online when we heard of %s?', (_, status, expected) => {
  expect(isEVSEOnline(status)).toBe(expected);
});
