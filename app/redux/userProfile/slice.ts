import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { APP_CONFIG } from '#/config/appConfig';
import { type Country, getCountries } from '#/i18n/countries';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import { getUnsavedOfUser } from '../saving';
import type { MobileAppSettings, ProfileChanges, ToggleFeature, UserProfile } from './types';

type UserProfileState = RequestState & {
  /** What the country pickers offer; every country while nothing narrows it. */
  countries?: Country[];
  /** The country chosen before there is an account. */
  countryCode?: string;
  email?: string;
  /** Empty until it is loaded. */
  profile: Partial<UserProfile>;
};

export const getUserProfileRequest = createAction('GET_USER_PROFILE_REQUEST');
export const getUserProfileSuccess = createAction<{ profile: UserProfile }>(
  'GET_USER_PROFILE_SUCCESS',
);
export const getUserProfileFailure = createErrorAction('GET_USER_PROFILE_FAILURE');
export const patchUserProfileRequest = createAction<{
  profile: ProfileChanges;
  /** The onboarding goes on once the profile is stored. */
  onboarding?: boolean;
  /** Told once the store holds the failure, wherever the user is by then. */
  onError?: (failure: unknown) => void;
}>('PATCH_USER_PROFILE_REQUEST');
export const patchUserProfileSuccess = createAction<{ profile: UserProfile }>(
  'PATCH_USER_PROFILE_SUCCESS',
);
export const patchUserProfileFailure = createErrorAction('PATCH_USER_PROFILE_FAILURE');
export const clearUserProfileError = createAction('CLEAR_USER_PROFILE_ERROR');
export const updateUserTimezone = createAction<{ timezoneId: number }>('UPDATE_USER_TIMEZONE');
export const updateUserTimezoneFailure = createErrorAction('UPDATE_USER_TIMEZONE_FAILURE');
export const updateAppDataRequest = createAction<{ mobileAppSettings: MobileAppSettings }>(
  'UPDATE_APP_DATA_REQUEST',
);
export const updateAppDataFailure = createErrorAction('UPDATE_APP_DATA_FAILURE');
export const storeCountryRequest = createAction('STORE_COUNTRY_REQUEST');
export const storeCountryFailure = createErrorAction('STORE_COUNTRY_FAILURE');
export const setUserProfileEmail = createAction<{ email?: string }>('SET_USER_PROFILE_EMAIL');
export const setUserProfileEmailFailure = createErrorAction('SET_USER_PROFILE_EMAIL_FAILURE');
export const setUserProfileCountry = createAction<{ countryCode?: string }>(
  'SET_USER_PROFILE_COUNTRY',
);

export const setCountries = createAction<{ countries: Country[] }>('SET_COUNTRIES');

const initialState: UserProfileState = { ...idle, profile: {} };

export const userProfileReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(clearUserProfileError, (state) => ({ ...state, ...idle }))
    .addCase(setUserProfileEmail, (state, { payload }) => ({ ...state, email: payload.email }))
    .addCase(setUserProfileCountry, (state, { payload }) => ({
      ...state,
      countries: undefined,
      countryCode: payload.countryCode,
    }))
    .addCase(setCountries, (state, { payload }) => ({ ...state, countries: payload.countries }))
    .addMatcher(
      isAnyOf(getUserProfileRequest, patchUserProfileRequest, updateUserTimezone),
      (state) => ({ ...state, fetching: true }),
    )
    .addMatcher(isAnyOf(getUserProfileSuccess, patchUserProfileSuccess), (state, { payload }) => ({
      ...state,
      error: null,
      fetching: false,
      profile: payload.profile,
      success: true,
    }))
    .addMatcher(
      isAnyOf(getUserProfileFailure, patchUserProfileFailure, updateUserTimezoneFailure),
      (state, { payload }) => ({ ...state, ...failed(payload.error) }),
    ),
);

const selectSlice = (state: RootState) => state.userProfile;

export const profileSelector = (state: RootState) => selectSlice(state).profile;
/** The session's first load of the profile; each change of it loads it again. */
export const firstProfileSelector = (state: RootState) => {
  const { fetching, profile } = selectSlice(state);
  return { fetching: fetching && profile.id === undefined, profile };
};
export const profileFetchingSelector = (state: RootState) => selectSlice(state).fetching;
export const profileErrorSelector = (state: RootState) => selectSlice(state).error;
/** Whether anything has been asked for a user, and may still arrive. */
export const hasUserBegun = (state: RootState) => {
  const { email, error, fetching, profile } = selectSlice(state);
  return Boolean(email || error || fetching || profile.id);
};
export const userEmailSelector = (state: RootState) => selectSlice(state).email;
export const countriesSelector = (state: RootState) =>
  selectSlice(state).countries ?? getCountries();
export const userProfileCountryCodeSelector = (state: RootState) => selectSlice(state).countryCode;

const field =
  <Field extends keyof UserProfile>(name: Field) =>
  (state: RootState) =>
    profileSelector(state)[name];

export const getLegalCountry = field('legal_country');
export const isDeletionPendingSelector = (state: RootState) =>
  Boolean(profileSelector(state).pending_deletion);
export const userProfileNameSelector = field('name');
export const getUserTimezoneName = field('timezone_name');
export const dateJoinedSelector = field('date_joined');
export const ipwGroupSelector = field('ipw_group');
export const referralCodeSelector = field('referral_code');
export const userProfileReferralCodeSelector = referralCodeSelector;
export const tariffDataSelector = field('tariff_data');
export const userProfileIsDualRateSelector = field('is_dual_rate');
export const userProfileInAppRatingRequestEnabledSelector = field('show_review_prompt');

export const getToggleFeatureSelector = (state: RootState, name: ToggleFeature) =>
  profileSelector(state).toggle_features?.includes(name) ?? false;
export const getSmartChargingHiddenSelector = (state: RootState) =>
  getToggleFeatureSelector(state, 'HIDE_SMART_CHARGING');
/** Whether nothing may speak of steering the charging: for this user, or in the whole edition. */
export const isSteeringHiddenSelector = (state: RootState) =>
  APP_CONFIG.READ_ONLY || getSmartChargingHiddenSelector(state);
export const getChargingSessionChartEnabledSelector = (state: RootState) =>
  getToggleFeatureSelector(state, 'ENABLE_CHARGING_SESSION_GRAPH');

/** What the user has just seen or dismissed counts at once: a slow network would bring it back. */
const setting =
  <Key extends keyof MobileAppSettings>(key: Key) =>
  (state: RootState) =>
    getUnsavedOfUser<MobileAppSettings>(updateAppDataRequest)(state)[key] ??
    profileSelector(state).mobile_app_settings?.[key];

const NO_MODALS: string[] = [];
export const modalsSeenOnceSelector = (state: RootState) =>
  setting('modalsSeenOnce')(state) ?? NO_MODALS;
export const nextChargeSummarySelector = setting('smartChargeSummaryModalNextVisible');
export const tariffCardDismissedSelector = setting('tariffCardDismissed');
export const userProfileFirmwareNotificationSelector = setting('firmwareNotification');
export const userProfileChargerLogsNotificationSelector = setting('chargerLogNotifications');
export const lastTimelineFilterSelector = setting('lastTimelineFilter');
export const hasPressedTrickleChargeToggleBeforeSelector = setting(
  'hasPressedTrickleChargeToggleBefore',
);
