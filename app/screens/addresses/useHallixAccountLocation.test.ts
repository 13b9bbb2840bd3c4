/** @jest-environment <rootDir>/jest/withBackend.js */
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { store } from '#/redux/store';
import { UTILITY_SERVICES } from '../../../backend/utilityServices';
import { renderHookInApp } from '../../../jest/render';
import { control, signIn, until } from '../../../jest/session';
import { useHallixAccountLocation } from './useHallixAccountLocation';

const address = () => store.getState().hallixApi.serviceAddress;

test('only the New York edition asks the utility where it delivers', async () => {
  await signIn('fay');
  await renderHookInApp(useHallixAccountLocation);
  expect(address().fetching).toBe(false);

  jest.replaceProperty(APP_CONFIG, 'APP_ID', 'hallixny');
  await renderHookInApp(useHallixAccountLocation);
  await until(() => !address().fetching);
  expect(address().error).toMatchObject({ type: 'APIError' });

  Object.assign(API_CONFIG, UTILITY_SERVICES);
  await renderHookInApp(useHallixAccountLocation);
  await until(() => address().success);
  expect(address()).toMatchObject({ error: null, payload: { city: 'Boston', zip_code: '02108' } });

  await control('next', { path: '/hallix/service-address', empty: true });
  await renderHookInApp(useHallixAccountLocation);
  await until(() => !address().fetching);
  expect(address()).toMatchObject({
    error: { message: 'Could not load data' },
    payload: { city: 'Boston' },
  });
});
