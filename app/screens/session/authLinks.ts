import type { Dispatch } from '@reduxjs/toolkit';
import { parseLink } from '#/navigation/appLinks';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getOauthSuccess, oauthRefreshRequestWithToken } from '#/redux/oauth/slice';
import type { RootState } from '#/redux/rootReducer';
import { setUserProfileCountry } from '#/redux/userProfile/slice';
import { addBreadcrumb, logError } from '#/utils/crashReporting';
import { onboardingStore, type PrefilledSignupData } from '#/utils/stores/onboardingStore';

type Claims = PrefilledSignupData & { refresh_token?: string };
type Store = { dispatch: Dispatch; getState: () => RootState };

/** What a partner's token says. Only the server can judge it, when it is used. */
export function readClaims(link: string): Claims {
  const url = parseLink(link);
  const tokens = url?.searchParams.getAll('token') ?? [];
  if (tokens.length !== 1) throw new Error('Token retrieved from auth link is not a string');
  const part = tokens[0].split('.')[1].replaceAll('-', '+').replaceAll('_', '/');
  const bytes = Uint8Array.from(atob(part), (letter) => letter.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
}

const withoutToken = (link: string) => link.replace(/([?&]token=)[^&#]*/g, '$1');

/** A partner hands a user over, to be signed in or to sign up. */
export function handleAuthLink(link: string, { dispatch, getState }: Store) {
  const isSignIn = link.includes('/auth/signin');
  if (getOauthSuccess(getState()) || !(isSignIn || link.includes('/auth/signup'))) return;
  addBreadcrumb({
    message: 'handling an app link, attempting to log in user',
    data: { link: withoutToken(link) },
  });
  try {
    const claims = readClaims(link);
    if (isSignIn) {
      const refreshToken = claims.refresh_token ?? '';
      dispatch(oauthRefreshRequestWithToken({ loginMethod: 'sunpower', refreshToken }));
      return;
    }
    dispatch(setUserProfileCountry({ countryCode: claims.legalCountry }));
    onboardingStore.getState().updatePrefilledData({ ...claims, skipPassword: true });
    push(AppStackRouteNames.Register);
  } catch (error) {
    logError(error);
  }
}
