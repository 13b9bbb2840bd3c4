import { addDeveloperMenuItem } from '#/platform/developerMenu';
import { getPreference, setPreference } from '#/platform/preferences';
import { autoFillSignupEnabled, generateTestAccount, initAutoFill } from './autoFill';

let mockIsProduction = false;
jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  isProductionApp: () => mockIsProduction,
}));
jest.mock('#/platform/developerMenu', () => ({ addDeveloperMenuItem: jest.fn() }));

test('the choice is kept, and counts in no release', async () => {
  initAutoFill();
  const [[, toggle]] = jest.mocked(addDeveloperMenuItem).mock.calls;
  expect(autoFillSignupEnabled()).toBe(false);
  await toggle();
  expect(autoFillSignupEnabled()).toBe(true);
  expect(await getPreference('autoFillSignup')).toBe('true');
  mockIsProduction = true;
  expect(autoFillSignupEnabled()).toBe(false);
  await setPreference('autoFillSignup', 'false');
});

test('a made-up identity shares its stamp', () => {
  const { testEmail, testName } = generateTestAccount();
  expect(testEmail).toMatch(/^\d{8}-\d{6}-[a-z]{4}@/);
  expect(testName).toBe(`Test ${testEmail.split('@')[0]}`);
});
