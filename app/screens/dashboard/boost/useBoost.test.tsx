/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { renderHookInApp } from '../../../../jest/render';
import { holdAnswer, signIn, until } from '../../../../jest/session';
import { useBoost } from './useBoost';

test('a boost that is slow to begin leaves the button of the next car free', async () => {
  await signIn('ben');
  const statusOf = (vehicle_id: number): Partial<CarStatus> => ({
    vehicle_id,
    vehicle_state: 'SMART_SCHEDULED',
  });
  const { result, rerender } = await renderHookInApp(useBoost, statusOf(21));
  const { isHeld, release } = holdAnswer('/devices/21/boost/', 'POST');
  await act(async () => result.current.onPress());
  await until(isHeld);
  expect(result.current.isBusy).toBe(true);
  await rerender(statusOf(22));
  expect(result.current.isBusy).toBe(false);
  await act(async () => release());
});
