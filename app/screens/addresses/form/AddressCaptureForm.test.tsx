/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Keyboard } from 'react-native';
import { APP_CONFIG } from '#/config/appConfig';
import { around } from '#/config/mapRegions';
import { onboardingFinished } from '#/redux/onboarding/slice';
import { store } from '#/redux/store';
import { getUserAddress } from '#/redux/userProfile/requests';
import { getOnboardingStatus } from '#/utils/devicePreferences';
import { onboardingStore, type PrefilledSignupData } from '#/utils/stores/onboardingStore';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, signIn, watchCalls } from '../../../../jest/session';
import { untilRead } from '../../../../jest/ways';
import { isPostalCodeRefused } from '../queries';
import type { AddressFormValues } from '../types';

type Name = keyof AddressFormValues;

/** Also while the form loads: its first field has the keyboard from the start. */
const inputOf = (name: Name) =>
  screen.getByTestId(
    name === 'countryCode' ? 'register-country-input' : `${name}-input-field-input`,
    { includeHiddenElements: true },
  );
const textOf = (name: Name) => inputOf(name).props.value;
const type = (name: Name, text: string) => fireEvent.changeText(inputOf(name), text);

const openForm = async () => {
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACForm' });
  await waitFor(() => expect(textOf('city')).not.toBe(''));
};

const chooseCountry = async (name: string) => {
  await press('register-country-open');
  await fireEvent.changeText(screen.getByTestId('country-search-input'), name);
  await press(screen.getByText(name));
};

/** Leads a newcomer to the search, or to the form when the address is known. */
const startOnboarding = async (sent: PrefilledSignupData = {}) => {
  const untilAnswered = watchCalls();
  await openSession('cleo');
  await untilAnswered();
  onboardingStore.getState().updatePrefilledData(sent);
  await renderScreen('AddressCaptureOnboarding');
  await untilRead(
    'Set your home charging location',
    'When your vehicle is at home, you can smart charge to optimize charging for the cheapest and greenest times.',
  );
  await waitFor(() => expect(screen.getByTestId('need-help-button')).toBeEnabled());
  await press('need-help-button');
};

const search = (text: string) =>
  fireEvent.changeText(screen.getByTestId('suggested-address-input-field-input'), text);

beforeEach(() => control('reset'));
afterEach(() => {
  onboardingStore.setState({ prefilledData: {} });
  delete APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK;
});

const HOUSE = {
  address1: '17 Beacon Hill',
  address2: '',
  city: 'Boston',
  country_code: 'US',
  postal_code: '02108-1234',
  state: 'MA',
  location: { latitude: '42.35891', longitude: '-71.06742' },
};
const GEOCODER = '/v1/geocode';

test('a picked address brings its place along, and nobody looks it up again', async () => {
  await startOnboarding();
  await untilRead('Enter your home address');
  await press('suggested-address-help-button');
  await untilRead(
    'Why do we need your home address?',
    'We need your home address to optimize smart charging for cost, efficiency, and convenience, ensuring it only activates at your home and not at public chargers.',
    'Got it',
  );
  await press('suggested-address-help-modal-cta');
  expect(screen.queryByText('Why do we need your home address?')).toBeNull();
  await search('beacon');
  const [, row] = await screen.findAllByTestId('suggested-address-row');
  expect(row).toHaveTextContent('17 Beacon HillBoston, MA 02108-1234');
  await untilRead('2 addresses found', 'Can’t find your address?', 'Enter it manually');
  await press(row);
  await untilRead('Confirm your address', 'Enter a unit number, if it’s applicable.');
  await control('next', { path: GEOCODER, status: 400, times: 9 });
  await press('submit-form-button');
  await screen.findByText('Your charger location and home address are set up');
  await untilRead(
    'Your vehicle will smart charge at this address using the greenest, cheapest and most grid-friendly energy available.',
    'Continue',
  );
  await waitFor(async () => {
    expect(await getUserAddress()).toEqual(HOUSE);
    expect(await getOnboardingStatus()).toEqual({ LOCATION_SETUP: 'done' });
    expect(store.getState().userProfile.profile.timezone_name).toBe('US/Eastern');
  });
  await press('address-capture-continue');
  await untilScene('EVManualDetails');
});

test.each([
  ['suggested', 'Use the recommended address', 'Boston'],
  ['entered', 'Use the address I entered', 'boston'],
])('a changed address waits for the geocoder, and is saved as %s', async (choice, title, city) => {
  await startOnboarding();
  await search('beacon');
  await pressText('17 Beacon Hill');
  await control('next', { path: GEOCODER, delay_ms: 500, times: 9 });
  await type('city', 'boston');
  await type('address2', 'Flat 4');
  await press('submit-form-button');
  await untilRead(
    'Verify your address',
    'We’ve reformatted your address to make it more accurate.',
    'Use the recommended address',
  );
  const tile = await screen.findByTestId(`use-${choice}-address-tile`);
  expect(tile).toHaveTextContent(new RegExp(`^${title}17 Beacon Hill,? Flat 4,? ${city}, `));
  await press(tile);
  await screen.findByText('Your charger location and home address are set up');
  await waitFor(async () =>
    expect(await getUserAddress()).toEqual({ ...HOUSE, address2: 'Flat 4', city }),
  );
});

