import { APP_CONFIG } from '#/config/appConfig';
import { attribution } from '#/platform/attribution';
import { eventAnalytics } from '#/platform/eventAnalytics';
import { AnalyticsImpl } from './Analytics';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'this-phone' }));
jest.mock('#/platform/eventAnalytics');
jest.mock('#/platform/attribution');

const service = jest.mocked(eventAnalytics);
const system = { app_name: APP_CONFIG.APP_ID, app_version: expect.any(String) };

async function start(isOff = false) {
  jest.mocked(attribution.getDeviceId).mockResolvedValue('device-id');
  const analytics = new AnalyticsImpl(isOff);
  await analytics.initialise();
  return analytics;
}

/** What the service was told, in order. */
const told = () =>
  (['identify', 'track', 'screen', 'reset'] as const)
    .flatMap((kind) =>
      service[kind].mock.calls.map((values: unknown[], index) => ({
        entry: [kind, ...values],
        order: service[kind].mock.invocationCallOrder[index],
      })),
    )
    .sort((a, b) => a.order - b.order)
    .map(({ entry }) => entry);

beforeEach(() => jest.clearAllMocks());

test('a development build says nothing', async () => {
  const analytics = await start(true);
  analytics.setUserId(42);
  analytics.logDriverLoggedIn('emailpass');
  analytics.logScreenView('Dashboard');
  analytics.logDriverLoggedOut();
  await analytics.logAppOpen();
  expect(service.start).not.toHaveBeenCalled();
  expect(told()).toEqual([]);
});

test('a user is named at the sign-in and forgotten after the sign-out, which counts once', async () => {
  const analytics = await start();
  analytics.logDriverLoggedOut();
  expect(told()).toEqual([]);
  analytics.setUserId(42);
  analytics.logDriverLoggedIn('emailpass');
  analytics.logDriverLoggedOut();
  analytics.logDriverLoggedOut();
  expect(told()).toEqual([
    ['identify', '42'],
    ['track', 'driver_logged_in', { sign_in_method: 'emailpass', ...system }],
    ['track', 'driver_logged_out', system],
    ['reset'],
  ]);
  expect(analytics.userID).toBe('this-phone');
});

test("a screen view carries the user's program", async () => {
  const analytics = await start();
  analytics.setProgramDomain('sunny-county');
  analytics.logScreenView('Dashboard');
  expect(told()).toEqual([
    ['identify', 'this-phone', { driver_program_name: 'sunny-county' }],
    ['screen', 'Dashboard', { program_name: 'sunny-county', screen_name: 'Dashboard', ...system }],
  ]);
});

test('an install is told to both services, and only with an attribution id', async () => {
  const analytics = await start();
  await analytics.logAppInstall('');
  expect(told()).toEqual([]);
  await analytics.logAppInstall('device-id');
  expect(told().at(-1)).toEqual(['track', 'app_installed', system]);
  expect(attribution.logEvent).toHaveBeenCalledWith('app_installed', system);
});
