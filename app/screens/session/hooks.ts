import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getForcedLocale, setLocale } from '#/i18n/translator';
import { onNetworkChange } from '#/platform/network';
import { checkCarsByIdError } from '#/redux/carsById/slice';
import { getMissingRequests } from '#/redux/missing';
import type { RootState } from '#/redux/rootReducer';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { refetchFailures } from '#/utils/queryClient';
import { netInfoStore } from '#/utils/stores/netInfoStore';

/** Users whose smart charging is hidden get the texts of an app that only reads. */
export function useLocaleSwitcher() {
  const isReadOnly = useSelector(getSmartChargingHiddenSelector);
  useEffect(() => setLocale(getForcedLocale(), isReadOnly), [isReadOnly]);
}

/** Keeps the network's state, and lets the cars recover when it comes back. */
export function useNetInfoSubscription() {
  const dispatch = useDispatch();
  useEffect(
    () =>
      onNetworkChange((status) => {
        netInfoStore.getState().setNetworkStatus(status);
        dispatch(checkCarsByIdError({ isInternetReachable: status.isInternetReachable }));
      }),
    [dispatch],
  );
}

/** Loads again what has failed, in the store and on the screen. */
export function useLoadMissing() {
  const { dispatch, getState } = useStore<RootState>();
  return useCallback(() => {
    refetchFailures();
    for (const request of getMissingRequests(getState())) dispatch(request);
  }, [dispatch, getState]);
}
