import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { oauthLogout } from '#/redux/oauth/slice';

export function useOauthLogout() {
  const dispatch = useDispatch();
  const logout = useCallback(() => {
    dispatch(oauthLogout());
  }, [dispatch]);
  return { logout };
}
