/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '#/navigation/navigationService';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { getSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import { store } from '#/redux/store';
import { patch } from '#/utils/rest/client';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, until } from '../../../../jest/session';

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

test('a group that changes elsewhere is closed, so that it can’t be written back', async () => {
  await openSession('anna');
  await renderScreen('SmartSchedule');
  await press('row-schedule-SAT');
  await untilScene('SmartScheduleEdit');
  await patch({
    endpoint: `/devices/${getSelectedCarById(store.getState())}/smart-schedule/`,
    body: { new_schedule_groups: [{ days: ['SAT'], ready_by_time: '05:15' }] },
  });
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
  const path = '/devices/11/smart-schedule';
  await control('next', { path, method: 'PATCH', lost: true });
  const { isHeld, release } = holdAnswer(`${path}/`);
  await pressText('Save');
  await until(isHeld);
  await pressText('Precondition battery');
  release();
  await untilScene('SmartSchedule');
  expect(await screen.findByText(/was changed elsewhere/)).toBeOnTheScreen();
});
