/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { getCurrentScene, navigate, pop } from '#/navigation/navigationService';
import { getAccountLinkFetching, linkAccountSuccess } from '#/redux/accountLink/slice';
import { loadCars } from '#/redux/carsById/sagas';
import { regLookUpSuccess } from '#/redux/evSetup/slice';
import { store } from '#/redux/store';
import { isSettingUpCar } from '#/redux/vehicleCreation/slice';
import { vehicleDatabaseRequest } from '#/redux/vehicleDatabase/slice';
import { pressInWebView, reportAddress } from '../../../jest/makerPages';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, until, watchCalls } from '../../../jest/session';
import { tryWay, untilRead, type Way } from '../../../jest/ways';

/** The phone asks the handler first that came last. */
const backHandlers: any[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  backHandlers.unshift(handler);
  return { remove: () => backHandlers.splice(backHandlers.indexOf(handler), 1) };
});
const pressBack = () => act(async () => void backHandlers.some((handler) => handler()));

beforeEach(() => control('reset'));

const ID3 = { make: { id: 2, name: 'Volkswagen' }, model: { id: 3, name: 'ID.3' } };

test.each<Way>([
  [
    'CarApiConnectionError',
    { email: 'cars@example.test' },
    [
      'Vehicle connection failed',
      'We couldn’t connect to your vehicle. Please check you have entered the right details for your vehicle account and try again. If the problem persists, please contact Support.',
      'Try again',
    ],
    'Contact support',
    /^mailto:cars@example\.test\?subject=Onboarding - Vehicle API Connection Error&body=\s+-+\s+Please tell us the make and model/,
  ],
  [
    'CarApiIntegrationError',
    {},
    [
      "We can't integrate with this car",
      'Rest assured, we’re working hard to support more chargers and to integrate with more vehicles.',
    ],
    'Find out more',
    /\/cars$/,
  ],
  ['CarApiIntegrationError', {}, [], 'Okay', 'Dashboard'],
  [
    'EVSetup',
    {},
    [
      'Connect your vehicle',
      'Enter your vehicle’s license plate number to look up your vehicle. Not in the UK? Enter your details manually.',
      'Vehicle registration',
    ],
    'Enter details manually',
    'EVManualDetails',
  ],
  [
    'SelectCarTrim',
    ID3,
    ['Select trim', 'Volkswagen ID.3'],
    "Can't find your trim?",
    /^mailto:support@.+=Onboarding - Trim not found&body=\s+-+ Trim queries:\s+Please tell us about your car/,
  ],
  [
    'ConfirmCarDetails',
    {},
    [
      'Nice! We’ve set up your',
      'Tesla Model 3 Long Range',
      'Vehicle account',
      'Connected',
      'Make',
      'Tesla',
      'Model',
      'Model 3',
      'Trim',
      'Long Range',
    ],
    'Okay',
    'Dashboard',
  ],
  [
    'CarApiInfo',
    { carMakeName: 'Volkswagen', secureCredentialService: true },
    [
      'Your login credentials will be encrypted and stored within a secure enclave designed to ensure that your details cannot be used in any other way than ensuring the connection between your vehicle and Orvane.',
    ],
    'Want to know more?',
    'ConnectCarInfo',
  ],
  [
    'ConnectCarInfo',
    { secureCredentialService: true },
    [
      'when energy is at its cheapest. When you connect your vehicle manufacturer account, we encrypt your details and keep them in a secure key management service. They are only used for the connection between our service and your vehicle.',
    ],
    'Privacy policy',
    /\/legal\/privacy\?/,
  ],
  [
    'TeslaPermissions',
    {},
    [
      'Orvane is requesting access to your Tesla',
      'Permissions',
      'Read-only',
      'Make, model and VIN',
      'Vehicle location',
      'Battery level and status',
      'Control',
      'Start and stop charging',
      'By tapping “Allow”, you agree to Orvane’s privacy policy',
    ],
    'privacy policy',
    /\/legal\/privacy\?/,
  ],
])('%s %j says %j, and "%s" leads to %s', async (...way) => {
  await openSession('anna');
  await tryWay(...way);
});

