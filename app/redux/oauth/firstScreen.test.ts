/** @jest-environment <rootDir>/jest/withBackend.js */
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { crashReporter } from '#/platform/crashReporter';
import { removePreference } from '#/platform/preferences';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { ProgramConfigErrorModals } from '#/screens/programs/ProgramConfigErrorModals';
import { setOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { clientV1 } from '#/utils/rest/client';
import { TokenService } from '#/utils/TokenService';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import { getUserProfileRequest } from '../userProfile/slice';
import { oauthLogout, oauthRefreshRequest, oauthRefreshSuccess } from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  navigate: jest.fn(),
  push: jest.fn(),
  reset: jest.fn(),
  getCurrentScene: jest.fn(),
  isOpen: jest.fn(),
}));

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  RETRY_PAUSE: 200,
}));

type Name = Parameters<typeof signIn>[0];
type Fault = { path: string; status?: number; empty?: boolean; delay_ms?: number; times?: number };

const opened: string[] = [];
const told: string[] = [];
const state = () => store.getState();

beforeEach(async () => {
  await control('reset');
  await TokenService.getInstance().clearTokens();
  store.dispatch(resetStore());
  opened.length = 0;
  told.length = 0;
  const { isOpen, navigate, push, reset } = jest.requireMock('#/navigation/navigationService');
  isOpen.mockImplementation((name: string) =>
    opened.includes(name === 'TabStack' ? 'Dashboard' : name),
  );
  for (const open of [navigate, push]) {
    open.mockImplementation((name: string, params?: { screen?: string }) => {
      opened.push(params?.screen ?? name);
    });
  }
  reset.mockImplementation(({ name }: { name: string }) => opened.push(name));
  jest.spyOn(SnackbarProvider, 'showFailure').mockImplementation(() => void told.push('failure'));
  jest
    .spyOn(ProgramConfigErrorModals, 'showMainErrorModal')
    .mockImplementation(() => void told.push('program'));
});

const fail = (path: string, status = 500): Fault => ({ path, status });
const EMAIL = '/rest-auth/user';
/** However soon the app tries again. */
const NO_EMAIL = { ...fail(EMAIL), times: 99 };
const PROFILE = '/users/userprofile';
const PROGRAM = '/user-program-details/user';
const CONFIG = '/app-config/user';
const AGREEMENT = '/participation-agreements/latest';
const CARS = '/devices/vehicles';
const ADDRESS = '/users/address';

/** The app starts on a device where the user has been signed in before. */
async function restart(name: Name) {
  await signIn(name);
  await TokenService.getInstance().setEmail(`${name}@example.test`);
  await setOnboardingDone('true');
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
}

async function enter(name: Name, done?: 'true' | 'false') {
  await signIn(name);
  await TokenService.getInstance().setEmail(`${name}@example.test`);
  if (done) await setOnboardingDone(done);
  else await removePreference(`Orvane:onboardingDone_${name}@example.test`);
  store.dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
}

const WAYS = {
  start: restart,
  'sign-in': (name: Name) => enter(name),
  'sign-in of a known user': (name: Name) => enter(name, 'true'),
  'sign-in amid the onboarding': (name: Name) => enter(name, 'false'),
};

type Case = [way: keyof typeof WAYS, who: Name, faults: Fault[], opens: string[], tells?: string[]];

