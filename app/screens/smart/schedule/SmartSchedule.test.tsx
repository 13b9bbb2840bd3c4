/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { moment } from '#/i18n/dates';
import { navigationRef } from '#/navigation/navigationService';
import { getSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import type { ScheduleDay, SmartScheduleRecord } from '#/redux/smartSchedule/types';
import { store } from '#/redux/store';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { changeElsewhere, control, holdAnswer, read, until } from '../../../../jest/session';
import { testOnAndroid, testOnIos } from '../../../../jest/systems';
import { untilRead } from '../../../../jest/ways';

const mockPicker = jest.fn();
jest.mock('@react-native-community/datetimepicker', () => (props: object) => {
  mockPicker(props);
  return null;
});

beforeEach(() => control('reset'));
afterEach(() => jest.restoreAllMocks());

test('two quick presses on a day open it once', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  const day = await screen.findByTestId('row-schedule-SAT');
  // However long a busy machine takes for them, they come at the same moment.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await fireEvent.press(day);
  await fireEvent.press(day);
  const opened = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(opened).toEqual(['SmartSchedule', 'SmartScheduleEdit']);
});

const ENDPOINT = '/devices/11/smart-schedule/';

/** Another phone of the household gives the days another time. */
const changeTimeElsewhere = (days: ScheduleDay[], ready_by_time = '05:00') =>
  changeElsewhere('patch', ENDPOINT, {
    new_schedule_groups: [{ days, ready_by_time, keep_battery_warm: false }],
  });

const planOf = async (day: ScheduleDay) =>
  (await read<SmartScheduleRecord>(ENDPOINT)).schedule_groups.find(({ days }) =>
    days.includes(day),
  );

test('an editor shows what was changed elsewhere before it opened', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  const row = await screen.findByTestId('row-schedule-SAT');
  await changeTimeElsewhere(['SAT', 'SUN']);
  await press(row);
  await waitFor(() =>
    expect(within(screen.getByTestId('row-ready-by-time')).getByText(/5:00/)).toBeOnTheScreen(),
  );
});

test('two phones change the time and the battery of the same days, and both stay', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-SAT');
  await untilRead(
    'Active days',
    'Editing days or ready by times will override your existing schedule settings.',
    ...['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'],
    ...['Ready by time', '9:00 AM'],
    ...['Precondition battery', 'Temporarily overrides price settings.', 'Done'],
  );
  await pressText('Precondition battery');
  const { keep_battery_warm } = (await planOf('SAT')) ?? {};
  await changeTimeElsewhere(['SAT', 'SUN']);
  await press('button-schedule');
  await untilRead(
    'Schedule conflict',
    'Would you like to save these changes to your schedule? This will override existing ready by times.',
    ...['Save', 'Cancel'],
  );
  await pressText('Cancel');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  await press('button-schedule');
  await pressText('Save');
  await untilScene('SmartSchedule');
  expect(await planOf('SAT')).toMatchObject({
    ready_by_time: '05:00',
    keep_battery_warm: !keep_battery_warm,
  });
});

test('a day gets a plan of its own', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await untilRead(
    'Smart schedule',
    'Add up to 7 different ready by times – one for each day of the week.',
    ...['Ready by times', 'Weekdays', '7:00 AM', 'Weekends', '9:00 AM', 'Override schedule'],
  );
  await screen.findByText(/^To override your next ready by time, edit To(day|morrow)\.$/);
  await waitFor(() =>
    expect(screen.getByTestId('button-override')).toHaveTextContent(
      /^To(day|morrow)[79]:00 AMEdit$/,
    ),
  );
  await pressText('Add new time');
  await untilRead('Add active days', 'Adding days will override your existing schedule settings.');
  await press(screen.getByLabelText('Saturday'));
  await pressText('Precondition battery');
  await pressText('Add');
  await pressText('Save');
  expect(await screen.findByText('Success! Schedule saved.')).toBeOnTheScreen();
  expect(await screen.findByTestId('row-schedule-SAT')).toHaveTextContent('Saturday7:00 AM');
  expect(await planOf('SAT')).toMatchObject({ days: ['SAT'], keep_battery_warm: true });
});

