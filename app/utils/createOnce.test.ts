/** @jest-environment <rootDir>/jest/withBackend.js */
import { completeVehicleWebAuthRequest, getVehicleAuthUrl } from '#/redux/accountLink/slice';
import { loadCars } from '#/redux/carsById/sagas';
import { carsByIdRequest } from '#/redux/carsById/slice';
import { setCarTrim } from '#/redux/evSetup/slice';
import { requestChargers } from '#/redux/evses/sagas';
import { checkEVSESerialNumberRequest, getEVSEsRequest } from '#/redux/evses/slice';
import { registerRequest } from '#/redux/onboarding/slice';
import { loadPoints } from '#/redux/rewards/sagas';
import { claimRewardRequest, getRewardsBalance, getRewardsOffers } from '#/redux/rewards/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { getChargingLocations } from '#/redux/userProfile/requests';
import { createVehicleFromTrimRequest } from '#/redux/vehicleCreation/slice';
import { CHARGING_LOCATIONS, saveHomeLocation } from '#/screens/chargingLocation/queries';
import { saveHomeBattery, userBattery } from '#/screens/energy/battery/queries';
import { linkInverter } from '#/screens/energy/inverter/queries';
import { loadInverters, solarSettings, userInverters } from '#/screens/energy/queries';
import { saveFirstSettings } from '#/screens/energy/solar/queries';
import { changePassword } from '#/screens/settings/changePassword';
import { pressOnPage } from '../../jest/makerPages';
import { control, signIn, until, watchCalls } from '../../jest/session';
import { resetAllStores } from './createStore';
import { getBody } from './queries';
import { queryClient } from './queryClient';
import { apiService } from './rest/apiService';
import { trySignIn } from './trySignIn';

// awaitCreated waits this long between two looks, in real time here. A short pause keeps the tests
// brief, while the number of looks stays as the app has it.
jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  LOOK_PAUSE: 100,
}));

// A failure shows at once.
queryClient.setDefaultOptions({ queries: { retry: false } });

/**
 * Read anew at each call: getState gives a snapshot, and a kept one would never show that a
 * request has ended.
 */
const state = () => store.getState();

/** What the user is told of a request of the store, once it has ended. */
async function endOf(getRequest: () => { error: unknown; fetching: boolean }) {
  // Relies on the dispatch before it having set `fetching` already; otherwise this would end at
  // once with the outcome of an earlier request. The stored error is thrown so that a `create`
  // rejects as a plain call would.
  await until(() => !getRequest().fetching);
  const { error } = getRequest();
  if (error) throw error;
}

async function addCar() {
  store.dispatch(setCarTrim({ trim: { id: 60, name: 'R110' } }));
  store.dispatch(createVehicleFromTrimRequest());
  await endOf(() => state().vehicleCreation);
}

/**
 * Two requests in a row: the first fetches the maker's address and hands it to signInAtMaker,
 * which allows the access there and sends the code from the redirect with the second.
 */
async function linkCar() {
  const trimId = 30;
  const signInAtMaker = async (address: string, provider: string) => {
    const redirectUrl = await pressOnPage(address, 'Allow access');
    // Takes what stands between `code=` and the next `&`: `?code=abc&state=1` gives `abc`.
    const authCode = /code=([^&]+)/.exec(redirectUrl)?.[1] ?? '';
    store.dispatch(completeVehicleWebAuthRequest({ authCode, provider, redirectUrl, trimId }));
  };
  store.dispatch(getVehicleAuthUrl({ trimId, onSuccess: signInAtMaker }));
  const link = () => state().accountLink;
  // endOf alone could return between the two requests, while nothing is being fetched. So the
  // second one's success or an error of either is awaited first.
  await until(() => link().completeCarAuthSuccess || link().error !== null);
  await endOf(link);
}

async function claimReward() {
  // The offer comes from the state that `open` has loaded, so this needs the offers to be there
  // already.
  const { id } =
    state().rewards.offers.internal.find(({ name }) => name === 'Coffee and cake for two') ?? {};
  store.dispatch(claimRewardRequest({ cost: 20, offerId: id ?? 0 }));
  await endOf(() => state().rewards.redeem);
}

async function importCharger(serialNumber: string) {
  store.dispatch(checkEVSESerialNumberRequest({ provider: 'EO', serialNumber }));
  await endOf(() => state().evses);
}

const PASSWORDS = { email: 'anna@example.test', current: 'Charge-me-8', next: 'Sun-and-wind-9' };

/**
 * A sign-in serves as a count: 0 while the server refuses the new login, 1 once it takes it. That
 * lets passwords and accounts share the `before + 1` check.
 */
const countSignIns = async (...login: Parameters<typeof trySignIn>) =>
  (await trySignIn(...login)) ? 1 : 0;

