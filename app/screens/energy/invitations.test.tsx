/** @jest-environment <rootDir>/jest/withBackend.js */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppProviders } from '#/AppProviders';
import { queryClient } from '#/utils/queryClient';
import { pressText } from '../../../jest/press';
import { renderHookInApp } from '../../../jest/render';
import { control, signIn } from '../../../jest/session';
import { useGetUserTariffInfo } from './queries';
import { SolarInverterCard } from './SolarInverterCard';

const wrapper = ({ children }: PropsWithChildren) => (
  <AppProviders>
    <NavigationContainer>{children}</NavigationContainer>
  </AppProviders>
);

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test.each([
  ['a failed load', { status: 500 }],
  ['an empty answer', { empty: true }],
])('%s asks nobody to connect an inverter', async (_, fault) => {
  await signIn('gil');
  await control('next', { path: '/v2/inverters', ...fault });
  await render(<SolarInverterCard />, { wrapper });
  await pressText(/Try again/);
  await act(async () => {
    while (queryClient.isFetching() > 0) await wait(10);
    // The card hears of the answer a moment later.
    await wait(10);
  });
  expect(screen.getByText('Production')).toBeOnTheScreen();
});

test('only who has none is asked to connect an inverter', async () => {
  await signIn('anna');
  await render(<SolarInverterCard />, { wrapper });
  expect(await screen.findByText('Connect inverter')).toBeOnTheScreen();
});

test.each([
  ['anna', {}, true],
  ['cleo', {}, false],
  ['anna', { status: 500 }, undefined],
  ['anna', { empty: true }, undefined],
] as const)('whether %s has a tariff, after %j', async (name, fault, hasTariff) => {
  await signIn(name);
  if (Object.keys(fault).length > 0)
    await control('next', { path: '/users/userprofile', ...fault });
  const { result } = await renderHookInApp(() => useGetUserTariffInfo());
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.hasTariff).toBe(hasTariff);
});
