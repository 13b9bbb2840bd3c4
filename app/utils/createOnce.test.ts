/** @jest-environment <rootDir>/jest/withBackend.js */
import { completeVehicleWebAuthRequest, getVehicleAuthUrl } from '#/redux/accountLink/slice';
import { loadCars } from '#/redux/carsById/sagas';
import { carsByIdRequest } from '#/redux/carsById/slice';
import { setCarTrim } from '#/redux/evSetup/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { createVehicleFromTrimRequest } from '#/redux/vehicleCreation/slice';
import { pressOnPage } from '../../jest/makerPages';
import { control, signIn, until } from '../../jest/session';
import { resetAllStores } from './createStore';

const state = () => store.getState();

/** What the user is told of a request of the store, once it has ended. */
async function endOf(getRequest: () => { error: unknown; fetching: boolean }) {
  await until(() => !getRequest().fetching);
  const { error } = getRequest();
  if (error) throw error;
}

async function addCar() {
  store.dispatch(setCarTrim({ trim: { id: 60, name: 'R110' } }));
  store.dispatch(createVehicleFromTrimRequest());
  await endOf(() => state().vehicleCreation);
}

async function linkCar() {
  const [address, provider] = await new Promise<string[]>((resolve) => {
    store.dispatch(getVehicleAuthUrl({ trimId: 30, onSuccess: (...answer) => resolve(answer) }));
  });
  const redirectUrl = await pressOnPage(address, 'Allow access');
  const authCode = /code=([^&]+)/.exec(redirectUrl)?.[1] ?? '';
  const request = { authCode, provider, redirectUrl, trimId: 30 };
  store.dispatch(completeVehicleWebAuthRequest(request));
  await endOf(() => state().accountLink);
}

type Creation = {
  /** Where it is asked for, and where the app looks for it. */
  asked: string;
  list: string;
  create: () => Promise<unknown>;
  /** How many there are of it at the server. */
  count: () => Promise<number>;
};

const CREATIONS: Record<string, Creation> = {
  'a car': {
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
};

beforeEach(async () => {
  await control('reset');
  resetAllStores();
  store.dispatch(resetStore());
  await signIn('anna');
  store.dispatch(carsByIdRequest());
  await until(() => state().carsById.success);
});

describe.each(Object.entries(CREATIONS))('%s', (_, { asked, list, create, count }) => {
  test('is there once, also when the answer was lost', async () => {
    const before = await count();
    await control('next', { path: asked, lost: true });
    await create();
    expect(await count()).toBe(before + 1);
  });

  test('isn’t asked for again before the app has looked', async () => {
    const before = await count();
    await control('next', { path: asked, lost: true });
    await control('next', { path: list, status: 500 });
    await expect(create()).rejects.toMatchObject({ message: /^We don’t know yet/ });
    await create();
    expect(await count()).toBe(before + 1);
  });
});

test('a second car of the same model can be added', async () => {
  const before = (await loadCars()).length;
  await control('next', { path: '/vehicles', lost: true });
  await addCar();
  await addCar();
  expect(await loadCars()).toHaveLength(before + 2);
});
