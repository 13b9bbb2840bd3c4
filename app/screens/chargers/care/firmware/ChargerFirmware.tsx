import { type ComponentType, useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { AnimatedDot } from '#/components/legacy/Atoms/AnimatedDot/AnimatedDot';
import {
  ListItem,
  ListItemChevron,
  ListItemSubtitle,
  ListItemTitleLight,
} from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import type { CannotUpdateReason } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import {
  evseFirmwareSelector,
  getCannotUpdateReason,
  getEVSEFirmwareRequest,
} from '#/redux/evses/slice';
import type { EvseFirmwareInformation } from '#/redux/evses/types';
import type { RootState } from '#/redux/rootReducer';
import { ChargerFirmwareProgress, FirmwareUpdateSuccessful } from './ChargerFirmwareProgress';
import {
  ChargerFirmwareFailedModal,
  ChargerFirmwareUpdateBlockedModal,
  ChargerFirmwareUpdateModal,
  showFirmwareModal,
} from './FirmwareModals';
import { type FirmwareUIState, getFirmwareUIState } from './firmwareState';

type Firmware = { information: EvseFirmwareInformation };
type StateProps = Firmware & { refetch: () => void };

function Version({ information }: Firmware) {
  const upToDate = translate('chargerFirmware.upToDate');
  const version = information.currentFirmware?.publicVersion;
  if (!version) return <ListItemTitleLight textAlign="right">{upToDate}</ListItemTitleLight>;
  return (
    <Box alignItems="flex-end">
      <ListItemTitleLight textAlign="right">{version}</ListItemTitleLight>
      <ListItemSubtitle textAlign="right">{upToDate}</ListItemSubtitle>
    </Box>
  );
}

const UpdateAvailable = () => (
  <ListItemButton label={translate('chargerFirmware.firmwareUpdateAvailable')} />
);

const UpdateInProgress = ({ information, refetch }: StateProps) => (
  <ChargerFirmwareProgress {...information.updateStatus} refetch={refetch} />
);

function UpdateFailed() {
  useEffect(() => {
    const message = translate('chargerFirmware.snackBars.updateFailed');
    SnackbarProvider.show({ type: 'ERROR', message });
  }, []);
  return (
    <Box direction="row" alignItems="center" gap="8" shrink={1}>
      <ListItemTitleLight shrink={1} textAlign="right">
        {translate('chargerFirmware.firmwareUpdateFailed')}
      </ListItemTitleLight>
      <ListItemChevron />
    </Box>
  );
}

const STATES: Record<FirmwareUIState, ComponentType<StateProps>> = {
  UP_TO_DATE: Version,
  UPDATE_AVAILABLE: UpdateAvailable,
  UPDATE_IN_PROGRESS: UpdateInProgress,
  UPDATE_SUCCESSFUL: FirmwareUpdateSuccessful,
  UPDATE_FAILED: UpdateFailed,
};

const { hide } = BottomModalProvider;

/** Stays until the reason has been read again: the row behind it would still tell the old one. */
function UpdateBlocked({ reason }: { reason: CannotUpdateReason }) {
  const dispatch = useDispatch();
  const { fetching } = useSelector(evseFirmwareSelector);
  const [isTrying, setIsTrying] = useState(false);
  const isReadAgain = isTrying && !fetching;
  useEffect(() => {
    if (isReadAgain) hide();
  }, [isReadAgain]);
  const tryAgain = () => {
    dispatch(getEVSEFirmwareRequest());
    setIsTrying(true);
  };
  return (
    <ChargerFirmwareUpdateBlockedModal reason={reason} isTrying={isTrying} onTryAgain={tryAgain} />
  );
}

/** What the user can do about the firmware; why an update can't start is asked for when it shows. */
function useFirmwareActions({ canRetry, canUpdateNow, latestFirmware }: EvseFirmwareInformation) {
  const { dispatch, getState } = useStore<RootState>();
  /** An answer that is still to come isn't asked for again: it would never arrive. */
  const readAgain = () => {
    if (!evseFirmwareSelector(getState()).fetching) dispatch(getEVSEFirmwareRequest());
  };
  const tellWhyNot = () =>
    showFirmwareModal(<UpdateBlocked reason={getCannotUpdateReason(getState())} />);
  const outcome = { onSuccess: hide, onError: tellWhyNot };
  const update = () =>
    canUpdateNow
      ? showFirmwareModal(<ChargerFirmwareUpdateModal version={latestFirmware} {...outcome} />)
      : tellWhyNot();
  const retry = () => {
    // The message of the failure would outlast the next start.
    SnackbarProvider.hide();
    showFirmwareModal(<ChargerFirmwareFailedModal canRetry={canRetry === true} {...outcome} />);
  };
  return { readAgain, update, retry };
}

/** The charger's firmware: whether there is a newer one, and how its installation goes. */
export function ChargerFirmware({
  information,
  showIndicator,
}: Firmware & { showIndicator: boolean }) {
  const { readAgain, update, retry } = useFirmwareActions(information);
  const state = getFirmwareUIState(information);
  const actions: Partial<Record<FirmwareUIState, () => void>> = {
    UPDATE_AVAILABLE: update,
    UPDATE_FAILED: retry,
  };
  const State = STATES[state];
  return (
    <ListItem
      title={translate('chargerFirmware.firmwareListItem')}
      onPress={actions[state]}
      trailingComponent={
        <Box direction="row" alignItems="center" maxWidth="100%">
          {showIndicator && <AnimatedDot />}
          <Box shrink={1}>
            <State information={information} refetch={readAgain} />
          </Box>
        </Box>
      }
      testID="firmware-item"
    />
  );
}
