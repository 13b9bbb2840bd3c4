// Fills the forms of a newcomer, for testers who make many accounts.
import { getIsInDevMode, getTestAccountPassword, isProductionApp } from '#/config/build';
import { moment } from '#/i18n/dates';
import { addDeveloperMenuItem } from '#/platform/developerMenu';
import { getPreference, setPreference } from '#/platform/preferences';
import { logError } from './crashReporting';

const PREFERENCE = 'autoFillSignup';
/** No mail ever reaches an address of this domain. */
const MAIL_DOMAIN = 'signup.example';
const LETTERS = 'abcdefghijklmnopqrstuvwxyz';

let isOn = false;

const readPreference = async () => (await getPreference(PREFERENCE)) === 'true';

async function toggle() {
  isOn = !(await readPreference());
  await setPreference(PREFERENCE, String(isOn));
}

/** Reads at the app's start whether the forms are to be filled in. */
export function initAutoFill() {
  readPreference().then((isWanted) => {
    isOn = isWanted;
  }, logError);
  if (getIsInDevMode()) {
    addDeveloperMenuItem('Toggle Auto-Signup', () => toggle().catch(logError));
  }
}

export const autoFillSignupEnabled = () => !isProductionApp() && isOn;

const drawLetter = () => LETTERS[Math.floor(Math.random() * LETTERS.length)];

/** An identity that nobody has used before. */
export function generateTestAccount() {
  const name = `${moment().format('YYYYMMDD-HHmmss')}-${Array.from({ length: 4 }, drawLetter).join('')}`;
  return {
    testEmail: `${name}@${MAIL_DOMAIN}`,
    testName: `Test ${name}`,
    testPassword: getTestAccountPassword(),
  };
}

export const generateTestAddress = () => ({
  address1: '123 Test Street',
  address2: '456',
  city: 'Test City',
  countryCode: 'US',
  postalCode: '12345',
});
