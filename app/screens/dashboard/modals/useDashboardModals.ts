import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { getIsCoreApp } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { canAskForPush } from '#/platform/pushPermission';
import { carsByIdSelector, carsSelector, getSelectedCarById } from '#/redux/carsById/slice';
import {
  chargingSettingsAutoDisabledSmartChargingSelector,
  chargingSettingsAutoReenabledSmartChargingSelector,
  chargingSettingsFetchingSelector,
  updateChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';
import { userProgramDetailDataSelector } from '#/redux/config/slice';
import { getErrorMessagesRequest } from '#/redux/errorMessages/slice';
import { selectors } from '#/redux/selectors';
import { getCarStatusSuccess } from '#/redux/statusByCarId/slice';
import {
  isSteeringHiddenSelector,
  modalsSeenOnceSelector,
  nextChargeSummarySelector,
} from '#/redux/userProfile/slice';
import { useIsProfileKnown } from '#/redux/userProfile/useIsProfileKnown';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import {
  clearSmartChargingDue,
  getPushNotificationPermissionsRequestedOnce,
  isSmartChargingDue,
  setPushNotificationPermissionsRequestedOnce,
} from '#/utils/devicePreferences';
import { useModal } from '#/utils/hooks/useModal';
import { useMount } from '#/utils/hooks/useMount';
import { handleErrorMessages } from '../handleErrorMessages';
import { useGetDashboard } from '../useGetDashboard';
import {
  chooseModal,
  type DashboardModalKey,
  DashboardModalKeys,
  type Loaded,
} from './chooseModal';

type Push = { wasPushRequested: boolean; canAskForPush: boolean };

async function readPush(): Promise<Push> {
  const wasPushRequested = await getPushNotificationPermissionsRequestedOnce();
  const mayAsk = Platform.OS === 'ios' && !wasPushRequested;
  return { wasPushRequested, canAskForPush: mayAsk && (await canAskForPush()) };
}

/** What the device knows of push notifications, read once: then each check decides at one moment. */
function usePush() {
  const [push, setPush] = useState<Push>();
  useMount(() => {
    readPush().then(setPush, () => setPush({ wasPushRequested: true, canAskForPush: false }));
  });
  const settlePush = () => {
    setPush({ wasPushRequested: true, canAskForPush: false });
    setPushNotificationPermissionsRequestedOnce();
  };
  return { push, settlePush };
}

/** Whether the user could turn smart charging off again, and a program lets it steer the car. */
function useCanSmartChargeByDefault() {
  const carId = useSelector(getSelectedCarById);
  const isHidden = useSelector(isSteeringHiddenSelector);
  const tier = useSelector(userProgramDetailDataSelector)?.selectedTier;
  return Boolean(carId) && !isHidden && tier?.smartcharging_enabled !== false;
}

/**
 * Newcomers begin with smart charging, as soon as the list holds the cars that they have set up and
 * something can steer the car that shows. Tells whether there is anything left to do now; undefined
 * until the device has told.
 */
function useSmartChargingAfterOnboarding(onTurnedOn: () => void) {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const [isDue, setIsDue] = useState(isDemoMode ? false : undefined);
  const canSmartCharge = useCanSmartChargeByDefault();
  // The end of the onboarding asks for the list.
  const { success: isListNew } = useSelector(carsByIdSelector);
  const isSteerable = useSelector(selectors.isSteerable);

  useMount(() => {
    if (!isDemoMode) isSmartChargingDue().then(setIsDue, () => setIsDue(false));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the list that arrives
  useEffect(() => {
    if (!isDue || !isListNew || !isSteerable) return;
    let isCurrent = true;
    const turnOn = async () => {
      // The dashboard may have been open for days, and the choice has been the user's own since.
      const isStillDue = await isSmartChargingDue().catch(() => false);
      if (!isCurrent) return;
      setIsDue(false);
      if (!isStillDue) return;
      if (!canSmartCharge) {
        clearSmartChargingDue();
        return;
      }
      const chargingSettings = { dynamic_charging_enabled: true };
      dispatch(updateChargingSettingsRequest({ chargingSettings, onSuccess: onTurnedOn }));
    };
    turnOn();
    return () => {
      isCurrent = false;
    };
  }, [isDue, isListNew, isSteerable]);
  return isDue && (!isListNew || isSteerable);
}

/** What of the user's account and cars may call for a modal. */
function useReasons() {
  const cars = useSelector(carsSelector);
  return {
    mustReconnectTesla: useToggleFeature('TESLA_REAUTH_MODAL_ENABLED'),
    wasSmartChargingTurnedOff: Boolean(
      useSelector(chargingSettingsAutoDisabledSmartChargingSelector),
    ),
    isKeyMissing: cars?.some((car) => car.virtual_key?.has_virtual_key === false) ?? false,
    wasSmartChargingTurnedOn: Boolean(
      useSelector(chargingSettingsAutoReenabledSmartChargingSelector),
    ),
    modalsSeenOnce: useSelector(modalsSeenOnceSelector),
    summaryNextVisible: useSelector(nextChargeSummarySelector),
  };
}

type SmartCharges = { hasHistory: boolean; smartChargesLastMonth: number };

/** Opens what needs the user's attention, one modal at a time and only over the dashboard. */
export function useDashboardModals({ hasHistory, smartChargesLastMonth }: SmartCharges) {
  const dispatch = useDispatch();
  const isOnScreen = useIsFocused();
  const { isDemoMode } = useDemoMode();
  const { loaded, loadingCarStatus } = useGetDashboard();
  const hasStatus = useSelector(getCarStatusSuccess);
  const isLoadingSettings = useSelector(chargingSettingsFetchingSelector);
  const { openModal, closeModal, visibleModalId } = useModal(Object.values(DashboardModalKeys));
  const isSmartChargingComing = useSmartChargingAfterOnboarding(() =>
    openModal(DashboardModalKeys.SMART_CHARGE_ON_BY_DEFAULT),
  );
  const reasons = useReasons();
  const isProfileKnown = useIsProfileKnown();
  const { push, settlePush } = usePush();
  const before = useRef<Loaded>({ status: false, history: false });

  // Each change is looked at: what has loaded since the last look counts once.
  useEffect(() => {
    if (!push || isSmartChargingComing === undefined || !isOnScreen) return;
    const now = { status: hasStatus, history: hasHistory };
    // An iPhone shows no second one above a sheet that the user has opened.
    const isCovered = !visibleModalId && SnackbarProvider.isDialogOpen();
    if (isLoadingSettings || !isProfileKnown || isCovered) {
      // They tell why a car needs its user, and what the user has seen: what has come meanwhile is
      // looked at together with them.
      const { status, history } = before.current;
      before.current = { status: status && now.status, history: history && now.history };
      return;
    }
    const isBusy = isDemoMode || isSmartChargingComing || loadingCarStatus || !loaded;
    const { modal, loadsMessages, settlesPush } = chooseModal(
      {
        ...push,
        ...reasons,
        platform: Platform.OS,
        loaded: now,
        isCalm: !isBusy && !visibleModalId,
        isCoreApp: Boolean(getIsCoreApp()),
        smartChargesLastMonth,
      },
      before.current,
    );
    before.current = now;
    if (settlesPush) settlePush();
    if (modal) openModal(modal);
    if (loadsMessages) dispatch(getErrorMessagesRequest({ onSuccess: handleErrorMessages }));
  });

  const visibleModal = isOnScreen ? (visibleModalId as DashboardModalKey | undefined) : undefined;
  return { visibleModal, isOnScreen, closeModal };
}
