/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import { resetStore } from '#/redux/rootReducer';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { useUpdateIncentivesPaymentDetail } from '#/screens/incentives/queries';
import { renderHookInApp } from '../../../jest/render';
import { control, holdAnswer, read, signIn, until, watchCalls } from '../../../jest/session';
import { getUserPaymentDetailRequest, patchUserPaymentDetailRequest } from './slice';

const PATH = '/users/payment-detail';

const detail = () => store.getState().userPaymentDetail;
const isQuiet = () =>
  !detail().fetching && !isSaving(patchUserPaymentDetailRequest)(store.getState());

async function load() {
  store.dispatch(getUserPaymentDetailRequest());
  await until(isQuiet);
}

const typeAddress = (paypal_email_address: string, isForReward = true, onError?: () => void) =>
  store.dispatch(
    patchUserPaymentDetailRequest({ changes: { paypal_email_address }, isForReward, onError }),
  );

beforeEach(async () => {
  store.dispatch(resetStore());
  await control('reset');
  await signIn('fay');
  await load();
});

afterEach(() => jest.restoreAllMocks());

test('an answer without a record keeps the one that was read', async () => {
  const { data } = detail();
  await control('next', { path: PATH, empty: true });
  await load();
  expect(detail()).toMatchObject({
    data,
    success: false,
    error: { message: 'Get User Payment Detail Failure.' },
  });
  await load();
  expect(detail().error).toBeNull();
});

test.each([
  { end: 'refused', fault: { status: 400 } },
  { end: 'answered with a 200', fault: { empty: true } },
  { end: 'answered without a record', fault: { empty: true }, isForReward: false },
  { end: 'saved, but whose answer is lost', fault: { lost: true }, isSaved: true },
])('an address that is $end shows only if the server has it', async (row) => {
  const { fault, isForReward, isSaved = false } = row;
  const { data } = detail();
  const onError = jest.fn();
  await control('next', { path: PATH, method: 'PATCH', ...fault });
  typeAddress('new@example.test', isForReward, onError);
  await until(isQuiet);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(detail().data).toEqual({
    ...data,
    ...(isSaved && { paypal_email_address: 'new@example.test' }),
  });
  expect(await read(PATH)).toEqual(detail().data);
});

test.each([true, false])(
  'an address whose change ends without a word is saved',
  async (isForReward) => {
    const onError = jest.fn();
    await control('next', { path: PATH, status: 204 });
    typeAddress('new@example.test', isForReward, onError);
    await until(isQuiet);
    expect(onError).not.toHaveBeenCalled();
    expect(detail().data?.paypal_email_address).toBe('new@example.test');
    expect(await read(PATH)).toEqual(detail().data);
  },
);

test('of two changes at once the last one counts, whichever screens they come from', async () => {
  const { result } = await renderHookInApp(() => useUpdateIncentivesPaymentDetail({}));
  await control('next', { path: PATH, method: 'PATCH', delay_ms: 200 });
  await act(async () => result.current.mutate({ paypal_email_address: 'first@example.test' }));
  await act(async () => typeAddress('last@example.test'));
  await until(isQuiet);
  expect(detail().data?.paypal_email_address).toBe('last@example.test');
  expect(await read(PATH)).toEqual(detail().data);
});

test('a load that a change has overtaken ends, with the change', async () => {
  const { isHeld, release } = holdAnswer(`${PATH}/`);
  const untilAnswered = watchCalls();
  store.dispatch(getUserPaymentDetailRequest());
  await until(isHeld);
  typeAddress('later@example.test');
  await until(isQuiet);
  release();
  await untilAnswered();
  expect(detail()).toMatchObject({
    success: true,
    data: { paypal_email_address: 'later@example.test' },
  });
});
