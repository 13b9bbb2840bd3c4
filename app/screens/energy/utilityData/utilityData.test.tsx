/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import * as config from '#/config/appConfig';
import { getUtilityAPIRedirectURL } from '#/config/build';
import { push } from '#/navigation/navigationService';
import * as alert from '#/platform/alert';
import { store } from '#/redux/store';
import { utilityFetchingSelector } from '#/redux/utilityApi/slice';
import { pressInWebView, reportAddress } from '../../../../jest/makerPages';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control } from '../../../../jest/session';
import { untilRead } from '../../../../jest/ways';
import { watchForm } from './openUtilityAPIWebView';

const REDIRECT = getUtilityAPIRedirectURL();

test.each([
  ['a number', `${REDIRECT}123`, 123],
  ['a number with more behind it', `${REDIRECT}12&state=a`, 12],
  ['no number', `${REDIRECT}abc`, undefined],
  ['a page that remembers the way back', `https://form.example/?back=${REDIRECT}1`, undefined],
  ['a refusal', `${REDIRECT}123&error=access_denied`, 'declined'],
  ['no address', '', undefined],
])('%s ends the form as it should', (_, url, outcome) => {
  const end = jest.fn();
  const stop = jest.fn();
  const watch = watchForm({ onGetTariffReferrer: end, onDeclined: () => end('declined') });
  watch({ url, title: '' }, jest.fn(), stop);
  expect(end.mock.calls.flat()).toEqual(outcome === undefined ? [] : [outcome]);
  expect(stop).toHaveBeenCalledTimes(outcome === undefined ? 0 : 1);
});

test.each([
  ['Authorise', 'ConfirmEnergySetup'],
  ['Authorise, but there is no tariff', 'EnergySetupUtilityAPI'],
  ['Refuse', 'UtilityAPIAuthDeclined'],
])('"%s" in the form leads to %s', async (button, target) => {
  jest.spyOn(config, 'getSupplier').mockReturnValue('pellan');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const showAlert = jest.spyOn(alert, 'showAlert').mockReset();
  await control('reset');
  await openSession('anna');
  // An answer without a body leads on to the form as well.
  await control('next', { path: '/utilityapi/assign-tariff', empty: true });
  await renderScreen('EnergySetupUtilityAPI');
  await press('button-energySetUpScreen-continue');
  await reportAddress(await pressInWebView(button), 'Authorization Receipt');
  await untilScene(target);
  expect(showAlert).toHaveBeenCalledTimes(target === 'EnergySetupUtilityAPI' ? 1 : 0);
  if (target === 'UtilityAPIAuthDeclined') {
    expect(utilityFetchingSelector(store.getState())).toBe(false);
    await untilRead(
      'Oops! Verification is required to continue.',
      'To take part in the Orvane program, you need to verify your utility account and authorize the use of your utility data. This lets us:',
      '•Confirm that you’re a customer',
      '•Find your rate',
      '•Work out what charging costs',
      'We never see or store your utility login.',
      'Return to verification',
      'Decline anyway',
    );
    await press('utilityapi-declined-decline');
    await untilRead(
      'Are you sure?',
      'Declining the authorization will log you out. Your information is saved, so you can pick up where you left off.',
    );
    await pressText('No, keep going');
    await waitFor(() => expect(screen.queryByText('No, keep going')).toBeNull());
    await press('utilityapi-declined-return');
    await untilScene('EnergySetupUtilityAPI');
    await press('button-energySetUpScreen-continue');
    await untilScene('Webview');
    await press(screen.getByLabelText('Back'));
    await untilScene('EnergySetupUtilityAPI');
    await act(async () => push('UtilityAPIAuthDeclined'));
    await press('utilityapi-declined-decline');
    await pressText('Yes, log out');
    await untilScene('landing');
  }
  if (target === 'EnergySetupUtilityAPI') {
    const [title, text, [writeToSupport, dismiss]] = showAlert.mock.calls[0];
    expect([title, text]).toEqual(['Something went wrong', 'Please contact customer support']);
    expect([writeToSupport.text, dismiss.text]).toEqual(['Contact Support', 'Dismiss']);
    await act(async () => writeToSupport.onPress?.());
    expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^mailto:.*anna%40example\.test/));
  }
  if (target !== 'ConfirmEnergySetup') return;
  await untilRead(
    'Your energy rate is',
    'EV Nights',
    'Energy provider',
    'Pellan',
    'Rate',
    'EV Nights',
    'Your rate lets smart charging pick the cheapest, greenest and most grid-friendly times.',
  );
  await waitFor(() =>
    expect(store.getState().userProfile.profile.tariff_data?.id).toBe('tariff-pellan-nights'),
  );
});
