/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { getCurrentScene, navigationRef } from '#/navigation/navigationService';
import { copyText } from '#/platform/clipboard';
import { linkAccountFailure, linkAccountSuccess } from '#/redux/accountLink/slice';
import { getEVSE, getEVSEsRequest } from '#/redux/evses/slice';
import { resetStore } from '#/redux/rootReducer';
import { statusByCarIdRequest } from '#/redux/statusByCarId/slice';
import { store } from '#/redux/store';
import { findWebPage, pressInWebView, reportAddress } from '../../../../jest/makerPages';
import { press, pressText, type } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, until, watchCalls } from '../../../../jest/session';
import { tryWay, untilOpened, untilRead, type Way } from '../../../../jest/ways';
import { handleOnShouldStartLoadWithRequestAndroid } from './makes/ocppLogin';

jest.mock('#/platform/clipboard', () => ({ copyText: jest.fn(async () => {}) }));

const ZAPTEC = 8;
const EN_PLUS = 9;
const ROLEC = 10;
const LANDING = APP_CONFIG.GENERIC_OCPP_LANDING_URL;

const serialOfCharger = () => getEVSE(store.getState())?.serial_number;

beforeEach(async () => {
  jest.restoreAllMocks();
  await control('reset');
  store.dispatch(resetStore());
  await openSession('hana');
});

/** Opens the maker's pages for the first model, and presses these buttons there. */
async function connect(makeId: number, ...buttons: string[]) {
  await renderScreen('ChargerList');
  await press(`text-chargerItem-make--${makeId}`);
  await press(`text-chargerItem-make--model-${makeId}-1`);
  await untilScene('Webview');
  return pressInWebView(...buttons);
}

test.each([
  [1, 'ChargePointPermissions'],
  [2, 'ChargerEmail'],
  [3, 'ConfirmChargerSerialNumber'],
  [4, 'WallboxIntro'],
  [5, 'AuthEasee'],
  [6, 'EnelXIntro'],
  // Only Android tells of the networks around.
  [7, Platform.OS === 'ios' ? 'SmartenItPasswordEntry' : 'SmartenItSelectWiFi'],
  [ZAPTEC, 'EvseModelsList'],
  [ROLEC, 'ConfirmChargerEmail'],
])('the make %i is set up in its own way: %s', async (makeId, route) => {
  await renderScreen('ChargerList');
  await press(`text-chargerItem-make--${makeId}`);
  await untilScene(route);
});

test.each([
  ['Allow access to several chargers', 'ConfirmChargerSerialNumber'],
  ['Allow access, but there is no charger', 'ChargerNotFound'],
  ['Go back', 'EvseModelsList'],
])('Zaptec’s pages that end with "%s" lead to %s', async (button, route) => {
  const address = await connect(ZAPTEC, button);
  await reportAddress(
    `https://maker.test/sign-in?next=${encodeURIComponent(address)}&next=${address}`,
  );
  expect(getCurrentScene()).toBe('Webview');
  const { onNavigationStateChange } = await findWebPage();
  await reportAddress(address);
  // A page that reports its address again changes nothing more.
  await act(async () => onNavigationStateChange({ url: address, title: '' }));
  await untilScene(route);
});

test('other makers’ pages end on whole addresses, and leave a charger behind', async () => {
  const allAnswered = watchCalls();
  const last = await connect(EN_PLUS, 'Allow access', 'Continue');
  await reportAddress(`${LANDING}?step=2`);
  expect(getCurrentScene()).toBe('Webview');
  await reportAddress(last);
  await untilScene('TabStack');
  await waitFor(() => expect(getEVSE(store.getState())).toMatchObject({ make: 'EN+' }));
  await allAnswered();
});

test('only a link that fails meanwhile closes ChargePoint’s first screen', async () => {
  const fail = () => store.dispatch(linkAccountFailure({ error: { message: 'refused' } }));
  fail();
  await renderScreen('ChargerList');
  await press('text-chargerItem-make--1');
  await screen.findByText('Log in to ChargePoint');
  await untilScene('ChargePointPermissions');
  await act(async () => void fail());
  await untilScene('ChargerList');
});

test('a car’s state that loads again keeps nobody from ChargePoint’s pages', async () => {
  await renderScreen('ChargePointPermissions');
  await screen.findByText('Log in to ChargePoint');
  await act(async () => void store.dispatch(statusByCarIdRequest({ carId: 1 })));
  expect(store.getState().statusByCarId.fetching).toBe(true);
  expect(screen.queryByTestId('chargepoint-permissions-loading')).toBeNull();
});

