/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control } from '../../../jest/session';

jest.mock('#edition', () => jest.requireActual('./hallixny'));
jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  isProductionApp: () => true,
}));

test('a member of the utility’s program can have the account verified', async () => {
  await control('reset');
  await openSession('emil');
  await renderScreen('Dashboard');
  await press(await screen.findByRole('button', { name: /Lakeside/ }));
  await untilScene('ProgramVerification');
});
