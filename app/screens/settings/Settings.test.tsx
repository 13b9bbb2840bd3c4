/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen, waitFor } from '@testing-library/react-native';
import { SettingsItem } from '#/config/enumerations';
import { navigationRef } from '#/navigation/navigationService';
import { copyText } from '#/platform/clipboard';
import { shareText } from '#/platform/share';
import { queryClient } from '#/utils/queryClient';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';
import { getShownSections } from './sections';

jest.mock('#/platform/appIcon', () => require('#/platform/appIcon.web'));
jest.mock('#/platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('#/platform/share', () => ({ shareText: jest.fn(async () => false) }));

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

const PAGES = {
  'personal-detail': ['Personal details', 'PersonalDetails'],
  'push-notifications': ['Push notifications', 'PushNotifications'],
  'refer-a-friend': ['Invite a friend', 'InviteFriend'],
  'settings-preferences': ['Preferences', 'Preferences'],
} satisfies Record<string, Row>;

const noSolar = { 'solar-settings': MISSING['solar-settings'] };
const noCharger = { 'home-charger': MISSING['home-charger'] };

test.each<[Parameters<typeof openSession>[0], Record<string, Row | null>]>([
  ['anna', { ...DONE, ...PAGES, ...noSolar }],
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

test.each([
  ['Help and FAQs', '/help?'],
  ['Imprint', '/legal/imprint?'],
  ['Terms and conditions', '/legal/terms?'],
  ['Privacy policy', '/legal/privacy?'],
])('%s are read at %s', async (title, address) => {
  await openSession('anna');
  await renderScreen('Settings');
  await pressText(title);
  await untilScene('Webview');
  const source = expect.stringContaining(address);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ source });
});

test('the personal details stand beside what they are', async () => {
  await openSession('anna');
  await renderScreen('PersonalDetails');
  expect(screen.root).toHaveTextContent(
    /NameAnna AshbyEmailanna\u200b@example.testPasswordChangeCountryUnited Kingdom/,
  );
});

test('the preferences tell which unit and icon were chosen', async () => {
  await renderScreen('Preferences');
  await press('row-measurement-units');
  await pressText('Imperial/US');
  await press('row-app-icon');
  await press('appicon-pride-item');
  expect(screen.getByTestId('appicon-pride-item')).toHaveTextContent(/^PrideShow your support/);
  await press('navbar-back');
  expect(await screen.findByText('Pride')).toBeOnTheScreen();
  expect(screen.getByTestId('row-measurement-units')).toHaveTextContent(/Imperial\/US$/);
});

test.each([
  ['EditCarName', 'Name your car', 'Please enter a name for your car'],
  ['EditUserName', 'Enter your full name', 'Your name cannot be blank'],
] as const)('%s wants a name', async (route, title, refusal) => {
  const save = jest.fn();
  await openSession('anna');
  await renderScreen(route, { value: '', onConfirmPress: save, clearError: () => {} });
  expect(screen.getByText(title)).toBeOnTheScreen();
  await press('button-save-name');
  expect(await screen.findByText(refusal)).toBeOnTheScreen();
  expect(save).not.toHaveBeenCalled();
});

test('a friend gets the user’s code, copied or sent', async () => {
  await renderScreen('InviteFriend', { referralCode: 'ANNA-1' });
  expect(screen.getByTestId('card-invite-code')).toHaveTextContent(/^YOUR INVITE CODEANNA-1Tap/);
  await press('card-invite-code');
  expect(await screen.findByText(/^Invite code copied to clipboard/)).toBeOnTheScreen();
  expect(copyText).toHaveBeenCalledWith('ANNA-1');
  await press('invite-friend-button');
  expect(shareText).toHaveBeenCalledWith(expect.stringMatching(/invite code ANNA-1 .+\/invite$/));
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
