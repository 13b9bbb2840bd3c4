/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { navigationRef } from '#/navigation/navigationService';
import { getSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import type { ScheduleDay, SmartScheduleRecord } from '#/redux/smartSchedule/types';
import { store } from '#/redux/store';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { changeElsewhere, control, holdAnswer, read, until } from '../../../../jest/session';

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
  await pressText('Precondition battery');
  const { keep_battery_warm } = (await planOf('SAT')) ?? {};
  await changeTimeElsewhere(['SAT', 'SUN']);
  await press('button-schedule');
  await pressText('Save');
  await untilScene('SmartSchedule');
  expect(await planOf('SAT')).toMatchObject({
    ready_by_time: '05:00',
    keep_battery_warm: !keep_battery_warm,
  });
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