test('a charger that loads again stays on the screen that confirms it', async () => {
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE: 'wallbox' });
  await type('input-confirmChargerSerialNumber-input', '123456');
  await press('button-confirmChargerSerialNumber-continue');
  await screen.findByText('Serial number');
  const isCovered = () => screen.queryByTestId('onboardingContainer-loader') !== null;
  await waitFor(() => expect(isCovered()).toBe(false));
  const { isHeld, release } = holdAnswer('/EVSEs/');
  await act(async () => void store.dispatch(getEVSEsRequest()));
  await until(isHeld);
  expect(isCovered()).toBe(false);
  release();
  await until(() => store.getState().evses.success);
});

test('Android has the web view load our page anew', () => {
  const load = jest.fn();
  const ask = (url: string) => handleOnShouldStartLoadWithRequestAndroid({ url }, load);
  expect(ask(`https://maker.test/?redirect_uri=${LANDING}`)).toBe(true);
  expect(ask(`${LANDING}?success=true`)).toBe(false);
  expect(load.mock.calls).toEqual([[`${LANDING}?success=true`]]);
});

test('a maker’s page that can’t be opened is told', async () => {
  await control('next', { path: '/api/v1/evse-management', status: 500 });
  await renderScreen('EvseModelsList', { selectedEvseMakeId: ZAPTEC });
  await press(`text-chargerItem-make--model-${ZAPTEC}-1`);
  expect(await screen.findByText(/Something went wrong/i)).toBeOnTheScreen();
  expect(getCurrentScene()).toBe('EvseModelsList');
});

test('makes that can’t be loaded can be asked for again', async () => {
  await control('next', { path: '/v2/evse_makes', status: 500 });
  await renderScreen('ChargerList');
  await press('button-load-retry');
  expect(await screen.findByText('Zaptec')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'zap');
  await waitFor(() => expect(screen.queryByText('Rolec')).toBeNull());
  expect(screen.getByText('Zaptec')).toBeOnTheScreen();
});

test('models that can’t be loaded aren’t taken for none', async () => {
  await control('next', { path: '/v2/evse_models', status: 500 });
  await renderScreen('EvseModelsList', { selectedEvseMakeId: ZAPTEC });
  await press('button-load-retry');
  await untilRead('Select model', 'Home 11', 'Zaptec Home 22', 'I have something else');
});

test('a pasted Enel X id loses its dashes, and is sent once it is whole', async () => {
  await renderScreen('EnelXIdForm');
  await untilRead(
    "Enter your charger's JuiceBox ID",
    'Your Juicebox ID is 28 digits long and can be found on the side of your charger.',
    'You can also find it on the Enel X JuiceNet App in Device Settings.',
  );
  await type('juice-box-input-field-input', '1234-5678 9012-3456 7890-1234 567');
  await press('button-enelX-continue');
  expect(screen.getByText('Enter 28 digits')).toBeOnTheScreen();
  await type('juice-box-input-field-input', '1234-5678 9012-3456 7890-1234 5678');
  expect(screen.queryByText('Enter 28 digits')).toBeNull();
  await press('button-enelX-continue');
  expect(await screen.findByText('12345678901234 56789012345678')).toBeOnTheScreen();
  expect(serialOfCharger()).toBe('1234567890123456789012345678');
});

test.each([
  [ChargerMakes.ChargePoint, '0123 4567 8901', '012345678901'],
  [ChargerMakes.EO, 'EO-12345 ', 'EO-12345'],
  [ChargerMakes.Zaptec, ' ZAP\n012 345', 'ZAP012345'],
])('the number of %s is found as its label groups it: %j', async (selectedEVSE, text, number) => {
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE });
  await type('input-confirmChargerSerialNumber-input', text);
  await press('button-confirmChargerSerialNumber-continue');
  await untilScene('ConfirmChargerDetails');
  expect(serialOfCharger()).toBe(number);
});

test.each([
  [ChargerMakes.Wallbox, '123404'],
  [ChargerMakes.EO, 'EO-12404'],
])('who tries again finds the form of %s as it was', async (selectedEVSE, number) => {
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE });
  await type('input-confirmChargerSerialNumber-input', number);
  await press('button-confirmChargerSerialNumber-continue');
  await press('button-ChargerNotFound-buttonSupport');
  await untilScene('ConfirmChargerSerialNumber');
  expect(await screen.findByDisplayValue(number)).toBeOnTheScreen();
});

