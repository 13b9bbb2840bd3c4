/** @jest-environment node */
import axios from 'axios';
import { startBackend } from './server.ts';

const HOUR = 3600;
const DAY = 24 * HOUR;
const ANNAS_CAR = 11;

let backend: Awaited<ReturnType<typeof startBackend>>;
let token = '';

beforeEach(async () => {
  backend = await startBackend({ port: 0, quiet: true });
});
afterEach(() => backend.close());

const call = (method: string, path: string, data?: object | string) =>
  axios.request({
    method,
    url: new URL(path, backend.url).href,
    data,
    headers: { Authorization: `Bearer ${token}` },
    validateStatus: () => true,
  });

const grant = (form: Record<string, string>) =>
  call('POST', '/o/token/', new URLSearchParams({ client_id: 'test', ...form }).toString());
const refresh = (refresh_token: string) => grant({ grant_type: 'refresh_token', refresh_token });

async function signIn(name: string) {
  const username = `${name}@example.test`;
  const { data } = await grant({ grant_type: 'password', username, password: 'Charge-me-8' });
  token = data.access_token;
  return data;
}

/** The access token ends with the hour, so time is moved first. */
async function advance(advance_seconds: number, name = 'anna') {
  await call('POST', '/_control/clock', { advance_seconds });
  await signIn(name);
}

const get = async (path: string) => (await call('GET', path)).data;
const statusOf = (car: number) => get(`/devices/${car}/dashboard/`);
const sessionsOf = (car: number) => get(`/v2/charging_sub_sessions?vehicle_id=${car}&page_size=1`);

test('a refresh token stays good until the pair that replaced it is used', async () => {
  const first = await signIn('anna');
  const lost = await refresh(first.refresh_token);
  const second = await refresh(first.refresh_token);
  expect([lost.status, second.status]).toEqual([200, 200]);
  token = second.data.access_token;
  expect((await call('GET', '/rest-auth/user/')).status).toBe(200);
  expect(await refresh(first.refresh_token)).toMatchObject({
    status: 400,
    data: { error: 'invalid_grant' },
  });
  expect((await refresh(second.data.refresh_token)).status).toBe(200);
});

test('an expired token is refused in a way that a browser can read', async () => {
  await signIn('anna');
  await call('POST', '/_control/expire');
  const answer = await call('GET', '/devices/vehicles/');
  expect(answer).toMatchObject({ status: 401, data: { detail: 'Access token expired.' } });
  expect(answer.headers['access-control-allow-origin']).toBe('*');
});

test('the Link header leads through every session once', async () => {
  await signIn('anna');
  const ids: string[] = [];
  let next: string | undefined = `/v2/charging_sub_sessions?vehicle_id=${ANNAS_CAR}&page_size=100`;
  while (next) {
    const { data, headers }: any = await call('GET', next);
    ids.push(...data.map(({ id }: { id: string }) => id));
    next = /<([^>]+)>; rel="next"/.exec(headers.link ?? '')?.[1];
  }
  expect(ids.length).toBeGreaterThan(200);
  expect(new Set(ids).size).toBe(ids.length);
});

test('a boost charges the car, however often it is looked at, and is one session', async () => {
  await signIn('anna');
  const { charge_level_percentage: before } = await statusOf(ANNAS_CAR);
  await call('POST', `/devices/${ANNAS_CAR}/boost/`);
  expect((await statusOf(ANNAS_CAR)).charging_state).toBe('BOOST_PREPARE');
  await advance(HOUR);
  const later = await statusOf(ANNAS_CAR);
  expect(later).toMatchObject({ charging_state: 'BOOST_NOW', is_charging: true });
  expect(later.charge_level_percentage).toBeGreaterThan(before);
  for (let hour = 0; hour < 5; hour += 1) {
    await advance(HOUR);
    await statusOf(ANNAS_CAR);
  }
  const [session] = await sessionsOf(ANNAS_CAR);
  expect(session).toMatchObject({ mode: 'BOOST', percentage_added: 90 - before });
});

test('charging is planned for the cheap hours below the price limit', async () => {
  await signIn('anna');
  const hours = async () => {
    const { scheduled_charge_times } = await statusOf(ANNAS_CAR);
    return scheduled_charge_times.map(({ timestamp }: { timestamp: string }) =>
      new Date(timestamp).toLocaleTimeString('en-GB', { timeZone: 'Europe/London' }).slice(0, 5),
    );
  };
  await call('PATCH', `/devices/${ANNAS_CAR}/`, { price_threshold: '12' });
  for (const time of await hours()) {
    expect(time >= '00:30' && time <= '04:30').toBe(true);
  }
  await call('PATCH', `/devices/${ANNAS_CAR}/`, { price_threshold: '5' });
  expect(await hours()).toEqual([]);
  const [message] = await get(`/devices/${ANNAS_CAR}/errors/`);
  expect(message.message_id).toBe('PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT');
});

