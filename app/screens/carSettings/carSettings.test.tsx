/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { navigationRef, pop, reset } from '#/navigation/navigationService';
import { linkAccountSuccess } from '#/redux/accountLink/slice';
import { carsByIdRequest, carsByIdSetDemoMode, getSettingsCarId } from '#/redux/carsById/slice';
import type { Car } from '#/redux/carsById/types';
import { resetStore } from '#/redux/rootReducer';
import { statusByCarIdSetDemoMode } from '#/redux/statusByCarId/slice';
import { store } from '#/redux/store';
import { changeAppState } from '../../../jest/appState';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, read, until } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';

// Each test starts from a fresh backend, a session for the same user and the list on screen. The
// reset comes first, so that nothing the previous test changed, such as a removed car, is loaded
// with the session.
beforeEach(async () => {
  await control('reset');
  await openSession('ben');
  await renderScreen('CarSettingsList');
});

// Demo mode is held in a store of its own, so it is switched off here; otherwise the test after
// the demo one would still begin in it.
afterEach(() => demoStore.getState().setIsDemoMode(false));

/**
 * Opens a car the way a user does, through its row in the list, so the selection and the
 * navigation in that row are tested along.
 */
const openCar = async (id: number) => press(`row-car-${id}`);

// The columns are the case's name, the car's id, its make, model and trim, the texts that must
// appear and those that must not. Cars 21 to 24 each stand for another state of the link, and the
// later tests pick their cars by these states.
test.each([
  [
    'a link that must be renewed',
    21,
    ['Volkswagen', 'ID.3', 'Pro'],
    ['Volkswagen account', 'Reconnect'],
    ['Online', 'Offline'],
  ],
  [
    'a linked car without our key',
    22,
    ['Tesla', 'Model Y', 'Long Range'],
    [
      'Tesla Model Y of the whole family',
      'Tesla account',
      'Connected',
      'Vehicle status',
      'Online',
      'Vehicle pairing',
      'Pairing required',
    ],
    ['Offline'],
  ],
  [
    'a car that was never linked',
    23,
    ['Audi', 'Q4 e-tron', '40'],
    ['Audi account', 'Set up'],
    ['Unlink'],
  ],
  ['a car that can’t be linked', 24, ['Renault', 'Zoe', 'R110'], [], ['Renault account', 'Unlink']],
])('%s', async (_, id, [make, model, trim], shown, hidden) => {
  await openCar(id);
  // The VIN ends in the car's id, so it also proves that the right car is open: id 22 gives
  // WORVANE0000000022.
  const facts = ['Make', make, 'Model', model, 'Trim', trim, 'VIN', `WORVANE00000000${id}`];
  await untilRead('Name', ...shown, ...facts);
  // The absent texts are checked only after the status of this very car has arrived. Before that,
  // something like Unlink would be missing simply because nothing had loaded, and the check would
  // pass for the wrong reason.
  await waitFor(() =>
    expect(store.getState().statusByCarId.carSelectedStatus?.vehicle_id).toBe(id),
  );
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('who comes back from waking the car reads that it is online', async () => {
  store.dispatch(linkAccountSuccess({ cars: [] }));
  // The car must be offline before its page opens, since opening it loads the status.
  await control('car/22', { offline: true });
  await openCar(22);
  await screen.findByText('Offline');
  await press('row-car-pairing');
  await untilOpened(/\/virtual-key\/22$/);
  // The car goes online while the app is in the background, so Online can only appear if returning
  // to the foreground loads the status again.
  await changeAppState('background');
  await control('car/22', { offline: false });
  await changeAppState('active');
  expect(await screen.findByText('Online')).toBeOnTheScreen();
  expect(await screen.findByText(/Car connected/)).toBeOnTheScreen();
});

test('a car whose status can’t be loaded shows nothing of the one before it', async () => {
  await openCar(22);
  await screen.findByText('Unlink');
  await act(() => pop());
  // The failure is set for car 23's dashboard before that car is opened. Car 22 has loaded by
  // then, so its status is what might wrongly remain on the page.
  await control('next', { path: '/devices/23/dashboard', status: 500 });
  await openCar(23);
  // The retry button shows that the request has failed; only then does it mean something that the
  // texts of car 22 are gone.
  await screen.findByTestId('button-load-retry');
  expect(screen.queryByText('Unlink')).toBeNull();
  expect(screen.queryByText('Connected')).toBeNull();
});

test('the demo’s car shows its name, and nothing that only an account has', async () => {
  // The mode, the demo data of both slices and the new route are set within one act, so the
  // effects are flushed once all of them are in place.
  await act(async () => {
    demoStore.getState().setIsDemoMode(true);
    store.dispatch(carsByIdSetDemoMode());
    store.dispatch(statusByCarIdSetDemoMode());
    reset({ name: 'CarSettings' });
  });
  expect(await screen.findByText('Name')).toBeOnTheScreen();
  expect(screen.getAllByText('Tesla Model X').length).toBeGreaterThan(0);
  // Waits for the demo status, so that the rows are absent with everything loaded and not just
  // because it is early.
  await waitFor(() => expect(store.getState().statusByCarId.carSelectedStatus).toBeDefined());
  for (const testID of ['row-car-name', 'row-car-account', 'button-load-retry']) {
    expect(screen.queryByTestId(testID)).toBeNull();
  }
});

test('the phone’s back button, too, leads back to the app’s current car', async () => {
  await openCar(23);
  await screen.findByText('VIN');
  expect(getSettingsCarId(store.getState())).toBe(23);
  // Pops through the navigation service instead of pressing the button on screen. The car must
  // therefore be forgotten when the screen unmounts, not in the button's handler.
  await act(() => pop());
  // 21 is the current car, which the settings fall back to once the user's selection of 23 is
  // cleared.
  await waitFor(() => expect(getSettingsCarId(store.getState())).toBe(21));
});

test('the cars are told apart, and another one can be added', async () => {
  // More than one car gives the plural title. The current car shows its label in place of make and
  // model, while the Tesla, which isn't current, shows both.
  await untilRead('Vehicles', 'Volkswagen ID.3', 'Currently selected');
  await untilRead('Tesla Model Y of the whole family', 'Tesla · Model Y', 'Pairing required');
  await pressText('Add new vehicle');
  await untilScene('EVSetup');
});

test('who is to renew a link can read what it is for, and ask', async () => {
  // Car 21 is the one whose link must be renewed, so its account row leads to the page for logging
  // in.
  await openCar(21);
  await press('row-car-account');
  await untilRead(
    'Connect your Volkswagen',
    'Log in with your Volkswagen credentials to smart charge your vehicle',
    'Smart charge with any home charger',
    'No smart charger needed',
    'Smart charge more effectively',
    'We’ll read your car’s battery, so it’s always ready on time',
    'Track charging away from home',
    'See energy usage when you charge away from home',
    'This grants us an encrypted, one-off authentication token. We do not store your login details after this set up process. We take privacy very seriously. Want to know more?',
  );
  await pressText('Want to know more?');
  await untilRead(
    'How does Orvane use my vehicle login data?',
    'Logging in with your vehicle’s account gives the app the permissions below.',
    'Read-only',
    'Make, model and VIN',
    'Vehicle location',
    'Battery level and status',
    'Control',
    'Start and stop charging',
    'Allowing these permissions enables us to smart charge your vehicle. Sharing your vehicle location allows us to smart charge on any home charger, when energy is at its cheapest. ',
    'We do not store your vehicle login information on our servers. ',
    'When you log in, your vehicle manufacturer provides us with an access and refresh token. It is encrypted and stored securely. You can revoke Orvane’s access by changing your vehicle’s account password. ',
    'This is a standard process called OAuth. ',
    'For more information about your data, read our Privacy Policy. Our support team is also available to answer any questions you might have.',
    ...['Privacy policy', 'Email support'],
  );
  await press('button-email');
  await untilOpened(/^mailto:support@.+=Tesla login enquiry from ben@example\.test/);
  // The mail and the policy are both opened from the same page: the first leaves the app's own
  // screen in place, so the second button can be pressed without going back.
  await press('button-privacy-policy');
  await untilOpened(/\/legal\/privacy\?/);
});

test('the car whose page is open is unlinked, not the current one', async () => {
  // Car 22 is opened while 21 remains the app's current car, so a mix-up of the two would show in
  // the result.
  await openCar(22);
  await untilRead('WORVANE0000000022', 'Unlink');
  await press('button-unlink-car');
  await untilRead(
    'Are you sure?',
    'By unlinking Tesla Model Y of the whole family, you will:',
    'Lose tracking of your vehicle(s) permanently',
    'No longer receive smart charging unless a charger is connected',
    'Also unlink other vehicle(s) connected with your Tesla account.',
    'Risk missing out on incentives or rewards',
    'Unlink',
    'Close',
  );
  await press('close-unlink-button');
  await waitFor(() => expect(screen.queryByTestId('unlink-car-button')).toBeNull());
  // Gives the backend a minute in which an unlink would have been carried out, had the close
  // button sent one. Car 22, second in the list and hence at index 1, must still be authorised.
  await control('clock', { advance_seconds: 60 });
  expect((await read<Car[]>('/devices/vehicles/'))[1].external_api_state).toBe('AUTHORISED');
  await press('button-unlink-car');
  await press('unlink-car-button');
  await untilRead('Request to unlink received. We will let you know if this cannot be processed.');
  // The snackbar only confirms that the request was received. The clock has to move on before the
  // backend's list can show the result.
  await control('clock', { advance_seconds: 60 });
  const cars = await read<Car[]>('/devices/vehicles/');
  // Both cars are compared: 22 has gone from authorised to not set up, while 21 keeps the
  // unauthorised state it had from the start.
  expect(cars.slice(0, 2)).toMatchObject([
    { id: 21, external_api_state: 'UNAUTHORISED' },
    { id: 22, external_api_state: 'NOT_SET_UP' },
  ]);
});

test('a refused name stays in its field, with the reason', async () => {
  await openCar(21);
  await press('row-car-name');
  expect(await screen.findByTestId('edit-name-input')).toHaveDisplayValue('Volkswagen ID.3');
  await type('edit-name-input', 'Family bus');
  // The method limits the failure to the saving request, so that reading the same car isn't hit by
  // it.
  await control('next', { path: '/devices/21', method: 'PATCH', status: 500 });
  await press(screen.getByTestId('button-save-name'));
  expect(await screen.findByText(/^An error occurred while updating/)).toBeOnTheScreen();
  // The field must keep what was typed and not fall back to Volkswagen ID.3, so the user can try
  // again without retyping.
  expect(screen.getByTestId('edit-name-input').props.value).toBe('Family bus');
  expect(navigationRef.getCurrentRoute()?.name).toBe('EditCarName');
});

test('a name that is refused after its user has left is told there, not at the next name', async () => {
  await openCar(21);
  await press('row-car-name');
  await type('edit-name-input', 'Family bus');
  await control('next', { path: '/devices/21', method: 'PATCH', status: 500 });
  // Holds back the answer to the save, which leaves time to go away before the refusal arrives.
  const { isHeld, release } = holdAnswer('/devices/21/', 'PATCH');
  await press('button-save-name');
  // The request must have reached the hold before the page is closed, or the test might leave
  // before anything was sent.
  await until(isHeld);
  await act(() => pop());
  // Opens the name page a second time while the first answer is still held, so the refusal arrives
  // when a fresh form is on screen.
  await press('row-car-name');
  await untilScene('EditCarName');
  await act(async () => release());
  expect(await screen.findByText(/^An error occurred while updating/)).toBeOnTheScreen();
  // The message is shown once and no error stays in the store, where the newly opened form would
  // take it for its own.
  expect(store.getState().createCar.error).toBeNull();
});

test('a name whose answer is lost isn’t called refused, and shows once the car tells of it', async () => {
  await openCar(21);
  await press('row-car-name');
  await fireEvent.changeText(await screen.findByTestId('edit-name-input'), 'Family bus');
  // Here the change is made but its answer doesn't arrive, unlike the status 500 above, where the
  // name is refused. The app can't tell whether it was saved, so it points to the connection.
  await control('next', { path: '/devices/21', method: 'PATCH', lost: true });
  await press(screen.getByTestId('button-save-name'));
  expect(await screen.findByText(/check your Internet connection/)).toBeOnTheScreen();
  await act(() => pop());
  // The name can stand in more than one place on the page, so finding several matches is fine and
  // finding none is the failure.
  expect((await screen.findAllByText('Family bus')).length).toBeGreaterThan(0);
});

test('without the list of cars there is no name to change, but a way to load it', async () => {
  // The failure must be waiting before the list is requested below, as that request is the one
  // meant to use it up.
  await control('next', { path: '/devices/vehicles', status: 500 });
  await act(async () => {
    // Empties the store first, because the list was already loaded when the test began and would
    // otherwise still supply a car.
    store.dispatch(resetStore());
    store.dispatch(carsByIdRequest());
    reset({ name: 'CarSettings' });
  });
  const retry = await screen.findByTestId('button-load-retry');
  expect(screen.queryByTestId('row-car-name')).toBeNull();
  // The failure held for one request only, so the second attempt succeeds and brings the name row
  // with it.
  await press(retry);
  expect(await screen.findByTestId('row-car-name')).toBeOnTheScreen();
});

test('a car that is removed elsewhere takes its page along, whatever is pressed there', async () => {
  await openCar(21);
  await press('row-car-name');
  await fireEvent.changeText(await screen.findByTestId('edit-name-input'), 'Family bus');
  // The car disappears on the backend while its name is being edited, so the app still shows it
  // and learns of the removal through what happens next.
  await control('car/21', { removed: true });
  await press('button-save-name');
  // Both the name page and the settings below it belong to the removed car, so the user must end
  // up on the list, not one step back.
  await untilScene('CarSettingsList');
  expect(await screen.findByText(/was removed elsewhere/)).toBeOnTheScreen();
  expect(screen.queryByTestId('row-car-21')).toBeNull();
});
