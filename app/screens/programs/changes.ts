// What users change about their part in a utility's program.
import { useDispatch, useSelector } from 'react-redux';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import {
  currentProgramTierSelector,
  getAppConfigRequest,
  leaveProgramRequest,
  postJoinProgramTierRequest,
} from '#/redux/config/slice';
import { exitOnboarding } from '#/redux/onboarding/slice';
import { getUserProfileRequest } from '#/redux/userProfile/slice';
import { setSmartChargingDue } from '#/utils/devicePreferences';
import { ProgramConfigErrorModals } from './ProgramConfigErrorModals';

/** The program decides on the user's tabs and on some switches of the profile. */
function useReload() {
  const dispatch = useDispatch();
  return () => {
    dispatch(getUserProfileRequest());
    dispatch(getAppConfigRequest());
  };
}

export function useJoinTier() {
  const dispatch = useDispatch();
  const reload = useReload();
  const isFirst = !useSelector(currentProgramTierSelector);
  return (id: number, onJoined: () => void) =>
    dispatch(
      postJoinProgramTierRequest({
        id,
        onSuccess: () => {
          if (isFirst) setSmartChargingDue();
          reload();
          onJoined();
        },
        onError: ProgramConfigErrorModals.showTierSelectionErrorModal,
      }),
    );
}

/** Goes on without a program. */
export function useLeaveProgram() {
  const dispatch = useDispatch();
  const reload = useReload();
  return () =>
    dispatch(
      leaveProgramRequest({
        onSuccess: () => {
          BottomModalProvider.hide();
          reload();
          dispatch(exitOnboarding());
        },
        onError: ProgramConfigErrorModals.showOptOutErrorModal,
      }),
    );
}
