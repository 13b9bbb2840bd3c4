import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { AnimatedDot } from '#/components/legacy/Atoms/AnimatedDot/AnimatedDot';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { inZone } from '#/i18n/dates';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useOpenSettings } from '#/navigation/tabs/useOpenSettings';
import { useIsSettingsTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { showFirmwareSettingsIndicatorSelector } from '#/redux/evses/slice';
import {
  carStatusByIdSelector,
  getCarStatusFetching,
  statusByCarIdSelector,
} from '#/redux/statusByCarId/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { useToday } from '#/utils/hooks/useToday';
import { useLoadAgain } from '../session/hooks';
import { getCarLastUpdatedTime, makeRelativeDateTime } from './lastUpdated';
import { useChargerLogsSnackbars } from './notices/useChargerLogsSnackbars';
import { useFirmwareSnackbars } from './notices/useFirmwareSnackbars';
import { useGetDashboard } from './useGetDashboard';

function SettingsButton({ onPress }: { onPress: () => void }) {
  const hasNews = useSelector(showFirmwareSettingsIndicatorSelector);
  const title = translate('settingsScreen.title');
  return (
    <IconButton
      direction="row"
      onPress={onPress}
      label={hasNews ? `${title}, ${translate('chargerFirmware.firmwareUpdateAvailable')}` : title}
      testID="button-settings"
    >
      <Icon set="regular" name="Gear" size="sizing.icon.headers.topNavBar.navIcons.24" />
      {hasNews && (
        <Box position="absolute" top={2} right={14}>
          <AnimatedDot />
        </Box>
      )}
    </IconButton>
  );
}

/** When the car was last heard of; the newer dashboard says it elsewhere. */
function useRefreshTexts(isUpdating: boolean) {
  const status = useSelector(carStatusByIdSelector);
  const zone = useSelector(getUserTimezoneName);
  const isNewDashboard = useToggleFeature('ENABLE_DASHBOARD_V2');
  useToday();
  if (isNewDashboard) return {};
  if (isUpdating) {
    return {
      topRightButtonTitle: translate('navBar.updating'),
      lastUpdated: translate('navBar.fetchingData'),
    };
  }
  const time = getCarLastUpdatedTime(status);
  return {
    topRightButtonTitle: translate('navBar.lastUpdated'),
    lastUpdated: time ? makeRelativeDateTime(inZone(time, zone)) : translate('Never'),
  };
}

/** Loads everything again, and tells when the car's state couldn't be loaded. */
function useRefresh() {
  const loadAgain = useLoadAgain();
  const [isAskedFor, setIsAskedFor] = useState(false);
  const { error, fetching } = useSelector(statusByCarIdSelector);
  useEffect(() => {
    if (!isAskedFor || fetching) return;
    setIsAskedFor(false);
    if (error) SnackbarProvider.showFailure(error);
  }, [isAskedFor, fetching, error]);
  return () => {
    SnackbarProvider.hideFailure();
    loadAgain();
    setIsAskedFor(true);
  };
}

/** The dashboard's bar: settings, a refresh, and the way out of the demo. */
export function DashboardHeader() {
  const navigation = useAppStackNavigation();
  const { isDemoMode, closeDemo } = useDemoMode();
  const isFetching = useSelector(getCarStatusFetching);
  const { loaded } = useGetDashboard();
  // The first status follows the list of cars.
  const isUpdating = isFetching || !loaded;
  const hasInbox = useToggleFeature('SHOW_ERRORS_INBOX');

  useFirmwareSnackbars(useChargerLogsSnackbars());

  const openSettings = useOpenSettings();
  const hasSettingsTab = useIsSettingsTabEnabled();
  const refresh = useRefresh();

  return (
    <NavBar
      logo={getIsCoreApp() ? undefined : { type: 'embedded' }}
      isDemoMode={isDemoMode}
      topLeftButtonTitle={isDemoMode ? translate('navBar.exitDemo') : undefined}
      isDemoOnPress={closeDemo}
      LeftIconComponent={<SettingsButton onPress={openSettings} />}
      onLeftIconPress={APP_CONFIG.READ_ONLY && hasSettingsTab ? undefined : openSettings}
      onPressRefresh={refresh}
      refreshLoading={isUpdating}
      refreshDisabled={isFetching}
      testIDRefresh="button-dashboard-refresh"
      rightIcon={{ set: 'solid', name: 'Bell' }}
      rightIconLabel={translate('notifications.title')}
      onRightIconPress={
        hasInbox ? () => navigation.navigate(AppStackRouteNames.Notifications) : undefined
      }
      testIDRightIcon="button-notification-inbox"
      {...useRefreshTexts(isUpdating)}
    />
  );
}
