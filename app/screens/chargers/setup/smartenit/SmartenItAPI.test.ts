/** @jest-environment <rootDir>/jest/withBackend.js */
import { crashReporter } from '#/platform/crashReporter';
import { logError } from '#/utils/crashReporting';
import { control } from '../../../../../jest/session';
import { SmartenItAPI } from './SmartenItAPI';

// Jest hoists this above the imports, which matters because SmartenItAPI.ts reads the address
// once, when it loads.
jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getSmartenItApiUrl: () => `${globalThis.BACKEND_URL}/v2`,
}));

test('a charger that refuses the home’s Wi-Fi is reported without its password', async () => {
  const capture = jest.spyOn(crashReporter, 'captureException');
  await control('next', { path: '/v2/wifi/save', status: 500 });
  await SmartenItAPI.saveNetworkDetails('Home', 'very-secret').catch((error) => logError(error));
  const [error] = capture.mock.lastCall ?? [];
  expect(error).toMatchObject({ message: 'Request failed with status code 500' });
  // With `depth: null` nested objects are printed in full. An axios error would hold the posted
  // password in its `config.data`, so passing one on would fail here.
  expect(require('node:util').inspect(error, { depth: null })).not.toContain('very-secret');
});
