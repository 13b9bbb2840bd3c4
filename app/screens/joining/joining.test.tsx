/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { getCurrentScene, navigationRef } from '#/navigation/navigationService';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { getUserProfileRequest } from '#/redux/userProfile/slice';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { press, pressText, type } from '../../../jest/press';
import { renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, signIn, until } from '../../../jest/session';

const getProfile = () => read<any>('/users/userprofile/');

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  onboardingStore.setState({ prefilledData: {} });
});

test('what a partner has told is locked, and a new account needs no password', async () => {
  const { updatePrefilledData } = onboardingStore.getState();
  updatePrefilledData({
    email: 'Jo@example.test',
    firstName: 'Jo',
    lastName: 'Hale',
    skipPassword: true,
  });
  await renderScreen('Register');
  expect(await screen.findByText(/^We’ve automatically filled in some details/)).toBeOnTheScreen();
  expect(screen.getByTestId('input-register-username-input')).toHaveProp('editable', false);
  expect(screen.getByTestId('input-register-email-input')).toHaveProp('value', 'Jo@example.test');
  expect(screen.queryByTestId('input-register-password-input')).toBeNull();

  await press('button-register-continue');
  expect(await screen.findByText(/Agree to continue/)).toBeOnTheScreen();
  expect(store.getState().onboarding.fetching).toBe(false);

  await press('switch-register-privacy');
  await press('button-register-continue');
  expect(await screen.findByText('Hello Jo Hale')).toBeOnTheScreen();
  expect(await getProfile()).toMatchObject({
    passwordless_account: true,
    terms_consent: true,
    gdpr_consent: false,
  });
});

test('what any link has filled in stays open, and needs an e-mail address and a password', async () => {
  onboardingStore.getState().updatePrefilledData({ firstName: 'Sam', legalCountry: 'DE' });
  await renderScreen('Register');
  expect(await screen.findByText(/Check that they’re yours\.$/)).toBeOnTheScreen();
  expect(screen.root).toHaveTextContent(
    /^Create an accountFull name.+Email.+Password.+Country of legal residence.+Invite code/,
  );
  const name = screen.getByTestId('input-register-username-input');
  expect(name).toHaveProp('value', 'Sam');
  expect(name).not.toHaveProp('editable', false);
  expect(screen.getByTestId('input-register-email-input')).toHaveProp('value', '');
  expect(screen.getByTestId('input-register-password-input')).toBeOnTheScreen();
  await press('button-register-continue');
  expect(await screen.findByText('Please enter a valid email address')).toBeOnTheScreen();
  expect(screen.getByText('Must be at least 8 characters')).toBeOnTheScreen();
  await press('register-country-open');
  expect(await screen.findByTestId('country-search-input')).toBeOnTheScreen();
});

test('who goes back while the account is made stays there, and signing up again leads on', async () => {
  const ivy = { email: 'ivy@example.test', firstName: 'Ivy', skipPassword: true };
  onboardingStore.getState().updatePrefilledData(ivy);
  await renderScreen('landing');
  expect(screen.root).toHaveTextContent(
    /Welcome to OrvaneReady to save money and carbon emissions/,
  );
  await pressText('Start set up');
  await press('switch-register-privacy');
  await press('switch-register-promotions');
  const { isHeld, release } = holdAnswer('/users/', 'POST');
  await press('button-register-continue');
  await until(isHeld);
  await act(async () => navigationRef.goBack());
  release();
  await until(() => !store.getState().onboarding.fetching);
  expect(getCurrentScene()).toBe('landing');

  await pressText('Start set up');
  await press('switch-register-privacy');
  await press('button-register-continue');
  expect(await screen.findByText('Hello Ivy')).toBeOnTheScreen();
  expect(await getProfile()).toMatchObject({ gdpr_consent: true });
});

test('a keyboard’s blanks are no part of an e-mail address, and a country is always chosen', async () => {
  await renderScreen('Register');
  await type('input-register-email-input', ' ivy@example.test ');
  expect(screen.getByTestId('input-register-email-input')).toHaveProp('value', 'ivy@example.test');
  expect(screen.queryByTestId('inputIcon-touchable')).toBeNull();
  await press('register-country-open');
  await type('country-search-input', 'england');
  await pressText('United Kingdom');
  expect(screen.getByTestId('register-country-open')).toHaveAccessibleName(/ United Kingdom$/);
  expect(store.getState().userProfile.countryCode).toBe('GB');
});

test('a known country of residence outlives the completion, and a failed one can be repeated', async () => {
  await signIn('dara');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('CompleteRegistration');
  await waitFor(() =>
    expect(screen.getByTestId('input-register-username-input')).toHaveProp('value', 'Dara Finch'),
  );
  expect(await screen.findByText(/^Here are the details we’ve received/)).toBeOnTheScreen();
  await press('button-register-back');
  await pressText('No, keep going');
  expect(screen.queryByText('No, keep going')).toBeNull();
  await press('switch-register-privacy');
  await control('next', { path: '/users/userprofile', status: 500 });
  await press('button-register-continue');
  expect(await screen.findByText(/could not update your profile/)).toBeOnTheScreen();

  await press('button-register-continue');
  expect(await screen.findByText('Hello Dara Finch')).toBeOnTheScreen();
  expect(await getProfile()).toMatchObject({
    legal_country: 'US',
    terms_consent: true,
    gdpr_consent: false,
  });
});

test('a closure that could not be cancelled is told on the screen where the user is by then', async () => {
  await signIn('hana');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('PersonalDetails');
  await press('button-close-account');
  await control('next', { path: '/users/userprofile', status: 500 });
  await pressText('Cancel closure');
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect((await getProfile()).pending_deletion).toBe(true);

  await press('button-close-account');
  await pressText('Cancel closure');
  expect(await screen.findByText('Account closure cancelled.')).toBeOnTheScreen();
  expect((await getProfile()).pending_deletion).toBe(false);
});

test('a closure whose answer was lost shows as what it is, not as a failure', async () => {
  await signIn('anna');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('CloseAccount');
  expect(screen.root).toHaveTextContent(
    /Closing your account.+be able to:Smart chargeSee your charging historyClaim rewards/,
  );
  await pressText(/Privacy Policy/);
  await untilScene('Webview');
  await act(async () => navigationRef.goBack());
  await control('next', { path: '/users/userprofile', method: 'PATCH', lost: true });
  await pressText('Request account closure');
  expect(await screen.findByText('Account closure in progress')).toBeOnTheScreen();
  expect(screen.getByText(/will be deleted within 7 days/)).toBeOnTheScreen();
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
});