const enterByHand = async () => {
  await startOnboarding();
  await search('1 Farm Track, Nowhere');
  await press('manual-entry-button');
  expect(textOf('address1')).toBe('1 Farm Track');
  await type('city', 'Nowhere ');
  await press('submit-form-button');
  await screen.findByText('This field cannot be blank');
  await type('postalCode', ' 12345 ');
};

test('who ends the app on the map needn’t type the address again', async () => {
  await enterByHand();
  await press('submit-form-button');
  await press('invalid-address-continue-button');
  await screen.findByText('Charger location');
  await screen.unmount();
  await startOnboarding();
  expect(textOf('address1')).toBe('1 Farm Track');
  expect(textOf('postalCode')).toBe('12345');
});

test('an address that nobody finds is saved all the same, and leads to the map', async () => {
  await enterByHand();
  await press('submit-form-button');
  await press('invalid-address-continue-button');
  await press('back-button');
  // What was saved just now needs no second question.
  await press('submit-form-button');
  await screen.findByText('Charger location');
  await waitFor(async () =>
    expect(await getUserAddress()).toEqual({
      address1: '1 Farm Track',
      address2: '',
      city: 'Nowhere',
      country_code: 'US',
      postal_code: '12345',
    }),
  );
  expect(await getOnboardingStatus()).toBeUndefined();
  const garage = around({ latitude: 40.5, longitude: -74.25 });
  const map = screen.getByTestId('view-location-map');
  await fireEvent(map, 'regionChangeComplete', garage, { isGesture: true });
  await press('continue-location-button');
  await screen.findByText('Your charger location and home address are set up');
  await press('navbar-back');
  await untilScene('Welcome');
});

test('an address that can’t be looked up isn’t called wrong', async () => {
  await enterByHand();
  await control('next', { path: GEOCODER, status: 400, times: 9 });
  await press('submit-form-button');
  expect(await screen.findByText('Charger location')).toBeOnTheScreen();
});

const VOUCHED = { skipPassword: true };

test('what a partner has sent is locked, and needs no search', async () => {
  await startOnboarding({ ...VOUCHED, city: 'Dublin', country: 'IE' });
  expect(
    await screen.findByText('We’ve automatically filled in the address from your energy provider'),
  ).toBeOnTheScreen();
  expect(textOf('city')).toBe('Dublin');
  expect(textOf('countryCode')).toBe('Ireland');
  expect(inputOf('city').props.editable).toBe(false);
  expect(inputOf('address1').props.editable).toBe(true);
});

test('what any link has filled in can be changed, and is looked up like a typed address', async () => {
  const sent = { firstLineAddress: '1 Strange Street', city: 'Boston', country: 'US' };
  await startOnboarding({ ...sent, postalCode: '02108' });
  for (const name of ['address1', 'city', 'postalCode'] as const) {
    expect(inputOf(name).props.editable).toBe(true);
  }
  await press('submit-form-button');
  expect(await screen.findByTestId('invalid-address-continue-button')).toBeOnTheScreen();
});

test('what a partner has sent wrong can be corrected', async () => {
  const sent = { ...VOUCHED, firstLineAddress: '17 Beacon Hill', city: 'Boston', country: 'US' };
  await startOnboarding({ ...sent, postalCode: '2108' });
  expect(inputOf('postalCode').props.editable).toBe(false);
  await press('submit-form-button');
  await screen.findByText('Please enter a valid zip code');
  expect(inputOf('city').props.editable).toBe(false);
  await type('postalCode', '02108');
  expect(inputOf('postalCode').props.editable).toBe(true);
  await press('submit-form-button');
  await screen.findByText('Your charger location and home address are set up');
});

test('in the settings the address is the user’s own, whatever a partner has sent', async () => {
  onboardingStore.getState().updatePrefilledData({ city: 'Dublin', country: 'IE' });
  store.dispatch(onboardingFinished());
  await signIn('anna');
  await openForm();
  expect(textOf('city')).toBe('Nottingham');
  expect(inputOf('city').props.editable).toBe(true);
});

test('an American corrects the address, and later once more', async () => {
  await signIn('fay');
  for (const [before, after] of [
    ['Apt 3', 'Apt 4'],
    ['Apt 4', ''],
  ]) {
    await openForm();
    expect(textOf('address2')).toBe(before);
    expect(screen.root).toHaveTextContent(
      /Street address\(Required\)Apartment, suite, etc\.City\(Required\)ZIP code\(Required\)Country/,
    );
    await type('address2', after);
    await press('submit-form-button');
    await screen.findByText('Precise charger location');
    const address = { address1: '17 Beacon Hill', address2: after, state: 'MA' };
    expect(await act(getUserAddress)).toMatchObject(address);
    await screen.unmount();
  }
});

