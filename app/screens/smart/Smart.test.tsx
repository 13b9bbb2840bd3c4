/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { handleDeepLink } from '#/navigation/appLinks';
import { navigate, navigationRef, push } from '#/navigation/navigationService';
import { carsByIdSelect, carsByIdSetDemoMode } from '#/redux/carsById/slice';
import { patchChargingSettings } from '#/redux/chargingSettings/requests';
import {
  chargingSettingsSetDemoMode,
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

beforeEach(() => control('reset'));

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
  await untilRead(
    'Turn off smart charging',
    'Are you sure?',
    "You'll lose out on...",
    'Automated charge management',
    'Cheaper charging for your rate',
    'Green, off-peak energy',
    'Access to rewards',
    'Turn off',
    'Cancel',
  );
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
  await openSession('gil');
  await renderScreen('Smart');
  for (const isWanted of [false, true, false]) {
    if (isWanted) {
      await press('turn-on-smart-charging');
      await untilRead(
        'Smart charging turned on',
        'We’ll optimize your home EV charging for the cheapest, greenest charge possible.',
      );
      await pressText('Got it');
      await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
    } else {
      await press('turn-off-smart-charging');
      await press('button-confirm-turn-off');
    }
    await until(() => isOn() === isWanted);
    expect(await isStoredOn(51)).toBe(isWanted);
  }
});

test('a partner’s tariff whose picture can’t be loaded has the usual card', async () => {
  await control('user/anna', { tariff: 'tariff-three' });
  await openSession('anna');
  await renderScreen('Smart');
  await fireEvent(await screen.findByTestId('image-container'), 'error');
  expect(await screen.findByTestId('card-tariff')).toBeOnTheScreen();
});

test('who pays in euros limits the price in cents, and then another time', async () => {
  await openSession('gil');
  await renderScreen('Smart');
  const setOffPeak = async (isWanted: boolean) =>
    fireEvent(await screen.findByTestId('switch-charge-off-peak'), 'valueChange', isWanted);
  await setOffPeak(true);
  await untilRead(
    'Off-peak charging',
    'We’ll only charge during off-peak hours. Your car may not be full by your ready by time.',
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  await press('button-price-limit');
  await type('input-price-limit-input', '999');
  await untilRead(
    'Restrict smart charging',
    'Only smart charge your vehicle when your energy rate is below or equal to',
    'c/kWh',
    'Please enter a valid number within the price range',
    ...['6c', '33c'],
    'If we can’t find enough cheap energy in the next 24 hours, we may not be able to fully charge your car. Save to apply this setting to your scheduled smart charges.',
    'Save',
  );
  for (const limit of ['20', '12.5']) {
    await press('button-price-limit');
    await type('input-price-limit-input', limit);
    await press('button-save-price-limit');
    await screen.findByText(`${limit}c/kWh`);
    await untilSaved();
    expect(await read('/devices/51/')).toMatchObject({ price_threshold: limit });
  }
  await press('button-price-limit');
  expect(screen.getByTestId('input-price-limit-input')).toHaveDisplayValue('12.5');
  const nativeEvent = { actionName: 'increment' };
  await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent });
  await press('button-save-price-limit');
  await screen.findByText('14c/kWh');
  await setOffPeak(false);
  await waitFor(() => expect(screen.queryByTestId('button-price-limit')).toBeNull());
});

test('who turns smart charging on before the tariff has loaded reads that it is on', async () => {
  await openSession('anna');
  await patchChargingSettings(11, { dynamic_charging_enabled: false });
  const tariffId = store.getState().userProfile.profile.tariff_data?.id;
  const { isHeld, release } = holdAnswer(`/tariffs/${tariffId}/?expand=supplier`, 'GET', 2);
  await renderScreen('Smart');
  await until(isHeld);
  await press('turn-on-smart-charging');
  await untilRead('Smart charging turned on');
  await act(async () => release());
});

test('smart charging stays off until every Tesla has our key', async () => {
  await openSession('ben');
  await renderScreen('Smart');
  await untilRead('Volkswagen offline.');
  await press('turn-off-smart-charging');
  await press('button-confirm-turn-off');
  await press('turn-on-smart-charging');
  await untilRead(
    'Action required: Pair your Tesla(s)',
    "We can't do things like check battery level or smart charge until you pair.",
    'Pair my vehicle(s)',
  );
  expect(await isStoredOn(21)).toBe(false);
  await pressText('Pair my vehicle(s)');
  await untilOpened('CarSettingsList');
});

