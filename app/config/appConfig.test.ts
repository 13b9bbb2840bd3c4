import {
  APP_CONFIG,
  getAreInvitesEnabled,
  getClientPolicyURL,
  getEnergySupplier,
  getPrivacyPolicyURL,
  getSupplier,
  getTermsAndConditionsURL,
} from './appConfig';

const pages = { default: 'everyone', DE: 'Germany', FR: '' };

test.each([
  ['DE', 'Germany'],
  ['GB', 'everyone'],
  ['de', 'everyone'],
  ['FR', 'everyone'],
  ['constructor', 'everyone'],
  [undefined, 'everyone'],
])('the legal pages for %s are those for %s', (country, expected) => {
  expect(getTermsAndConditionsURL(country, pages)).toBe(expected);
  expect(getPrivacyPolicyURL(country, pages)).toBe(expected);
});

test('a key that this edition lacks is named in the error', () => {
  expect(() => getSupplier()).toThrow('SUPPLIER is not defined in APP_CONFIG, but was requested');
  expect(() => getClientPolicyURL({ ...APP_CONFIG, CLIENT_POLICY_URL: '' })).toThrow(
    'CLIENT_POLICY_URL is not defined in APP_CONFIG, but was requested',
  );
});

test('a development build asks for the staging supplier', () => {
  expect(getEnergySupplier()).toBeUndefined();
  const ENERGY_SUPPLIER = { prod: 'live', staging: 'trial' };
  expect(getEnergySupplier({ ...APP_CONFIG, ENERGY_SUPPLIER })).toBe('trial');
});

test('a referral code can be entered on one screen, while invitations are on', () => {
  expect(getAreInvitesEnabled(APP_CONFIG, 'Register')).toBe(true);
  expect(getAreInvitesEnabled(APP_CONFIG, 'Login')).toBe(false);
  expect(getAreInvitesEnabled({ ...APP_CONFIG, INVITE_FRIEND_ENABLED: false }, 'Register')).toBe(
    false,
  );
});
