const SERVER = { EXPO_PUBLIC_API_URL: 'https://api.example' };
const UTILITY = {
  EXPO_PUBLIC_BILLING_ACCOUNTS_URL: '/accounts',
  EXPO_PUBLIC_SERVICE_ADDRESS_URL: '/address',
};

const { env } = process;
afterEach(() => {
  process.env = env;
});

function readConfig(settings: Record<string, string>) {
  process.env = { ...env, EXPO_PUBLIC_API_URL: undefined, ...settings } as typeof env;
  let config: { runtimeVersion?: string } = {};
  jest.isolateModules(() => {
    config = require('../../app.config').default;
  });
  return config;
}

test.each([
  ['an update without a server', { UPDATE_URL: 'https://updates.example' }, /EXPO_PUBLIC_API_URL/],
  [
    'an update for this very machine',
    { UPDATE_URL: 'https://updates.example', EXPO_PUBLIC_API_URL: 'http://localhost:8090' },
    /EXPO_PUBLIC_API_URL/,
  ],
  [
    'a utility’s edition without its services',
    { ...SERVER, EDITION: 'hallixma' },
    /BILLING_ACCOUNTS_URL, EXPO_PUBLIC_SERVICE_ADDRESS_URL/,
  ],
  [
    'a utility’s edition with plans, but without theirs',
    { ...SERVER, ...UTILITY, EDITION: 'hallixny' },
    /needs EXPO_PUBLIC_SUBSCRIPTION_HISTORY_URL/,
  ],
  ['an edition that doesn’t exist', { EDITION: 'orvan' }, /Use one of: orvane/],
])('%s is refused', (_, settings, sentence) => {
  expect(() => readConfig(settings)).toThrow(sentence);
});

test('a bundle without a server fits none of the apps that have one', () => {
  const released = readConfig({ ...SERVER, UPDATE_URL: 'https://updates.example' });
  expect(readConfig({}).runtimeVersion).not.toBe(released.runtimeVersion);
  expect(readConfig({ ...SERVER, ...UTILITY, EDITION: 'hallixma' })).toBeDefined();
});