test('a linked car charges smart without a charger, and nothing says otherwise', async () => {
  store.dispatch(linkAccountSuccess({ cars: [] }));
  await renderScreen('ChargerNotFound', { selectedEVSE: 'wallbox' });
  await untilRead(
    'Don’t worry, we can still smart charge your vehicle because you connected your vehicle account. Our support team can help you connect your charger.',
  );
  expect(screen.queryByText(/only works/)).toBeNull();
});

test('a failure isn’t a "no": the form stays as it was, and says so', async () => {
  await control('next', { path: '/EVSEs/import', status: 500 });
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE: 'wallbox' });
  await type('input-confirmChargerSerialNumber-input', '123456');
  await press('button-confirmChargerSerialNumber-continue');
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('123456')).toBeOnTheScreen();
  await press('button-confirmChargerSerialNumber-continue');
  await untilScene('ConfirmChargerDetails');
});

test('an installer’s address that can’t be saved is told each time', async () => {
  await control('next', { path: '/users/userprofile', method: 'PATCH', status: 500, times: 2 });
  await renderScreen('ChargerEmail');
  await untilRead(
    'Enter the email you gave your installer',
    "We'll use it to look up your charger on our system. ",
    'If a match is found, we’ll keep your account registered to the email address you used when logging in to this app.',
  );
  expect(screen.getByTestId('input-chargerEmail-input')).toHaveProp('autoCapitalize', 'none');
  await type('input-chargerEmail-input', 'anna');
  await press('button-chargerEmail-continue');
  expect(screen.getByText('Email "anna" not valid')).toBeOnTheScreen();
  await type('input-chargerEmail-input', 'anna@example.test');
  const message = /An error occurred while updating your email/;
  for (const _ of [1, 2]) {
    await press('button-chargerEmail-continue');
    expect(screen.queryByText(message)).toBeNull();
    expect(await screen.findByText(message)).toBeOnTheScreen();
  }
  await type('input-chargerEmail-input', 'anna@home.test');
  expect(screen.queryByText(message)).toBeNull();
});

test('an EO owner learns on the next screen that the address wasn’t saved', async () => {
  await control('next', {
    path: '/users/userprofile',
    method: 'PATCH',
    status: 500,
    delay_ms: 300,
  });
  await renderScreen('ChargerEmail', { selectedEVSE: 'eo' });
  await untilRead('Enter the email you use in your EO app');
  await type('input-chargerEmail-input', 'anna@example.test');
  await press('button-chargerEmail-continue');
  await untilScene('ConfirmChargerSerialNumber');
  expect(await screen.findByText(/error occurred while updating your email/)).toBeOnTheScreen();
});

test.each<[ChargerMakes, placeholder: string, refusal: string, ...texts: string[]]>([
  [
    'chargepoint',
    '012345678901',
    'Enter 12 digits',
    'Enter your charger’s serial number',
    'To connect, enter your charger’s serial number.',
    'The serial number can be found on the bottom right corner of your charger, or in the ChargePoint app under Settings > About your Charger',
    'Find charger',
  ],
  [
    'eo',
    'XX-\u206012345',
    'Enter 8 characters',
    'Enter your EO charger serial number',
    "We'll use it to look up your charger on our system. Please enter the following format: XX-12345",
    'Your EO serial number can be found on the charger cover.',
    'Find charger',
  ],
  [
    'bg syncev',
    'ABCD1234',
    'Enter a full serial number',
    'Enter your BG SyncEV charger ID',
    "We'll use it to look up your charger on our system.",
    'Your BG SyncEV charger ID can be found in your charger manual or printed on the shipping box.',
    'Find charger',
  ],
  [
    'wallbox',
    'Enter your serial number',
    'Please enter a valid serial number.',
    'Enter your Wallbox charger serial number',
    "We'll use it to look up your charger.",
    'Your serial number (SN) is at least six digits, and can be found on the left side of the charger.',
    'Check serial number',
  ],
  [
    'zaptec',
    'Enter your serial number',
    'Please enter a valid serial number.',
    'Enter your Zaptec charger serial number',
    "We'll use it to look up your charger.",
    'Look for your serial number on the bottom of the charger. It contains 9 characters and starts with Z.',
    'Check serial number',
  ],
])('the number of a charger by %s, such as "%s", is asked for', async (...row) => {
  const [selectedEVSE, placeholder, refusal, ...texts] = row;
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE } as never);
  await untilRead(...texts);
  // As it is printed on the charger.
  expect(screen.getByPlaceholderText(placeholder)).toHaveProp('autoCapitalize', 'characters');
  await press('button-confirmChargerSerialNumber-continue');
  expect(screen.getByText(refusal)).toBeOnTheScreen();
});

