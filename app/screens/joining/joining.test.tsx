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
import { untilOpened, untilRead } from '../../../jest/ways';

const CONSENTS = [
  'I agree to the Orvane Privacy Policy and Terms and Conditions. (Required)',
  'I’d like to receive promotions, special offers and news via email.',
];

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
  await untilRead(
    ...CONSENTS,
    'Create account',
    'We’ve automatically filled in some details for you',
  );
  expect(screen.getByTestId('input-register-username-input')).toHaveProp('editable', false);
  expect(screen.getByTestId('input-register-email-input')).toHaveProp('value', 'Jo@example.test');
  expect(screen.queryByTestId('input-register-password-input')).toBeNull();

  await press('button-register-continue');
  expect(await screen.findByText(/Agree to continue/)).toBeOnTheScreen();
  expect(store.getState().onboarding.fetching).toBe(false);

  await press('switch-register-privacy');
  await type('register-invite-code-input', 'USED ');
  await press('button-register-continue');
  await untilRead('This code has already been used');
  await type('register-invite-code-input', '');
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
  await untilRead('The link that you opened has filled in some details. Check that they’re yours.');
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
  expect(screen.getAllByPlaceholderText(/./).map(({ props }) => props.placeholder)).toEqual([
    'Full name',
    'Email',
    'Password (min. 8 characters)',
    'Invite code',
  ]);
  await type('input-register-email-input', 'ivy@');
  await press('button-register-continue');
  await untilRead('Please enter your name', 'Email');
  await untilRead('Please enter a valid email address', 'Password');
  await untilRead('Must be at least 8 characters', 'Country of legal residence');
  for (const [link, page] of [
    ['Privacy Policy', /privacy/],
    ['Terms and Conditions', /terms/],
  ] as const) {
    await pressText(link);
    await untilOpened(page);
    await act(async () => navigationRef.goBack());
  }
});

test('a known country of residence outlives the completion, and a failed one can be repeated', async () => {
  await signIn('dara');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('CompleteRegistration');
  await waitFor(() =>
    expect(screen.getByTestId('input-register-username-input')).toHaveProp('value', 'Dara Finch'),
  );
  await untilRead(...CONSENTS, 'Continue', 'Here are the details we’ve received from you so far.');
  await press('button-register-back');
  await untilRead('Are you sure?', 'Going back will log you out. Your information is saved');
  await pressText('No, keep going');
  expect(screen.queryByText('No, keep going')).toBeNull();
  await press('switch-register-privacy');
  await control('next', { path: '/users/userprofile', status: 500 });
  await press('button-register-continue');
  expect(
    await screen.findByText('We could not update your profile, please try again'),
  ).toBeOnTheScreen();

  await press('button-register-continue');
  expect(await screen.findByText('Hello Dara Finch')).toBeOnTheScreen();
  expect(await getProfile()).toMatchObject({
    legal_country: 'US',
    terms_consent: true,
    gdpr_consent: false,
  });
});

test('a partner’s account is completed also when what is locked isn’t as the form wants it', async () => {
  await control('user/dara', { first_name: '', last_name: '', name: '' });
  await signIn('dara');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('CompleteRegistration');
  await untilRead('Here are the details we’ve received from you so far.');
  await press('switch-register-privacy');
  await press('button-register-continue');
  await untilScene('Welcome');
});

test('a closure that could not be cancelled is told on the screen where the user is by then', async () => {
  await signIn('hana');
  store.dispatch(getUserProfileRequest());
  await until(() => store.getState().userProfile.success);
  await renderScreen('PersonalDetails');
  await press('button-close-account');
  await untilRead(
    'Account closure in progress',
    'Thank you for charging with us!',
    'Your account and all associated data will be deleted within 7 days.',
  );
  await untilRead(
    "Until then, you'll still be able to smart charge and view your charging data.",
    'We will remove your details in accordance with data protection laws. For more information, check out our Privacy Policy.',
    'Cancel closure',
  );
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
  await untilRead(
    'Closing your account',
    "We'll delete all data associated with your account. That means you won't be able to:",
    'Smart charge',
    'See your charging history',
    'Claim rewards and offers',
    'We will remove your details in accordance with data protection laws.',
  );
  await pressText(/Privacy Policy/);
  await untilOpened(/privacy/);
  await act(async () => navigationRef.goBack());
  await control('next', { path: '/users/userprofile', method: 'PATCH', lost: true });
  await pressText('Request account closure');
  expect(await screen.findByText('Account closure in progress')).toBeOnTheScreen();
  expect(screen.getByText(/will be deleted within 7 days/)).toBeOnTheScreen();
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
});
