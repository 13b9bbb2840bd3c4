import type { Store } from '@reduxjs/toolkit';
import { getInitialURL } from 'expo-linking';
import { Linking } from 'react-native';
import { useStore } from 'react-redux';
import { Analytics } from '#/analytics/Analytics';
import { demoStore } from '#/demo/demoStore';
import { attribution } from '#/platform/attribution';
import type { RootState } from '#/redux/rootReducer';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { handleAuthLink } from '#/screens/session/authLinks';
import { useMount } from '#/utils/hooks/useMount';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { handleDeepLink, parseLink, ROUTES } from './appLinks';
import { isOpen, navigationRef } from './navigationService';
import { openFromAddress } from './openFromAddress';
import { AppStackRouteNames } from './routeNames';

/**
 * Holds the last link until there is a car's status, and the tabs, which would cover its screen. A
 * status that is known will do: once a new one has loaded, the user may be busy elsewhere. The link
 * opens for the user who is there or comes next, and ends with that user's session; the demo, which
 * is nobody's, only delays it.
 */
export function holdLinks(store: Store<RootState>) {
  let held: string | undefined;
  let owner: string | undefined;
  const openHeld = () => {
    if (!held || demoStore.getState().isDemoMode) return;
    const user = userEmailSelector(store.getState()) ?? undefined;
    if (owner && user !== owner) held = undefined;
    owner = user;
    if (!held || !carStatusByIdSelector(store.getState())) return;
    if (!isOpen(AppStackRouteNames.TabStack)) return;
    const link = held;
    held = undefined;
    handleDeepLink(link);
  };
  const endings = [store.subscribe(openHeld), navigationRef.addListener('state', openHeld)];
  return {
    open: (link: string) => {
      held = link;
      owner = undefined;
      openHeld();
    },
    end: () => {
      for (const end of endings) end();
    },
  };
}

function logStart() {
  attribution.start(async ({ status, isFirstLaunch }) => {
    if (status !== 'success') return;
    if (!isFirstLaunch) return Analytics.logAppOpen();
    const deviceId = await attribution.getDeviceId();
    if (deviceId) Analytics.logAppInstall(deviceId);
  });
}

/** Opens the links that lead into the app: those to a screen in time, sign-in links at once. */
export function useAppLinks() {
  const store = useStore<RootState>();
  useMount(() => {
    const screens = holdLinks(store);
    const open = (link?: string | null) => {
      if (!link) return;
      const path = parseLink(link)?.pathname;
      if (link.includes('/auth/')) handleAuthLink(link, store);
      else if (path && safeObjectValue(ROUTES, path)) screens.open(link);
    };
    getInitialURL().then(open, () => {});
    openFromAddress();
    logStart();
    const subscription = Linking.addEventListener('url', ({ url }) => open(url));
    return () => {
      subscription.remove();
      screens.end();
    };
  });
}
