import { moment } from '#/i18n/dates';
import { transformHardwareState } from './hardwareState';

test('the reports of car and charger are put into words', () => {
  const time = moment().startOf('day').add(1, 'minute');
  const last_updated = time.format();
  expect(transformHardwareState({ charger: { state: 'ONLINE_CHARGING', last_updated } })).toEqual({
    charger: {
      formattedState: 'Online, Charging',
      formattedLastUpdated: `Today, ${time.format('LT')}`,
      additionalIcon: { fill: 'icon.list.status.positive.fill', name: 'Bolt', set: 'solid' },
    },
  });
  // What a newer server may say.
  expect(
    transformHardwareState({ vehicle: { state: 'ASLEEP' as 'OFFLINE', last_updated: '' } }),
  ).toEqual({ vehicle: {} });
});

test.each([undefined, null, {}])('without any report (%j) there is nothing to show', (hardware) => {
  expect(transformHardwareState(hardware)).toBeNull();
});
