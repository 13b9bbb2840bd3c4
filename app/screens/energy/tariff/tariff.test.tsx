/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import * as build from '#/config/build';
import { getCurrentScene, navigationRef, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { copyText } from '#/platform/clipboard';
import { clientV1 } from '#/utils/rest/client';
import { tariffStore } from '#/utils/stores/tariffStore';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, read, signIn, until, watchCalls } from '../../../../jest/session';
import { untilOpened, untilRead } from '../../../../jest/ways';

jest.mock('#/platform/clipboard', () => ({ copyText: jest.fn() }));

const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`input-enterTariff-${name}-input`), text);

const listPlaceholders = () =>
  screen.getAllByPlaceholderText(/./).map(({ props }) => props.placeholder);

beforeEach(() => control('reset'));

test('suppliers that fail to load can be asked for again, and a search finds those of all pages', async () => {
  await signIn('anna');
  await control('next', { path: '/v2/suppliers', status: 500 });
  await renderScreen('SelectSupplier');
  await press('button-load-retry');
  expect(await screen.findByText('Brightwell Energy')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByTestId('supplier-search-input-input'), 'way');
  expect(await screen.findByTestId('Wayfarer Power-supplier-item')).toBeOnTheScreen();
  expect(screen.getByTestId('Fernway-supplier-item')).toBeOnTheScreen();
});

