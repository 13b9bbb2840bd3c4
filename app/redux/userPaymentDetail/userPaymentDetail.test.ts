/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, waitFor } from '@testing-library/react-native';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import {
  useIncentivesPaymentDetailQuery,
  useUpdateIncentivesPaymentDetail,
} from '#/screens/incentives/queries';
import { renderHookInApp } from '../../../jest/render';
import { control, signIn, until } from '../../../jest/session';
import { getUserPaymentDetailRequest, patchUserPaymentDetailRequest } from './slice';

const detail = () => store.getState().userPaymentDetail;

async function load() {
  store.dispatch(getUserPaymentDetailRequest());
  await until(() => !detail().get.fetching);
}

async function save(paypalEmailAddress: string) {
  store.dispatch(patchUserPaymentDetailRequest({ paypalEmailAddress }));
  await until(() => !detail().patch.patching);
}

beforeEach(async () => {
  store.dispatch(resetStore());
  await signIn('fay');
});

test('a new address is at the server, and the next load brings it', async () => {
  await save('paid@example.test');
  expect(detail().patch.success).toBe(true);
  await load();
  expect(detail().get.data).toMatchObject({ paypal_email_address: 'paid@example.test' });
});

test('an answer without a record keeps the one that was read', async () => {
  await load();
  const { data } = detail().get;
  await control('next', { path: '/users/payment-detail', empty: true });
  await load();
  expect(detail().get).toMatchObject({
    data,
    success: false,
    error: { message: 'Get User Payment Detail Failure.' },
  });
});

test('only a created record counts as saved', async () => {
  await control('next', { path: '/users/payment-detail', empty: true });
  await save('lost@example.test');
  expect(detail().patch).toMatchObject({
    success: false,
    error: { message: 'Patch User Payment Detail Failure.' },
  });
});

test('what the store and the query have changed shows in both', async () => {
  const { result } = await renderHookInApp(() => ({
    detail: useIncentivesPaymentDetailQuery().data,
    change: useUpdateIncentivesPaymentDetail({}).mutateAsync,
  }));
  await waitFor(() => expect(result.current.detail).toBeDefined());
  const shown = () => result.current.detail?.paypal_email_address;
  await act(async () => {
    store.dispatch(patchUserPaymentDetailRequest({ paypalEmailAddress: 'store@example.test' }));
  });
  await waitFor(() => expect(shown()).toBe('store@example.test'));
  await act(() => result.current.change({ paypal_email_address: 'query@example.test' }));
  expect(detail().get.data?.paypal_email_address).toBe('query@example.test');
  await waitFor(() => expect(shown()).toBe('query@example.test'));
});

test('a change whose answer was lost shows once it has been looked for', async () => {
  const { result } = await renderHookInApp(() => ({
    detail: useIncentivesPaymentDetailQuery().data,
    change: useUpdateIncentivesPaymentDetail({}).mutate,
  }));
  await waitFor(() => expect(result.current.detail).toBeDefined());
  await control('next', { path: '/users/payment-detail', method: 'PATCH', lost: true });
  await act(async () => result.current.change({ preferred_payment_method: 'BILL_CREDITS' }));
  await waitFor(() => expect(result.current.detail?.preferred_payment_method).toBe('BILL_CREDITS'));
});
