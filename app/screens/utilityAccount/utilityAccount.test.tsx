/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { API_CONFIG } from '#/config/apiConfig';
import { getCurrentScene } from '#/navigation/navigationService';
import type { UtilityBillingAccountList } from '#/redux/accountLink/types';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { apiService } from '#/utils/rest/apiService';
import { UTILITY_SERVICES } from '../../../backend/utilityServices';
import { reopenApp } from '../../../jest/appState';
import { MINUTE } from '../../../jest/clock';
import { press, pressText } from '../../../jest/press';
import { renderScreen, untilScene } from '../../../jest/render';
import { control, read, signIn, watchCalls } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

const ACCOUNTS = '/hallix/billing-accounts';
const SAVE = 'billingAccounts-cta';

const getChosen = async () => {
  const data = await read<UtilityBillingAccountList>(ACCOUNTS);
  return data.selected_account_number;
};

let settled: () => Promise<void>;
beforeEach(async () => {
  Object.assign(API_CONFIG, UTILITY_SERVICES);
  await control('reset');
  store.dispatch(resetStore());
  settled = watchCalls();
});
afterEach(() => settled());

test('an account number is checked, then looked up', async () => {
  await signIn('fay');
  await renderScreen('AccountNumber');
  const type = (text: string) =>
    fireEvent.changeText(screen.getByTestId('input-accountNumber-input'), text);
  await untilRead(
    'What is your account number?',
    'You’ll find it on your energy bill.',
    'Continue',
  );
  expect(screen.getByPlaceholderText('Account number')).toBeOnTheScreen();
  await type('10002 0003');
  await press('button-accountNumber-continue');
  expect(screen.getByText('An account number has at least 10 characters')).toBeOnTheScreen();

  await type('1000200039');
  await control('next', { path: '/utility-accounts/verify', status: 500 });
  await press('button-accountNumber-continue');
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  await press('button-accountNumber-continue');
  await untilRead(
    'We couldn’t find your account 1000200039',
    'Please check your account number, or ask our support team for help.',
    'Contact support',
    'Try again',
  );
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await pressText('Contact support');
  expect(openURL).toHaveBeenCalledWith(
    expect.stringMatching(/^mailto:.+My%20utility%20account%20was%20not%20found.+1000200039/),
  );

  await press('button-accountNotFound-buttonMoreInfo');
  await type('1000 2000 31');
  await press('button-accountNumber-continue');
  expect(await screen.findByText('You’re all set')).toBeOnTheScreen();
  expect(screen.getByText('Your utility account is connected.')).toBeOnTheScreen();
  const getTariff = () => store.getState().userProfile.profile.tariff;
  await waitFor(() => expect(getTariff()).toBe('tariff-hallix-nights'));
});

test('another billing account is chosen from the settings', async () => {
  await signIn('fay');
  await control('next', { path: ACCOUNTS, status: 500 });
  await renderScreen('BillingAccounts', { openingScreen: 'settings' });
  await press('button-load-retry');
  expect(await screen.findByTestId('radio-account-1000200030')).toBeChecked();
  await untilRead(
    'Billing accounts',
    'Choose the account for the address where you charge.',
    'Available',
    '17 Beacon Hill, Apt 3, Boston, MA, 02108-1402',
    'Account 1000200030',
    'Residential',
    '240 Summer Street, Boston, MA, 02108-1402',
    'Account 1000200031',
    'Small business',
    'Not available',
    '9 Harbor Walk, Boston, MA, 02108-1402',
    'Account 1000200032',
    'Residential',
    'Save',
  );

  // It's closed.
  await press('row-account-1000200032');
  expect(screen.getByTestId('radio-account-1000200030')).toBeChecked();

  await press('row-account-1000200031');
  await control('next', { path: ACCOUNTS, status: 500 });
  await press(SAVE);
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect(await getChosen()).toBe('1000200030');
  await press(SAVE);
  await press('button-accountSuccess-buttonSupport');
  expect(await getChosen()).toBe('1000200031');
  await untilScene('Settings');
});

test('whoever comes back after a while finds the account that another phone has chosen', async () => {
  await signIn('fay');
  await renderScreen('BillingAccounts', { openingScreen: 'settings' });
  expect(await screen.findByTestId('radio-account-1000200030')).toBeChecked();
  const { accounts } = await read<UtilityBillingAccountList>(ACCOUNTS);
  await act(() => apiService.submitSelectedBillingAccountHallix(accounts[1]));
  await reopenApp(5 * MINUTE);
  await waitFor(() => expect(screen.getByTestId('radio-account-1000200031')).toBeChecked());
});

test('who has no account learns it, also after a failure', async () => {
  await signIn('cleo');
  await control('next', { path: ACCOUNTS, status: 500 });
  await renderScreen('BillingAccounts', { openingScreen: 'onboarding' });
  await press('button-load-retry');
  await untilRead(
    'We couldn’t find your account',
    'No billing account is linked to your email address yet. Our support team can help.',
    'Contact support',
    'Try again',
  );
  await press('button-accountNotFound-buttonMoreInfo');
  await press('button-accountNotFound-back');
  expect(await screen.findByText('We found no billing accounts.')).toBeOnTheScreen();
  expect(screen.getByTestId(SAVE)).toBeDisabled();
  await press('button-accounts-retry');
  await untilScene('AccountNotFound');
  await press('button-accountNotFound-back');

  await press('billingAccountsScreen.back');
  await untilRead(
    'Are you sure?',
    'Going back will log you out. Your information is saved, so you can pick up where you left off. ',
    'Yes, log out',
    'No, keep going',
  );
  await press('button2-welcome-cancelLogout');
  await waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull());
  expect(getCurrentScene()).toBe('BillingAccounts');
  await press('billingAccountsScreen.back');
  await pressText('Yes, log out');
  await untilScene('landing');
});
