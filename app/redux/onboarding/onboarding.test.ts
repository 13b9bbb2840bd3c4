/** @jest-environment <rootDir>/jest/withBackend.js */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { crashReporter } from '#/platform/crashReporter';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import {
  getOnboardingDone,
  getOnboardingStatus,
  isSmartChargingDue,
  type OnboardingStatus,
  setOnboardingStatus,
} from '#/utils/devicePreferences';
import { TokenService } from '#/utils/TokenService';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { getEVSEMakesRequest, getEVSEMakesSuccess } from '../evses/slice';
import { nextOnboardingStep, startOnboarding } from './slice';
import { getNextStep, initOnboardingStatus } from './steps';

// Replaces just the three functions that open screens, so their calls can be read back. The rest
// of the module stays real, since the sagas use more of it. Jest lifts this call above the
// imports, so the store is built with the mocks.
jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  navigate: jest.fn(),
  push: jest.fn(),
  reset: jest.fn(),
}));
const { navigate, push, reset } = jest.requireMock('#/navigation/navigationService');
/**
 * Lists pushes first and navigations after them, whichever came first in time. Calls to reset
 * aren't included and have to be checked on their own.
 */
const opened = () => [...push.mock.calls, ...navigate.mock.calls].map(([name]) => name);

// Mock calls are cleared last, so that whatever the resets before it may trigger doesn't count for
// the next test.
beforeEach(async () => {
  await control('reset');
  await AsyncStorage.clear();
  store.dispatch(resetStore());
  jest.clearAllMocks();
});

const STEPS = ['LOCATION_SETUP', 'CAR_SETUP', 'CHARGER_SETUP', 'TARIFF_SETUP'] as const;
/**
 * Builds a stored status: done('CAR_SETUP') gives { CAR_SETUP: 'done' }, and no steps give an
 * empty object.
 */
const done = (...steps: string[]): OnboardingStatus =>
  Object.fromEntries(steps.map((step) => [step, 'done']));

// Without a current step the first unfinished one is chosen. With one, the search only goes
// forward: after CAR_SETUP, with the two later steps done, nothing follows, although
// LOCATION_SETUP is still open. A current step missing from the list also gives undefined, not the
// first step.
test.each([
  [undefined, undefined, 'LOCATION_SETUP'],
  [undefined, done('CAR_SETUP'), 'LOCATION_SETUP'],
  [undefined, done('LOCATION_SETUP'), 'CAR_SETUP'],
  [undefined, done(...STEPS), undefined],
  ['LOCATION_SETUP', done('CAR_SETUP'), 'CHARGER_SETUP'],
  ['CAR_SETUP', done('CHARGER_SETUP', 'TARIFF_SETUP'), undefined],
  ['TARIFF_SETUP', undefined, undefined],
  ['SUBSCRIPTION_TIER_SELECTION', undefined, undefined],
] as const)('after %s with %j comes %s', (current, status, next) => {
  expect(getNextStep(current, [...STEPS], status)).toBe(next);
});

/**
 * Says nothing of a tariff, which is different from hasTariff: false: an absent field leaves the
 * stored step alone.
 */
const CAR_ONLY = { hasCar: true, hasAddress: false };

// For car and address the server decides both ways: true adds the step and false removes it. A
// tariff can only add its step, because the step may be finished without choosing one, so
// hasTariff: false keeps TARIFF_SETUP.
test.each([
  ['nothing is known', {}, ['CAR_SETUP', 'CHARGER_SETUP'], ['CAR_SETUP', 'CHARGER_SETUP']],
  ['the car wasn’t noted', CAR_ONLY, [], ['CAR_SETUP']],
  ['the address is gone', CAR_ONLY, ['LOCATION_SETUP'], ['CAR_SETUP']],
  ['there is a tariff', { hasTariff: true }, ['CAR_SETUP'], ['CAR_SETUP', 'TARIFF_SETUP']],
  ['the tariff was left out', { hasTariff: false }, ['TARIFF_SETUP'], ['TARIFF_SETUP']],
  ['nothing is there', { hasCar: false, hasAddress: false }, ['CAR_SETUP'], []],
])('a start settles what the server knows: %s', async (_, known, before, after) => {
  await setOnboardingStatus(done(...before));
  // When no step is left, the status is expected to be undefined, not an empty object.
  const status = after.length > 0 ? done(...after) : undefined;
  expect(await initOnboardingStatus(known)).toEqual(status);
  expect(await getOnboardingStatus()).toEqual(status);
});

