/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import * as build from '#/config/build';
import { getCurrentScene, navigationRef } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { clientV1 } from '#/utils/rest/client';
import { tariffStore } from '#/utils/stores/tariffStore';
import { press } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, read, signIn, until, watchCalls } from '../../../../jest/session';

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
  tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.CreateCustomTariff);
  await renderScreen('CreateCustomTariff');
  await screen.findByTestId('button-enterTariff-continue');
  await type('rate', '20');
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
});
