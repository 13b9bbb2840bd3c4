import { useFocusEffect, useNavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure, LoadFailureCard } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG, SNACKBAR_CONFIG_GETTERS } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { useBottomBar } from '#/components/Molecules/StickyBottomNav/bottomBars';
import { LargeTitleNavBar } from '#/components/Organisms/LargeTitleNavBar/LargeTitleNavBar';
import { APP_CONFIG } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  carsByIdRequest,
  carsSelector,
  getActiveCarName,
  getSelectedCarById,
} from '#/redux/carsById/slice';
import {
  chargingSettingsClearError,
  getChargingSettingsRequest,
  isBeingSaved,
  updateChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';
import { selectors } from '#/redux/selectors';
import { getSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import { clearUserProfileError } from '#/redux/userProfile/slice';
import { afterPaint, useHasPainted } from '#/utils/afterPaint';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { refetchFailures } from '#/utils/queryClient';
import { getFailureText, isUnanswered } from '#/utils/rest/errors';
import { tariffStore } from '#/utils/stores/tariffStore';
import { useGetDashboard } from '../dashboard/useGetDashboard';
import { useSolar } from '../energy/queries';
import { AboutFAQ } from './cards/AboutFAQ';
import { Benefits } from './cards/Benefits';
import { EnergyCards } from './cards/EnergyCards';
import { SmartScheduleCard } from './cards/SmartScheduleCard';
import { AddTariffCard, FlatRateTariffCard, SwitchTariffCard } from './cards/TariffCards';
import { type SmartModal, SmartModals } from './modals/SmartModals';
import { SmartSettings } from './settings/SmartSettings';
import { updateChargingSettings } from './updateSettings';
import { type SmartData, useSmartData } from './useSmartData';

const returnFromTariffToHere = () =>
  tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.Smart);

/** The ways to the user's tariff and solar panels. */
function useEnergyPresses({ isDemoMode, hasTariff, tariffError }: SmartData) {
  const navigation = useAppStackNavigation<'Smart'>();
  const { params } = useAppRoute<'Smart'>();
  const solar = useSolar(!isDemoMode);

  const openTariff = useDebouncedPress(() => {
    if (hasTariff === undefined) {
      SnackbarProvider.showFailure(tariffError);
      return;
    }
    returnFromTariffToHere();
    const { SetupTariffIntro, TariffDetails } = AppStackRouteNames;
    navigation.navigate(hasTariff ? TariffDetails : SetupTariffIntro);
  });
  const openSolar = useDebouncedPress(() => {
    if (!solar.isSuccess || solar.isError) {
      SnackbarProvider.showFailure(solar.error);
      return;
    }
    const { SolarSettings, SolarSetup } = AppStackRouteNames;
    navigation.navigate(Number(solar.solarSettings?.capacity) ? SolarSettings : SolarSetup);
  });

  const isLinkOpen =
    Boolean(params.isDeepLinkingToTariff) && !isDemoMode && hasTariff !== undefined;
  useEffect(() => {
    if (!isLinkOpen) return;
    const done = { isDeepLinkingToTariff: false };
    navigation.setParams(done);
    // The tabs hand their own parameters to a tab each time it is pressed.
    navigation.getParent()?.setParams(done);
    // The tariff may have taken its time: whoever is elsewhere by now stays there.
    if (navigation.isFocused()) openTariff();
  }, [isLinkOpen, navigation, openTariff]);

  return { openTariff, openSolar };
}

/**
 * Tells about a car that can't be reached, each time the user comes to this screen. It draws nothing:
 * a change of tab has only this to look at again.
 */
function OfflineNotice() {
  const isCurrent = useNavigationState(
    ({ routes, index }) => routes[index].name === AppStackRouteNames.Smart,
  );
  const isOffline = useSelector(selectors.isCarOffline);
  const carMakeName = useSelector(selectors.getSelectedCarMake);
  const hasCharger = useSelector(selectors.hasCharger);
  useEffect(() => {
    if (!isCurrent || !isOffline) return;
    const type = hasCharger ? 'WARNING' : 'ERROR';
    SnackbarProvider.show(SNACKBAR_CONFIG_GETTERS.getErrorVehicleOffline({ carMakeName, type }));
  }, [isCurrent, isOffline, carMakeName, hasCharger]);
  return null;
}

function useErrorNotice(error: SmartData['error']) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!error) return;
    SnackbarProvider.show({
      ...SNACKBAR_CONFIG.ERROR_GENERIC,
      message: (!isUnanswered(error) && error.message) || getFailureText(error),
      onClose: () => {
        dispatch(chargingSettingsClearError());
        dispatch(clearUserProfileError());
      },
    });
  }, [dispatch, error]);
}

/** The dialog that is open. It speaks of one car: a late answer opens none over the next car. */
function useSmartModal(carId?: number) {
  const [open, setOpen] = useState<{ modal?: SmartModal; carId?: number }>({});
  const current = useRef(carId);
  current.current = carId;
  const openModal = useCallback(
    (modal?: SmartModal) => {
      if (current.current === carId) setOpen({ modal, carId });
    },
    [carId],
  );
  return { modal: open.carId === carId ? open.modal : undefined, openModal };
}

/** Loads what belongs to the current car. */
function useLoad(openModal: (modal: SmartModal) => void) {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSelectedCarById);
  useEffect(() => {
    if (isDemoMode) {
      openModal('START_SMART_CHARGING');
      return;
    }
    if (carId) dispatch(getChargingSettingsRequest({ carId }));
    returnFromTariffToHere();
  }, [dispatch, isDemoMode, carId, openModal]);
  useFocusEffect(
    useCallback(
      () =>
        afterPaint(() => {
          dispatch(getSmartScheduleRequest());
          refetchFailures();
        }),
      [dispatch],
    ),
  );
}

