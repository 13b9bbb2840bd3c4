/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { demoStore } from '#/demo/demoStore';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { press, pressText } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { control, signIn } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

// Read when the screen is first opened.
Object.assign(APP_CONFIG, {
  ADD_REWARDS_BALANCE_TO_BILL_CREDITS: true,
  ENROLLMENT_INCENTIVE_AMOUNT: 50,
});

test.each(['/rewards/bill-credits', '/rewards/account'])(
  'without an answer from %s the joining bonus does not pass for all that was earned',
  async (path) => {
    store.dispatch(resetStore());
    await signIn('fay');
    await control('next', { path, status: 500 });
    await renderScreen('BillCredits');
    await screen.findByTestId('button-load-retry');
    expect(screen.queryByTestId('text-bill-credits-total')).toBeNull();

    await press('button-load-retry');
    expect(await screen.findByTestId('text-bill-credits-total')).toHaveTextContent('+US$212.00');
    for (const text of [
      /^Your bill creditsTOTAL BILL CREDITS\+US\$212.00/,
      /\w+\+US\$0.00/,
      /(May\+US\$6.00|November\+US\$9.00)/,
      /Enrollment incentive£50.00 for joining$/,
    ]) {
      expect(screen.getByTestId('screen-bill-credits')).toHaveTextContent(text);
    }
    await press(screen.getByLabelText('Help'));
    await untilRead(
      'Credits on your energy bill',
      'We work out what your charging has earned at the end of each month. Your utility takes it off one of your next bills.',
      'Close',
    );
    await pressText('Close');
    expect(screen.queryByText('Credits on your energy bill')).toBeNull();
  },
);

test('the demo has credits of its own', async () => {
  demoStore.getState().setIsDemoMode(true);
  await renderScreen('BillCredits');
  await untilRead('2020', 'December', '+£8.00', 'November', '+£10.50', 'October', '+£9.15');
  demoStore.getState().setIsDemoMode(false);
});
