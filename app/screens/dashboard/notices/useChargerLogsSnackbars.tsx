import { useEffect, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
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

const announce = ({ timestamp, sampled_at }: EvseSecurityLog) =>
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
  });

/** Tells once, on whatever phone, that somebody tried to open the charger. */
export function useChargerLogsSnackbars() {
  const { dispatch, getState } = useStore<RootState>();
  const { isDemoMode } = useDemoMode();
  const { data: logs } = useGetEvseSecurityLogs(useHasCarState() && !isDemoMode);
  const notices = useSelector(userProfileChargerLogsNotificationSelector);
  const isProfileSettled = useIsProfileSettled();
  /** The last one announced from here, should the server not have kept it. */
  const announced = useRef<string>(undefined);

  useEffect(() => {
    if (!isProfileSettled || !logs) return;
    const { lastSampleDates } = notices ?? {};
    const log = findNewTamperLog(logs, lastSampleDates?.tamperDetectionActivated);
    if (!log || !findNewTamperLog([log], announced.current)) return;
    announced.current = log.sampled_at;

    const getUser = () => profileSelector(getState()).id;
    const user = getUser();
    // It comes on whatever screen the user is by then, but to nobody else, and below no dialog.
    const tell = () => {
      if (getUser() !== user) return;
      if (SnackbarProvider.isDialogOpen()) setTimeout(tell, CHARGER_LOG_SNACKBAR_DELAY);
      else announce(log);
    };
    setTimeout(tell, CHARGER_LOG_SNACKBAR_DELAY);
    const chargerLogNotifications = {
      lastSampleDates: { ...lastSampleDates, tamperDetectionActivated: log.sampled_at },
    };
    dispatch(updateAppDataRequest({ mobileAppSettings: { chargerLogNotifications } }));
  }, [dispatch, getState, isProfileSettled, logs, notices]);
}
