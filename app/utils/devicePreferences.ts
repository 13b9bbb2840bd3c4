import type { OnboardingStep } from '#/config/enumerations';
import { getPreference, removePreference, setPreference } from '#/platform/preferences';
import { randomUUID } from '#/platform/randomId';
import { logError } from './crashReporting';
import { createLock } from './createLock';
import { getUserEmailFromSecureStorage } from './credentials';

/** The finished steps, and whether a car's account was linked on the way. */
export type OnboardingStatus = Partial<Record<OnboardingStep, 'done'>> & { CAR_CONNECTED?: 'true' };

const userKey = async (prefix: string) => `${prefix}_${await getUserEmailFromSecureStorage()}`;
const statusKey = () => userKey('orvane:onboardingStatus');
const doneKey = () => userKey('Orvane:onboardingDone');

async function readStatus(key: string): Promise<OnboardingStatus | undefined> {
  const stored = await getPreference(key);
  if (!stored) return undefined;
  try {
    return JSON.parse(stored);
  } catch (error) {
    logError(error);
    return undefined;
  }
}

// A merge reads before it writes: two at once would lose a step.
const inTurn = createLock();

/** A full or broken device keeps nobody out: what it can't store or read is only reported. */
const report = (error: unknown) => void logError(error);

export const getOnboardingStatus = () =>
  inTurn(async () => readStatus(await statusKey())).catch(report);

/** Adds the given steps to the stored ones; without any the status is removed. */
export const setOnboardingStatus = (steps?: OnboardingStatus) =>
  inTurn(async () => {
    const key = await statusKey();
    if (!steps) return removePreference(key);
    return setPreference(key, JSON.stringify({ ...(await readStatus(key)), ...steps }));
  }).catch(report);

export const clearOnboardingStatus = () => setOnboardingStatus();

export const getIntegratedCarSetUp = async () =>
  Boolean((await getOnboardingStatus())?.CAR_CONNECTED);
export const setIntegratedCarSetUp = () =>
  setOnboardingStatus({ CAR_CONNECTED: 'true', CAR_SETUP: 'done' });

const readDone = async () => getPreference(await doneKey()).catch(report);
export const getOnboardingDone = async () => (await readDone()) === 'true';
/** Whether one has begun on this device that hasn't ended yet. */
export const isOnboardingOpen = async () => (await readDone()) === 'false';
export const setOnboardingDone = async (done: 'true' | 'false' = 'true') =>
  setPreference(await doneKey(), done).catch(report);

const countryKey = (email: string) => `Orvane:legalCountry_${email.toLowerCase()}`;

/** The country that a newcomer has chosen to live in, kept until the server has it. */
export const getChosenCountry = async () =>
  (await getPreference(countryKey(await getUserEmailFromSecureStorage()))) ?? undefined;
export const setChosenCountry = (email: string, country: string) =>
  setPreference(countryKey(email), country).catch(report);
export const clearChosenCountry = async () =>
  removePreference(countryKey(await getUserEmailFromSecureStorage()));

/** A newcomer's smart charging is still to be turned on: the app may end before it is. */
const smartChargingKey = () => userKey('Orvane:smartChargingDue');
export const isSmartChargingDue = async () =>
  (await getPreference(await smartChargingKey())) === 'true';
export const setSmartChargingDue = async () =>
  setPreference(await smartChargingKey(), 'true').catch(report);
export const clearSmartChargingDue = async () =>
  removePreference(await smartChargingKey()).catch(report);

const PARTNER_ASKED = 'Orvane:partnerAskedAt';
const PARTNER_ANSWERS_WITHIN = 3_600_000;

/** Who is sent to a partner to sign in comes back with a link; the app may end meanwhile. */
export const setPartnerAsked = () =>
  setPreference(PARTNER_ASKED, new Date().toISOString()).catch(report);
/** Whether a sign-in was asked for lately. It is answered once. */
export async function takePartnerAsked() {
  const asked = await getPreference(PARTNER_ASKED);
  await removePreference(PARTNER_ASKED);
  return (
    Boolean(asked) && Math.abs(Date.now() - Date.parse(String(asked))) < PARTNER_ANSWERS_WITHIN
  );
}

const FIRST_LAUNCH = 'Orvane:firstLaunchTimestamp';

export async function getAppFirstLaunchData() {
  try {
    const known = await getPreference(FIRST_LAUNCH);
    if (known) return { firstLaunch: false, timestamp: known };
    const timestamp = new Date().toISOString();
    await setPreference(FIRST_LAUNCH, timestamp);
    return { firstLaunch: true, timestamp };
  } catch {
    return { firstLaunch: false, timestamp: undefined };
  }
}

const UNIQUE_USER_ID = 'Orvane:uniqueUserID';

/** The device's anonymous id, made at its first use. */
export async function getUniqueUserID() {
  try {
    const known = await getPreference(UNIQUE_USER_ID);
    if (known) return known;
    const id = randomUUID();
    await setPreference(UNIQUE_USER_ID, id);
    return id;
  } catch {
    return undefined;
  }
}

const flag = (key: string) => ({
  get: async () => (await getPreference(key).catch(() => null)) === 'true',
  set: () => void setPreference(key, 'true'),
});

const pushPermissions = flag('Orvane:pushNotificationPermissionsRequestedOnce');
export const getPushNotificationPermissionsRequestedOnce = pushPermissions.get;
export const setPushNotificationPermissionsRequestedOnce = pushPermissions.set;

const chargeOffPeak = flag('Orvane:chargeOffPeakToggledOnce');
export const getChargeOffPeakToggledOnce = chargeOffPeak.get;
export const setChargeOffPeakToggledOnce = chargeOffPeak.set;

const BILL_CREDITS_POPUP = 'Orvane:billCreditsPopup';

export const getBillCreditsPopUpVisible = async () =>
  (await getPreference(BILL_CREDITS_POPUP)) === 'true';
export const setBillCreditsPopUpVisible = (visible: 'true' | 'false' = 'true') =>
  void setPreference(BILL_CREDITS_POPUP, visible);

export type MeasurementSystem = 'metric' | 'imperial';

const MEASUREMENT_UNIT = 'orvane:measurementUnit';

export const getMeasurementUnit = async () =>
  (await getPreference(MEASUREMENT_UNIT)) as MeasurementSystem | null;
export const setMeasurementUnit = (system: MeasurementSystem = 'metric') =>
  setPreference(MEASUREMENT_UNIT, system);
