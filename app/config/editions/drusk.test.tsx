/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '#/navigation/navigationService';
import { getAppConfigSuccess } from '#/redux/config/slice';
import type { RemoteAppConfig } from '#/redux/config/types';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { getUserAddress } from '#/redux/userProfile/requests';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control } from '../../../jest/session';

jest.mock('#edition', () => jest.requireActual('./drusk'));
jest.mock('#/platform/locales', () => ({
  ...jest.requireActual('#/platform/locales'),
  getDeviceCountryCode: () => 'DE',
}));

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
});

test('members whose tabs lack the settings find them on the dashboard', async () => {
  await openSession('anna');
  await renderScreen('TabStack', { screen: 'Dashboard' });
  await screen.findByTestId('screen-dashboard');
  expect(screen.queryByTestId('button-settings')).toBeNull();
  const data = { tab_config: ['REWARDS'] as RemoteAppConfig['tab_config'] };
  await act(async () => void store.dispatch(getAppConfigSuccess({ data })));
  await press('button-settings');
  expect(await screen.findByTestId('button-logout')).toBeOnTheScreen();
});

/** Each with a text that it shows once its data are there. */
const SCREENS = [
  ['landing', 'Log in'],
  ['Welcome', 'Hello Gil Brandt'],
  ['TariffDetails', 'Breisgau Strom'],
  ['SolarSettings', '6.4 kW'],
  ['CloseAccount', 'Request account closure'],
] as const;

test('nothing promises to steer the charging, not even to who has solar panels', async () => {
  const steering = /smart|boost|cheapest|ready (when|by)|forget it|solar charging/i;
  await openSession('gil');
  for (const [name, text] of SCREENS) {
    await renderScreen(name);
    await screen.findByText(text);
    expect(screen.queryAllByText(steering)).toEqual([]);
    await screen.unmount();
  }
});

test('who skips the tariff hears only of costs', async () => {
  await renderScreen('EnergySetup');
  await press('button-energySetup-skip');
  await screen.findByText(/track your charging costs/);
  expect(screen.queryAllByText(/optimi[sz]e|savings/i)).toEqual([]);
});

test.each([
  ['Terms and Conditions', 'legal/terms?'],
  ['Privacy Policy', 'legal/privacy?'],
])('a phone from elsewhere shows the %s of the edition’s own country', async (title, page) => {
  await renderScreen('Register');
  await pressText(title);
  await untilScene('Webview');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    source: expect.stringContaining(page),
  });
});

test('a house number keeps what the geocoder doesn’t know of it', async () => {
  await openSession('cleo');
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACForm' });
  const lines = { address1: 'prinsengracht', address2: ' 263-3', city: 'Amsterdam' };
  for (const [name, text] of Object.entries({ ...lines, postalCode: '1016 GV' })) {
    await fireEvent.changeText(await screen.findByTestId(`${name}-input-field-input`), text);
  }
  await press('submit-form-button');
  await press('use-suggested-address-tile');
  await waitFor(async () =>
    expect(await getUserAddress()).toMatchObject({ address1: 'Prinsengracht', address2: '263-3' }),
  );
});
