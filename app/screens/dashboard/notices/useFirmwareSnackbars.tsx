/*
 * Announces new charger firmware on the dashboard with a snackbar, which opens the update offer
 * when pressed. The exported hook waits until the profile and the firmware data have loaded and no
 * warning stands, then starts a timer that leads to the snackbar. Closing the snackbar records one
 * more showing for that version, while dismissing the offer marks the version as seen. Both
 * records go through one save function that checks the user first. A separate hook asks for the
 * firmware again on a return after a long enough time.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { FIRMWARE_SNACKBAR_DELAY, FIRMWARE_SNACKBAR_SHOW_INTERVAL } from '#/config/constants';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  evseFirmwareSelector,
  getCannotUpdateReason,
  getEVSEFirmwareRequest,
} from '#/redux/evses/slice';
import type { FirmwareVersion } from '#/redux/evses/types';
import type { RootState } from '#/redux/rootReducer';
import {
  profileSelector,
  updateAppDataRequest,
  userProfileFirmwareNotificationSelector,
} from '#/redux/userProfile/slice';
import type { FirmwareNotification } from '#/redux/userProfile/types';
import { useReturn } from '#/utils/hooks/useReturn';
import {
  ChargerFirmwareUpdateBlockedModal,
  ChargerFirmwareUpdateModal,
  showFirmwareModal,
} from '../../chargers/care/firmware/FirmwareModals';
import { getShownCount, isFirmwareNoticeDue } from './rules';
import { useIsProfileSettled } from './useIsProfileSettled';

function openCharger() {
  BottomModalProvider.hide();
  push(AppStackRouteNames.ChargerDetails, { fromScene: AppStackRouteNames.Dashboard });
}

/** What was told to one user isn't kept for the next. */
function useSaveNotice() {
  const { dispatch, getState } = useStore<RootState>();
  const user = useSelector(profileSelector).id;
  return (firmwareNotification: FirmwareNotification) => {
    // The id from the render is compared with the one in the store at the time of the call, since
    // a snackbar or modal may close long after it was opened and another user may have signed in
    // by then.
    if (profileSelector(getState()).id !== user) return;
    dispatch(updateAppDataRequest({ mobileAppSettings: { firmwareNotification } }));
  };
}

/** Offers the update. Who closes the offer learns where to find it, and isn't told again. */
function useOfferUpdate() {
  const { dispatch, getState } = useStore<RootState>();
  const saveNotice = useSaveNotice();

  // The reason is read from the store when the update fails, not when the offer was opened.
  const showBlocked = () =>
    showFirmwareModal(
      <ChargerFirmwareUpdateBlockedModal
        reason={getCannotUpdateReason(getState())}
        onTryAgain={() => {
          dispatch(getEVSEFirmwareRequest());
          openCharger();
        }}
      />,
    );

  return (version: FirmwareVersion) => {
    // start sets this before openCharger hides the modal, so a dismissal that follows from the
    // hiding neither saves the notice nor shows the hint.
    let hasStarted = false;
    const start = () => {
      hasStarted = true;
      openCharger();
    };
    const dismiss = () => {
      if (hasStarted) return;
      saveNotice({ id: version.id, indicatorSeen: false, snackbarSeen: true });
      const message = translate('chargerFirmware.firmwareUpdateSnackbars.dismissed');
      SnackbarProvider.show({ type: 'WARNING', message });
    };
    showFirmwareModal(
      <ChargerFirmwareUpdateModal version={version} onSuccess={start} onError={showBlocked} />,
      dismiss,
    );
  };
}

/** What is known of the firmware comes with the charger. An app that stays open asks once a day. */
function useFirmwareOfToday() {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const asked = useRef(Date.now());
  useReturn(() => {
    // Mounting counts as the first request, so returns within the interval after it dispatch
    // nothing.
    if (isDemoMode || Date.now() - asked.current < FIRMWARE_SNACKBAR_SHOW_INTERVAL) return;
    asked.current = Date.now();
    dispatch(getEVSEFirmwareRequest());
  });
}

/** Tells of new firmware for the charger, once while the dashboard stands. Warnings come first. */
export function useFirmwareSnackbars(hasWarning: boolean) {
  const { information, fetching } = useSelector(evseFirmwareSelector);
  const notice = useSelector(userProfileFirmwareNotificationSelector);
  const isProfileSettled = useIsProfileSettled();
  const saveNotice = useSaveNotice();
  const offerUpdate = useOfferUpdate();
  const [wasShown, setWasShown] = useState(false);

  useFirmwareOfToday();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what only acts later starts no new wait
  useEffect(() => {
    // wasShown lives as long as the component: saving the notice after a close runs this effect
    // again, and the flag keeps that from starting another wait.
    if (hasWarning || !isProfileSettled || fetching || !information || wasShown) return;
    if (!isFirmwareNoticeDue(information, notice)) return;
    const version = information.latestFirmware;
    const show = () => {
      if (SnackbarProvider.isDialogOpen()) {
        // An open dialog puts the message off by another full delay. The new handle replaces the
        // old one in timer, so the cleanup below cancels whichever wait is current.
        timer = setTimeout(show, FIRMWARE_SNACKBAR_DELAY);
        return;
      }
      setWasShown(true);
      SnackbarProvider.show({
        type: 'WARNING',
        message: translate('chargerFirmware.firmwareUpdateSnackbars.newUpdate'),
        onPress: () => offerUpdate(version),
        // Only what the user could read counts as shown.
        onClose: () =>
          saveNotice({
            id: version.id,
            indicatorSeen: false,
            snackbarLastShownAt: new Date().toISOString(),
            snackbarSeen: false,
            snackbarShownCount: getShownCount(version.id, notice) + 1,
          }),
      });
    };
    // show first runs from this timer, after the assignment. If a warning or another dependency
    // changes before then, the cleanup stops it.
    let timer = setTimeout(show, FIRMWARE_SNACKBAR_DELAY);
    return () => clearTimeout(timer);
  }, [hasWarning, isProfileSettled, fetching, information, notice, wasShown]);
}
