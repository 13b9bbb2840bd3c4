/** @jest-environment <rootDir>/jest/withBackend.js */
import { Linking } from 'react-native';
import { openSession, renderHookInApp } from '../../../jest/render';
import { useGetSupportEmail } from './supportEmail';

test('feedback goes to the support team, and tells whose it is', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openSession('anna');
  const { result } = await renderHookInApp(() => useGetSupportEmail());
  await result.current();
  const { pathname, searchParams } = new URL(open.mock.calls[0][0]);
  expect(pathname).toBe('support@orvane.example');
  expect(searchParams.get('subject')).toBe('Feedback from anna@example.test (Orvane)');
  expect(searchParams.get('body')).toMatch(/App version: [\d.]+\nBuild: \d+\nEnvironment: Live/);
});
