import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { Snackbar } from '#/components/Molecules/Snackbar/Snackbar';
import { APP_CONFIG } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useIsSmartTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { carsByIdRequest, carsByIdSelector, selectNextCar } from '#/redux/carsById/slice';
import { getEVSEMakesRequest } from '#/redux/evses/slice';
import { selectors } from '#/redux/selectors';
import {
  carStatusByIdSelector,
  getCarStatusFetching,
  statusByCarIdRequest,
  statusByCarIdSelector,
} from '#/redux/statusByCarId/slice';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { useAppState } from '#/utils/hooks/useAppState';
import { useMount } from '#/utils/hooks/useMount';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { DashboardSolarInverterCard } from '../energy/SolarInverterCard';
import { ChargeLimitCard } from './ChargeLimitCard';
import { CarPicker, getCarPluggedInStatus } from './cars/CarPicker';
import { CarSelector } from './cars/CarSelector';
import { DashboardHeader } from './DashboardHeader';
import { ModalTour } from './ModalTour';
import { ChargeHistory } from './RecentSessions';
import { LegacyChargingStatusCard } from './status/LegacyChargingStatusCard';
import { StatusCard } from './status/StatusCard';
import { useGetDashboard, useMissingCarName } from './useGetDashboard';

/** The line with the car's name, in editions that know one car at a time. */
function SingleCarPicker() {
  const dispatch = useDispatch();
  const dashboard = useGetDashboard();
  const { cars, carId, loaded, loadingCarStatus, vehicleState = 'UNDEFINED' } = dashboard;
  const { isDemoMode } = useDemoMode();
  const missingName = useMissingCarName();
  // A car whose status can't be loaded still has its name in the list.
  const knownName = loaded ? cars.find(({ id }) => id === carId)?.description : undefined;
  const hasChoice = cars.length > 1;
  return (
    <CarPicker
      carName={dashboard.carName ?? knownName ?? missingName}
      disabled={!hasChoice || loadingCarStatus}
      showSelectionArrow={hasChoice && !loadingCarStatus}
      isConnected={dashboard.isConnected}
      pluggedInStatus={getCarPluggedInStatus(vehicleState, isDemoMode)}
      showPluggedInStatus={
        !dashboard.error && !isDemoMode && dashboard.evseOnline && vehicleState !== 'UNDEFINED'
      }
      onCarPress={() => dispatch(selectNextCar({ cars, currentCarId: carId }))}
      testID="button-dashboard-carPicker"
    />
  );
}

/** When the car will be ready, by the phone's clock: "07:00 tomorrow". */
function useFormattedReadyByTime() {
  const next = useSelector(selectors.getNextReadyByTime);
  const { readyByTime } = useGetDashboard();
  if (!APP_CONFIG.SMART_SCHEDULE) return formatTimeFromState(readTime(readyByTime));
  if (!next) return undefined;
  return moment(next).calendar({
    sameDay: translate('todayAt'),
    nextDay: translate('tomorrowAt'),
  });
}

/** The live state of the current car; nothing for a user without one. */
function ChargingStatusCard() {
  const dispatch = useDispatch();
  const isNew = useToggleFeature('ENABLE_DASHBOARD_V2');
  const cars = useSelector(carsByIdSelector);
  const { error, fetching } = useSelector(statusByCarIdSelector);
  const status = useSelector(carStatusByIdSelector);
  const readyByTime = useFormattedReadyByTime();
  const carId = cars.selectedCarById;

  if (!carId && cars.success) return null;
  if (error && !status && !fetching) {
    return <LoadFailure error={error} onRetry={() => dispatch(statusByCarIdRequest({ carId }))} />;
  }
  return isNew ? <StatusCard /> : <LegacyChargingStatusCard readyByTime={readyByTime} />;
}

/** Reminds users who charge without a plan that there could be one. */
function SmartChargingInvitation() {
  const navigation = useAppStackNavigation();
  const canSmartCharge = useSelector(selectors.canSmartCharge);
  const isFetching = useSelector(getCarStatusFetching);
  const status = useSelector(carStatusByIdSelector);
  const isHidden = useSelector(getSmartChargingHiddenSelector) || APP_CONFIG.READ_ONLY;
  const hasSmartTab = useIsSmartTabEnabled();
  const isPossible = canSmartCharge && !isFetching;
  // Before the first status nobody knows whether it isn't on already.
  const isOff = status && !status.smart_charge_enabled;
  if (isPossible || !isOff || isHidden || !hasSmartTab) return null;
  const text = APP_CONFIG.HIDE_GREEN
    ? 'dashboardScreen.enableSmartChargingHideGreen'
    : 'dashboardScreen.enableSmartCharging';
  return (
    <Snackbar
      variant="success"
      shadow={false}
      leadingIcon={{ set: 'regular', name: 'CircleExclamation' }}
      trailingIcon={{ set: 'regular', name: 'ChevronRight' }}
      message={translate(text)}
      onPress={() =>
        navigation.navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Smart })
      }
      testID="view-dashboard-smartChargingBubble"
    />
  );
}

/** The home of the app: what the car does now. */
export function Dashboard() {
  const dispatch = useDispatch();
  const { hasNoList, error } = useGetDashboard();
  const { isDemoMode } = useDemoMode();
  const { cars, selectedCarById: carId } = useSelector(carsByIdSelector);
  // The tour belongs to a dashboard that opens in the demo.
  const [hasTour] = useState(isDemoMode);

  useMount(() => {
    if (isDemoMode) return;
    dispatch(getEVSEMakesRequest());
    const { justFinishedOnboarding, updateJustFinishedOnboarding } = onboardingStore.getState();
    if (justFinishedOnboarding || !cars?.length) dispatch(carsByIdRequest());
    updateJustFinishedOnboarding(false);
  });
  useAppState({
    onForeground: () => {
      if (!isDemoMode && carId) dispatch(statusByCarIdRequest({ carId }));
    },
  });

  return (
    <ScreenFrame testID="screen-dashboard">
      <DashboardHeader />
      <ScrollView showsVerticalScrollIndicator={false} testID="scrollView-dashboard">
        {hasNoList ? (
          <LoadFailure error={error} onRetry={() => dispatch(carsByIdRequest())} />
        ) : (
          <Stack gap="16" px="16" pb="24">
            {APP_CONFIG.MULTIPLE_CARS_ENABLED ? <CarSelector /> : <SingleCarPicker />}
            <ChargingStatusCard />
            <SmartChargingInvitation />
            <ChargeLimitCard />
            <DashboardSolarInverterCard />
            <ChargeHistory />
          </Stack>
        )}
      </ScrollView>
      {hasTour && <ModalTour />}
    </ScreenFrame>
  );
}
