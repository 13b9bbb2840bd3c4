/** @jest-environment <rootDir>/jest/withBackend.js */
import { PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { control, signIn, until } from '../../../jest/session';
import { getRewardsOffers } from '../rewards/slice';
import {
  formatConsentToPayload,
  getConsentAddressAsString,
  getKnownConsentAddress,
} from './meterAddress';
import { addConsent } from './slice';
import type { ConsentAddress } from './types';

const { UK, TEXAS } = PRIVACY_CONSENT_TYPE;
const state = () => store.getState();

async function allow(meter: ConsentAddress, onSuccess?: () => void) {
  const consent = { consent_type: UK, meter, user: { name: 'Anna Ashby' } };
  store.dispatch(addConsent({ consent, onSuccess }));
  await until(() => !state().privacyConsent.fetching);
}

beforeEach(async () => {
  store.dispatch(resetStore());
  await control('reset');
  await signIn('anna');
});

const home = {
  first_line_address: '12 Willow Lane',
  second_line_address: '',
  city: 'Nottingham',
  state: 'TX',
  postal_code: '12345',
};

test.each([
  ['British', UK, home, 'Nottingham, 12 Willow Lane, 12345, TX', 'Postcode'],
  ['Texan', TEXAS, { ...home, city: '' }, '12 Willow Lane, TX, 12345', 'Zipcode'],
])('a known %s address stands in its order', (_, type, meter, text, field) => {
  const address = getKnownConsentAddress(meter, type) ?? {};
  expect(getConsentAddressAsString(address, ', ')).toBe(text);
  expect(address).toHaveProperty(field, '12345');
});

test.each([undefined, null, {}, { city: '', postal_code: '' }])('%j is no address', (meter) => {
  expect(getKnownConsentAddress(meter, UK)).toBeNull();
});

test.each([
  [UK, { Line1: '1 Elm Road', Line2: '', Postcode: 'NG1 5FS' }, 'GB', 'NG1 5FS'],
  [TEXAS, { Line1: '1 Elm Road', State: 'TX', Zipcode: '73301' }, 'US', '73301'],
  [UK, { Line1: '1 Elm Road' }, 'GB', ''],
])(
  'the server gets a consent of kind %i in its own words',
  (consent_type, meter, country, code) => {
    const request = formatConsentToPayload({ consent_type, meter, user: {} });
    expect(request.meter).toMatchObject({
      country,
      first_line_address: '1 Elm Road',
      postal_code: code,
    });
  },
);

test('a consent frees the offers that ask for it, and the server knows the meter', async () => {
  store.dispatch(getRewardsOffers());
  await until(
    () => state().rewards.offers.success && Boolean(state().privacyConsent.knownData.name),
  );
  expect(state().privacyConsent.knownData).toMatchObject({
    name: { name: 'Anna Ashby' },
    meter: { first_line_address: '12 Willow Lane' },
  });
  const onSuccess = jest.fn();
  await allow({ Line1: '3 Mill Yard', Postcode: 'NG2 1AA' }, onSuccess);
  const isGiven = () =>
    state()
      .rewards.offers.internal.filter(({ consent_type }) => consent_type === UK)
      .every(({ consent_given }) => consent_given);
  await until(isGiven);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  await until(() => state().privacyConsent.knownData.meter?.first_line_address === '3 Mill Yard');
});

test.each([
  ['ZZ99 9ZZ', 'INVALID_POSTCODE'],
  ['BS1 4RW', 'METER_ALREADY_USED'],
])('a refusal for %s keeps its code', async (Postcode, code) => {
  await signIn('ben');
  await allow({ Line1: '4 Harbour Street', Postcode: 'BS1 4RW' });
  await signIn('anna');
  const onSuccess = jest.fn();
  await allow({ Line1: '4 Harbour Street', Postcode }, onSuccess);
  expect(state().privacyConsent.error).toMatchObject({ code });
  expect(onSuccess).not.toHaveBeenCalled();
});
