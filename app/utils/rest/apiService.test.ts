import { getEndpointFor } from '#/config/endpoints';
import { apiService } from './apiService';
import { clientV1 } from './client';

type Sent = { path?: string; body?: unknown };
const sent: Sent[] = [];
let answers: Record<string, unknown> = {};

beforeEach(() => {
  sent.length = 0;
  answers = {};
  clientV1.defaults.adapter = async (config) => {
    const { url = '', data } = config;
    sent.push({ path: url, body: data && JSON.parse(data) });
    if (answers[url] instanceof Error) throw answers[url];
    return { config, data: answers[url], headers: {}, status: 200, statusText: '' };
  };
});

const form = {
  email: 'new@example.test',
  name: 'New User',
  password: 'secret',
  checkedMarketing: false,
  checkedTerms: true,
};

test.each([
  ['without the rest', { referredByCode: '' }, {}],
  [
    'with an attribution id but no app',
    { referredByCode: 'FRIEND', anonymous_id: 'a1', appsflyerApp: '', appsflyerId: 'device' },
    {
      referred_by_code: 'FRIEND',
      anonymous_id: 'a1',
      appsflyer_app: '',
      appsflyer_device_id: 'device',
    },
  ],
])('a sign-up %s', async (_, more, fields) => {
  await apiService.registerNewUser({ ...form, ...more });
  expect(sent[0].body).toEqual({
    email: 'new@example.test',
    name: 'New User',
    password: 'secret',
    gdpr_consent: false,
    terms_consent: true,
    client_id: expect.any(String),
    ...fields,
  });
});

test('a number plate finds a car with its battery, or none', async () => {
  answers['/vehicles/reg-lookup/'] = {
    make: { id: 1 },
    model: { id: 2 },
    trim: { id: 3 },
    battery_size: 77,
    reg_plate_id: 9,
  };
  const found = await apiService.getVehicleFromRegPlate('AB12 CDE');
  expect(sent[0].body).toEqual({ country_code: 'GBR', reg_plate: 'AB12 CDE' });
  expect(found.data).toEqual({
    make: { id: 1 },
    model: { id: 2 },
    trim: { id: 3, batterySize: 77 },
    regPlateId: 9,
  });
  answers['/vehicles/reg-lookup/'] = { make: null, model: null, trim: null };
  expect((await apiService.getVehicleFromRegPlate('X')).data.trim).toBeNull();
});

test('the vehicle database is whole or fails', async () => {
  answers = {
    '/vehicles/makes-user/': [{ icon: null, id: 1, make: 'Aurel' }],
    '/vehicles/models/': [{ id: 2, make: 1, model: 'One' }],
    '/vehicles/trims/': [{ id: 3, model: 2, trim: 'Long range', battery_size: 77 }],
  };
  expect(await apiService.getVehicleDatabase()).toEqual({
    makes: [{ icon: null, id: 1, name: 'Aurel' }],
    models: [{ id: 2, makeId: 1, name: 'One' }],
    trims: [{ id: 3, modelId: 2, name: 'Long range', batterySize: 77 }],
  });
  answers['/vehicles/trims/'] = new Error('down');
  await expect(apiService.getVehicleDatabase()).rejects.toThrow('down');
});

test('a typed address is only ever the searched text', async () => {
  await apiService.searchLocationAutocomplete('1 High St, Bath&at=0,0');
  expect(sent[0].path).toBe(
    '/proxies/hereapi/autosuggest/?at=52.94923%2C-1.14395&q=1%20High%20St%2C%20Bath%26at%3D0%2C0',
  );
});

test('an endpoint that is missing or takes arguments fails before anything is sent', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(getEndpointFor('USER_PROGRAM_DETAIL_ENDPOINT')).toBe('/user-program-details/user/');
  expect(() => getEndpointFor('JOIN_PROGRAM_TIER_ENDPOINT')).toThrow(/returns a function/);
  expect(() => getEndpointFor('NO_SUCH' as any)).toThrow('could not find NO_SUCH');
  await expect(apiService.getBillingAccountsHallix()).rejects.toThrow('BILLING_ACCOUNTS_URL');
  expect(sent).toEqual([]);
});
