import { call, put, select } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { getDeviceCountryCode, getDeviceLanguage } from '#/platform/locales';
import { clearChosenCountry, getChosenCountry, setChosenCountry } from '#/utils/devicePreferences';
import { bodyOf } from '#/utils/rest/errors';
import { loginSuccess } from '../oauth/slice';
import { registerRequest } from '../onboarding/slice';
import { tryAgain } from '../tryAgain';
import { askForWrite, latest, leading } from '../workers';
import { executeUserProfilePatch } from './requests';
import { writeProfile } from './sagas';
import {
  getLegalCountry,
  patchUserProfileSuccess,
  profileSelector,
  storeCountryFailure,
  storeCountryRequest,
  userProfileCountryCodeSelector,
} from './slice';

/** The account may exist before anybody can tell the server where its owner lives. */
function* keepChoice({ payload: { data } }: ReturnType<typeof registerRequest>) {
  const chosen = yield* select(userProfileCountryCodeSelector);
  yield* call(setChosenCountry, data.email, chosen ?? getDeviceCountryCode());
}

/** Where the user lives, also before the server has been told. Some editions have one country. */
export function* readLegalCountry() {
  const known = (yield* select(getLegalCountry)) ?? APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK;
  const chosen = yield* select(userProfileCountryCodeSelector);
  return known ?? chosen ?? (yield* call(getChosenCountry)) ?? getDeviceCountryCode();
}

/** The country and the language go into the profile together. */
function* storeCountry() {
  const legal_country = yield* readLegalCountry();
  const response = yield* call(executeUserProfilePatch, {
    legal_country,
    preferred_language: getDeviceLanguage(),
  });
  yield* put(patchUserProfileSuccess({ profile: bodyOf(response) }));
  yield* call(clearChosenCountry);
}

function* storeAgain() {
  const failure = yield* askForWrite(storeCountryRequest(), storeCountryFailure);
  if (failure) throw failure;
}

/** Who has finished the onboarding without it reaching the server still lives there. */
function* makeUpForIt() {
  const { id, legal_country } = yield* select(profileSelector);
  // A profile that couldn't be loaded may well have one.
  const isMissing = id !== undefined && !legal_country;
  if (isMissing && (yield* call(getChosenCountry))) yield* put(storeCountryRequest());
}

export function* legalCountrySaga() {
  yield* latest(registerRequest, keepChoice);
  yield* writeProfile(storeCountryRequest, storeCountry, { failure: storeCountryFailure });
  yield* leading(storeCountryFailure, ({ payload }) => tryAgain(storeAgain, payload.error));
  yield* latest(loginSuccess, makeUpForIt);
}