test('the common tariffs stand first, and a search finds each once', async () => {
  await signIn('anna');
  await renderScreen('SelectTariff', { supplierId: 'supplier-1' });
  expect(await screen.findAllByTestId('text-tariff-Simple Fixed')).toHaveLength(2);
  await untilRead('Select your energy rate', 'Brightwell Energy', 'Most common rates');
  await untilRead('Select this rate', 'All rates', 'Night Saver EV');
  await untilRead(
    ...['Three Rates', 'On-peak', '4:00 PM - 7:00 PM', '41p', '/kWh'],
    ...['Mid-peak', '7:00 AM - 1:00 PM  |  7:00 PM - 12:00 AM', '27p', '/kWh'],
    ...['Off-peak', '12:00 AM - 7:00 AM  |  1:00 PM - 4:00 PM', '11p', '/kWh'],
  );
  expect(screen.getByText('Most common rates')).toBeOnTheScreen();
  await press('button-tariff-help');
  await untilRead(
    'Need help finding your rate?',
    'You’ll find the name of your rate on your energy bill.',
    'Got it',
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  await press('text-tariff-Half-Hourly');
  await untilRead(
    'Half-Hourly',
    'Dynamic rate',
    'Your price is set by the market or by your energy provider, and can change through the day.',
    'Select this rate',
  );
  expect(screen.getByText('Dynamic rate')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByTestId('input-tariff-input'), 'drives');
  await press('text-tariff-Supplier Drives');
  await untilRead(
    'Intelligent rate',
    'Your energy provider decides when your car charges. We can’t smart charge it, but we track what you use.',
  );
  await pressText('See FAQs');
  await untilOpened(/intelligent-tariffs/);
  await fireEvent.changeText(screen.getByTestId('input-tariff-input'), 'fixed');
  expect(screen.getAllByTestId('text-tariff-Simple Fixed')).toHaveLength(1);
  await press('tariff-footer');
  await untilRead(
    'Try another method',
    'How would you like to add your rate?',
    'Email my energy bill',
    'Add my rate manually',
  );
  await press('add-my-rate-manually');
  await untilScene('CreateCustomTariff');
});

test('a tariff that is refused stays on the list, one that is stored shows its details', async () => {
  const settled = watchCalls();
  await openSession('anna');
  await settled();
  await renderScreen('SelectTariff', { supplierId: 'supplier-2' });
  await press('text-tariff-Standard');
  expect(await screen.findByText('21p')).toBeOnTheScreen();
  await control('next', { path: '/users/userprofile', status: 500 });
  const [choose] = screen.getAllByTestId('button-select-tariff-item');
  await press(choose);
  expect(
    await screen.findByText('We could not update your rate info. Please try again.'),
  ).toBeOnTheScreen();
  expect(getCurrentScene()).toBe('SelectTariff');
  const hide = jest.spyOn(SnackbarProvider, 'hideFailure');
  const { isHeld, release } = holdAnswer('/users/userprofile/', 'PATCH');
  await press(choose);
  expect(hide).toHaveBeenCalled();
  await until(isHeld);
  expect(getCurrentScene()).toBe('SelectTariff');
  release();
  await untilScene('TariffDetails');
  expect(await screen.findByText('Amberline Power')).toBeOnTheScreen();
  await settled();
});

test('whoever has looked at other tariffs still comes back to the settings', async () => {
  const settled = watchCalls();
  await openSession('anna');
  await settled();
  await renderScreen('Settings');
  await press('tariff-settings');
  await press('update-button');
  await untilScene('SelectSupplier');
  await act(async () => navigationRef.goBack());
  await press('back-button');
  await untilScene('Settings');
});

test('who pays in euros changes the tariff, and changes it back', async () => {
  const settled = watchCalls();
  await openSession('gil');
  await settled();
  await renderScreen('TariffDetails');
  for (const [name, id] of [
    ['Fix 24', 'tariff-fix'],
    ['Sonnenstrom Dynamisch', 'tariff-sun'],
  ]) {
    await press('update-button');
    await press('Breisgau Strom-supplier-item');
    await press(`text-tariff-${name}`);
    await press('button-select-tariff-item');
    await untilScene('TariffDetails');
    expect(await screen.findByText(name)).toBeOnTheScreen();
    await untilRead('Success! Your rate has been updated.');
    expect(await read('/users/userprofile/')).toMatchObject({ tariff: id });
  }
  await settled();
});

test('a missing tariff is sent as typed, and only what belongs to its kind', async () => {
  jest.spyOn(build, 'getIsInDevMode').mockReturnValue(false);
  const request = jest.spyOn(clientV1, 'request');
  await openSession('anna');
  tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.TariffDetails);
  await renderScreen('TariffDetails');
  await act(async () => push('CreateCustomTariff'));
  await screen.findByTestId('button-enterTariff-continue');
  await untilRead('Add your rate', 'Energy provider', 'Rate', 'Type of rate', 'Single rate');
  await untilRead('Multi rate', 'Tell us about your rate', 'Continue', 'Try another method');
  const names = ["Provider's name", 'Rate name'];
  expect(listPlaceholders()).toEqual([...names, 'Unit rate (cost per kWh)']);
  await type('rate', '20');
  await press(screen.getByLabelText('Single rate or multi rate?'));
  await untilRead(
    'Single rate or multi rate?',
    'With a single rate, energy costs the same at all times. With a multi rate, it costs less at some times, such as overnight. Your energy bill shows which one you have.',
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  await press(screen.getByText('Multi rate'));
  await untilRead('Tell us about your rate', 'When does your off-peak rate apply?');
  expect(listPlaceholders()).toEqual([
    ...names,
    'Standard unit rate (per kWh)',
    'Off-peak unit rate (per kWh)',
    'E.g. 12am - 5am',
  ]);
  await press('button-enterTariff-continue');
  expect(await screen.findAllByText('This is a required field')).toHaveLength(2);
  await type('supplier', 'Local ');
  await type('name', 'Night');
  await type('standardRate', '0,25');
  await type('offPeakRate', '0.1');
  await type('time', '0 to 5');

  await control('next', { path: '/proxies/freshdesk', status: 500 });
  await press('button-enterTariff-continue');
  expect(await screen.findByText('Something went wrong.')).toBeOnTheScreen();
  expect(screen.queryByText('Request received')).toBeNull();
  await press('button-enterTariff-continue');
  expect(await screen.findByText('Request received')).toBeOnTheScreen();
  await untilRead(
    'Request received',
    'It can take up to 3 business days to add your rate. Your current rate stays until then.',
  );
  const sent = request.mock.calls.map(([{ data }]) => data as any).filter((data) => data?.supplier);
  expect(sent[1]).toEqual({
    supplier: 'Local ',
    name: 'Night',
    standardRate: '0,25',
    offPeakRate: '0.1',
    offPeakTime: '0 to 5',
    app: 'Orvane',
    legalCountry: 'GB',
  });

  await press(screen.getByText('Single rate'));
  expect(screen.getByTestId('input-enterTariff-rate-input')).toHaveDisplayValue('');
  expect(screen.getByTestId('input-enterTariff-supplier-input')).toHaveDisplayValue('Local ');
  await pressText('Got it');
  await untilScene('TariffDetails');
});

test('who has no tariff and names a missing one hears what goes on without it', async () => {
  await control('user/anna', { tariff: null });
  await openSession('anna');
  await renderScreen('CreateCustomTariff');
  await screen.findByTestId('button-enterTariff-continue');
  for (const name of ['supplier', 'name', 'rate']) await type(name, '20');
  await press('button-enterTariff-continue');
  await untilRead('Not show energy cost or prices');
  await press('tariff-not-supported-continue');
  await untilScene('Dashboard');
});

test('who finds no tariff sends the bill, and comes back to where the way began', async () => {
  await openSession('anna');
  await renderScreen('TariffDetails');
  await press('update-button');
  await press('supplier-footer');
  await untilRead('Provider not listed?', 'How would you like to add your rate?');
  await pressText('Add my rate manually');
  await press('another-method-button');
  await untilRead(
    'How would you like to add your rate?',
    'Select from a list',
    'Email my energy bill',
  );
  await pressText('Email my energy bill');
  await untilRead(
    'Email us your energy bill',
    'We’ll use your bill to identify your rate. Email your energy bill to:',
    'bills@orvane.example',
    'Done',
    'Try another method',
  );
  await press('another-method-button');
  await untilRead('Select from a list', 'Add my rate manually');
  await pressText('Select from a list');
  await untilScene('SelectSupplier');
  await press('supplier-footer');
  await pressText('Email my energy bill');
  await pressText('bills@orvane.example');
  expect(await screen.findByText('Email copied to clipboard')).toBeOnTheScreen();
  expect(copyText).toHaveBeenCalledWith('bills@orvane.example');
  await press('bill-done-button');
  await untilRead(
    'Our team will review your info',
    'It can take up to 3 business days to add your rate. Your current rate stays until then.',
  );
  expect(screen.queryByText('Not show energy cost or prices')).toBeNull();
  await press('tariff-not-supported-continue');
  await untilScene('TariffDetails');
});

test('a newcomer who has named the tariff sees it confirmed, and goes on', async () => {
  await openSession('cleo');
  await renderScreen('EnergySetup');
  await press('button-energySetup-continue');
  await untilRead('Select your energy provider');
  await press('Pellan-supplier-item');
  await press('text-tariff-EV Nights');
  await press((await screen.findAllByTestId('button-select-tariff-item'))[0]);
  await untilRead('Your energy rate is', 'Pellan: EV Nights', 'Energy provider');
  await press('button-tariffSuccess-continue');
  await untilScene('Dashboard');
});

test('who would rather not name the tariff hears what that costs, and may think again', async () => {
  await openSession('cleo');
  await renderScreen('EnergySetup');
  await press('button-energySetup-skip');
  await untilRead(
    'Are you sure?',
    'Without your energy rate, we...',
    'Won’t optimize for cheaper energy',
    'Won’t track your charging costs',
    'Will optimize for green, grid-friendly energy',
    'Will track your usage',
    'Skip',
    'Add now',
  );
  await pressText('Add now');
  await waitFor(() => expect(screen.queryByText('Add now')).toBeNull());
  expect(getCurrentScene()).toBe('EnergySetup');
  await press('button-energySetup-skip');
  await pressText('Skip');
  await untilScene('Dashboard');
});