const WIFI = { ssid: 'Home', password: 'under-the-willow' };

test.each<Way>([
  [
    'HowYouChargeAtHome',
    {},
    ['Connect your charger (optional)', 'Your car can smart charge without it.'],
    'Connect a charger',
    'ChargerList',
  ],
  [
    'ChargerList',
    {},
    [
      'Select make',
      'ChargePoint',
      'EO',
      'BG SyncEV',
      'Wallbox',
      'Easee',
      'Enel X',
      'Smartenit',
      'Zaptec',
      'EN+',
      'BETA',
      'Rolec',
    ],
    'I have something else',
    'HowYouCharge',
  ],
  [
    'ConfirmChargerEmail',
    {},
    [
      'Trying to find your charger…',
      'When your charger was installed, your installer registered it to an email address. We can’t find a charger linked to',
      'hana@example.test',
    ],
    'I used a different email',
    'ChargerEmail',
  ],
  [
    'ConfirmChargerEmail',
    {},
    ['hana@example.test', 'I used a different email', 'This email is correct'],
    'This email is correct',
    'ChargerNotFound',
  ],
  [
    'EvseInfo',
    {},
    [
      'Orvane can smart charge any electric vehicle with a compatible internet-connected charger.',
      'Tesla driver? Smart charge with any home charger by connecting your Tesla account.',
      "I have a compatible charger, why can't you find it?",
      'Installers link your email address to your charger’s serial number. Please use the same address for your Orvane account.',
      'Remember, email addresses can be case sensitive.',
      'Still can’t find your charger? Please send our support team: • The email address that you gave your installer • Your charger’s serial number, which you’ll find on its label or in its manual • Your installer’s name • Your home address and postal code',
      'Is there a fault in your car or your charger? Please contact your installer or the manufacturer.',
      'I have a different model of home charger',
      'We’re adding cars, chargers and regions all the time. Our FAQs list what we work with.',
      'Have a look at the FAQs to see whether your charger is on the list today.',
      'Not there yet? Email us your country, address and rate details, and we’ll look into it.',
    ],
    'More info and FAQs',
    /\/help\?/,
  ],
  [
    'ChargePointPermissions',
    {},
    ['We currently only support ChargePoint, Inc chargers based in the USA.', 'Not in the USA?'],
    'Not in the USA?',
    /\/help\/chargepoint/,
  ],
  [
    'ChargePointPermissions',
    {},
    [
      'Connect to your ChargePoint',
      'To smart charge, you need to',
      'Log in with ChargePoint',
      'You will be directed to the ChargePoint app or website',
      'Authorize Orvane',
      'Grant access to your ChargePoint charger',
      'Return to Orvane',
      'Next, find your charger and start smart charging',
    ],
    'Log in to ChargePoint',
    /\/chargepoint\/authorise$/,
  ],
  [
    'FindChargePoint',
    {},
    [
      'Find your ChargePoint charger',
      'Thank you for authorizing Orvane to connect to your ChargePoint account. Now find and connect your charger to start smart charging.',
    ],
    'Find charger',
    'ConfirmChargerSerialNumber',
  ],
  [
    'EnelXIntro',
    {},
    [
      'Connect to your Enel X charger',
      "To connect, you'll need to share your JuiceBox ID. We'll use your charger's ID to connect to your charger, track charging data, and start and stop charging.",
    ],
    'Continue',
    'EnelXIdForm',
  ],
  [
    'SmartenItChargerNetworkingFailure',
    WIFI,
    [
      'Trying to connect your charger...',
      'A technical problem occurred while connecting VedidOrur to Wi-fi. Please try again.',
    ],
    'Try again',
    'SmartenItPairing',
  ],
  [
    'SmartenItChargerNetworkingFailure',
    WIFI,
    ['Set Wi-Fi manually through this ', 'Link'],
    'Link',
    /\/help\/smartenit/,
  ],
])('%s %j says %j, and "%s" leads to %s', async (...way) => tryWay(...way));