async function signUp() {
  const data = { email: 'ivy@example.test', name: 'Ivy', password: PASSWORDS.next };
  const consents = { checkedMarketing: false, checkedTerms: true };
  store.dispatch(registerRequest({ data: { ...data, ...consents } }));
  await endOf(() => state().onboarding);
}

type Creation = {
  /** Who has none of it yet, unless it is Anna. */
  as?: 'cleo';
  /** Nobody has two. What the app knows is asked anew before the first is made. */
  isOnly?: true;
  /** The app looks before it asks the first time, too. */
  looksFirst?: true;
  /** Where it is asked for, and where the app looks for it. */
  asked: string;
  /**
   * A password and an account have no list. The app looks for them by trying to sign in, hence the
   * token path there.
   */
  list: string;
  create: () => Promise<unknown>;
  /** How many there are of it at the server. */
  count: () => Promise<number>;
};

/**
 * The keys name the tests, and some tests further down pick their entry by them, so a renamed key
 * has to change there too.
 */
const CREATIONS: Record<string, Creation> = {
  'a car': {
    looksFirst: true,
    asked: '/vehicles',
    list: '/devices/vehicles',
    create: addCar,
    count: async () => (await loadCars()).length,
  },
  'a car at its maker’s account': {
    asked: '/vehicle-authorization/complete',
    list: '/devices/vehicles',
    create: linkCar,
    count: async () => (await loadCars()).length,
  },
  'an inverter': {
    isOnly: true,
    asked: '/v2/inverters',
    list: '/v2/inverters',
    create: () => linkInverter({ id: '', name: '', url: 'inverter-model-2-1' }),
    count: async () => (await loadInverters()).length,
  },
  'a battery': {
    isOnly: true,
    asked: '/home-batteries',
    list: '/home-batteries',
    create: () => saveHomeBattery({ make_name: 'Voltbank', model_name: 'Wall' }),
    count: async () => (await getBody<[]>({ endpoint: '/home-batteries/' })).length,
  },
  'the size of the panels': {
    isOnly: true,
    asked: '/solar',
    list: '/solar',
    create: () => saveFirstSettings({ capacity: 4 }),
    count: async () => (await getBody<[]>({ endpoint: '/solar/' })).length,
  },
  'the place of the home': {
    isOnly: true,
    as: 'cleo',
    asked: '/users/locations',
    list: '/users/locations',
    create: () => saveHomeLocation({ latitude: 52, longitude: -1 }),
    count: async () => (await getChargingLocations()).length,
  },
  'a charger': {
    looksFirst: true,
    asked: '/EVSEs/import',
    list: '/EVSEs',
    create: () => importCharger('EO123456'),
    count: async () => (await requestChargers()).length,
  },
  'a new password': {
    asked: '/rest-auth/password/change',
    list: '/o/token',
    create: () => changePassword(PASSWORDS),
    count: () => countSignIns(PASSWORDS.email, PASSWORDS.next),
  },
  'a reward': {
    asked: '/rewards/account/redeem',
    list: '/rewards/offers',
    create: claimReward,
    // Counts rewards by the points spent, from 42 at the start and 20 for each: 42 left gives 0,
    // 22 gives 1, and a reward claimed twice would leave 2 and give 2.
    count: async () => (42 - (await loadPoints())) / 20,
  },
  'an account': {
    asked: '/users',
    list: '/o/token',
    create: signUp,
    count: () => countSignIns('ivy@example.test', PASSWORDS.next),
  },
};

let settled: () => Promise<void>;
/**
 * The order matters. Calls are watched from the start, the server is reset before anybody signs
 * in, and resetAllStores also empties the doubts of createOnce: one left from an earlier test
 * would make the next attempt look for something before it asks.
 */
async function open(name: 'anna' | 'cleo') {
  settled = watchCalls();
  await control('reset');
  resetAllStores();
  store.dispatch(resetStore());
  await signIn(name);
  // What the screens have loaded before.
  store.dispatch(carsByIdRequest());
  store.dispatch(getEVSEsRequest());
  store.dispatch(getRewardsBalance());
  store.dispatch(getRewardsOffers());
  for (const query of [userInverters, userBattery, solarSettings, CHARGING_LOCATIONS]) {
    await queryClient.fetchQuery<unknown>(query);
  }
  // The dispatches above return before their answers are there. Going on too early would leave
  // createOnce without a known list to compare with, and a late load could use up an answer that a
  // test has prepared for a look.
  await until(() => {
    const { carsById, evses, rewards } = state();
    return (
      carsById.success && evses.areKnown && rewards.balance.isLoaded && rewards.offers.isLoaded
    );
  });
}

afterEach(async () => {
  // Calls still under way end before the cache is cleared, so that none of them reaches into the
  // next test.
  await settled();
  queryClient.clear();
});

