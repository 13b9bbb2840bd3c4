/** @jest-environment <rootDir>/jest/withBackend.js */
import { mockRootState } from '#/catalogue/mock/rootState';
import { resetStore, rootReducer } from './rootReducer';
import { store } from './store';
import {
  addSections,
  getBillCredits,
  getCarStatusById,
  getChargingSettings,
  getSessionSummary,
} from './viewData';

test('charging settings without a tariff have the widest price range', async () => {
  const state = store.getState();
  const pounds = { is_flat_rate: false, currency: 'GBP', min: -0.1, max: 0.35 };
  const chargingSettings = (settings: object) => ({ ...state.chargingSettings, settings });
  expect(getChargingSettings({ ...state, chargingSettings: chargingSettings({}) })).toMatchObject({
    hasTariff: false,
    isFlatTariff: false,
    isVariableTariff: false,
    offPeakMin: -10,
    offPeakMax: 20,
    chargedBy: null,
  });
  const settings = { tariff: pounds, required_charge_time: '06:45:00', price_threshold: 'none' };
  expect(
    getChargingSettings({ ...state, chargingSettings: chargingSettings(settings) }),
  ).toMatchObject({
    isVariableTariff: true,
    offPeakMax: 35,
    chargedBy: { hours: 6, minutes: 45 },
    priceThreshold: null,
  });
});

test('sections go by the year of the month, and keep the order within it', () => {
  const items = [
    { id: 1, date: '2023-12-31T23:00:00Z' },
    { id: 2, date: '2023-12-01T00:00:00-05:00' },
    { id: 3, date: '2024-01-01T00:00:00+00:00' },
    { id: 4 },
    { id: 5, date: 'soon' },
  ];
  expect(addSections(items)).toEqual([
    { title: 2024, data: [items[0], items[2]] },
    { title: 2023, data: [items[1]] },
  ]);
});

test('a session in words: without any answer, and with what the server knows', () => {
  const home = { type: 'home' } as const;
  expect(getSessionSummary(rootReducer(undefined, resetStore()), home)).toMatchObject({
    addTariff: true,
    billCredits: 'None',
    carbonIntensity: undefined,
    chargingCost: 'Unknown',
    energyTotal: '–',
    sessionSummary: null,
  });
  expect(getSessionSummary(mockRootState, home)).toMatchObject({
    addTariff: false,
    carbonIntensity: { label: 'L' },
    carbonTotal: '12.4\u00a0kg CO₂',
    chargingCost: '£8.08',
    energyTotal: '58\u00a0kWh',
    rewardPoints: 'None',
    success: true,
  });
  expect(getSessionSummary(mockRootState, { type: 'away' }).chargingCost).toBe('Unknown');
});

test('the status is that of the current car', () => {
  const choose = (selectedCarById?: number) =>
    getCarStatusById({
      ...mockRootState,
      carsById: { ...mockRootState.carsById, selectedCarById },
    });
  expect(choose(758).minutes_until_full).toBe(1444);
  expect([choose(), choose(1464)]).toEqual([{}, {}]);
});

test('bill credits keep their years while the list stays', () => {
  const { history } = getBillCredits(mockRootState);
  expect(history.map(({ title, data }) => [title, data.length])).toEqual([
    [2021, 1],
    [2020, 3],
  ]);
  const billCredits = { ...mockRootState.billCredits, fetching: true };
  expect(getBillCredits({ ...mockRootState, billCredits }).history).toBe(history);
});
