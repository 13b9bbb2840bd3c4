/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { handleDeepLink } from '#/navigation/appLinks';
import { navigate, navigationRef, push } from '#/navigation/navigationService';
import { carsByIdSelect } from '#/redux/carsById/slice';
import { patchChargingSettings } from '#/redux/chargingSettings/requests';
import {
  getChargingSettingsRequest,
  updateChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { patchUserProfileSuccess } from '#/redux/userProfile/slice';
import type { UserProfile } from '#/redux/userProfile/types';
import { queryClient } from '#/utils/queryClient';
import { apiService } from '#/utils/rest/apiService';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, until } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';

const LINK = 'https://orvane.test/applinks/smart/tariff';

test('a link to the tariff opens it, but not over the tab to which its user has gone meanwhile', async () => {
  await openSession('anna');
  const { profile } = store.getState().userProfile;
  // The start couldn't load the profile, which names the tariff.
  await control('next', { path: '/users/userprofile', status: 500, times: 20 });
  store.dispatch(patchUserProfileSuccess({ profile: {} as UserProfile }));
  queryClient.clear();
  await renderScreen('TabStack');
  await act(async () => handleDeepLink(LINK));
  await untilScene('Smart');
  await act(async () => navigate('TabStack', { screen: 'Stats' }));
  await act(async () =>
    store.dispatch(patchUserProfileSuccess({ profile: profile as UserProfile })),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('Stats');

  await act(async () => handleDeepLink(LINK));
  await untilScene('TariffDetails');
});

const isStoredOn = async (carId: number) =>
  (await read<ChargingSettings>(`/devices/${carId}/`)).dynamic_charging_enabled;
const isOn = () => store.getState().chargingSettings.settings?.dynamic_charging_enabled;
const untilSaved = () => until(() => !isSaving(updateChargingSettingsRequest)(store.getState()));

test('who turns smart charging off doesn’t turn it on where somebody else was faster', async () => {
  await openSession('anna');
  await renderScreen('Smart');
  await press('turn-off-smart-charging');
  expect(await screen.findByText('Cheaper charging for your rate')).toBeOnTheScreen();
  await pressText('Cancel');
  await waitFor(() => expect(screen.queryByText('Cancel')).toBeNull());
  expect(isOn()).toBe(true);
  await press('turn-off-smart-charging');
  await screen.findByTestId('button-confirm-turn-off');
  await act(async () => {
    await patchChargingSettings(11, { dynamic_charging_enabled: false });
    store.dispatch(getChargingSettingsRequest({ carId: 11 }));
  });
  await until(() => isOn() === false);
  await press('button-confirm-turn-off');
  await untilSaved();
  expect(await isStoredOn(11)).toBe(false);
});

test('a car without a key of its maker charges smart, or not, as often as its driver likes', async () => {
  await control('reset');
  await openSession('gil');
  await renderScreen('Smart');
  for (const isWanted of [false, true, false]) {
    if (isWanted) {
      await press('turn-on-smart-charging');
      await screen.findByText(/^We’ll optimize your home EV charging for the cheapest, greenest/);
      await pressText('Got it');
    } else {
      await press('turn-off-smart-charging');
      await press('button-confirm-turn-off');
    }
    await until(() => isOn() === isWanted);
    expect(await isStoredOn(51)).toBe(isWanted);
  }
});

test('who pays in euros limits the price in cents, and then another time', async () => {
  await control('reset');
  await openSession('gil');
  await renderScreen('Smart');
  const setOffPeak = async (isWanted: boolean) =>
    fireEvent(await screen.findByTestId('switch-charge-off-peak'), 'valueChange', isWanted);
  await setOffPeak(true);
  await screen.findByText(/^We’ll only charge during off-peak hours\./);
  await pressText('Got it');
  await press('button-price-limit');
  await type('input-price-limit-input', '999');
  expect(screen.getByText(/your energy rate is below or equal to$/)).toBeOnTheScreen();
  expect(screen.getByText('c/kWh')).toBeOnTheScreen();
  await screen.findByText('Please enter a valid number within the price range');
  for (const limit of ['20', '12.5']) {
    await press('button-price-limit');
    await type('input-price-limit-input', limit);
    await press('button-save-price-limit');
    await screen.findByText(`${limit}c/kWh`);
    await untilSaved();
    expect(await read('/devices/51/')).toMatchObject({ price_threshold: limit });
  }
  await setOffPeak(false);
  await waitFor(() => expect(screen.queryByTestId('button-price-limit')).toBeNull());
});

test('trickle charging is explained before it is turned on, and off only after a question', async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('Smart');
  const toggle = async (isWanted: boolean) =>
    fireEvent(await screen.findByTestId('switch-trickle-charging'), 'valueChange', isWanted);
  const isStored = async () =>
    (await read<ChargingSettings>('/devices/11/')).trickle_charge_enabled;
  await toggle(true);
  await screen.findByText(/^Some vehicles fall asleep while they wait/);
  await pressText('Got it');
  await toggle(true);
  await screen.findByText('Settings saved.');
  expect(await isStored()).toBe(true);
  for (const [answer, isKept] of [
    ['Keep trickle charging', true],
    ['Turn off trickle charging', false],
  ] as const) {
    await toggle(false);
    await screen.findByText(/^Turning off trickle charging means your vehicle may fall asleep/);
    await pressText(answer);
    await waitFor(() => expect(screen.queryByText(answer)).toBeNull());
    await untilSaved();
    expect(await isStored()).toBe(isKept);
  }
});

