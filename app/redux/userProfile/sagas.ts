import { call, put, select, take } from 'typed-redux-saga';
import { Analytics } from '#/analytics/Analytics';
import { API_CONFIG } from '#/config/apiConfig';
import { demoStore } from '#/demo/demoStore';
import { DEMO_TIMEZONES } from '#/demo/timezones';
import { translate } from '#/i18n/translator';
import { marketing } from '#/platform/marketing';
import { patch } from '#/utils/rest/client';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';
import { startOnboarding } from '../onboarding/slice';
import { type Asked, createWriter, endRequest, latest } from '../workers';
import { executeUserProfilePatch, getUserProfileData } from './requests';
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccess,
  patchUserProfileFailure,
  patchUserProfileRequest,
  patchUserProfileSuccess,
  profileSelector,
  setUserProfileEmail,
  updateAppDataFailure,
  updateAppDataRequest,
  updateUserTimezone,
  updateUserTimezoneFailure,
  userEmailSelector,
} from './slice';
import type { UserProfile } from './types';
import { updateUserQuery } from './userQuery';

const endpoint = API_CONFIG.USER_PROFILE_ENDPOINT_URL;

/** For everything that is kept in the profile: each write reads what the one before it has left. */
export const writeProfile = createWriter();

const noAnswer = () => translate('errorMessage.loadData');

function* loadProfile() {
  const profile = bodyOf(yield* call(getUserProfileData), noAnswer());
  yield* put(getUserProfileSuccess({ profile }));
}

/** The profile and the e-mail are asked for together: whichever comes last completes the user. */
function* shareProfile() {
  const profile = yield* select(profileSelector);
  const email = yield* select(userEmailSelector);
  if (profile.id) yield* call(updateUserQuery, profile as UserProfile, email);
}

function* updateAnalytics({ payload: { profile } }: ReturnType<typeof getUserProfileSuccess>) {
  if (profile.user_id) yield* call(Analytics.setUserId, profile.user_id);
  if (profile.braze_user_id) yield* call(marketing.setUser, profile.braze_user_id);
}

function* patchUserProfile({ payload }: ReturnType<typeof patchUserProfileRequest>) {
  if (payload.profile.mobile_app_settings) {
    throw new Error('The settings kept on the server change through updateAppDataRequest.');
  }
  try {
    const profile = bodyOf(yield* call(executeUserProfilePatch, payload.profile), noAnswer());
    yield* put(patchUserProfileSuccess({ profile }));
    if (payload.onboarding) yield* put(startOnboarding());
  } catch (error) {
    yield* endRequest(error, patchUserProfileFailure);
    payload.onError?.(error);
  }
}

function* changeTimezone({ payload }: ReturnType<typeof updateUserTimezone>) {
  if (demoStore.getState().isDemoMode) {
    const known = yield* select(profileSelector);
    const zone = DEMO_TIMEZONES.find(({ id }) => id === payload.timezoneId);
    const profile = { ...known, timezone_name: zone?.name } as UserProfile;
    yield* put(patchUserProfileSuccess({ profile }));
    return;
  }
  const changes = { timezone_id: payload.timezoneId };
  try {
    const profile = bodyOf(yield* call(executeUserProfilePatch, changes), noAnswer());
    yield* put(patchUserProfileSuccess({ profile }));
  } catch (error) {
    yield* endRequest(error, updateUserTimezoneFailure);
    // Without an answer nobody knows whether it was saved. The plan's times would be another zone's.
    if (isUnanswered(error)) yield* put(getUserProfileRequest());
  }
}

/** Of a list, the user has changed only what differs from the one that they knew. */
const changeList = (stored: string[] = [], known: string[] = [], wanted: string[]) => [
  ...stored.filter((one) => wanted.includes(one) || !known.includes(one)),
  ...wanted.filter((one) => !known.includes(one) && !stored.includes(one)),
];

/** Lays the changes over what the server holds now: other devices write there too. */
function* updateAppData({ payload }: ReturnType<typeof updateAppDataRequest>, { state }: Asked) {
  if (demoStore.getState().isDemoMode) return;
  yield* put(getUserProfileRequest());
  const loaded = yield* take([getUserProfileSuccess.type, getUserProfileFailure.type]);
  if (!getUserProfileSuccess.match(loaded)) return;
  const { mobile_app_settings: stored } = yield* select(profileSelector);
  const settings = { ...stored, ...payload.mobileAppSettings };
  const { modalsSeenOnce: seen } = payload.mobileAppSettings;
  const knownSeen = profileSelector(state).mobile_app_settings?.modalsSeenOnce;
  if (seen) settings.modalsSeenOnce = changeList(stored?.modalsSeenOnce, knownSeen, seen);
  const body = { mobile_app_settings: settings };
  const profile = bodyOf(yield* call(patch<UserProfile>, { endpoint, body }), noAnswer());
  yield* put(patchUserProfileSuccess({ profile }));
}

export function* userProfileSaga() {
  yield* latest(getUserProfileRequest, loadProfile, {
    failure: getUserProfileFailure,
    overtakenBy: [patchUserProfileSuccess],
    triesAgain: true,
  });
  yield* writeProfile(patchUserProfileRequest, patchUserProfile, {
    failure: patchUserProfileFailure,
  });
  yield* writeProfile(updateUserTimezone, changeTimezone);
  yield* latest(getUserProfileSuccess, updateAnalytics);
  yield* latest(getUserProfileSuccess, shareProfile);
  yield* latest(patchUserProfileSuccess, shareProfile);
  yield* latest(setUserProfileEmail, shareProfile);
  yield* writeProfile(updateAppDataRequest, updateAppData, {
    failure: updateAppDataFailure,
    getChanges: ({ payload }) => payload.mobileAppSettings,
  });
}