test('cars live on: every night brings a session', async () => {
  await signIn('anna');
  const [{ id }] = await sessionsOf(ANNAS_CAR);
  await advance(7 * DAY);
  const sessions = await get(`/v2/charging_sub_sessions?vehicle_id=${ANNAS_CAR}&page_size=20`);
  const added = sessions.findIndex((one: { id: string }) => one.id === id);
  expect(added).toBeGreaterThanOrEqual(6);
  expect(added).toBeLessThanOrEqual(8);
});

test('a ready-by time for once holds until it has passed', async () => {
  await signIn('anna');
  const path = `/devices/${ANNAS_CAR}/smart-schedule/`;
  const timeOf = (moment: string) =>
    new Date(moment).toLocaleTimeString('en-GB', { timeZone: 'Europe/London' }).slice(0, 5);
  const { data } = await call('PATCH', path, { next_ready_by_time: '05:15' });
  expect(timeOf(data.next_ready_by_time)).toBe('05:15');
  expect((await statusOf(ANNAS_CAR)).ready_by_time).toBe('05:15:00');
  await advance(DAY);
  expect(['07:00', '09:00']).toContain(timeOf((await get(path)).next_ready_by_time));
});

test('days that move to a new time leave their old group, and no day is lost', async () => {
  await signIn('anna');
  const path = `/devices/${ANNAS_CAR}/smart-schedule/`;
  const { data } = await call('PATCH', path, {
    new_schedule_groups: [
      { days: ['SAT', 'MON'], ready_by_time: '10:00', keep_battery_warm: false },
      { days: ['MON', 'SUN'], ready_by_time: '07:00', keep_battery_warm: false },
    ],
  });
  expect(data.schedule_groups).toEqual([
    { days: ['TUE', 'WED', 'THU', 'FRI', 'SUN'], ready_by_time: '07:00', keep_battery_warm: false },
    { days: ['SAT', 'MON'], ready_by_time: '10:00', keep_battery_warm: false },
  ]);
});

test('a firmware update runs to its end, and can’t be started twice', async () => {
  await signIn('anna');
  const path = '/EVSEs/evse-1/firmware/';
  expect(await get(path)).toMatchObject({ updateAvailable: true, canUpdateNow: true });
  expect((await call('POST', `${path}start/`, {})).data.status).toBe('IDLE');
  expect((await call('POST', `${path}start/`, {})).data.reason).toBe('IS_IN_PROGRESS');
  await advance(60);
  expect(await get(path)).toMatchObject({
    updateAvailable: false,
    cannotUpdateReason: 'ALREADY_UPDATED',
    updateStatus: { status: 'SUCCESS' },
  });
});

test('an update that has failed is tried again under the same conditions as a new one', async () => {
  await signIn('ben');
  const path = '/EVSEs/evse-2/firmware/';
  expect(await get(path)).toMatchObject({ canRetry: true, cannotUpdateReason: 'EVSE_OFFLINE' });
  const retry = async () => (await call('POST', `${path}update-1/retry/`, {})).data;
  expect(await retry()).toMatchObject({ reason: 'EVSE_OFFLINE' });
  await call('POST', '/_control/charger/evse-2', { is_online: true });
  await call('POST', '/_control/car/21', { charging_state: 'BOOST_NOW' });
  expect(await retry()).toMatchObject({ reason: 'EVSE_IS_CHARGING' });
  await call('POST', '/_control/car/21', { charging_state: 'COMPLETE' });
  expect(await retry()).toMatchObject({ status: 'IDLE' });
});

test('a charger that was added comes online after a minute', async () => {
  await signIn('cleo');
  const unknown = await call('POST', '/EVSEs/import/EO/', { serial_number: 'EO000404' });
  expect(unknown.status).toBe(404);
  await call('POST', '/EVSEs/import/EO/', { serial_number: 'EO123457' });
  expect(await get('/EVSEs/')).toMatchObject([{ lifecycle_state: 'PENDING', is_online: false }]);
  await advance(60, 'cleo');
  expect(await get('/EVSEs/')).toMatchObject([{ lifecycle_state: 'ENROLLED', is_online: true }]);
});

test('the next calls of a path fail as often as asked, and others don’t', async () => {
  await signIn('anna');
  await call('POST', '/_control/next', { path: '/solar', status: 503, times: 2 });
  const statuses = [];
  for (const path of ['/EVSEs/', '/solar/', '/solar/', '/solar/']) {
    statuses.push((await call('GET', path)).status);
  }
  expect(statuses).toEqual([200, 503, 503, 200]);
});

test('each smart charge of more than 7 kWh earns a point', async () => {
  await signIn('anna');
  expect(await get('/rewards/account/')).toEqual({ balance: 42 });
  const [{ id }] = await sessionsOf(ANNAS_CAR);
  await advance(3 * DAY);
  const sessions = await get(`/v2/charging_sub_sessions?vehicle_id=${ANNAS_CAR}&page_size=9`);
  const added = sessions.findIndex((one: { id: string }) => one.id === id);
  expect(added).toBeGreaterThan(1);
  expect(await get('/rewards/account/')).toEqual({ balance: 42 + added });
});
