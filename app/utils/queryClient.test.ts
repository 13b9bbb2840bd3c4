import { AxiosError, type AxiosResponse, CanceledError } from 'axios';
import { queryClient } from './queryClient';

const answered = (status: number) =>
  new AxiosError('', undefined, undefined, null, { status } as AxiosResponse);

test.each([
  ['a server error', answered(503), 3],
  ['a lost connection', new AxiosError('Network Error', AxiosError.ERR_NETWORK), 3],
  ['a time-out', new AxiosError('timeout of 60000ms exceeded', AxiosError.ECONNABORTED), 1],
  ['a refusal', answered(404), 1],
  ['a request that a logout has ended', new CanceledError(), 1],
])('%s', async (_, error, tries) => {
  jest.useFakeTimers();
  const queryFn = jest.fn(() => Promise.reject(error));
  const query = queryClient.fetchQuery({ queryKey: [error], queryFn });
  const outcome = expect(query).rejects.toBe(error);
  await jest.runAllTimersAsync();
  await outcome;
  expect(queryFn).toHaveBeenCalledTimes(tries);
});
