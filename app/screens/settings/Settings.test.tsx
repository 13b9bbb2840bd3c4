/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SettingsItem } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { navigationRef, push } from '#/navigation/navigationService';
import { copyText } from '#/platform/clipboard';
import { shareText } from '#/platform/share';
import { queryClient } from '#/utils/queryClient';
import { press, pressText } from '../../../jest/press';
import { openSession, renderHookInApp, renderScreen, untilScene } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';
import { tryWay, untilRead, type Way } from '../../../jest/ways';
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

test.each<Way>([
  [
    'Settings',
    {},
    [
      'SettingsVehicleHome chargerCharging locationRateSolarSet up',
      'Personal detailsPreferencesPush notificationsInvite a friend',
      'SupportHelp and FAQsChat to usEmail us',
      'LegalImprintTerms and conditionsPrivacy policy',
      'Log outLogged in as anna@example.testv',
    ],
    'Log out',
    'landing',
  ],
  [
    'PersonalDetails',
    {},
    [
      'Personal detailsNameAnna AshbyEmailanna\u200b@example.test',
      'PasswordChangeCountryUnited Kingdom',
      'Your country of residence is a legal requirement. ',
      'Contact our support team to update this information.',
      'Close my account',
    ],
    'Close my account',
    'CloseAccount',
  ],
])('%s tell whose they are, and how to leave', async (...way) => {
  await openSession('anna');
  await tryWay(...way);
});

test('the preferences tell which unit and icon were chosen', async () => {
  await renderScreen('Preferences');
  await untilRead('PreferencesUnit of measureMetricApp IconDefault');
  await press('row-measurement-units');
  await untilRead(
    'Unit of measureMetricImperial/US',
    'Changing your unit of measure affects the carbon intensity display in the app.',
  );
  await pressText('Imperial/US');
  await press('row-app-icon');
  await untilRead(
    "Select an app iconDefaultIf it ain't broke, don't fix it",
    'OriginalTravel back to v1.0DarkEmbrace the power of the dark sidePrideShow your support',
  );
  await press('appicon-pride-item');
  await press('navbar-back');
  expect(await screen.findByText('Pride')).toBeOnTheScreen();
  expect(screen.getByTestId('row-measurement-units')).toHaveTextContent(/Imperial\/US$/);
});

test.each([
  [
    'EditCarName',
    "Name your carThis is the nickname we'll use in the app.Your car nameSave changes",
    'Car name',
    'Please enter a name for your car',
  ],
  ['EditUserName', 'Enter your full nameFull nameSave', 'Full name', 'Your name cannot be blank'],
] as const)('%s wants a name', async (route, texts, placeholder, refusal) => {
  const save = jest.fn();
  await openSession('anna');
  await renderScreen(route, { value: '', onConfirmPress: save, clearError: () => {} });
  await untilRead(texts);
  await press('button-save-name');
  expect(await screen.findByText(refusal)).toBeOnTheScreen();
  expect(save).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByPlaceholderText(placeholder), ' Zoe ');
  expect(screen.queryByText(refusal)).toBeNull();
  await press('button-save-name');
  expect(save).toHaveBeenCalledWith('Zoe');
});

test('a car’s name that nobody has touched isn’t saved again', async () => {
  const save = jest.fn();
  await openSession('anna');
  await renderScreen('Preferences');
  const car = { value: 'Zoe', onConfirmPress: save, clearError: () => {} };
  await act(async () => push('EditCarName', car));
  await pressText('Save changes');
  await untilScene('Preferences');
  expect(save).not.toHaveBeenCalled();
});

test('a friend gets the user’s code, copied or sent', async () => {
  await renderScreen('InviteFriend', { referralCode: 'ANNA-1' });
  await untilRead(
    'Invite a friendShare your invite code with your friends. You’ll get 25 reward points each ',
    'when they use your code on sign up and complete their first smart charge.',
    'YOUR INVITE CODEANNA-1Tap to copy to clipboardInvite',
  );
  await press('card-invite-code');
  await untilRead('Invite code copied to clipboard. You can now share your code with your friends');
  expect(copyText).toHaveBeenCalledWith('ANNA-1');
  await press('invite-friend-button');
  expect(shareText).toHaveBeenCalledWith(
    expect.stringMatching(
      /^I save money off my energy bill by smart charging .+ invite code ANNA-1 .+\/invite$/,
    ),
  );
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

test('the demo has the settings that need no account, and is left there', async () => {
  const { result } = await renderHookInApp(useDemoMode);
  await act(async () => result.current.setupDemoData());
  await renderScreen('Settings');
  await untilRead(
    'SettingsVehiclePreferencesSupportHelp and FAQs',
    'LegalImprintTerms and conditionsPrivacy policyExit demo',
  );
  await pressText('Exit demo');
  expect(result.current.isDemoMode).toBe(false);
});
