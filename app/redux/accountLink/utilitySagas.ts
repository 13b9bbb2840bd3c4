// The accounts that users have at the utility of its own editions.
import { call, put, select } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { push, rememberScreen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { apiService } from '#/utils/rest/apiService';
import { isNotFound } from '#/utils/rest/client';
import { bodyOf, changeOf } from '#/utils/rest/errors';
import { tariffStore } from '#/utils/stores/tariffStore';
import { getUserProfileRequest, userEmailSelector } from '../userProfile/slice';
import { type Asked, createWriter, latest } from '../workers';
import {
  hallixBillingAccountsLookupFailure,
  hallixBillingAccountsLookupRequest,
  hallixBillingAccountsLookupSuccess,
  hallixBillingAccountsSubmitFailure,
  hallixBillingAccountsSubmitRequest,
  utilityAccountEmailLookupRequest,
  utilityAccountLookupRequest,
} from './slice';

/**
 * Shared by the look-up by account number and by the submit.
 */
const write = createWriter();

/** An account brings its tariff along, so nobody needs to ask for one. */
function* takeTariff() {
  // This flag lives in a store outside Redux. The profile is asked for again after it is set, so
  // the flag is already there when the new profile arrives.
  tariffStore.getState().setTariffPreMatched(true);
  yield* put(getUserProfileRequest());
}

function* verify(known: Parameters<typeof apiService.lookupUtilityAccount>[0]) {
  // The body itself isn't used. What counts is that a failure thrown here keeps `takeTariff` from
  // running.
  bodyOf(yield* call(apiService.lookupUtilityAccount, known));
  yield* takeTariff();
}

function* utilityAccountEmailLookup() {
  const email = yield* select(userEmailSelector);
  if (!email) throw new Error('email unexpectedly missing');
  try {
    yield* verify({ email });
  } catch (error) {
    // That no account belongs to the email is an ordinary outcome: it ends quietly, without a
    // screen or a failure.
    if (!isNotFound(error)) throw error;
  }
}

function* utilityAccountLookup(
  { payload }: ReturnType<typeof utilityAccountLookupRequest>,
  { isStillThere }: Asked,
) {
  try {
    yield* verify(payload);
    // The tariff is taken even when the user has left; only the navigation depends on the screen.
    if (isStillThere()) push(AppStackRouteNames.AccountSuccess);
  } catch (error) {
    // A missing account isn't passed on as a failure but shown on its own screen, with the number
    // that was looked up.
    if (!isNotFound(error)) {
      payload.onError?.(error);
      throw error;
    }
    if (!isStillThere()) return;
    push(AppStackRouteNames.AccountNotFound, {
      accountNumber: payload.account,
      email: APP_CONFIG.EMAIL_SUPPORT,
    });
  }
}

function* billingAccountsLookup({
  payload: { scene },
}: ReturnType<typeof hallixBillingAccountsLookupRequest>) {
  // Taken before the call, as the user may move to another screen while it runs.
  const isStillThere = rememberScreen();
  try {
    const data = bodyOf(yield* call(apiService.getBillingAccountsHallix));
    yield* put(hallixBillingAccountsLookupSuccess({ data }));
  } catch (error) {
    if (!isNotFound(error)) throw error;
    // Ends the loading with no list and no error, which is how the state says that there are no
    // accounts.
    yield* put(hallixBillingAccountsLookupSuccess({ data: null }));
    // Elsewhere, such as after a submit, the empty result is left to the screen that shows the
    // list.
    if (scene === 'onboarding' && isStillThere())
      push(AppStackRouteNames.AccountNotFound, { scene });
  }
}

function* billingAccountsSubmit(
  { payload }: ReturnType<typeof hallixBillingAccountsSubmitRequest>,
  { isStillThere }: Asked,
) {
  try {
    const response = yield* call(apiService.submitSelectedBillingAccountHallix, payload.data);
    const data = changeOf(response);
    // If the answer brings no list, it is looked up again. Either way the `fetching` that the
    // submit set is ended by a look-up action. The empty payload has no `scene`, so this look-up
    // opens no screen.
    yield* put(
      data ? hallixBillingAccountsLookupSuccess({ data }) : hallixBillingAccountsLookupRequest({}),
    );
    yield* takeTariff();
  } catch (error) {
    payload.onError?.(error);
    throw error;
  }
  // Outside the `try`, so an exception in the screen's own callback isn't reported to `onError` as
  // a failed submit.
  if (isStillThere()) payload.onSuccess();
}

/**
 * The two look-ups in `verify` are given no failure action, unlike the two for the billing
 * accounts.
 */
export function* utilityAccountsSaga() {
  yield* latest(utilityAccountEmailLookupRequest, utilityAccountEmailLookup);
  yield* write(utilityAccountLookupRequest, utilityAccountLookup);
  yield* latest(hallixBillingAccountsLookupRequest, billingAccountsLookup, {
    failure: hallixBillingAccountsLookupFailure,
  });
  yield* write(hallixBillingAccountsSubmitRequest, billingAccountsSubmit, {
    failure: hallixBillingAccountsSubmitFailure,
  });
}
