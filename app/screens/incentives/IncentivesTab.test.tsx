/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { getCurrentScene } from '#/navigation/navigationService';
import { getProgramDetailSuccess } from '#/redux/config/slice';
import type { UserProgramDetail } from '#/redux/config/types';
import { store } from '#/redux/store';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, read } from '../../../jest/session';

test('a member reads what an account is for, and chooses another', async () => {
  await openSession('fay');
  await renderScreen('SelectPaymentMethod');
  expect(
    await screen.findByText(/to receive your Lakeside Night Charging incentives\.$/),
  ).toBeOnTheScreen();
  await press(await screen.findByLabelText('Help'));
  expect(await screen.findByText("Don't have either of these accounts?")).toBeOnTheScreen();
  await pressText('Got it');
  await press('payment-method-VENMO');
  expect(await screen.findByText('Your Venmo phone number')).toBeOnTheScreen();
  await type('input-payment-account-input', '2025550123');
  await type('input-payment-confirmation-input', '2025550123');
  await press('button-payment-confirm');
  expect(await screen.findByText(/Payment method added/)).toBeOnTheScreen();
  expect(await read('/users/payment-detail/')).toMatchObject({
    preferred_payment_method: 'VENMO',
    venmo_phone_number: '+12025550123',
  });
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
    await screen.findByText(/^To get paid out your earned incentives/);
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
  expect(screen.getByTestId('screen-incentives')).toHaveTextContent(
    /45\skWhOff-peak30\skWhOn-peak80%.+earned \$10 for charging at least 80% off peak.+3Demand response events.+events: 4Earn \$20 for each/,
  );
});
