import { AxiosError, AxiosHeaders } from 'axios';
import { crashReporter } from '#/platform/crashReporter';
import { cleanBreadcrumb, cleanSpan, logError } from './crashReporting';

test.each([
  ['a probe of the network', 'https://probe.test/generate_204?x=1', null],
  ['a longer path', 'https://probe.test/generate_204/', 'https://probe.test/generate_204/'],
  ['a request', 'https://api.test/users/?email=a@b.test', 'https://api.test/users/'],
])('a breadcrumb of %s', (_, url, kept) => {
  expect(cleanBreadcrumb({ data: { url } })).toEqual(kept && { data: { url: kept } });
});

test.each(['touch', 'ui.multiClick'])(
  'a crumb of %s, which holds a label, is dropped',
  (category) => {
    expect(cleanBreadcrumb({ category, data: { path: [{ label: '12 Willow Lane' }] } })).toBeNull();
  },
);

test('a trace names the address of a request, not what was asked', () => {
  const data = { 'http.url': 'https://api.test/a?email=x', 'http.query': '?email=x', type: 'xhr' };
  expect(cleanSpan({ data })).toEqual({ data: { 'http.url': 'https://api.test/a', type: 'xhr' } });
});

test.each([
  ['503', false],
  [500, false],
  ['499', true],
  ['ECONNABORTED', true],
  [undefined, true],
])('an error with the code %s is reported: %s', (code, isReported) => {
  const capture = jest.spyOn(crashReporter, 'captureException').mockReturnValue('id');
  capture.mockClear();
  expect(logError(new Error('no'), code)).toBe(isReported ? 'id' : 'error skipped');
  expect(capture).toHaveBeenCalledTimes(isReported ? 1 : 0);
});

test('a failed request is reported without its token and its body', () => {
  const capture = jest.spyOn(crashReporter, 'captureException');
  const headers = new AxiosHeaders({ Authorization: 'Bearer secret' });
  logError(new AxiosError('refused', 'ERR_BAD_REQUEST', { headers, data: 'password=secret' }));
  const [error] = capture.mock.lastCall ?? [];
  expect(error).toMatchObject({ message: 'refused' });
  expect(JSON.stringify(Object.entries(error as object))).not.toContain('secret');
});
