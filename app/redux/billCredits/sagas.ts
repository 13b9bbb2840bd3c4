/*
 * Loads the bill credits, from the demo data or the backend, and stores them under the slice's own
 * names. Both sources take the same path from there, so the demo is filtered as well.
 */
import { call, put } from 'typed-redux-saga';
import { getDemoBillCredits } from '#/demo/billCredits';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { latest } from '../workers';
import { billCreditsFailure, billCreditsRequest, billCreditsSuccess } from './slice';

function* billCreditsRequestHandler() {
  const summary = demoStore.getState().isDemoMode
    ? getDemoBillCredits()
    : bodyOf(yield* call(apiService.getBillCredits), translate('errorMessage.loadData'));
  const { bill_credits_currency, bill_credits_total, history } = summary;
  // A missing `history` becomes an empty list. Of three months with one not `visible`, two are
  // stored, but the total stays as the server gave it.
  yield* put(
    billCreditsSuccess({
      billCreditsCurrency: bill_credits_currency,
      history: Array.isArray(history) ? history.filter(({ visible }) => visible) : [],
      totalBillCredits: bill_credits_total,
    }),
  );
}

export function* billCreditsSaga() {
  yield* latest(billCreditsRequest, billCreditsRequestHandler, {
    failure: billCreditsFailure,
    triesAgain: true,
  });
}
