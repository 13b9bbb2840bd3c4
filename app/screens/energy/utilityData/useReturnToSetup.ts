import { useDispatch } from 'react-redux';
import { popTo } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { utilityAPIReset } from '#/redux/utilityApi/slice';

/** The way back to the start of the step. It passes over the form, which is used up. */
export function useReturnToSetup() {
  const dispatch = useDispatch();
  const returnToSetup = () => {
    popTo(AppStackRouteNames.EnergySetupUtilityAPI);
    dispatch(utilityAPIReset());
  };
  useScreenBack(returnToSetup);
  return returnToSetup;
}
