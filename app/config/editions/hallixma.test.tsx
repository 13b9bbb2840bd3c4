/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../jest/render';

jest.mock('#edition', () => jest.requireActual('./hallixma'));

test('the first screen speaks of no carbon, of which the edition shows nothing', async () => {
  await renderScreen('landing');
  expect(screen.getAllByText('Save money').length).toBeGreaterThan(0);
  expect(screen.queryByText(/carbon|environment/i)).toBeNull();
});
