/** @jest-environment <rootDir>/jest/withBackend.js */
import { render, screen } from '@testing-library/react-native';
import { AppProviders } from '#/AppProviders';
import { APP_CONFIG } from '#/config/appConfig';
import { getCurrentScene } from '#/navigation/navigationService';
import { getAppConfigSuccess, getProgramDetailSuccess } from '#/redux/config/slice';
import { RemoteConfigurableTabs, type UserProgramDetail } from '#/redux/config/types';
import { store } from '#/redux/store';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, read } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';
import { IncentiveListItemStatus } from './IncentiveListView';

test('a member reads what an account is for, and chooses another', async () => {
  await openSession('fay');
  await renderScreen('SelectPaymentMethod');
  await untilRead(
    'Select your payment method',
    "Please select how you'd like to receive your Lakeside Night Charging incentives.",
    ...['Digital wallets', 'PayPal', 'fay@example.test', 'Venmo'],
    'We will store your account details for the purposes of making Lakeside Night Charging incentive payments. Please keep your account info current.',
  );
  expect(screen.getByLabelText('PayPal')).toBeChecked();
  expect(screen.getByLabelText('Venmo')).not.toBeChecked();
  await press(await screen.findByLabelText('Help'));
  await untilRead(
    "Don't have either of these accounts?",
    "If you don't have a PayPal or a Venmo account, you'll need to set one up directly with the provider, then enter your account details once done.",
  );
  await pressText('Got it');
  expect(screen.queryByText('Got it')).toBeNull();
  await press('payment-method-VENMO');
  await untilRead('Your Venmo phone number', 'Venmo number', 'Confirm Venmo number', 'Confirm');
  await type('input-payment-account-input', '123');
  await type('input-payment-confirmation-input', '2025550123');
  await untilRead('Please enter a valid phone number');
  await untilRead('Please type the same number');
  await type('input-payment-account-input', '2025550123');
  await press('button-payment-confirm');
  await untilRead('Success! Payment method added.');
  expect(getCurrentScene()).toBe('TabStack');
  expect(await read('/users/payment-detail/')).toMatchObject({
    preferred_payment_method: 'VENMO',
    venmo_phone_number: '+12025550123',
  });
  await untilRead('Payment method', '(202) 555-0123', 'Edit');
});

test('a member sees what each month has earned, and may be paid to another address', async () => {
  await control('reset');
  await openSession('fay');
  await renderScreen('TabStack', { screen: 'Incentives' });
  await untilRead(
    ...['Incentives', 'Total earned', 'US$137.25'],
    ...['Payment method', 'fay@example.test', 'Edit', 'Monthly breakdown'],
  );
  for (const text of [
    /\w+ \d+US\$20.75Off-peak chargingPendingUS\$13.25Grid eventsUS\$7.50/,
    /\w+ \d+US\$24.10/,
    /Grid eventsAccount failedUS\$10.00/,
    /Account neededUS\$14.95End of list$/,
  ]) {
    expect(screen.getByTestId('screen-incentives')).toHaveTextContent(text);
  }
  await pressText('Edit');
  await press('payment-method-PAYPAL');
  await untilRead('Your PayPal email address', 'Email', 'Confirm email', 'Confirm');
  await type('input-payment-account-input', 'fay');
  await untilRead('Please enter a valid email address');
  await type('input-payment-account-input', 'fay@pay.example');
  await untilRead('Please type the same email');
  await type('input-payment-confirmation-input', 'fay@pay.example');
  await press('button-payment-confirm');
  await untilRead('Payment method', 'fay@pay.example', 'Edit');
  expect(await read('/users/payment-detail/')).toMatchObject({
    preferred_payment_method: 'PAYPAL',
    paypal_email_address: 'fay@pay.example',
  });
});

test.each([
  ['SUCCESS', 'Paid • April 1'],
  ['RETURNED', 'Account needed • April 1'],
  ['FAILED', 'Pending • April 1'],
] as const)('a payout in the state %s reads "%s"', async (status, text) => {
  const item = { label: 'Nights', amount: '£1.00', date: 'April 1', status };
  await render(<IncentiveListItemStatus item={item} />, { wrapper: AppProviders });
  await untilRead(text);
});

test('who has earned nothing yet adds a way to be paid', async () => {
  await openSession('anna');
  const data = { tab_config: [RemoteConfigurableTabs.Incentives] };
  store.dispatch(getAppConfigSuccess({ data }));
  await renderScreen('TabStack', { screen: 'Incentives' });
  await untilRead('No incentives yet', 'Please check back again soon.');
  await pressText('+ Add payment method');
  await untilRead(
    'Select your payment method',
    "Please select how you'd like to receive your incentives.",
  );
  await untilRead(
    'We will store your account details for the purposes of making incentive payments. Please keep your account info current.',
  );
});

test('a member who isn’t verified yet is led there, or may put it off', async () => {
  const edition = jest.replaceProperty(APP_CONFIG, 'USE_NEW_PROGRAM_PARTNER_INFO_SCREEN', true);
  await openSession('fay');
  const program = store.getState().config.userProgramDetail.payload as UserProgramDetail;
  const open = async () => {
    const { id } = program.program_config.program_tiers[0];
    const data = { ...program, program_tier_id: id, verification_status: 'UNVERIFIED' as const };
    store.dispatch(getProgramDetailSuccess({ data }));
    await renderScreen('TabStack', { screen: 'Incentives' });
    await untilRead(
      'Verify your account',
      'To get paid out your earned incentives please verify your account',
      ...['Go to verification', 'Dismiss'],
    );
  };
  await open();
  await pressText('Dismiss');
  expect(screen.queryByText('Dismiss')).toBeNull();
  expect(getCurrentScene()).toBe('TabStack');
  await screen.unmount();
  await open();
  await pressText('Go to verification');
  await untilScene('ProgramVerification');
  edition.restore();
});

test('members may see how far they are this month', async () => {
  await control('user/fay', { toggle_features: ['SHOW_NEW_INCENTIVES_CAROUSEL'] });
  await openSession('fay');
  await renderScreen('TabStack', { screen: 'Incentives' });
  await screen.findByText('Off peak charging this month');
  await untilRead(
    'Off peak charging this month',
    ...['45 kWh', 'Off-peak', '30 kWh', 'On-peak', '80%', 'Off-peak charging'],
    'Target reached! You’ve earned $10 for charging at least 80% off peak',
  );
  await untilRead(
    'Demand response this month',
    ...['You’ve participated in', '3', 'Demand response events', 'Maximum rewardable events: 4'],
    'Earn $20 for each demand response event you participate in this month',
  );
});
