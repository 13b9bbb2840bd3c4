/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { navigate, reset } from '#/navigation/navigationService';
import {
  getCheckParticipationAgreementUpdateRequest,
  getLatestParticipationAgreementRequest,
} from '#/redux/config/slice';
import type { ParticipationAgreement, UserProgramDetail } from '#/redux/config/types';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, read, until, watchCalls } from '../../../jest/session';
import { tryWay, untilOpened, untilRead, type Way } from '../../../jest/ways';

const AGREEMENT = '/participation-agreements/latest/';
const ACCEPT = 'button-agreement-accept';

async function openAs(name: 'anna' | 'emil' | 'fay') {
  const settled = watchCalls();
  await openSession(name);
  await settled();
}

async function loadAgreement() {
  store.dispatch(getLatestParticipationAgreementRequest());
  await until(() => store.getState().config.participationAgreement.success);
}

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
});

test.each<['anna' | 'emil' | 'fay', ...Way]>([
  [
    'emil',
    'ProgramTierSelectionWelcome',
    {},
    [
      'Thanks for sharing your details',
      "You're eligible for",
      'Lakeside Night Charging',
      'Pick the participation tier that fits your home EV charging habits',
    ],
    'Choose a tier',
    'ProgramTierSelectionList',
  ],
  [
    'fay',
    'ProgramTierConfirmation',
    {},
    [
      'Thanks!',
      "You've chosen",
      'Lakeside Night Charging',
      'Pioneer',
      'To learn more about the program, please tap this link or visit Settings',
    ],
    'tap this link',
    'ProgramTierAdditionalInformation',
  ],
  ['fay', 'ProgramTierConfirmation', {}, [], 'Get started', 'Dashboard'],
  [
    'fay',
    'ProgramTierSelectionList',
    {},
    ['Off-peak', 'You charge by yourself between 11 pm and 6 am, and earn $5 a month.'],
    'Select this Tier',
    'ProgramTierConfirmation',
  ],
  [
    'fay',
    'ProgramPartnerInfo',
    {},
    [
      'Account verification',
      'Verified',
      'Program',
      'Lakeside Night Charging',
      'Charge at night and help to keep the lights on.',
    ],
    'Find out more',
    /\/lakeside-night-charging$/,
  ],
  [
    'emil',
    'ProgramPartnerInfo',
    {},
    ['Account verification', 'Unverified', 'Program', 'Lakeside Night Charging'],
    'Find out more',
    /\/lakeside-night-charging$/,
  ],
  [
    'emil',
    'ProgramVerification',
    {},
    [
      'You need to verify your account',
      'Please, provide the email you use with Lakeside Power',
      'Email address',
      "If you don't remember the email address reach out to Lakeside Power support ",
      'Get verified',
    ],
    'About your program',
    /\/lakeside-night-charging$/,
  ],
  [
    'anna',
    'UtilityPartnerInfo',
    {},
    [
      'Brightwell Energy',
      'Brightwell sells electricity from wind and sun. Whoever charges at night pays less.',
    ],
    'Find out more',
    /brightwell/,
  ],
])('%s’s %s %j says %j, and "%s" leads to %s', async (name, ...way) => {
  await openAs(name);
  await tryWay(...way);
});

test('in a utility’s own edition, whoever wants no part in its program can log out', async () => {
  const edition = jest.replaceProperty(APP_CONFIG, 'IS_CORE_APP', false);
  await openAs('emil');
  await tryWay('ProgramTierSelectionWelcome', {}, [], 'Log out', 'landing');
  edition.restore();
});

test('the partner behind a charger, and a member’s own tier, are described', async () => {
  await openAs('anna');
  await renderScreen('ChargerPartnerInfo');
  await untilRead('EO', 'EO builds small chargers that talk to the grid.');
  await openAs('fay');
  await act(async () => reset({ name: 'ProgramTierSelected' }));
  await untilRead('Lakeside Night Charging', 'Pioneer', 'How Pioneer works');
  await act(async () => navigate('ProgramPartnerInfo'));
  await press('button-program-partner-close');
  await untilScene('ProgramTierSelected');
});

test('a tier whose agreement isn’t signed is joined with the signature', async () => {
  await openAs('emil');
  await loadAgreement();
  await renderScreen('ProgramTierSelectionList');
  await untilRead('Managed', 'Managed pays you for every month that you take part.', 'Learn more');
  await press('button-tier-more');
  await untilRead('Lakeside Night Charging', 'Managed', 'How Managed works');
  await pressText('OK');
  await untilScene('ProgramTierSelectionList');
  await press('button-tiers-select');
  await control('next', { path: '/program-tiers/0/join', status: 500 });
  await press(ACCEPT);
  await untilRead(
    "We couldn't assign you to the tier",
    "Your progress was saved but because we lost connection with the server we couldn't assign you to the tier. Please try again or contact our customer service if the problem persists",
  );
  await pressText('customer service');
  await untilOpened(/^mailto:support@/);
  await pressText('Try again');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  expect(await read(AGREEMENT)).toMatchObject({ user_has_agreed: false });

  await press(ACCEPT);
  expect(await screen.findByText('Thanks!')).toBeOnTheScreen();
  expect(await read(AGREEMENT)).toMatchObject({ user_has_agreed: true });
  const { program_tier_id } = await read<UserProgramDetail>('/user-program-details/user/');
  expect(program_tier_id).toBe(0);
});

