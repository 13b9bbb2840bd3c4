import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { getEVSEsRequest } from '#/redux/evses/slice';
import { statusByCarIdRequest } from '#/redux/statusByCarId/slice';

/** Loads the charger anew, and with it the car's status, which holds what the charger does. */
export function useLoadCharger() {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSelectedCarById);
  return useCallback(() => {
    if (isDemoMode) return;
    dispatch(getEVSEsRequest());
    if (carId) dispatch(statusByCarIdRequest({ carId }));
  }, [dispatch, isDemoMode, carId]);
}