describe.each(Object.entries(CREATIONS))('%s', (_, creation) => {
  // What exists only once is looked for first unless the entry says otherwise: an inverter gets
  // `looksFirst` from `isOnly`, a reward gets neither.
  const { as = 'anna', isOnly, looksFirst = isOnly, asked, list, create, count } = creation;
  beforeEach(() => open(as));

  // The server does the work but its answer never arrives. `create` still has to succeed, through
  // the looks of awaitCreated; a second request would show as `before + 2`.
  test('is there once, also when the answer was lost', async () => {
    const before = await count();
    await control('next', { path: asked, method: 'POST', lost: true });
    await create();
    expect(await count()).toBe(before + 1);
  });

  test('is there once, also when a gateway gave up while the server was still at work', async () => {
    const before = await count();
    // The work ends 250 ms after the gateway's answer at the earliest look's expense: with pauses
    // of 100 ms the first looks find nothing and a later one does.
    await control('next', { path: asked, method: 'POST', status: 504, work_after_ms: 250 });
    await create();
    expect(await count()).toBe(before + 1);
  });

  test('isn’t asked for again before the app has looked', async () => {
    // Counted before the answers are prepared, since counting may call the same path as a look and
    // would use one up.
    const before = await count();
    await control('next', { path: asked, method: 'POST', lost: true });
    // The look before asking gets a plain answer, so that the 500 meets the look after the lost
    // one. findNewer swallows a failure and asks all the same; the next look would then find the
    // thing, and `create` wouldn't reject.
    if (looksFirst) await control('next', { path: list });
    await control('next', { path: list, status: 500 });
    await expect(create()).rejects.toMatchObject({ message: /^We don’t know yet/ });
    // The doubt has outlived the failed look, so findCreated compares with the old list, finds the
    // thing and returns it without asking.
    await create();
    expect(await count()).toBe(before + 1);
  });

  if (isOnly) {
    test('isn’t made beside the one of another phone', async () => {
      const before = await count();
      await create();
      // What the app knows is as old as before.
      await create();
      // The first `create` plays the other phone. The second compares the server's list with the
      // older known one, takes the newcomer for its own and doesn't ask.
      expect(await count()).toBe(before + 1);
    });
  }
});

// These calls go past createOnce, so no doubt is remembered, just as after a restart. Only the
// look before asking can find the thing, which is why model and serial number equal those of
// `create`.
test.each([
  ['a car', () => apiService.createVehicleFromTrim({ description: 'Zoe', trimId: 60 })],
  ['a charger', () => apiService.getEVSEsFromProvider('EO', { serial_number: 'EO123456' })],
])('%s that was asked for before the app was ended isn’t asked for again', async (name, ask) => {
  const { create, count } = CREATIONS[name];
  await open('anna');
  const before = await count();
  // The server was still at work on it when the app loaded the list.
  await ask();
  await create();
  expect(await count()).toBe(before + 1);
});

test('nobody knows yet what a server is at work on for longer than that', async () => {
  await open('anna');
  const before = (await loadCars()).length;
  await control('next', { path: '/vehicles', status: 504 });
  // The looks succeed but show nothing new, so awaitCreated gives up after the last one. The doubt
  // stays, and the next attempt looks again before it asks.
  await expect(addCar()).rejects.toMatchObject({ message: /^We don’t know yet/ });
  await addCar();
  expect(await loadCars()).toHaveLength(before + 1);
});

test('a charger whose number was wrong isn’t taken for the one that is asked for next', async () => {
  await open('anna');
  await control('next', { path: '/EVSEs/import', lost: true });
  await control('next', { path: '/EVSEs' });
  await control('next', { path: '/EVSEs', status: 500 });
  await expect(importCharger('EO123455')).rejects.toBeDefined();
  await importCharger('EO123456');
  // A count couldn't tell which charger came. The doubt about the first number still stands when
  // the second is asked for, so the search has to go by the number, not just by what is new.
  expect(state().evses.evses[0].serial_number).toBe('EO123456');
});

test.each(['a car', 'a reward'])(
  '%s that is asked for twice at a time comes once',
  async (name) => {
    const { create, count } = CREATIONS[name];
    await open('anna');
    const before = await count();
    await Promise.all([create(), create()]);
    // One of the two may end while a call of the other is still under way; counting before that
    // could miss a second thing.
    await settled();
    expect(await count()).toBe(before + 1);
  },
);

// The first car is found by a look, which must end the doubt, and the app must then know that car.
// Otherwise the second request would take it for its own and the count would stop at `before + 1`.
test('a second car of the same model can be added', async () => {
  await open('anna');
  const before = (await loadCars()).length;
  await control('next', { path: '/vehicles', lost: true });
  await addCar();
  await addCar();
  expect(await loadCars()).toHaveLength(before + 2);
});