test('a day leaves its group only after a question', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  expect(await screen.findByTestId('row-schedule-SAT')).toHaveTextContent('Weekends9:00 AM');
  await press('row-schedule-SAT');
  expect(await screen.findByText('Active days')).toBeOnTheScreen();
  for (const [answer, isStaying] of [
    ['Cancel', true],
    ['Remove', false],
  ] as const) {
    await press(await screen.findByLabelText('Sunday'));
    await untilRead(
      'Remove from selection?',
      'Removing Sunday from this selection resets it. It will default to 7:00 AM.',
      ...['Remove', 'Cancel'],
    );
    await pressText(answer);
    await waitFor(() => expect(screen.queryByText(answer)).toBeNull());
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(isStaying ? 2 : 1);
  }
  await press(screen.getByLabelText('Help'));
  await screen.findByText('How does smart schedule work?');
  await untilRead(
    'Editing your schedule',
    'Press a time to change it for all its days.',
    'Remember: Changes start with the next charge',
    'Adding a new schedule',
    'Press Add and choose the days that need another time.',
    'Remember: Each day has one ready by time',
    'Removing a ready by time',
    'Take a day out of its group to reset it to 7:00 AM.',
    "Remember: Every day needs a ready by time. You can't delete a day 🗑",
    'Overriding your schedule',
    'Need your car at another time just once? Change the next ready by time.',
    'Remember: After that your weekly schedule goes on as before',
    'Preconditioning your battery',
    'Charging ends close to your ready by time, so that the battery is warm when you set off.',
    'Remember: This can cost a little more',
  );
  await press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByText('How does smart schedule work?')).toBeNull());
});

test('who removes a day that has the default time anyway reads that nothing has changed', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-MON');
  await press(await screen.findByLabelText('Monday'));
  await pressText('Remove');
  await pressText('Done');
  await pressText('Save');
  await untilRead('No changes made. Removing a day from a selection resets it to 7:00 AM.');
});

/** It is noon at home, here and on the server: no hour that matters strikes while a test runs. */
async function waitForNoon() {
  const { now } = Date;
  const noon = moment.tz('Europe/London').add(1, 'day').startOf('day').hour(12);
  const wait = noon.valueOf() - now();
  jest.spyOn(Date, 'now').mockImplementation(() => now() + wait);
  await control('clock', { advance_seconds: wait / 1000 });
}

// A sheet of an iPhone tells when it has gone, which none does here.
testOnAndroid('the next charge gets another time on the day that the question names', async () => {
  await waitForNoon();
  await openSession('anna');
  await renderScreen('SmartSchedule');
  for (const answer of ['Cancel', 'Okay']) {
    await press('button-override');
    await waitFor(() => expect(mockPicker).toHaveBeenCalled());
    const [{ onValueChange }] = mockPicker.mock.lastCall;
    await act(async () => onValueChange({}, new Date('2000-01-01T17:00Z')));
    await untilRead(
      'Override schedule once',
      'Your vehicle will next be ready at 5:00 PM today. After that, it will follow your smart schedule.',
    );
    await pressText(answer);
  }
  await untilRead('One-time override saved.');
  expect(screen.getByTestId('button-override')).toHaveTextContent(/^Today5:00 PM/);

  await press('row-schedule-SAT');
  await press('row-ready-by-time');
  const [{ onValueChange }] = mockPicker.mock.lastCall;
  await act(async () => onValueChange({}, new Date('2000-01-01T18:00Z')));
  await untilRead('Ready by time', '6:00 PM');
});

testOnIos('a sheet asks for the time, and closes with it', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('button-override');
  await untilRead('When do you need your vehicle?', 'Set time');
  await press('button-set-time');
  await waitFor(() => expect(screen.queryByText('Set time')).toBeNull());
});

testOnIos('who is abroad hears of both time zones, and chooses one', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await untilRead(
    ...['Charging time zone', 'Europe/London', 'Are your time zones correct?'],
    'Your device time zone is America/New_York. Your charging time zone is Europe/London.',
  );
  await press('row-timezone');
  await untilRead('Choose a charging time zone', 'Save');
  await fireEvent(await screen.findByTestId('timezone-picker'), 'valueChange', 0, 0);
  await pressText('Save');
  await waitFor(() => expect(screen.getByTestId('row-timezone')).not.toHaveTextContent(/London/));
});

test('days that were separated elsewhere aren’t edited together', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-SAT');
  await untilScene('SmartScheduleEdit');
  await changeTimeElsewhere(['SAT']);
  await act(async () => store.dispatch(getSmartScheduleRequest()));
  await untilScene('SmartSchedule');
  expect(await screen.findByText(/was changed elsewhere/)).toBeOnTheScreen();
});

test('a change that was saved although the answer is lost is said to be saved', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-SAT');
  await pressText('Precondition battery');
  await press('button-schedule');
  await control('next', { path: '/devices/11/smart-schedule', method: 'PATCH', lost: true });
  await pressText('Save');
  await untilScene('SmartSchedule');
  expect(await screen.findByText(/Schedule saved/)).toBeOnTheScreen();
});

test('what is changed after a lost answer isn’t said to be saved with it', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-SAT');
  await pressText('Precondition battery');
  await press('button-schedule');
  const before = await planOf('SAT');
  await control('next', { path: '/devices/11/smart-schedule', method: 'PATCH', lost: true });
  const first = holdAnswer(ENDPOINT);
  await pressText('Save');
  await until(first.isHeld);
  const look = holdAnswer(ENDPOINT);
  first.release();
  await until(look.isHeld);
  await pressText('Precondition battery');
  look.release();
  await press('button-schedule');
  await pressText('Save');
  await screen.findByText(/Schedule saved/);
  expect(await planOf('SAT')).toEqual(before);
});
