import { useCallback, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { ParamsOf } from '#/navigation/routeParams';
import {
  getBillingAccountsDataSelector,
  getBillingAccountsErrorSelector,
  getBillingAccountsFetchingSelector,
  hallixBillingAccountsLookupRequest,
  hallixBillingAccountsSubmitRequest,
} from '#/redux/accountLink/slice';
import type { RootState } from '#/redux/rootReducer';
import { isSaving } from '#/redux/saving';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { buildSectionedBillingAccountsData, isValid } from './billingAccounts';

/** The accounts, and whether the last load has failed. */
function useAccounts(scene: string) {
  const { dispatch, getState } = useStore<RootState>();
  const data = useSelector(getBillingAccountsDataSelector);
  const fetching = useSelector(getBillingAccountsFetchingSelector);
  const error = useSelector(getBillingAccountsErrorSelector);
  // The store keeps a failure beyond the next success. Undefined: nothing has been asked yet.
  const [oldError, setOldError] = useState<typeof error>();
  const load = useCallback(() => {
    setOldError(getBillingAccountsErrorSelector(getState()));
    dispatch(hallixBillingAccountsLookupRequest({ scene }));
  }, [dispatch, getState, scene]);
  useLoadWhenShown(load);
  return {
    data,
    fetching: fetching || oldError === undefined,
    load,
    loadError: error === oldError ? null : error,
  };
}

/** The user's accounts at the utility, and the choice among them. */
export function useBillingAccounts({ openingScreen }: ParamsOf<'BillingAccounts'>) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { data, ...loading } = useAccounts(openingScreen);
  const accounts = data?.accounts ?? [];
  const [chosen, setSelectedAccount] = useState(() =>
    accounts.length === 1 ? accounts[0].account_number : null,
  );
  const selectedAccount = chosen ?? data?.selected_account_number ?? null;
  const account = accounts.find(({ account_number }) => account_number === selectedAccount);
  const eligible = account && isValid(account) ? account : undefined;

  const onSubmit = () => {
    if (!eligible) return;
    SnackbarProvider.hide();
    const onSuccess = () =>
      navigation.push(AppStackRouteNames.AccountSuccess, { scene: openingScreen });
    const onError = SnackbarProvider.showFailure;
    dispatch(hallixBillingAccountsSubmitRequest({ data: eligible, onSuccess, onError }));
  };
  return {
    ...loading,
    isSubmitting: useSelector(isSaving(hallixBillingAccountsSubmitRequest)),
    onSubmit,
    sections: buildSectionedBillingAccountsData(accounts),
    selectedAccount,
    selectedEligibleAccount: Boolean(eligible),
    setSelectedAccount,
  };
}
