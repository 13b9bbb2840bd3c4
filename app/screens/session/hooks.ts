import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getForcedLocale, setLocale } from '#/i18n/translator';
import { onNetworkChange } from '#/platform/network';
import { checkCarsByIdError } from '#/redux/carsById/slice';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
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
