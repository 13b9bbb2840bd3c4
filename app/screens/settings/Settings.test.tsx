/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen, waitFor } from '@testing-library/react-native';
import { SettingsItem } from '#/config/enumerations';
import { queryClient } from '#/utils/queryClient';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';
import { getShownSections } from './sections';

beforeEach(() => control('reset'));

/** What a row says, and the screen that a press opens. */
type Row = [text: string, target: string];

const DONE = {
  'charging-location': ['Charging location', 'SettingsChargeAddress'],
  'home-charger': ['Home charger', 'ChargerDetails'],
  'solar-settings': ['Solar', 'SolarSettings'],
  'tariff-settings': ['Rate', 'TariffDetails'],
  vehicles: ['Vehicle', 'CarSettingsList'],
} satisfies Record<string, Row>;

const MISSING = {
  'charging-location': ['Charging locationAdd', 'SettingsACIntro'],
  'home-charger': ['Home chargerAdd', 'HowYouChargeAtHome'],
  'solar-settings': ['SolarSet up', 'SolarSetup'],
  'tariff-settings': ['RateAdd', 'SetupTariffIntro'],
  vehicles: ['VehicleAdd', 'EVSetup'],
} satisfies Record<string, Row>;

const noSolar = { 'solar-settings': MISSING['solar-settings'] };
const noCharger = { 'home-charger': MISSING['home-charger'] };

test.each<[Parameters<typeof openSession>[0], Record<string, Row | null>]>([
  ['anna', { ...DONE, ...noSolar }],
  ['ben', { ...DONE, ...noSolar, vehicles: ['VehiclesPairing required', 'CarSettingsList'] }],
  ['cleo', { ...MISSING, vehicles: ['VehicleAdd', 'EVManualDetails'] }],
  ['fay', { ...DONE, ...noSolar, ...noCharger }],
  ['gil', DONE],
  ['hana', { ...MISSING, vehicles: DONE.vehicles, 'solar-settings': null }],
])('%s’s rows tell what is set up, and lead there', async (name, rows) => {
  const settled = watchCalls();
  await openSession(name);
  // A newcomer's onboarding would open over the list.
  await settled();
  for (const [id, row] of Object.entries(rows)) {
    await renderScreen('Settings');
    await screen.findByTestId('refer-a-friend');
    if (!row) {
      expect(screen.queryByTestId(id)).toBeNull();
      continue;
    }
    const [text, target] = row;
    await waitFor(() => {
      expect(screen.getByTestId(id)).toHaveTextContent(text, { exact: true });
      // A row that still loads has nothing to press, and may say the same.
      expect(screen.getByTestId(id)).toHaveProp('accessibilityRole', 'button');
    });
    await press(screen.getByTestId(id));
    await untilScene(target);
    await screen.unmount();
  }
});

test('what couldn’t be loaded isn’t offered to be set up again', async () => {
  await openSession('cleo');
  queryClient.clear();
  await control('next', { path: '/users/address', status: 500, times: 9 });
  await renderScreen('Settings');
  const row = await screen.findByTestId('charging-location');
  await waitFor(() => expect(row).toHaveTextContent('Charging location', { exact: true }));
});

test('each user sees the entries that are for them', () => {
  const { Tier, ChatToUs, EmailUs, HelpAndFAQs, ProgramParticipationAgreement } = SettingsItem;
  const sections = [
    { data: [Tier, ProgramParticipationAgreement] },
    { data: [HelpAndFAQs, ChatToUs, EmailUs] },
  ];
  const shown = {
    hasTier: false,
    hasAgreement: false,
    hasChat: false,
    hasEmail: true,
    isDemoMode: false,
  };
  expect(getShownSections(sections, shown)).toEqual([
    { data: [] },
    { data: [HelpAndFAQs, EmailUs] },
  ]);
});
