import { API_CONFIG, getHallixBillingAccountsURL } from './apiConfig';

const range = { carId: 7, start: '2024-03-01T00:00:00.000+01:00', end: '2024-03-02T00:00:00.000Z' };
const dates = 'start=2024-03-01T00%3A00%3A00.000%2B01%3A00&end=2024-03-02T00%3A00%3A00.000Z';

test.each([
  [undefined, ''],
  [{ breakdownByPricingTier: false }, ''],
  [
    { breakdownBySessionType: true, interval: 'day' },
    '&interval=day&breakdown_by_session_type=true',
  ],
  [
    { includeAlternative: true, breakdownByPricingTier: true },
    '&breakdown_by_pricing_tier=true&include_alternative=true',
  ],
])('statistics with %j', (options, rest) => {
  expect(API_CONFIG.getStatisticsUrl(range, options)).toBe(
    `/devices/7/statistics/?${dates}${rest}`,
  );
});

test('what people type reaches the server as typed', () => {
  expect(API_CONFIG.getProgramVerificationDataEndpoint('email', 'a+b&c@x.example')).toBe(
    '/user-program-verification-data/?email=a%2Bb%26c%40x.example',
  );
  expect(API_CONFIG.getHomeBatteryModelsEndpoint('Sun & Co')).toBe(
    '/home-batteries/models/?makes=Sun%20%26%20Co',
  );
});

test('an address that this build lacks is named in the error', () => {
  expect(() => getHallixBillingAccountsURL({ ...API_CONFIG, BILLING_ACCOUNTS_URL: '' })).toThrow(
    'BILLING_ACCOUNTS_URL is not defined in API_CONFIG, but was requested',
  );
});