test('who types another address finds nothing of the old one beside it', async () => {
  await signIn('anna');
  await renderScreen('AddressCaptureSettings', { screen: 'SuggestedAddress' });
  expect(await screen.findByLabelText('Start typing your address')).toBeOnTheScreen();
  expect(await screen.findByPlaceholderText('Enter your address')).toBeOnTheScreen();
  await search('1 Farm Track, Nowhere');
  await press('manual-entry-button');
  await waitFor(() => expect(textOf('countryCode')).toBe('United Kingdom'));
  expect(['address1', 'city', 'postalCode'].map((name) => textOf(name as Name))).toEqual([
    '1 Farm Track',
    '',
    '',
  ]);
});

test('an address that comes late fills what nobody has changed, and needs no check', async () => {
  await signIn('anna');
  const { release } = holdAnswer('/users/address/');
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACForm' });
  await type('address2', 'Flat 1');
  release();
  await waitFor(() => expect(textOf('address1')).toBe('12 Willow Lane'));
  expect(textOf('address2')).toBe('Flat 1');
  await type('address2', '');
  await press('submit-form-button');
  expect(await screen.findByText('Precise charger location')).toBeOnTheScreen();
});

test('who types before the old address has come doesn’t save its place with the new one', async () => {
  await signIn('anna');
  const { release } = holdAnswer('/users/address/');
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACForm' });
  await type('address1', '16 Willow Lane');
  release();
  await waitFor(() => expect(textOf('city')).toBe('Nottingham'));
  await press('submit-form-button');
  await screen.findByText('Precise charger location');
  expect((await act(getUserAddress))?.location).toEqual({
    latitude: '52.95576',
    longitude: '-1.15512',
  });
});

test('the keyboard leads from the city to the postal code, and only then to the countries', async () => {
  await signIn('anna');
  await openForm();
  // It knows few streets.
  expect(inputOf('address1')).toHaveProp('autoCorrect', false);
  await fireEvent(inputOf('city'), 'submitEditing');
  expect(screen.queryByTestId('country-search-input')).toBeNull();
  await fireEvent(inputOf('postalCode'), 'submitEditing');
  expect(screen.getByTestId('country-search-input')).toBeOnTheScreen();
});

test('the keyboard goes after the last line where the country is fixed', async () => {
  APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK = 'GB';
  await signIn('anna');
  await openForm();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await fireEvent(inputOf('postalCode'), 'submitEditing');
  expect(dismiss).toHaveBeenCalled();
  expect(screen.queryByTestId('country-search-input')).toBeNull();
});

test('each refusal says what is wrong and keeps what was typed', async () => {
  await signIn('anna');
  await openForm();
  await type('address1', ' ');
  await press('submit-form-button');
  await screen.findByText('This field cannot be blank');

  await type('address1', '9 Nowhere Lane');
  await type('postalCode', '00000');
  await chooseCountry('Germany');
  await press('submit-form-button');
  await untilRead(
    'We couldn’t find your address',
    'Do a quick check and re-enter it.',
    'Edit address',
    'Continue anyway',
  );
  await press('invalid-address-edit-button');
  expect(screen.queryByText('We couldn’t find your address')).toBeNull();
  await press('submit-form-button');
  await press('invalid-address-continue-button');
  expect(await screen.findByText('Please enter a valid zip code')).toBeOnTheScreen();

  await type('postalCode', '79098');
  await control('next', { path: '/users/address', status: 500 });
  await press('submit-form-button');
  await press('invalid-address-continue-button');
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect(textOf('address1')).toBe('9 Nowhere Lane');
});

const REFUSED = { postal_code: ['It does not exist.'] };

test.each([
  [REFUSED, true],
  [{ data: REFUSED }, true],
  [{ code: 'INVALID', details: REFUSED }, true],
  [{ code: 'INVALID', details: null }, false],
])('whether %j refuses the postal code: %s', (data, isRefused) => {
  const error = Object.assign(new AxiosError(), { response: { data } });
  expect(isPostalCodeRefused(error)).toBe(isRefused);
});

test('a code from a country with postal codes isn’t saved in one without', async () => {
  await signIn('anna');
  await openForm();
  await chooseCountry('United Arab Emirates');
  expect(screen.queryByTestId('postalCode-input-field-input')).toBeNull();
  await press('submit-form-button');
  await press('invalid-address-continue-button');
  await screen.findByText('Precise charger location');
  await waitFor(async () =>
    expect(await getUserAddress()).toMatchObject({ country_code: 'AE', postal_code: '' }),
  );
});
