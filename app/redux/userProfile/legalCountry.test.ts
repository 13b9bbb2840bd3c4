/** @jest-environment <rootDir>/jest/withBackend.js */
import * as config from '#/config/appConfig';
import { setChosenCountry } from '#/utils/devicePreferences';
import { get } from '#/utils/rest/client';
import { TokenService } from '#/utils/TokenService';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { oauthRefreshRequest } from '../oauth/slice';
import { registerRequest } from '../onboarding/slice';
import { resetStore } from '../rootReducer';
import { store } from '../store';
import { setUserProfileCountry } from './slice';
import type { UserProfile } from './types';

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  RETRY_PAUSE: 2000,
}));

const restart = () => {
  store.dispatch(resetStore());
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
};

const newcomer = { email: 'Ivy@example.test', name: 'Ivy Grant', password: 'Plug-me-in-1' };
const join = () =>
  store.dispatch(
    registerRequest({ data: { ...newcomer, checkedMarketing: true, checkedTerms: true } }),
  );

beforeEach(async () => {
  await control('reset');
  await TokenService.getInstance().clearTokens();
  store.dispatch(resetStore());
});

test('an edition of one country counts for more than the phone’s region', async () => {
  const edition = jest.replaceProperty(config, 'APP_CONFIG', {
    ...config.APP_CONFIG,
    REGISTRATION_COUNTRY_CODE_LOCK: 'NL',
  });
  join();
  await until(() => Boolean(store.getState().userProfile.profile.legal_country));
  edition.restore();
  expect(store.getState().userProfile.profile.legal_country).toBe('NL');
});

test.each([
  ['in the same session', () => {}],
  ['after a restart', restart],
])('a country that couldn’t be stored is stored %s, as it was chosen', async (_, goOn) => {
  await control('next', { path: '/users/userprofile', method: 'PATCH', status: 503 });
  const untilAnswered = watchCalls();
  store.dispatch(setUserProfileCountry({ countryCode: 'DE' }));
  join();
  await until(() => store.getState().onboarding.inProgress === true);
  await untilAnswered();
  expect(store.getState().userProfile.profile.legal_country).toBeNull();

  goOn();
  await until(() => Boolean(store.getState().userProfile.profile.legal_country));
  const { data } = await get<UserProfile>({ endpoint: '/users/userprofile/' });
  expect(data.legal_country).toBe('DE');
});

test('a profile that can’t be loaded keeps its country', async () => {
  await signIn('anna');
  await TokenService.getInstance().setEmail('anna@example.test');
  // Whoever tries to sign up again has chosen one on this phone.
  await setChosenCountry('anna@example.test', 'DE');
  await control('next', { path: '/users/userprofile', status: 500 });
  const untilAnswered = watchCalls();
  restart();
  await until(() => store.getState().evses.areKnown);
  await untilAnswered();
  const { data } = await get<UserProfile>({ endpoint: '/users/userprofile/' });
  expect(data.legal_country).toBe('GB');
});