test.each<Way>([
  [
    'HowYouChargeAtHome',
    {},
    ['Connect your charger', 'Your car then charges when energy is cheapest.'],
    'Connect a charger',
    'ChargerList',
  ],
  [
    'ChargerNotFound',
    { selectedEVSE: 'eo' },
    [
      'Your charger can’t be found',
      'Check the email address and serial number you entered. You can use the back arrow on the top left to access the previous screens. You can also contact our support team for assistance.',
    ],
    'Contact support',
    /^mailto:support@.+=Onboarding - Charger not found&body=\s+-------\s+Please tell us:\s+• The serial number of your charger/,
  ],
  [
    'ChargerNotFound',
    { selectedEVSE: 'wallbox' },
    [
      "Smart charging only works if your charger is connected. Check the serial number you entered and double-check your charger's signal or internet connection.",
    ],
    'See the setup guide here',
    /\/help\/wallbox$/,
  ],
  [
    'ChargerNotFound',
    {},
    [
      'Smart charging only works when your charger is connected. Double-check your charger’s signal or internet connection or contact our support team.',
    ],
    'Find out more',
    /\/help\/supported-cars-and-chargers/,
  ],
  ['ChargerNotFound', {}, ['Try again', 'Continue', 'Contact support'], 'Continue', 'EnergySetup'],
  [
    'ChargerNotSupported',
    { email: '' },
    ['Continue', 'Contact support'],
    'Continue',
    'EnergySetup',
  ],
])('who has no car yet reads at %s %j: %j, and "%s" leads to %s', async (...way) => {
  await openSession('cleo');
  await tryWay(...way);
});

test('whose charger isn’t supported can read which are, and write to support', async () => {
  await renderScreen('HowYouCharge');
  await untilRead('How do you charge at home? (optional)');
  expect(screen.getByPlaceholderText('e.g. make and model of charger')).toBeOnTheScreen();
  await press('button-howYouCharge-continue');
  expect(screen.getByText('Tell us how you charge at home')).toBeOnTheScreen();
  await type('input-howYouCharge-input', 'A socket in the garage');
  await press('button-howYouCharge-continue');
  await untilRead(
    'Sorry, we don’t support that charger yet',
    'We’re working hard to support more chargers and to integrate with more vehicles. Think you’re seeing this by mistake? Our support team is available to help.',
  );
  await pressText('Contact support');
  await untilOpened(
    /^mailto:support@.+=Onboarding - charger not supported&body=\s+-------\s+Please tell us:\s+• The make and model/,
  );
  await pressText('Find out more');
  await untilOpened(/\/help\/supported-cars-and-chargers/);
});

test('a charger that is online counts as set up, and has a page of its own', async () => {
  await openSession('anna');
  await tryWay(
    'ConfirmChargerDetails',
    {},
    [
      "We've set up your",
      'EO Mini Pro 3',
      ...['Serial number', 'EO123456'],
      ...['Manufacturer', 'EO'],
      ...['Model', 'Mini Pro 3'],
    ],
    'Continue',
    'ChargerDetails',
  );
});

test('a newcomer goes on from the new charger to the energy', async () => {
  await openSession('cleo');
  await renderScreen('ConfirmChargerSerialNumber', { selectedEVSE: 'wallbox' });
  await type('input-confirmChargerSerialNumber-input', '123456');
  await press('button-confirmChargerSerialNumber-continue');
  await untilRead('Serial number', '123456', 'Manufacturer', 'Wallbox');
  await press('button-chargerDetail-continue');
  await untilScene('EnergySetup');
});

test.each([
  ['HowYouChargeAtHome', 'button-chargerAtHome-skip'],
  ['HowYouCharge', 'button-howYouCharge-skip'],
] as const)('a newcomer whose car is linked can skip %s', async (route, button) => {
  await openSession('cleo');
  store.dispatch(linkAccountSuccess({ cars: [] }));
  await renderScreen(route);
  await press(button);
  await untilScene('EnergySetup');
});

test('whose address isn’t known gets help, and can write to support', async () => {
  await renderScreen('ConfirmChargerEmail');
  await press('modalNav-help');
  await pressText('Email support');
  await untilOpened(/^mailto:support@.+=No charger found for hana@example\.test/);
  await pressText('Back');
  await untilScene('ConfirmChargerEmail');
  await press('button-confirmChargerEmail-back');
  await untilScene('ChargerList');
});

