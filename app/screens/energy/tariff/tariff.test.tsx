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
import { untilRead } from '../../../../jest/ways';

jest.mock('#/platform/clipboard', () => ({ copyText: jest.fn() }));

const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`input-enterTariff-${name}-input`), text);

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
  expect(screen.getByText('Most common rates')).toBeOnTheScreen();
  await press('button-tariff-help');
  await screen.findByText('You’ll find the name of your rate on your energy bill.');
  await pressText('Got it');
  await press('text-tariff-Half-Hourly');
  expect(await screen.findByText('Dynamic rate')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByTestId('input-tariff-input'), 'fixed');
  expect(screen.getAllByTestId('text-tariff-Simple Fixed')).toHaveLength(1);
  await press('tariff-footer');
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
  expect(await screen.findByText(/^We could not update your rate/)).toBeOnTheScreen();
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
  await type('rate', '20');
  await press(screen.getByLabelText('Single rate or multi rate?'));
  await screen.findByText(/^With a single rate, energy costs the same at all times\./);
  await pressText('Got it');
  await press(screen.getByText('Multi rate'));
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
  expect(
    screen.getByText(/^It can take up to 3 business days to add your rate\./),
  ).toBeOnTheScreen();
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

test('who finds no tariff sends the bill, and comes back to where the way began', async () => {
  await openSession('anna');
  await renderScreen('TariffDetails');
  await press('update-button');
  await press('supplier-footer');
  await pressText('Add my rate manually');
  await press('another-method-button');
  await pressText('Email my energy bill');
  await pressText('bills@orvane.example');
  expect(await screen.findByText('Email copied to clipboard')).toBeOnTheScreen();
  expect(copyText).toHaveBeenCalledWith('bills@orvane.example');
  await press('bill-done-button');
  expect(await screen.findByText('Our team will review your info')).toBeOnTheScreen();
  expect(screen.getByText(/^Once we receive your bill, we will add/)).toBeOnTheScreen();
  await press('tariff-not-supported-continue');
  await untilScene('TariffDetails');
});

test('who would rather not name the tariff hears what that costs, and may think again', async () => {
  await openSession('cleo');
  await renderScreen('EnergySetup');
  await press('button-energySetup-skip');
  await untilRead(
    'Without your energy rate, we...',
    'Won’t optimize for cheaper energy',
    'Won’t track your charging costs',
    'Will optimize for green, grid-friendly energy',
    'Will track your usage',
  );
  await pressText('Add now');
  await waitFor(() => expect(screen.queryByText('Add now')).toBeNull());
  expect(getCurrentScene()).toBe('EnergySetup');
  await press('button-energySetup-skip');
  await pressText('Skip');
  await untilScene('Dashboard');
});