test.each([
  ['anna', 'Rate', 'Your rate', 'TariffDetails'],
  ['anna', 'Solar', 'Manage', 'SolarSetup'],
  ['anna', 'Charger lock', 'Unlocked', 'ChargerLock'],
  ['anna', 'About smart settings', 'What is smart charging?', 'blog/smart-charging'],
  ['anna', 'What is smart charging?', 'The algorithm, explained', 'help/how-smart-charging-works'],
  [
    'ben',
    "A flat rate may cost you $100's more a year than a rate designed for EV drivers.",
    'Take a look',
    'help/energy-suppliers',
  ],
  [
    'cleo',
    'On a flat rate?Our algorithm optimizes for green energy and low demand on the grid.You earn rewards whatever your rate.',
    'Learn more',
    'help/flat-rate',
  ],
  ['cleo', 'Rate', 'Add details', 'SetupTariffIntro'],
] as const)('%s reads "%s", and a press on "%s" leads to %s', async (name, words, text, target) => {
  await openSession(name);
  await renderScreen('Smart');
  await untilRead(words, text);
  await pressText(text);
  await untilOpened(new RegExp(target));
});

test('the tab tells the plan and the limits in force, and explains them', async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('Smart');
  await waitFor(() =>
    expect(screen.root).toHaveTextContent(
      /Smart charging.*Smart scheduleTo.+\d:00 AMWeekdays7:00 AM.+Price limit.*12p\/kWh.+Charger lock.*Unlocked/,
    ),
  );
  await pressText('About smart settings');
  await screen.findByText(/^How do smart settings/);
});

test('who has told no rate is asked for it', async () => {
  await control('reset');
  await control('user/anna', { tariff: null });
  await openSession('anna');
  await renderScreen('Smart');
  expect(await screen.findByText('Unlock advanced features')).toBeOnTheScreen();
  await pressText('Add a rate');
  await untilScene('SetupTariffIntro');
});

test('a car that charges smart at last doesn’t say so over the next car', async () => {
  await openSession('anna');
  await patchChargingSettings(11, { dynamic_charging_enabled: false });
  const { data } = await apiService.createVehicleFromTrim({ description: 'Zoe', trimId: 60 });
  store.dispatch(carsByIdSelect({ carId: 11 }));
  await until(() => isOn() === false);
  await renderScreen('Smart');
  const { isHeld, release } = holdAnswer('/devices/11/', 'PATCH');
  await press('turn-on-smart-charging');
  await until(isHeld);
  await act(async () => store.dispatch(carsByIdSelect({ carId: data.id })));
  await until(() => isOn() !== undefined);
  await act(async () => release());
  await untilSaved();
  expect(await isStoredOn(11)).toBe(true);
  expect(screen.queryByTestId('modal-smart-charge-enabled')).toBeNull();
});

test('who has no car is told so, not that something went wrong', async () => {
  await openSession('cleo');
  await renderScreen('Smart');
  await untilRead('Smart charging is off', 'Why smart charge?');
  await untilRead('Simplify charging', 'Your car is ready when you need it.');
  await untilRead('Save money', 'Your car charges when energy is cheapest.');
  await press('turn-on-smart-charging');
  expect(await screen.findByText(/^No vehicle found/)).toBeOnTheScreen();
});

test('where smart charging is hidden, neither a link nor a new tariff leads to its tab', async () => {
  await control('reset');
  await openSession('hana');
  await renderScreen('TabStack');
  await act(async () => navigate('TabStack', { screen: 'Stats' }));
  await untilScene('Stats');
  await act(async () => handleDeepLink(LINK));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Stats');
  await act(async () => push('TariffDetails'));
  await press('back-button');
  await untilScene('Stats');
});
