import { useDispatch, useSelector } from 'react-redux';
import { navigate, popTo } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { evSetUpTriggeredFromSelector, evSetupComplete } from '#/redux/evSetup/slice';

export const openDashboard = () =>
  navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });

/** Ends the set-up, back on the screen or the tab on which it was started. */
export function useLeaveCarSetup() {
  const dispatch = useDispatch();
  const origin = useSelector(evSetUpTriggeredFromSelector);
  return () => {
    if (!origin || !popTo(origin)) openDashboard();
    dispatch(evSetupComplete());
  };
}