test('trickle charging is explained before it is turned on, and off only after a question', async () => {
  await openSession('anna');
  await renderScreen('Smart');
  const toggle = async (isWanted: boolean) =>
    fireEvent(await screen.findByTestId('switch-trickle-charging'), 'valueChange', isWanted);
  const isStored = async () =>
    (await read<ChargingSettings>('/devices/11/')).trickle_charge_enabled;
  await toggle(true);
  await untilRead(
    'Trickle charging',
    'Some vehicles fall asleep while they wait for the next charge, and don’t wake up for it. Trickle charging keeps yours awake with a little power. Note: This overrides price settings.',
  );
  await pressText('Got it');
  await toggle(true);
  await screen.findByText('Settings saved.');
  expect(await isStored()).toBe(true);
  for (const [answer, isKept] of [
    ['Keep trickle charging', true],
    ['Turn off trickle charging', false],
  ] as const) {
    await toggle(false);
    await untilRead(
      'Are you sure?',
      'Turning off trickle charging means your vehicle may fall asleep while plugged in. We can’t smart charge or communicate with a sleeping vehicle.',
    );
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
  ['ben', 'Charger lock', 'Locked', 'ChargerLock'],
  ['anna', 'About smart settings', 'What is smart charging?', 'blog/smart-charging'],
  ['anna', 'What is smart charging?', 'The algorithm, explained', 'help/how-smart-charging-works'],
  [
    'ben',
    "Are you overpaying on energy?A flat rate may cost you £100's more a year than a rate designed for EV drivers.",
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
  await openSession('anna');
  await renderScreen('Smart');
  await untilRead('Tesla Model 3', 'Smart charging', 'Smart schedule', 'To');
  await screen.findByText(/^To(day|morrow)$/);
  await untilRead(
    ...[':00 AM', 'Weekdays', '7:00 AM', 'Smart settings', 'Only charge off-peak'],
    ...['Price limit', '12p/kWh', 'Trickle charging', 'Charger lock', 'Unlocked'],
    ...['Energy', 'Rate', 'Your rate', 'Solar', 'Manage', 'About', 'About smart settings'],
  );
  await pressText('About smart settings');
  expect(screen.getByText('How do smart settings\nwork?')).toBeOnTheScreen();
  await untilRead(
    'Only charge off-peak',
    'Your car only charges during your rate’s off-peak hours.',
    'Remember: Your car may not be full by your ready by time',
    'Off-peak price limits',
    'Your car only charges when energy costs no more than your limit.',
    'Remember: With a low limit your car may not be full by your ready by time',
    'Smart lock',
    'Unlocks automatically to allow you to smart or boost charge.',
    'Remember: Your charger will still be able to dispense power, but only during smart charging or when you tap boost 🔌',
    ...['Vacation lock', 'Disables all charging.'],
    "Remember: You won't be able to charge at all if vacation lock is on 🔐",
    'Trickle charging',
    'Some cars fall asleep while they wait for the next charge, and don’t wake up for it. A little power keeps yours awake.',
    'Remember: This overrides your price settings',
  );
  await press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByText(/^How do smart settings/)).toBeNull());
});

test('the demo says what it takes to charge a car of one’s own smart', async () => {
  demoStore.getState().setIsDemoMode(true);
  store.dispatch(carsByIdSetDemoMode());
  store.dispatch(chargingSettingsSetDemoMode());
  await renderScreen('Smart');
  await untilRead('Start smart charging', 'Create an account to smart charge your own car.');
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  demoStore.getState().setIsDemoMode(false);
});

test('who has told no rate is asked for it', async () => {
  await control('user/anna', { tariff: null });
  await openSession('anna');
  await renderScreen('Smart');
  await untilRead(
    'Unlock advanced features',
    'Add your rate to unlock customized smart charging, save money and track your costs.',
  );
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
  await untilRead(
    ...['Smart charging is off', 'Why smart charge?'],
    ...['Simplify charging', 'Your car is ready when you need it.'],
    ...['Save money', 'Your car charges when energy is cheapest.'],
    ...['Greener charging', 'Your car charges when energy is greenest.'],
  );
  await pressText('Turn on smart charging');
  await untilRead('No vehicle found, please add one from Settings');
});

test('where smart charging is hidden, neither a link nor a new tariff leads to its tab', async () => {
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
