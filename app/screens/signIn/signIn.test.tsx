/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { getCurrentScene, navigationRef } from '#/navigation/navigationService';
import { openAuthSession } from '#/platform/authSession';
import { getDeviceCountryCode } from '#/platform/locales';
import { getCheckParticipationAgreementUpdateRequest } from '#/redux/config/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { setUserProfileCountry, userProfileCountryCodeSelector } from '#/redux/userProfile/slice';
import { setOnboardingDone } from '#/utils/devicePreferences';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { press, pressText, type } from '../../../jest/press';
import { renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, until, watchCalls } from '../../../jest/session';
import { tryWay, untilRead } from '../../../jest/ways';

/** Names begin with a capital letter, as keyboards like to write them. */
async function signIn(name = 'Anna') {
  await pressText('Log in');
  await type('input-login-email-input', `${name}@example.test`);
  await type('input-login-password-input', 'Charge-me-8');
  await press('button-login-submit');
}

jest.mock('#/platform/authSession', () => ({ openAuthSession: jest.fn() }));
jest.mock('#/platform/locales', () => {
  const actual = jest.requireActual('#/platform/locales');
  return { ...actual, getDeviceCountryCode: jest.fn(actual.getDeviceCountryCode) };
});

afterEach(() => jest.restoreAllMocks());

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  // In some networks a phone never knows that it is online.
  netInfoStore.setState({ isInternetReachable: false });
});

test.each([
  ['Start set up', 'Register', 'Create an account'],
  ['here', 'Dashboard', 'Tesla Model X'],
])('“%s” leads whoever has no account to the %s with “%s”', async (button, place, words) => {
  const texts = [
    'Welcome to OrvaneReady to save money and carbon emissions?',
    'Start set upLog inYou can test drive the app here',
  ];
  await tryWay('landing', {}, texts, button, place);
  await untilRead(words);
  await act(async () => demoStore.getState().setIsDemoMode(false));
});

test.each([
  ['the password is checked', '/o/token/', 'POST'],
  ['the session loads', '/devices/vehicles/', 'GET'],
])('who goes back while %s stays there, and may sign in again', async (_, path, method) => {
  const { isHeld, release } = holdAnswer(path, method);
  const settled = watchCalls();
  await renderScreen('landing');
  await signIn();
  await until(isHeld);
  await act(async () => navigationRef.goBack());
  release();
  await settled();
  expect(getCurrentScene()).toBe('landing');

  await signIn();
  await untilScene('Dashboard');
});

test('who has waited in vain for the session to load goes back, and signs in again at once', async () => {
  const settled = watchCalls();
  await renderScreen('landing');
  await control('next', { path: '/devices/vehicles', delay_ms: 5000 });
  await signIn();
  await until(() => {
    const { config, userProfile } = store.getState();
    return userProfile.success && config.remoteAppConfig.success;
  });
  await act(async () => navigationRef.goBack());
  await control('next', { path: '/o/token', delay_ms: 300 });
  await signIn();
  await untilScene('Dashboard');
  await settled();
});

test('an agreement that is noticed while the session loads calls off no sign-in', async () => {
  await control('agreement');
  await renderScreen('landing');
  const { isHeld, release } = holdAnswer('/devices/vehicles/');
  await signIn('Fay');
  await until(() => isHeld() && store.getState().userProfile.success);
  await setOnboardingDone();
  // The network was gone for a moment.
  store.dispatch(getCheckParticipationAgreementUpdateRequest());
  await read('/participation-agreements/latest/');
  release();
  await untilScene('Dashboard');
});

test('a sign-in ends what a link has told, and leaves no password in the form below', async () => {
  const { updatePrefilledData } = onboardingStore.getState();
  updatePrefilledData({ city: 'Strangeville', legalCountry: 'DE', skipPassword: true });
  store.dispatch(setUserProfileCountry({ countryCode: 'DE' }));
  await renderScreen('landing');
  await signIn();
  const field = screen.getByTestId('input-login-password-input');
  await untilScene('Dashboard');
  expect(field).toHaveProp('value', '');
  expect(onboardingStore.getState().prefilledData).toEqual({});
  expect(userProfileCountryCodeSelector(store.getState())).toBeUndefined();
});

test('a customer of the solar partner signs in there', async () => {
  jest.mocked(getDeviceCountryCode).mockReturnValue('GB');
  await renderScreen('Login');
  await pressText('Sign in with SunPower');
  const page = expect.stringContaining('/partner-sign-in?');
  await waitFor(() => expect(openAuthSession).toHaveBeenCalledWith(page, 'Orvane://'));
});

test('who has forgotten the password asks for a new one, and again when no e-mail comes', async () => {
  await renderScreen('Login');
  await untilRead(
    'Log inEnter your email and password to log in to your Orvane account.',
    'Email(Required)Password(Required)Forgotten password?Log in',
  );
  await untilRead('No account? Sign up');
  await pressText('Sign up');
  await untilScene('Register');
  await press('button-register-back');
  await untilScene('Login');
  await type('input-login-email-input', 'anna@example.test');
  await type('input-login-password-input', 'Charge-me-9');
  await press('button-login-submit');
  await untilRead('We don’t recognize that email or password. Check details and try again.');
  await press(screen.getByLabelText('Close'));
  expect(screen.queryByText(/^We don’t recognize/)).toBeNull();
  for (const address of ['Anna@example.test', 'ben@example.test']) {
    await press('button-forgotten-password');
    await type('input-forgot-password-input', address);
    await press('button-forgotPassword-submit');
    await untilRead(
      `We’ve sent a password reset request to ${address}. `,
      'Follow the directions in the email to reset your password.',
    );
    await untilScene('Login');
  }
});

test('who goes back while a new password is asked for can log in, and finds the form again', async () => {
  const { isHeld, release } = holdAnswer('/rest-auth/password/reset/', 'POST');
  const settled = watchCalls();
  await renderScreen('Login');
  await press('button-forgotten-password');
  await type('input-forgot-password-input', 'anna@example.test');
  await press('button-forgotPassword-submit');
  await until(isHeld);
  await act(async () => navigationRef.goBack());
  await untilScene('Login');
  await until(() => !store.getState().oauth.fetching);
  await act(async () => release());
  await settled();
  await press('button-forgotten-password');
  await untilScene('ForgotPassword');
  expect(screen.queryByText(/^We’ve sent/)).toBeNull();
});

test('who has forgotten the password isn’t told of a missing account when the server fails', async () => {
  await renderScreen('ForgotPassword');
  await untilRead(
    "Forgot your password?We'll send you a link to your email for resetting your password. ",
    'Check your spam or junk folder.Email(Required)Send reset email',
  );
  await press('button-forgotPassword-submit');
  expect(await screen.findByText('Please enter a valid email address')).toBeOnTheScreen();
  await type('input-forgot-password-input', 'anna@example.test');
  await control('next', { path: '/rest-auth/password/reset', status: 500 });
  await press('button-forgotPassword-submit');
  await untilRead(
    'Failed to get request details. Please try again later or contact ',
    'support@orvane.example if the problem persists.',
  );
  await pressText(/^Failed to get/);
  expect(screen.queryByText(/^Failed to get/)).toBeNull();
});