test('the steps open one after the other and end in the dashboard', async () => {
  const answers = watchCalls();
  await signIn('cleo');
  const goOn = async (currentStep?: (typeof STEPS)[number]) => {
    // Counted before the dispatch, because the saga may open a screen before dispatch returns. A
    // later count would include that screen and wait for one more.
    const before = opened().length;
    store.dispatch(nextOnboardingStep({ currentStep }));
    await until(() => opened().length > before);
  };
  store.dispatch(startOnboarding({ hasCar: false, hasAddress: false }));
  await until(() => opened().length > 0);
  // Leaving the welcome screen names no step, so nothing is noted as done and the first open step
  // follows.
  await goOn();
  await goOn('LOCATION_SETUP');
  expect(await getOnboardingStatus()).toEqual(done('LOCATION_SETUP'));
  // As long as nobody knows what is on offer, the step stays.
  await control('next', { path: '/EVSEs/makes-user', status: 500 });
  store.dispatch(getEVSEMakesRequest());
  // Waits for the failure to reach the store, so that the charger step is decided with the makes
  // still unknown. HowYouChargeAtHome in the list below shows that it was kept.
  await until(() => store.getState().evses.makesRequest.error !== null);
  await goOn('CAR_SETUP');
  await goOn('CHARGER_SETUP');
  await goOn('TARIFF_SETUP');
  expect(opened()).toEqual([
    'Welcome',
    'AddressCaptureOnboarding',
    'EVManualDetails',
    'HowYouChargeAtHome',
    'EnergySetup',
    'TabStack',
  ]);
  // The end of the onboarding removes the progress of the single steps and leaves the lasting
  // marks: done, and smart charging due.
  expect(store.getState().onboarding.inProgress).toBeFalsy();
  expect(await getOnboardingStatus()).toBeUndefined();
  expect(await getOnboardingDone()).toBe(true);
  expect(await isSmartChargingDue()).toBe(true);
  await answers();
});

test('who is in the charger step when its makes turn out to be none goes on with the next', async () => {
  const answers = watchCalls();
  await signIn('cleo');
  store.dispatch(startOnboarding());
  await until(() => opened().includes('Welcome'));
  // An empty list takes the charger step out of the offer while the user is in it. The saga keeps
  // the current step in its list all the same; otherwise getNextStep wouldn't find it, and the
  // onboarding would end instead of opening EnergySetup.
  store.dispatch(getEVSEMakesSuccess({ makes: [] }));
  store.dispatch(nextOnboardingStep({ currentStep: 'CHARGER_SETUP' }));
  await until(() => opened().length > 1);
  expect(opened()).toEqual(['Welcome', 'EnergySetup']);
  await answers();
});

test('outside an onboarding no step opens', async () => {
  const trace = jest.spyOn(crashReporter, 'addBreadcrumb');
  store.dispatch(nextOnboardingStep({ currentStep: 'CAR_SETUP' }));
  // Waiting for the failure shows that the saga has handled the action. Without it, the empty list
  // below would also pass before anything had run.
  await until(() => trace.mock.calls.some(([{ message }]) => message === 'ONBOARDING_FAILURE'));
  expect(opened()).toEqual([]);
  expect(await getOnboardingStatus()).toBeUndefined();
});

test('who has not agreed to the terms completes the registration first', async () => {
  // Set before signing in, so that the profile loaded with the session already lacks the consent.
  await control('user/cleo', { terms_consent: false });
  await signIn('cleo');
  store.dispatch(startOnboarding());
  await until(() => reset.mock.calls.length > 0);
  expect(reset).toHaveBeenCalledWith({ name: 'CompleteRegistration' });
  expect(opened()).toEqual([]);
  await TokenService.getInstance().clearTokens();
});
