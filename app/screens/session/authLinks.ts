import type { Dispatch } from '@reduxjs/toolkit';
import { demoStore } from '#/demo/demoStore';
import { getCountries } from '#/i18n/countries';
import { parseLink } from '#/navigation/appLinks';
import { getCurrentScene, push, untilStarted } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { hasSessionFailed, oauthLogout, oauthRefreshRequestWithToken } from '#/redux/oauth/slice';
import type { RootState } from '#/redux/rootReducer';
import { setUserProfileCountry } from '#/redux/userProfile/slice';
import { addBreadcrumb, logError, withoutQuery } from '#/utils/crashReporting';
import { takePartnerAsked } from '#/utils/devicePreferences';
import { onboardingStore, type PrefilledSignupData } from '#/utils/stores/onboardingStore';
import { TokenService } from '#/utils/TokenService';

type Claims = Record<string, unknown>;
type Store = { dispatch: Dispatch; getState: () => RootState };

/** What any link may say of a new user. */
const SIGNUP_CLAIMS = [
  'firstName',
  'lastName',
  'name',
  'legalCountry',
  'firstLineAddress',
  'secondLineAddress',
  'city',
  'postalCode',
  'country',
  'inviteCode',
] as const satisfies (keyof PrefilledSignupData)[];

const textOf = (claim: unknown) => (typeof claim === 'string' && claim.trim() ? claim : undefined);

/** Any other word would stand in the profile as a country. */
const countryOf = (claim: unknown) => getCountries().find(({ code }) => code === claim)?.code;

/** What a partner's token says. Only the server can judge it, when it is used. */
function readClaims(link: string): Claims {
  const url = parseLink(link);
  const tokens = url?.searchParams.getAll('token') ?? [];
  if (tokens.length !== 1) throw new Error('Token retrieved from auth link is not a string');
  const part = tokens[0].split('.')[1].replaceAll('-', '+').replaceAll('_', '/');
  const bytes = Uint8Array.from(atob(part), (letter) => letter.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
}

function signIn({ refresh_token }: Claims, { dispatch }: Store) {
  const refreshToken = textOf(refresh_token) ?? '';
  dispatch(oauthRefreshRequestWithToken({ loginMethod: 'sunpower', refreshToken }));
}

/** The demo would keep a sign-in and a registration from the server. */
function leaveDemo({ dispatch }: Store) {
  if (demoStore.getState().isDemoMode) dispatch(oauthLogout({ isDemoMode: true }));
}

function signUp(claims: Claims, isAsked: boolean, store: Store) {
  const known: PrefilledSignupData = {
    ...Object.fromEntries(SIGNUP_CLAIMS.map((name) => [name, textOf(claims[name])])),
    legalCountry: countryOf(claims.legalCountry),
    country: countryOf(claims.country),
  };
  leaveDemo(store);
  store.dispatch(setUserProfileCountry({ countryCode: known.legalCountry }));
  // The account belongs to whoever owns its mailbox, so a stranger doesn't name it.
  const vouched = isAsked
    ? { email: textOf(claims.email), skipPassword: true }
    : { email: undefined, skipPassword: undefined };
  onboardingStore.getState().updatePrefilledData({ ...known, ...vouched });
  push(AppStackRouteNames.Register);
}

/** From here a partner's own sign-in is one press away. */
function openLogin(store: Store) {
  leaveDemo(store);
  if (getCurrentScene() !== AppStackRouteNames.Login) push(AppStackRouteNames.Login);
}

/**
 * A partner hands a user over, to be signed in or to sign up. Anybody can write such a link, and
 * would sign the phone in to an account of their choice: it counts for whom the app has sent there.
 */
export async function handleAuthLink(link: string, store: Store) {
  const isSignIn = link.includes('/auth/signin');
  if (!isSignIn && !link.includes('/auth/signup')) return;
  await untilStarted();
  const { refreshToken } = await TokenService.getInstance().getExistingCredentials();
  // A link never takes the place of a session; only one that has failed gives way to the partner's.
  if (refreshToken && !hasSessionFailed(store.getState())) return;
  const isAsked = await takePartnerAsked();
  if (refreshToken && !isAsked) return;
  if (isSignIn && !isAsked) return openLogin(store);
  addBreadcrumb({
    message: 'handling an app link, attempting to log in user',
    data: { link: withoutQuery(link) },
  });
  try {
    const claims = readClaims(link);
    if (isSignIn) signIn(claims, store);
    else signUp(claims, isAsked, store);
  } catch (error) {
    logError(error);
  }
}