test('a Wallbox owner copies our address, and then looks for the charger', async () => {
  await renderScreen('WallboxIntro');
  await untilRead(
    'Connect your Wallbox charger',
    'To connect your charger, first you need to enter our OCPP URL in your Wallbox app settings. ',
    'Copy our OCPP URL',
  );
  expect(screen.getByDisplayValue('wss://ocpp.orvane.example')).toBeOnTheScreen();
  await press('wallbox-copy-touchable');
  expect(copyText).toHaveBeenCalledWith('wss://ocpp.orvane.example');
  await untilRead('URL copied to clipboard. You can now paste it into your charger app.');
  await pressText('Continue');
  await untilRead(
    'Before continuing, make sure that in the Wallbox app you have:',
    'Configured the charger',
    'Entered our URL in the OCPP field',
    'Done',
  );
  await pressText('Done');
  await untilRead(
    'Enter your Wallbox charger serial number',
    "We'll use it to look up your charger.",
  );
});

describe('an Easee account', () => {
  const signIn = async (username: string, password = 'Charge-me-8') => {
    await renderScreen('AuthEasee');
    await untilRead(
      'Sign in to your Easee account',
      'Easee username or email',
      'Easee password',
      'Your Easee login credentials will not be stored and are only used to link your Easee charger with Orvane this one time.',
      'Next',
    );
    await type('username-input', username);
    await type('password-input', password);
    await press('button-easee-next');
  };

  test('with one charger needs no choice', async () => {
    await signIn('one');
    await untilScene('ConfirmChargerDetails');
    expect(serialOfCharger()).toBe('EH100001');
    await press(await screen.findByLabelText('Help'));
    await untilOpened(/\/help\/wrong-charger/);
  });

  test('brings a charger that is seen to wait until it is set up', async () => {
    await signIn('one');
    await untilRead("We're setting up your", 'Easee Home', 'Why is the status pending?');
    await untilRead(
      "It may take up to 72 hours for the connection status to change to 'online' and for data to begin appearing in the app. We'll notify you when you're fully connected.",
    );
    await untilRead('Serial number', 'EH100001', 'Manufacturer', 'Easee', 'Model', 'Home');
    await press('button-chargerDetail-continue');
    await untilScene('ChargerDetails');
    expect(await screen.findByText('Waiting')).toBeOnTheScreen();
    await untilRead('Success! Home charger added.');
  });

  test('with several chargers sends nothing before one is chosen', async () => {
    await signIn('three');
    await untilRead(
      'We found multiple Easee chargers',
      'Please select the charger you would like to connect to Orvane. You can find more information about the charger by looking up the ID below in your Easee app.',
      'EH300001',
      'EH300002',
      'EH300003',
    );
    await pressText('EH300001');
    expect(screen.getAllByRole('checkbox')).toHaveLength(3);
    expect(serialOfCharger()).toBeUndefined();
    await press(screen.getByText('EH300003'));
    await press(screen.getByText('Next'));
    await untilScene('ConfirmChargerDetails');
    expect(serialOfCharger()).toBe('EH300003');
  });

  test('is left while it shares the charger: it comes all the same, and opens nothing', async () => {
    await signIn('three');
    await pressText('EH300002');
    await control('next', { path: '/easee/api/chargers/', delay_ms: 500 });
    await press(screen.getByText('Next'));
    await act(async () => navigationRef.goBack());
    await waitFor(() => expect(serialOfCharger()).toBe('EH300002'));
    expect(getCurrentScene()).toBe('AuthEasee');
  });

  test('without a charger says so', async () => {
    await signIn('none');
    await untilRead(
      'We could not find your Easee charger',
      'Please check you have signed into the correct Easee account and your charger has been associated with Easee.',
    );
    await press(screen.getByText('Back'));
    await untilScene('AuthEasee');
  });

  test('marks both fields when it refuses the login', async () => {
    await signIn('one', 'wrong');
    expect(await screen.findByText('Please check your username')).toBeOnTheScreen();
    expect(screen.getByText('Please check your password')).toBeOnTheScreen();
    expect(screen.getByText('Try again')).toBeOnTheScreen();
  });

  test('that can’t be reached is told apart from a wrong login', async () => {
    await control('next', { path: '/easee/api/accounts', status: 503 });
    await signIn('one');
    expect(
      await screen.findByText('There was a problem connecting to Easee, please try again'),
    ).toBeOnTheScreen();
    expect(screen.queryByText('Please check your password')).toBeNull();
  });

  test('whose charger can’t be shared with us imports none', async () => {
    await control('next', { path: '/easee/api/chargers/', status: 500 });
    await signIn('one');
    await untilRead(
      'We could not connect to Easee',
      'There was a problem connecting to your Easee account, please check your charger is set up with Easee and that your account details are correct.',
    );
    expect(serialOfCharger()).toBeUndefined();
  });
});
