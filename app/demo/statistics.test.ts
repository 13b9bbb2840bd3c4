import { getDemoStatisticsByIntervalAndSessionType } from './statistics';

test.each([
  ['day', 48, '2023-01-01T10:00:00.000Z', '2023-01-02T09:30:00.000Z'],
  ['month', 31, '2023-01-13T00:00:00.000Z', '2023-02-13T00:00:00.000Z'],
  ['year', 12, '2023-01-01T00:00:00.000Z', '2023-12-01T00:00:00.000Z'],
] as const)('the series of the %s has %d points', (span, count, first, last) => {
  const starts = getDemoStatisticsByIntervalAndSessionType(span).map(({ start }) =>
    start.toISOString(),
  );
  expect(new Set(starts).size).toBe(count);
  expect([starts[0], starts.at(-1)]).toEqual([first, last]);
  expect(starts).not.toContain('2023-01-31T00:00:00.000Z');
});

test('the month has smart energy on 23 days, boosts on two and plain charging on three', () => {
  const points = getDemoStatisticsByIntervalAndSessionType('month');
  const daysWith = (kind: 'smart' | 'boost' | 'unmanagedHome') =>
    points.filter((point) => point[kind].energy_used_kwh > 0).length;
  expect([daysWith('smart'), daysWith('boost'), daysWith('unmanagedHome')]).toEqual([23, 2, 3]);
});
