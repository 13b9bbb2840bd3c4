import { useState } from 'react';
import { useSelector } from 'react-redux';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { useLeaveGone } from '#/components/Molecules/Snackbar/useLeaveGone';
import { carsSelector } from '#/redux/carsById/slice';

/** Whether a car has been removed, here or elsewhere. */
export function useIsRemoved(carId?: number) {
  const cars = useSelector(carsSelector);
  return Boolean(carId && cars && !cars.some(({ id }) => id === carId));
}

/**
 * Closes a page about one car once that has been removed elsewhere. What is on it would fail, or be
 * meant for the car that has taken the other's place.
 */
export function useLeaveRemovedCar(carId?: number) {
  const [opened, setOpened] = useState(carId);
  const isRemoved = useIsRemoved(opened);
  // Whoever goes on to another car leaves one behind that is still there.
  if (carId && carId !== opened && !isRemoved) setOpened(carId);
  useLeaveGone(isRemoved, SNACKBAR_CONFIG.INFO_CAR_REMOVED);
}
