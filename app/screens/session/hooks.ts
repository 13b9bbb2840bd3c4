import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { setDefaultTimeZone } from '#/i18n/dates';
import { getForcedLocale, setLocale } from '#/i18n/translator';
import { getDeviceTimeZone } from '#/platform/locales';
import { onNetworkChange } from '#/platform/network';
import { getCheckParticipationAgreementUpdateRequest } from '#/redux/config/slice';
import type { RootState } from '#/redux/rootReducer';
import { getSessionRequests } from '#/redux/sessionData';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { useAppState } from '#/utils/hooks/useAppState';
import { isMomentAgo, useReturn } from '#/utils/hooks/useReturn';
import { refetchFailures, refetchShown } from '#/utils/queryClient';
import { endHangingRequests } from '#/utils/rest/client';
import { netInfoStore } from '#/utils/stores/netInfoStore';

/** Users whose smart charging is hidden get the texts of an app that only reads. */
export function useLocaleSwitcher() {
  const isReadOnly = useSelector(getSmartChargingHiddenSelector);
  useEffect(() => setLocale(getForcedLocale(), isReadOnly), [isReadOnly]);
}

/** Keeps the network's state. While the phone doesn't know it, the last one stands. */
export function useNetInfoSubscription() {
  useEffect(
    () =>
      onNetworkChange(({ isInternetReachable, networkType }) => {
        const last = netInfoStore.getState();
        if (isInternetReachable && last.isInternetReachable === false) endHangingRequests();
        last.setNetworkStatus({
          isInternetReachable: isInternetReachable ?? last.isInternetReachable,
          networkType,
        });
      }),
    [],
  );
}

/** Loads again all that the session and its screens show; after a brief absence, what has to be. */
export function useLoadAgain() {
  const { dispatch, getState } = useStore<RootState>();
  return useCallback(
    (isBrief = false) => {
      for (const request of getSessionRequests(getState(), isBrief)) dispatch(request);
      if (isBrief) refetchFailures();
      else refetchShown();
    },
    [dispatch, getState],
  );
}

/** Whoever comes back finds everything as it is now. */
export function useReturnToApp() {
  const dispatch = useDispatch();
  const loadAgain = useLoadAgain();
  useReturn((isBrief) => {
    setDefaultTimeZone(getDeviceTimeZone());
    if (!isBrief) dispatch(getCheckParticipationAgreementUpdateRequest());
    loadAgain(isBrief);
  });
}

/** The demo is made up for the day on which it begins: whoever comes back after a while finds it new. */
export function useFreshDemo() {
  const { isDemoMode, setupDemoData } = useDemoMode();
  const leftAt = useRef(0);
  useAppState({
    onBackground: () => {
      leftAt.current = Date.now();
    },
    onForeground: () => isDemoMode && !isMomentAgo(leftAt.current) && setupDemoData(),
  });
}
