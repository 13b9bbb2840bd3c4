import { getInitialURL } from 'expo-linking';
import { useEffect, useRef } from 'react';
import { Linking } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { Analytics } from '#/analytics/Analytics';
import { attribution } from '#/platform/attribution';
import type { RootState } from '#/redux/rootReducer';
import { getCarStatusSuccess } from '#/redux/statusByCarId/slice';
import { handleAuthLink } from '#/screens/session/authLinks';
import { useMount } from '#/utils/hooks/useMount';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { handleDeepLink, parseLink, ROUTES } from './appLinks';
import { openFromAddress } from './openFromAddress';

/** Opens links to a screen once there is a car's status; sign-in links go at once. */
export function useAppLinks() {
  const store = useStore<RootState>();
  const isStatusLoaded = useSelector(getCarStatusSuccess);
  /** The last link that came too early. */
  const held = useRef<string>(undefined);

  useEffect(() => {
    if (!isStatusLoaded || !held.current) return;
    const link = held.current;
    held.current = undefined;
    handleDeepLink(link);
  }, [isStatusLoaded]);

  useMount(() => {
    const open = (link?: string | null) => {
      if (!link) return;
      const path = parseLink(link)?.pathname;
      if (link.includes('/auth/')) handleAuthLink(link, store);
      else if (!path || !safeObjectValue(ROUTES, path)) return;
      else if (getCarStatusSuccess(store.getState())) handleDeepLink(link);
      else held.current = link;
    };
    getInitialURL().then(open, () => {});
    openFromAddress();
    attribution.start(async ({ status, isFirstLaunch }) => {
      if (status !== 'success') return;
      if (!isFirstLaunch) return Analytics.logAppOpen();
      const deviceId = await attribution.getDeviceId();
      if (deviceId) Analytics.logAppInstall(deviceId);
    });
    const subscription = Linking.addEventListener('url', ({ url }) => open(url));
    return () => subscription.remove();
  });
}