test.each<Case>([
  ['start', 'anna', [], ['Dashboard']],
  ['start', 'anna', [fail(PROFILE)], ['Dashboard']],
  ['start', 'anna', [fail(CONFIG)], ['Dashboard']],
  ['start', 'anna', [{ path: CONFIG, empty: true }], ['Dashboard']],
  ['start', 'anna', [fail(PROGRAM)], ['Dashboard'], ['program']],
  ['start', 'anna', [fail(CARS)], ['Dashboard']],
  ['start', 'anna', [NO_EMAIL], ['Offline']],
  ['start', 'anna', [NO_EMAIL, fail(PROGRAM)], ['Offline']],
  ['start', 'fay', [], ['Dashboard']],
  ['start', 'emil', [], ['ProgramTierSelectionWelcome']],
  ['start', 'emil', [fail(AGREEMENT)], ['ProgramTierSelectionWelcome']],
  ['start', 'emil', [fail(PROGRAM)], ['Dashboard'], ['program']],
  ['sign-in', 'anna', [], ['Dashboard']],
  ['sign-in', 'anna', [fail(PROFILE)], ['Dashboard']],
  ['sign-in', 'anna', [fail(CONFIG)], ['Dashboard']],
  ['sign-in', 'anna', [fail(PROGRAM)], ['Dashboard'], ['program']],
  ['sign-in', 'anna', [fail(CARS)], [], ['failure']],
  ['sign-in', 'anna', [fail(ADDRESS)], ['Dashboard']],
  ['sign-in', 'anna', [fail(EMAIL)], [], ['failure']],
  ['sign-in', 'emil', [], ['ProgramTierSelectionWelcome']],
  ['sign-in', 'cleo', [], ['Welcome']],
  ['sign-in', 'cleo', [fail(CARS)], [], ['failure']],
  ['sign-in', 'cleo', [fail(ADDRESS)], [], ['failure']],
  ['sign-in', 'cleo', [fail(ADDRESS, 404)], ['Welcome']],
  ['sign-in', 'cleo', [{ path: ADDRESS, empty: true }], ['Welcome']],
  ['sign-in', 'jon', [], ['Dashboard']],
  ['sign-in', 'jon', [fail(PROFILE)], [], ['failure']],
  ['sign-in amid the onboarding', 'anna', [], ['Welcome']],
  ['sign-in amid the onboarding', 'anna', [fail(ADDRESS)], ['Welcome']],
  ['sign-in of a known user', 'anna', [fail(CARS)], ['Dashboard']],
  ['sign-in of a known user', 'cleo', [], ['Welcome']],
  ['sign-in of a known user', 'jon', [fail(PROFILE)], ['Dashboard']],
])('%s of %s with %j opens %j', async (way, who, faults, opens, tells = []) => {
  for (const fault of faults) await control('next', fault);
  const untilAnswered = watchCalls();
  await WAYS[way](who);
  await until(() => opened.length + told.length > 0);
  await untilAnswered();
  expect({ opened, told }).toEqual({ opened: opens, told: tells });
});

test('after a sign-in that fails late, crash reports name nobody', async () => {
  const setUser = jest.spyOn(crashReporter, 'setUser');
  await control('next', { ...fail(EMAIL), delay_ms: 200 });
  await enter('anna');
  await until(() => told.length > 0);
  expect(setUser).toHaveBeenCalledWith(expect.objectContaining({ legalCountry: 'GB' }));
  expect(setUser).toHaveBeenLastCalledWith(null);
});

test.each([
  ['a tier', 'ProgramTierSelectionWelcome'],
  ['a signature', 'ProgramParticipationAgreement'],
])('a program that comes late asks for %s in %s', async (asked, screen) => {
  await signIn('emil');
  if (asked === 'a signature') await apiService.joinProgramTier(0);
  await control('next', fail(PROGRAM));
  await restart('emil');
  await until(() => opened.length === 2);
  expect(opened).toEqual(['Dashboard', screen]);
});

test.each<[from: string, Name, profile: object, opens: string]>([
  ['a car that was chosen', 'cleo', { mobile_app_settings: { selectedCarId: 7 } }, 'Dashboard'],
  ['a tariff', 'cleo', { tariff: 'tariff-night' }, 'Dashboard'],
  ['a partner’s tariff', 'dara', { tariff: 'tariff-night', terms_consent: true }, 'Welcome'],
])('%s tells whether %s has been through the onboarding', async (_, who, profile, opens) => {
  await control(`user/${who}`, profile);
  const untilAnswered = watchCalls();
  await enter(who);
  await until(() => opened.length > 0);
  await untilAnswered();
  expect(opened).toEqual([opens]);
});

test('who has done the onboarding here and has a place for the charger gets in', async () => {
  await signIn('cleo');
  const home = { latitude: '42.36', longitude: '-71.06', smart_charge_location: true };
  await clientV1.post('/users/locations/', home);
  const untilAnswered = watchCalls();
  await enter('cleo', 'true');
  await until(() => opened.length > 0);
  await untilAnswered();
  expect(opened).toEqual(['Dashboard']);
});

