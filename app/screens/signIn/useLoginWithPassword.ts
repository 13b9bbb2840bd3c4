import { useFocusEffect } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { rememberScreen } from '#/navigation/navigationService';
import { hasSessionFailed, oauthClearErrors, oauthRefreshSuccess } from '#/redux/oauth/slice';
import { apiService } from '#/utils/rest/apiService';
import { abortRequests } from '#/utils/rest/client';
import { isGrantRefused, TokenService } from '#/utils/TokenService';

type Credentials = { username: string; password: string };

export async function oAuthPasswordGrant({ username, password }: Credentials) {
  const { data } = await apiService.OAuthPasswordGrant(username.toLowerCase(), password);
  return data ?? {};
}

/** Signs in; what then opens is the session's business. */
export function useLoginWithPassword() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(hasSessionFailed);
  const grant = useMutation({
    mutationFn: async (credentials: Credentials) => {
      const isStillThere = rememberScreen();
      const { access_token: accessToken, refresh_token: refreshToken } =
        await oAuthPasswordGrant(credentials);
      if (!accessToken || !refreshToken) throw new Error('The answer lacks a token.');
      // Who has gone back meanwhile no longer wants to sign in.
      if (!isStillThere()) return;
      await TokenService.getInstance().setTokens({ accessToken, refreshToken });
      dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
    },
    onError: (error) => {
      if (!isGrantRefused(error)) SnackbarProvider.showFailure(error);
    },
  });
  // Whoever comes back from the screen that followed may sign in again.
  useFocusEffect(grant.reset);
  const login = (credentials: Credentials) => {
    // The phone's word isn't waited for: in some networks it never knows that it is online.
    SnackbarProvider.hide();
    dispatch(oauthClearErrors());
    // An earlier try whose answer comes late must not take the place of this one.
    abortRequests();
    grant.mutate(credentials);
  };
  // It stays busy until the next screen opens; a session that fails to load frees it.
  const isBusy = grant.isPending || (grant.isSuccess && !hasFailed);
  const isRefused = isGrantRefused(grant.error);
  /** What was refused says nothing of what is typed since. */
  const forget = () => isRefused && grant.reset();
  return { login, isBusy, isRefused, forget };
}