test('a Tesla account brings all its cars', async () => {
  await openSession('anna');
  await renderScreen('CarApiInfo', { carMakeName: 'Tesla', trimId: 10 });
  await press('button-car-api-continue');
  await pressText('Allow');
  await reportAddress(await pressInWebView('Allow access to two cars'));
  await untilRead('Nice! We’ve set up the following vehicles');
  await untilRead('Tesla Model 3 (1)', 'Vin: WORVANE0000000011.\u200b', 'Model 3', 'Online');
  await untilRead(
    'Tesla Model Y (2)',
    'Vin: WORVANE0000000093.\u200b',
    'Model Y',
    'Online',
    'You can always rename your vehicles from Settings/Vehicles',
  );
  await pressText('Okay');
  await untilScene('Dashboard');
});

test('a renewed link ends on the settings of that car, and what was linked before counts for nothing', async () => {
  await openSession('ben');
  store.dispatch(linkAccountSuccess({ cars: [] }));
  const audi = { carId: 23, carMakeName: 'Audi', trimId: 50 };
  await renderScreen('CarApiInfo', { ...audi, reconnectVehicle: true, showBackButton: false });
  const connect = await screen.findByTestId('button-car-api-continue');
  expect(getCurrentScene()).toBe('CarApiInfo');
  expect(screen.queryByTestId('navbar-back')).toBeNull();
  await pressBack();
  expect(getCurrentScene()).toBe('CarApiInfo');

  await press(connect);
  await reportAddress(await pressInWebView('Allow access'));
  await untilScene('CarSettings');
  expect(store.getState().carsById).toMatchObject({ selectedCar: 23, selectedCarById: 21 });
});

test('whose Tesla account holds another car by now sees that one connected', async () => {
  await openSession('ben');
  await renderScreen('CarApiInfo', { carId: 21, carMakeName: 'Tesla', reconnectVehicle: true });
  const cars = (await loadCars()).filter(({ id }) => id === 22);
  await act(async () => void store.dispatch(linkAccountSuccess({ cars })));
  await untilScene('CarSettings');
  await untilRead('Tesla account', 'Connected', 'Vehicle status', 'Online');
});

test('a link that fails is told, and succeeds at the next try', async () => {
  await openSession('anna');
  await renderScreen('Settings');
  await act(async () => navigate('CarApiInfo', { carMakeName: 'Volkswagen', trimId: 30 }));
  const connect = await screen.findByTestId('button-car-api-continue');
  await press(connect);
  await reportAddress(await pressInWebView('Refuse access'));
  await untilRead(
    'Unfortunately something went wrong. Please try again or contact support@orvane.example if this persists.',
  );

  for (const wayBack of ['Try again', 'Back']) {
    await control('next', { path: '/vehicle-authorization/complete', empty: true });
    await press(connect);
    await reportAddress(await pressInWebView('Allow access'));
    await untilScene('CarApiConnectionError');
    await press(screen.getByRole('button', { name: wayBack }));
    await untilScene('CarApiInfo');
  }
  await press(connect);
  await reportAddress(await pressInWebView('Allow access'));
  expect(await screen.findByText('Connected')).toBeOnTheScreen();
});

test('who denies access to a Tesla is back where they were', async () => {
  await openSession('anna');
  await renderScreen('CarApiInfo', { carMakeName: 'Tesla', trimId: 10 });
  await press('button-car-api-continue');
  await press(await screen.findByLabelText('Help'));
  await pressText('Set up your Tesla');
  await untilScene('TeslaPermissions');
  await pressText('Deny access');
  await untilScene('CarApiInfo');
});

