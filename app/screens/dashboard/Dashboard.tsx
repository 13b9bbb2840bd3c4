import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { APP_CONFIG } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { formatReadyByTime } from '#/i18n/formats';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { carsByIdRequest, carsByIdSelector, selectNextCar } from '#/redux/carsById/slice';
import { chargingSettingsFetchingSelector } from '#/redux/chargingSettings/slice';
import {
  carStatusByIdSelector,
  statusByCarIdRequest,
  statusByCarIdSelector,
} from '#/redux/statusByCarId/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { useShownAgain } from '#/utils/hooks/useLoadWhenShown';
import { useMount } from '#/utils/hooks/useMount';
import { useAppRating } from '../appRating/useAppRating';
import { DashboardSolarInverterCard } from '../energy/SolarInverterCard';
import { useLoadAgain } from '../session/hooks';
import { ChargeLimitCard } from './ChargeLimitCard';
import { CarPicker, getCarPluggedInStatus } from './cars/CarPicker';
import { CarSelector } from './cars/CarSelector';
import { DashboardHeader } from './DashboardHeader';
import { ModalTour } from './ModalTour';
import { DashboardModals } from './modals/DashboardModals';
import { countSmartCharges } from './modals/smartCharges';
import { useDashboardModals } from './modals/useDashboardModals';
import { Partners } from './partners/Partners';
import { ChargeHistory } from './RecentSessions';
import {
  ChargerInvitation,
  SmartChargingInvitation,
  useIsInvitedToSmartCharging,
} from './SmartChargingInvitation';
import { LegacyChargingStatusCard } from './status/LegacyChargingStatusCard';
import { StatusCard } from './status/StatusCard';
import { useReadyByTime } from './status/useReadyByTime';
import { useGetDashboard, useHasCarState, useMissingCarName } from './useGetDashboard';
import { useRecentSessions } from './useRecentSessions';

/** The line with the car's name, in editions that know one car at a time. */
function SingleCarPicker() {
  const dispatch = useDispatch();
  const dashboard = useGetDashboard();
  const { cars, carId, loaded, vehicleState = 'UNDEFINED' } = dashboard;
  const { isDemoMode } = useDemoMode();
  const missingName = useMissingCarName();
  // A car whose status can't be loaded still has its name in the list.
  const knownName = loaded ? cars.find(({ id }) => id === carId)?.description : undefined;
  const hasChoice = cars.length > 1;
  return (
    <CarPicker
      carName={knownName || dashboard.carName || missingName}
      disabled={!hasChoice}
      showSelectionArrow={hasChoice}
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

/** When the car will be ready, by the clock of the place where it charges: "07:00 tomorrow". */
function useFormattedReadyByTime() {
  const { nextReadyByTimeAtChargerLocation: next } = useReadyByTime();
  const { readyByTime } = useGetDashboard();
  if (!APP_CONFIG.SMART_SCHEDULE) return formatTimeFromState(readTime(readyByTime));
  return next && formatReadyByTime(next);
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

  if (!carId && cars.cars) return null;
  if (error && !status && !fetching) {
    return <LoadFailure error={error} onRetry={() => dispatch(statusByCarIdRequest({ carId }))} />;
  }
  return isNew ? <StatusCard /> : <LegacyChargingStatusCard readyByTime={readyByTime} />;
}

/** A way to smart charging for those who charge without it; the others see their partners. */
function InvitationOrPartners() {
  const isInvited = useIsInvitedToSmartCharging();
  const status = useSelector(carStatusByIdSelector);
  const { loaded } = useGetDashboard();
  if (isInvited) return <SmartChargingInvitation />;
  return loaded || status ? <Partners /> : null;
}

/** How often the car has charged smartly of late, on a day on which the user may be told. */
function useSmartCharges() {
  const { isLoading, month } = useRecentSessions();
  return {
    isLoading,
    hasHistory: month !== undefined,
    smartChargesLastMonth: countSmartCharges(month ?? []),
  };
}

type RatingOptions = { isOnScreen: boolean; isLoading: boolean; hasModal: boolean };

/** Asks for a rating when the user looks at a car whose state has come, and at nothing else. */
function useRatingRequest({ isOnScreen, isLoading, hasModal }: RatingOptions) {
  const { requestAppRating } = useAppRating({ isBusy: hasModal || !isOnScreen });
  const cars = useSelector(carsByIdSelector);
  const status = useSelector(statusByCarIdSelector);
  const isReady = cars.success && !cars.fetching && status.success && !status.fetching;
  const isGoodMoment = isReady && isOnScreen && !isLoading;
  useEffect(() => {
    if (isGoodMoment) requestAppRating();
  }, [isGoodMoment, requestAppRating]);
  return requestAppRating;
}

/** What is asked of the user over the dashboard. It alone is drawn again when the tab is left. */
function Requests() {
  const smartCharges = useSmartCharges();
  const isLoadingSettings = useSelector(chargingSettingsFetchingSelector);
  const { visibleModal, isOnScreen, closeModal } = useDashboardModals(smartCharges);
  const requestAppRating = useRatingRequest({
    isOnScreen,
    // Both may bring a modal; the summary of the history asks by itself.
    isLoading: smartCharges.isLoading || isLoadingSettings,
    hasModal: Boolean(visibleModal),
  });
  return (
    <DashboardModals
      visibleModal={visibleModal}
      closeModal={closeModal}
      smartChargesLastMonth={smartCharges.smartChargesLastMonth}
      requestAppRating={requestAppRating}
    />
  );
}

/** The home of the app: what the car does now. */
export function Dashboard() {
  const dispatch = useDispatch();
  const { hasNoList, error } = useGetDashboard();
  const { isDemoMode } = useDemoMode();
  const { cars, fetching } = useSelector(carsByIdSelector);
  const hasCarState = useHasCarState();
  // The tour belongs to a dashboard that opens in the demo.
  const [hasTour] = useState(isDemoMode);
  const scrolled = useRef<ScrollViewInstance>(null);

  useShownAgain(useLoadAgain());
  useMount(() => {
    // The session begins with the cars.
    if (!isDemoMode && !cars && !fetching) dispatch(carsByIdRequest());
  });

  return (
    <ScreenFrame testID="screen-dashboard">
      <DashboardHeader />
      <ScrollView ref={scrolled} showsVerticalScrollIndicator={false} testID="scrollView-dashboard">
        {hasNoList ? (
          <LoadFailure error={error} onRetry={() => dispatch(carsByIdRequest())} />
        ) : (
          <Stack gap="16" px="16" pb="24">
            {APP_CONFIG.MULTIPLE_CARS_ENABLED ? <CarSelector /> : <SingleCarPicker />}
            <ChargerInvitation />
            <ChargingStatusCard />
            <InvitationOrPartners />
            <ChargeLimitCard />
            {hasCarState && <DashboardSolarInverterCard />}
            <ChargeHistory />
          </Stack>
        )}
      </ScrollView>
      <Requests />
      {hasTour && <ModalTour dashboard={scrolled} />}
    </ScreenFrame>
  );
}