/** Turns smart charging on and off. */
function useSmartChargingSwitch({ hasTariff }: SmartData, openModal: (modal: SmartModal) => void) {
  const dispatch = useDispatch();
  const cars = useSelector(carsSelector);
  return (next: boolean) => {
    if (next && cars?.some(({ virtual_key }) => virtual_key?.has_virtual_key === false)) {
      openModal('TESLA_KEY_PAIR');
      return;
    }
    dispatch(
      updateChargingSettingsRequest({
        chargingSettings: { dynamic_charging_enabled: next },
        onSuccess: () => {
          if (!next) SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC);
          else if (hasTariff !== false) openModal('SMART_CHARGE_ENABLED');
        },
      }),
    );
  };
}

type CardsProps = {
  data: SmartData;
  onPressTariff: () => void;
  onPressSolar: () => void;
  onOpen: (modal: SmartModal) => void;
};

/** What there is to see, to tune and to read, from the plan to the way out. */
function Cards({ data, onPressTariff, onPressSolar, onOpen }: CardsProps) {
  const dispatch = useDispatch();
  const { visibleSettings, visibleCards } = data;
  const { offPeakSwitch, chargerLock, trickleSwitch } = visibleSettings;
  const hasPainted = useHasPainted();
  const hasExplanation = offPeakSwitch || chargerLock || trickleSwitch;
  return (
    <Stack gap="16" px="16" pb="24">
      {visibleCards.schedule && <SmartScheduleCard />}
      {visibleCards.settings && (
        <SmartSettings
          visible={visibleSettings}
          isSolarOnly={data.isSolarOnly}
          onChange={(settings, onSaved) => updateChargingSettings(dispatch, settings, onSaved)}
          onPressSolar={onPressSolar}
          onOpen={onOpen}
        />
      )}
      {data.tariffError && (
        <LoadFailureCard
          title={translate('smartTab.titleTariff')}
          error={data.tariffError}
          onRetry={refetchFailures}
        />
      )}
      {visibleCards.addTariff && <AddTariffCard onPressTariff={onPressTariff} />}
      {visibleCards.switchTariff && <SwitchTariffCard />}
      {visibleCards.benefits && <Benefits />}
      {visibleCards.energy && (
        <EnergyCards
          hasTariff={data.hasTariff !== false}
          onPressTariff={onPressTariff}
          onPressSolar={onPressSolar}
        />
      )}
      {hasPainted && visibleCards.flatRate && <FlatRateTariffCard />}
      {hasPainted && (
        <AboutFAQ
          onPressSettings={hasExplanation ? () => onOpen('ABOUT_SMART_SETTINGS') : undefined}
        />
      )}
      {hasPainted && data.isOn && !data.isDemoMode && (
        <Button
          variant="outline"
          action="caution"
          label={translate('smartTab.buttonTitleTurnOff')}
          onPress={() => onOpen('TURN_OFF_SMART_CHARGE')}
          testID="turn-off-smart-charging"
        />
      )}
    </Stack>
  );
}

const TurnOnSmartChargeButton = ({ onPress }: { onPress: () => void }) => (
  <Box p="16" background="tabNavigation.fill" onLayout={useBottomBar()}>
    <Button
      variant="filled"
      action="special"
      label={translate('smartTab.buttonTitleTurnOn')}
      onPress={onPress}
      testID="turn-on-smart-charging"
    />
  </Box>
);

/** Charging that plans itself: on or off, and all that the user can tune about it. */
export function Smart() {
  const dispatch = useDispatch();
  const data = useSmartData();
  const { isOn, isBusy } = data;
  const carName = useSelector(getActiveCarName);
  const { carId, hasNoList, loaded, error: carsError } = useGetDashboard();
  const { modal, openModal } = useSmartModal(carId);
  const isSwitching = useSelector(isBeingSaved('dynamic_charging_enabled'));
  const { openTariff, openSolar } = useEnergyPresses(data);
  const switchSmartCharge = useSmartChargingSwitch(data, openModal);
  useLoad(openModal);
  useErrorNotice(data.error);

  if (data.isUnknown && (isBusy || !loaded))
    return <LoadingOverlay visible testID="smart-charge-loading" />;
  if (data.isUnknown && (carId || hasNoList)) {
    const request = carId ? getChargingSettingsRequest({ carId }) : carsByIdRequest();
    return (
      <Box flex={1} justifyContent="center" background="appBackground.fill">
        <LoadFailure error={data.error ?? carsError} onRetry={() => dispatch(request)} />
      </Box>
    );
  }

  return (
    <ScreenFrame testID="screen-smart">
      <OfflineNotice />
      <Box flex={1}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <LargeTitleNavBar
            title={translate(
              isOn ? 'smartTab.headerSmartChargeActive' : 'smartTab.headerSmartChargeInactive',
            )}
            subtitle={APP_CONFIG.MULTIPLE_CARS_ENABLED ? carName : undefined}
          />
          <Cards
            data={data}
            onPressTariff={openTariff}
            onPressSolar={openSolar}
            onOpen={openModal}
          />
        </ScrollView>
        <LoadingOverlay visible={isSwitching} />
      </Box>
      {!isOn && <TurnOnSmartChargeButton onPress={() => switchSmartCharge(true)} />}
      <SmartModals
        data={data}
        modal={modal}
        closeModal={() => openModal(undefined)}
        onPressTurnOff={() => switchSmartCharge(false)}
      />
    </ScreenFrame>
  );
}