test('an agreement that can’t be loaded is signed as it is known, or not at all', async () => {
  await openAs('emil');
  await control('next', { path: '/participation-agreements', status: 500 });
  await renderScreen('ProgramParticipationAgreement', { forcingSignature: true });
  expect(await screen.findByTestId('button-load-retry')).toBeOnTheScreen();
  expect(screen.queryByTestId(ACCEPT)).toBeNull();

  await loadAgreement();
  expect(await screen.findByText('What you earn')).toBeOnTheScreen();
  await untilRead('By tapping Accept, you agree to this Participation Agreement');
  await press(ACCEPT);
  expect(await screen.findByTestId('tab-Dashboard')).toBeOnTheScreen();
  expect((await read<ParticipationAgreement>(AGREEMENT)).user_has_agreed).toBe(true);
});

test('a program without an agreement holds nobody', async () => {
  await openAs('anna');
  await renderScreen('ProgramParticipationAgreement', { forcingSignature: true });
  await press(ACCEPT);
  expect(await screen.findByTestId('tab-Dashboard')).toBeOnTheScreen();
});

test('an agreement that is being read can’t be left once its new version must be signed', async () => {
  await openAs('emil');
  await renderScreen('ProgramParticipationAgreement', { readOnly: true });
  expect(await screen.findByText('What you earn')).toBeOnTheScreen();
  expect(screen.getByTestId('button-agreement-back')).toBeOnTheScreen();
  expect(screen.queryByTestId(ACCEPT)).toBeNull();
  await act(async () => navigate('ProgramParticipationAgreement', { forcingSignature: true }));
  expect(screen.getByTestId(ACCEPT)).toBeOnTheScreen();
  expect(screen.queryByTestId('button-agreement-back')).toBeNull();

  // What was read before can't be signed any more.
  await control('agreement');
  await loadAgreement();
  await press(ACCEPT);
  expect(await screen.findByTestId('tab-Dashboard')).toBeOnTheScreen();
  expect(await read(AGREEMENT)).toMatchObject({ user_has_agreed: true });
});

test('a new agreement, once accepted, leads back to what its user was typing', async () => {
  await openAs('fay');
  await renderScreen('TabStack');
  await act(async () => navigate('ChangePassword'));
  await type('current-password-input', 'Charge');
  await control('agreement');
  store.dispatch(getCheckParticipationAgreementUpdateRequest());
  await press(ACCEPT);
  await untilScene('ChangePassword');
  expect(screen.getByDisplayValue('Charge')).toBeOnTheScreen();
  expect(await read(AGREEMENT)).toMatchObject({ user_has_agreed: true });
});

test('an agreement that is replaced while it is read gives way to the new one, which can be signed', async () => {
  await openAs('emil');
  await renderScreen('ProgramParticipationAgreement', { forcingSignature: true });
  expect(await screen.findByText('What you earn')).toBeOnTheScreen();
  await control('agreement');
  await control('next', { path: '/participation-agreements/latest', delay_ms: 300 });
  await press(ACCEPT);
  await untilRead(
    "We couldn't register your acceptance of the program participation agreement",
    "Your progress was saved but because we lost connection with the server we couldn't register your acceptance of the program participation agreement. Please try again or contact our customer service if the problem persists",
  );
  await pressText('Try again');
  await press(ACCEPT);
  expect(await screen.findByTestId('tab-Dashboard')).toBeOnTheScreen();
  expect(await read(AGREEMENT)).toMatchObject({ user_has_agreed: true });
});

test('whoever opts out goes on without a program, and keeps smart charging off', async () => {
  await control('car/41', { charging_state: 'UNPLUGGED_UNMANAGED' });
  await openAs('emil');
  const settled = watchCalls();
  await renderScreen('ProgramTierSelectionWelcome');
  await press('button-navbar-back');
  await untilRead(
    'Are you sure you want to opt out?',
    'Not participating in Lakeside Night Charging might mean you have to repay any incentives you received when you enrolled.',
    'Yes, I am sure',
    'Cancel',
  );
  await pressText('Cancel');
  await waitFor(() => expect(screen.queryByTestId('button-optOut-confirm')).toBeNull());
  await pressText('Opt out');
  await press('button-optOut-confirm');
  expect(await screen.findByTestId('tab-Dashboard')).toBeOnTheScreen();
  await waitFor(() => expect(store.getState().config.userProgramDetail.payload).toBeNull());
  await expect(read('/user-program-details/user/')).rejects.toHaveProperty('cause.status', 404);
  // Only newcomers begin with smart charging.
  await settled();
  expect(await read('/devices/41/')).toMatchObject({ dynamic_charging_enabled: false });
});