test('a link that was given up before the maker’s page opened keeps no other screen waiting', async () => {
  await openSession('anna');
  await renderScreen('Settings');
  await act(async () => navigate('CarApiInfo', { carMakeName: 'Volkswagen', trimId: 30 }));
  await control('next', { path: '/vehicle-authorization/start', delay_ms: 500 });
  const allAnswered = watchCalls();
  await press('button-car-api-continue');
  await act(async () => pop());
  expect(getAccountLinkFetching(store.getState())).toBe(false);
  await allAnswered();
});

test('a newcomer whose link fails gets on without it', async () => {
  await openSession('cleo');
  store.dispatch(vehicleDatabaseRequest());
  await renderScreen('EVManualDetails');
  for (const choice of ['Volkswagen', 'ID.3', 'Pro S']) await pressText(choice);
  const connect = await screen.findByTestId('button-car-api-continue');
  expect(screen.queryByTestId('button-navbar-right-skip')).toBeNull();
  await press(connect);
  await reportAddress(await pressInWebView('Refuse access'));
  await press('button-navbar-right-skip');
  await untilRead(
    'Are you sure?',
    'Connect your Volkswagen account to track away-from-home charges and optimize for low cost and low carbon.',
    'Go back',
    'Skip Volkswagen setup',
  );
  await press('button-skip-cancel');
  await waitFor(() => expect(screen.queryByTestId('button-skip-continue')).toBeNull());
  await press('button-navbar-right-skip');
  const { isHeld, release } = holdAnswer('/vehicles/', 'POST');
  await press('button-skip-continue');
  await until(isHeld);
  expect(screen.queryByTestId('button-navbar-right-skip')).toBeNull();
  await act(async () => release());
  await untilScene('ConfirmCarDetails');
  await untilRead('Volkswagen ID.3 Pro S', 'Vehicle account', 'Not connected', 'Make');
});

const ZOE = ['Make', 'Renault', 'Model', 'Zoe', 'Trim', 'R110'];

test('a car that can’t be linked is added once its trim is chosen', async () => {
  await openSession('gil');
  store.dispatch(vehicleDatabaseRequest());
  await renderScreen('EVManualDetails');
  for (const choice of ['Renault', 'Zoe', 'R110']) await pressText(choice);
  await untilScene('CarSettings');
  await untilRead('Renault Zoe R110', 'Name', ...ZOE);
  await untilRead('Success! Vehicle added.');
});

test('a newcomer’s car is found by its number plate', async () => {
  await openSession('cleo');
  await renderScreen('EVSetup');
  await type('input-setUpEV-input', 're33 nlt');
  await press('button-setUpEV-submit');
  await untilRead('Renault Zoe R110', 'Reg number', 'RE33NLT', ...ZOE, 'Continue');
});

test.each([
  [
    'gives up on',
    ['button-navbar-right-skip', 'button-skip-continue'],
    'button-carDetail-back',
    'Welcome',
    1,
  ],
  [
    'tries again',
    ['button-car-api-continue'],
    'button-carDetail-continue',
    'HowYouChargeAtHome',
    0,
  ],
])(
  'a newcomer who %s a link that has worked all the same gets one car, linked',
  async (_, buttons, exit, next, ticked) => {
    await openSession('cleo');
    store.dispatch(vehicleDatabaseRequest());
    await renderScreen('EVManualDetails');
    for (const choice of ['Volkswagen', 'ID.3', 'Pro S']) await pressText(choice);
    await press('button-car-api-continue');
    await control('next', { path: '/vehicle-authorization/complete', lost: true });
    await control('next', { path: '/devices/vehicles', status: 500 });
    await reportAddress(await pressInWebView('Allow access'));
    expect(await screen.findByText(/^We don’t know yet/)).toBeOnTheScreen();

    for (const button of buttons) await press(button);
    await untilScene('ConfirmCarDetails');
    expect(await screen.findByText('Connected')).toBeOnTheScreen();
    expect(await read('/devices/vehicles/')).toHaveLength(1);
    await press(exit);
    await untilScene(next);
    expect(screen.queryAllByLabelText('Done')).toHaveLength(ticked);
  },
);

