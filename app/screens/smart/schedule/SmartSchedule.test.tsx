/** @jest-environment <rootDir>/jest/withBackend.js */
import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '#/navigation/navigationService';
import { openSession, renderScreen } from '../../../../jest/render';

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
