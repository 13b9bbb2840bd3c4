import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { CHARGER_LOG_SNACKBAR_DELAY } from '#/config/constants';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { EvseSecurityLog } from '#/redux/evses/types';
import type { RootState } from '#/redux/rootReducer';
import {
  profileSelector,
  updateAppDataRequest,
  userProfileChargerLogsNotificationSelector,
} from '#/redux/userProfile/slice';
import { useGetEvseSecurityLogs } from '../../chargers/care/logs/queries';
import { useHasCarState } from '../useGetDashboard';
import { ChargerLogTamperModal } from './ChargerLogTamperModal';
import { findNewTamperLog } from './rules';
import { useIsProfileSettled } from './useIsProfileSettled';

function openLogs() {
  push(AppStackRouteNames.ChargerLogs);
  BottomModalProvider.hide();
}

/** A message that something else has taken the place of comes again after a while. */
const AGAIN_AFTER = 120_000;

const announce = ({ timestamp, sampled_at }: EvseSecurityLog, onClose: () => void) =>
  SnackbarProvider.show({
    type: 'WARNING',
    message: translate('chargerLogs.snackbars.tamperDetectionActivated'),
    onPress: () =>
      BottomModalProvider.show({
        children: (
          <ChargerLogTamperModal timestamp={timestamp || sampled_at} onPressCTA={openLogs} />
        ),
        options: { outsideTapCanDismiss: true, withCloseIcon: true },
      }),
    onClose,
  });

/**
 * Tells once, on whatever phone, that somebody tried to open the charger: it counts as told when the
 * user could read it. Gives whether that is still to come, so that lesser news wait.
 */
export function useChargerLogsSnackbars() {
  const { dispatch, getState } = useStore<RootState>();
  const { isDemoMode } = useDemoMode();
  const hasCarState = useHasCarState();
  const { data: logs, isLoading } = useGetEvseSecurityLogs(hasCarState && !isDemoMode);
  const notices = useSelector(userProfileChargerLogsNotificationSelector);
  const isProfileSettled = useIsProfileSettled();
  const [isUnread, setIsUnread] = useState(false);
  /** The last one announced from here, should the server not have kept it. */
  const announced = useRef<string>(undefined);

  useEffect(() => {
    if (!isProfileSettled || !logs) return;
    const log = findNewTamperLog(logs, notices?.lastSampleDates?.tamperDetectionActivated);
    if (!log || !findNewTamperLog([log], announced.current)) return;
    announced.current = log.sampled_at;
    setIsUnread(true);

    const getUser = () => profileSelector(getState()).id;
    const user = getUser();
    let timer: ReturnType<typeof setTimeout>;
    const settle = () => {
      clearTimeout(timer);
      setIsUnread(false);
      if (getUser() !== user) return;
      const { lastSampleDates } = userProfileChargerLogsNotificationSelector(getState()) ?? {};
      const chargerLogNotifications = {
        lastSampleDates: { ...lastSampleDates, tamperDetectionActivated: log.sampled_at },
      };
      dispatch(updateAppDataRequest({ mobileAppSettings: { chargerLogNotifications } }));
    };
    // It comes on whatever screen the user is by then, but to nobody else, and below no dialog.
    const tell = () => {
      if (getUser() !== user) return;
      const isCovered = SnackbarProvider.isDialogOpen();
      timer = setTimeout(tell, isCovered ? CHARGER_LOG_SNACKBAR_DELAY : AGAIN_AFTER);
      if (!isCovered) announce(log, settle);
    };
    timer = setTimeout(tell, CHARGER_LOG_SNACKBAR_DELAY);
  }, [dispatch, getState, isProfileSettled, logs, notices]);
  return !hasCarState || isLoading || isUnread;
}
