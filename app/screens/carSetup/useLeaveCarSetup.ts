import { useDispatch, useSelector } from 'react-redux';
import { openDashboard, popTo } from '#/navigation/navigationService';
import { evSetUpTriggeredFromSelector, evSetupComplete } from '#/redux/evSetup/slice';

/** Ends the set-up, back on the screen or the tab on which it was started. */
export function useLeaveCarSetup() {
  const dispatch = useDispatch();
  const origin = useSelector(evSetUpTriggeredFromSelector);
  return () => {
    if (!origin || !popTo(origin)) openDashboard();
    dispatch(evSetupComplete());
  };
}
