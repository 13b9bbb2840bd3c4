import { AxiosError, AxiosHeaders, type AxiosResponse } from 'axios';
import { addTransactionId, logAndCreateAPIError } from './errors';

const failure = { type: 'GET_CAR_FAILURE' };

function refused(status: number, data: unknown) {
  const config = { headers: new AxiosHeaders({ 'X-Transaction-ID': 'abc123xyz' }) };
  const response = { status, data, config, headers: {}, statusText: '' } as AxiosResponse;
  return new AxiosError('refused', 'ERR_BAD_REQUEST', config, null, response);
}

const NO_NETWORK = expect.stringContaining('check your Internet');

const NONE = { code: undefined, details: undefined, message: undefined, timestamp: undefined };

test.each([
  [
    'an answer with an error object',
    refused(404, { code: 'GONE', message: 'No car', details: ['x'], timestamp: 'now' }),
    { status: 404, code: 'GONE', message: 'No car', details: ['x'], timestamp: 'now' },
  ],
  ['an answer without one', refused(400, 'Bad'), { status: 400, ...NONE }],
  ['a server error with a code', refused(503, { code: 503 }), { eventId: 'error skipped' }],
  [
    'a time-out',
    new AxiosError('timeout of 60000ms exceeded', 'ECONNABORTED'),
    { isReportable: false, code: 'ECONNABORTED', message: NO_NETWORK },
  ],
  ['no network', new AxiosError('Network Error'), { isReportable: false, message: NO_NETWORK }],
  ['a thrown text', 'oops', { isReportable: true, status: undefined, ...NONE }],
])('the record of %s', (_, error, record) => {
  expect(logAndCreateAPIError(error, failure)).toMatchObject({
    action: 'GET_CAR_FAILURE',
    type: 'APIError',
    ...record,
  });
});

test('a text for the user names the request, if there was one', () => {
  expect(addTransactionId('Sorry.', refused(400, {}))).toBe('Sorry.\nError ID: abc123xyz');
  expect(addTransactionId('Sorry.', new Error('no'))).toBe('Sorry.');
});