test('the car that is confirmed is the one that was linked, not the one that was chosen', async () => {
  await openSession('anna');
  const chosen = { make: 'Tesla', model: 'Model Y', trim: 'Long Range' };
  const [make, model, trim] = Object.values(chosen).map((name, id) => ({ id, name }));
  store.dispatch(regLookUpSuccess({ make, model, trim, regPlate: { name: 'TE22SLA' } }));
  store.dispatch(linkAccountSuccess({ cars: await loadCars() }));
  await renderScreen('ConfirmCarDetails');
  expect(await screen.findByText('Model 3')).toBeOnTheScreen();
  expect(screen.queryByText(/Model Y|TE22SLA/)).toBeNull();
});

test('the makes that are known can be chosen also when they fail to load again', async () => {
  await openSession('anna');
  store.dispatch(vehicleDatabaseRequest());
  await until(() => store.getState().vehicleDatabase.success);
  await control('next', { path: '/vehicles/makes-user', status: 500 });
  store.dispatch(vehicleDatabaseRequest());
  await until(() => store.getState().vehicleDatabase.error !== null);
  await renderScreen('EVManualDetails');
  await untilRead('Select make');
  await pressText('Volkswagen');
  await untilScene('SelectCarModel');
  await untilRead('Select model', 'Volkswagen');
  expect(await screen.findByText('ID.3')).toBeOnTheScreen();
  expect(screen.queryByText('Model 3')).toBeNull();
});

test('who goes back while a car is looked up finds every screen free, and hears nothing more', async () => {
  await openSession('anna');
  await renderScreen('EVManualDetails');
  await act(async () => navigate('EVSetup'));
  await type('input-setUpEV-input', 'AB12CDE');
  await control('next', { path: '/vehicles/reg-lookup', delay_ms: 500 });
  const allAnswered = watchCalls();
  await press('button-setUpEV-submit');
  await act(async () => pop());
  expect(isSettingUpCar(store.getState())).toBe(false);

  await act(async () => navigate('EVSetup'));
  await allAnswered();
  expect(screen.queryByText(/^We couldn't find your vehicle/)).toBeNull();
});

test('a number plate counts as too short only once it was to be looked up', async () => {
  await openSession('anna');
  await renderScreen('EVSetup');
  const field = await screen.findByTestId('input-setUpEV-input');
  const refusal =
    'You must enter a valid UK car registration. Newer registrations follow the format AB12ABC.';
  await fireEvent.changeText(field, 'a b ');
  expect(screen.queryByText(refusal)).toBeNull();

  await press('button-setUpEV-submit');
  expect(screen.getByText(refusal)).toBeOnTheScreen();
  expect(field).toHaveDisplayValue('AB');
  expect(store.getState().evSetup.fetching).toBe(false);

  await fireEvent.changeText(field, 'AB1 ');
  expect(screen.queryByText(refusal)).toBeNull();
});

test('whose car isn’t found can try again, or choose it from the list', async () => {
  await openSession('anna');
  await renderScreen('EVSetup');
  await type('input-setUpEV-input', 'AB12CDE');
  await press('button-setUpEV-submit');
  await untilRead(
    "We couldn't find your vehicle details. Enter your details manually, or close and try your vehicle registration number again.",
    'Enter manually',
    'Close',
  );
  await press('button2-setUpEV-modal');
  await waitFor(() => expect(screen.queryByTestId('button2-setUpEV-modal')).toBeNull());
  expect(getCurrentScene()).toBe('EVSetup');
  await press('button-setUpEV-submit');
  await press('button1-setUpEV-modal');
  await untilScene('EVManualDetails');
});