test.each([
  ['comes first', 0, ['ProgramParticipationAgreement']],
  ['that can’t be loaded comes later', 2, ['Dashboard', 'ProgramParticipationAgreement']],
])('an agreement to accept %s', async (_, failures, opens) => {
  await control('agreement');
  if (failures) await control('next', { ...fail(AGREEMENT), times: failures });
  const untilAnswered = watchCalls();
  await restart('fay');
  await until(() => opened.length === opens.length);
  await untilAnswered();
  expect(opened).toEqual(opens);
});

test('a profile that can’t be loaded comes later, with the car that was chosen last', async () => {
  const settings = { selectedCarId: 22, modalsSeenOnce: ['REWARDS_INFO_POPUP'] };
  await control('user/ben', { mobile_app_settings: settings });
  await control('next', { ...fail(PROFILE), times: 2 });
  const untilAnswered = watchCalls();
  const chosen = new Set<number | undefined>();
  const unsubscribe = store.subscribe(() => chosen.add(state().carsById.selectedCarById));
  await restart('ben');
  await until(() => state().carsById.selectedCarById === 22);
  await untilAnswered();
  unsubscribe();
  expect([...chosen]).toEqual([undefined, 21, 22]);
  expect(state().userProfile.profile.mobile_app_settings).toEqual(settings);
});

test('a start waits for nothing that is asked for again meanwhile', async () => {
  const { isHeld, release } = holdAnswer(`${CONFIG}/`);
  await restart('anna');
  await until(() => isHeld() && state().userProfile.success);
  await control('next', { path: PROFILE, method: 'GET', delay_ms: 60_000, times: 9 });
  store.dispatch(getUserProfileRequest());
  release();
  await until(() => opened.length > 0);
  expect(opened).toEqual(['Dashboard']);
});

test('a start is tried again also while the phone knows of no network', async () => {
  const { getCurrentScene } = jest.requireMock('#/navigation/navigationService');
  getCurrentScene.mockImplementation(() => opened.at(-1));
  await control('next', { ...fail(EMAIL), times: 2 });
  await restart('anna');
  await until(() => opened.length > 1);
  getCurrentScene.mockReset();
  expect(opened).toEqual(['Offline', 'Dashboard']);
});

test('an account that was closed meanwhile leads to the landing screen', async () => {
  await control('clock', { advance_seconds: 6 * 24 * 60 * 60 });
  const untilAnswered = watchCalls();
  await restart('hana');
  await until(() => opened.length > 0);
  await untilAnswered();
  expect(new Set(opened)).toEqual(new Set(['landing']));
  expect((await TokenService.getInstance().getExistingCredentials()).refreshToken).toBeUndefined();
});

/** Lets an answer take its time, and waits until it has been asked for. */
async function during(path: string, open: () => Promise<void>) {
  await control('next', { path, delay_ms: 5000 });
  const untilAnswered = watchCalls();
  const { calls } = jest.mocked(clientV1.request).mock;
  calls.length = 0;
  await open();
  await until(() => calls.some(([{ url }]) => url?.startsWith(path)));
  return untilAnswered;
}

test.each([EMAIL, PROFILE, PROGRAM, CONFIG, AGREEMENT])(
  'after a log-out during %s nothing opens any more',
  async (path) => {
    const untilAnswered = await during(path, () => restart('anna'));
    store.dispatch(oauthLogout());
    await untilAnswered();
    expect(opened).toEqual(['landing']);
    expect(state().carsById.cars).toBeNull();
    expect(state().userProfile).toMatchObject({ fetching: false, profile: {} });
    expect(state().userProfile.email).toBeUndefined();
  },
);

test.each<[path: string, Name]>([
  [EMAIL, 'anna'],
  [PROFILE, 'anna'],
  [PROGRAM, 'anna'],
  [CONFIG, 'anna'],
  [CARS, 'anna'],
  [ADDRESS, 'cleo'],
])('who signs in during the %s of %s finds only what is theirs', async (path, other) => {
  const untilAnswered = await during(path, () => enter(other, 'true'));
  opened.length = 0;
  await enter('ben', 'true');
  await until(() => opened.length > 0);
  await untilAnswered();
  expect(opened).toEqual(['Dashboard']);
  expect(state().carsById.selectedCarById).toBe(21);
  expect(state().statusByCarId[11]).toBeUndefined();
  expect(state().userProfile.email).toBe('ben@example.test');
  expect(state().userProfile.profile.name).toMatch('Ben');
});
