import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';
import { FIRMWARE_SNACKBAR_SHOW_MAX_TIMES } from '#/config/constants';
import { UpdateStatusType } from '#/config/enumerations';
import { isKeyOf } from '#/utils/safeObjectValue';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import { userProfileFirmwareNotificationSelector } from '../userProfile/slice';
import type { ChargerLockMode, EvseFirmwareInformation, EvseMake, EvseRecord } from './types';

export type EvsesState = RequestState & {
  /** The user's chargers; the app uses the first. */
  evses: EvseRecord[];
  /** Whether they have arrived: until then an empty list doesn't mean that there are none. */
  areKnown: boolean;
  /** The makes on offer; null until they have arrived. Their request says nothing of the user's own. */
  makes: EvseMake[] | null;
  makesRequest: RequestState;
  firmware: RequestState & {
    information: EvseFirmwareInformation | null;
    firmwareUpdateRequest: RequestState;
  };
};

type Chargers = { evses: EvseRecord[] };
type Firmware = { information: EvseFirmwareInformation };

export const getEVSEsRequest = createAction('GET_EVSES_REQUEST');
export const getEVSEsSuccess = createAction<Chargers>('GET_EVSES_SUCCESS');
export const getEVSEsFailure = createErrorAction('GET_EVSES_FAILURE');
export const checkEVSESerialNumberRequest = createAction<{
  provider: string;
  serialNumber?: string;
  /** The user has left already: the charger is added, and no screen opens. */
  isInBackground?: boolean;
  onCompletion?: () => void;
}>('CHECK_EVSE_SERIAL_NUMBER_REQUEST');
export const checkEVSESerialNumberSuccess = createAction<Chargers>(
  'CHECK_EVSE_SERIAL_NUMBER_SUCCESS',
);
export const checkEVSESerialNumberFailure = createErrorAction('CHECK_EVSE_SERIAL_NUMBER_FAILURE');
export const getEVSEMakesRequest = createAction('GET_EVSE_MAKES_REQUEST');
export const getEVSEMakesSuccess = createAction<{ makes: EvseMake[] }>('GET_EVSE_MAKES_SUCCESS');
export const getEVSEMakesFailure = createErrorAction('GET_EVSE_MAKES_FAILURE');
export const updateChargerLockRequest = createAction<{
  lockMode: ChargerLockMode;
  onSuccess?: () => void;
}>('UPDATE_CHARGER_LOCK_REQUEST');
export const updateChargerLockSuccess = createAction<{ charger: EvseRecord }>(
  'UPDATE_CHARGER_LOCK_SUCCESS',
);
export const updateChargerLockFailure = createErrorAction('UPDATE_CHARGER_LOCK_FAILURE');
export const evseLookupRequest = createAction<{ email: string }>('EVSE_LOOKUP_REQUEST');
export const evseLookupFailure = createErrorAction('EVSE_LOOKUP_FAILURE');
export const evseSetup = createAction('EVSE_SETUP');
export const evseClearError = createAction('EVSE_CLEAR_ERROR');
export const getEVSEFirmwareRequest = createAction('GET_EVSE_FIRMWARE_REQUEST');
export const getEVSEFirmwareSuccess = createAction<Firmware>('GET_EVSE_FIRMWARE_SUCCESS');
export const getEVSEFirmwareFailure = createErrorAction('GET_EVSE_FIRMWARE_FAILURE');
export const startFirmwareUpdateRequest = createAction('START_FIRMWARE_UPDATE_REQUEST');
export const startFirmwareUpdateSuccess = createAction<Firmware>('START_FIRMWARE_UPDATE_SUCCESS');
export const startFirmwareUpdateFailure = createErrorAction('START_FIRMWARE_UPDATE_FAILURE');

const running = { ...idle, fetching: true };
const done = { ...idle, success: true };

const initialState: EvsesState = {
  ...idle,
  evses: [],
  areKnown: false,
  makes: null,
  makesRequest: idle,
  firmware: { ...idle, information: null, firmwareUpdateRequest: idle },
};

const setFirmware = (state: EvsesState, changes: Partial<EvsesState['firmware']>): EvsesState => ({
  ...state,
  firmware: { ...state.firmware, ...changes },
});

const ENDED: string[] = [UpdateStatusType.SUCCESS, UpdateStatusType.FAILURE];

/** A status that this version doesn't know may be one of an end: then the charger's reason tells. */
export function isFirmwareUpdating(information: EvseFirmwareInformation | null) {
  const status = information?.updateStatus?.status;
  if (!status || ENDED.includes(status)) return false;
  return isKeyOf(UpdateStatusType, status) || information?.cannotUpdateReason === 'IS_IN_PROGRESS';
}

/** A lost answer doesn't end the watch over an update; one that says "no firmware" does. */
const keepFirmware = ({ firmware: { information } }: EvsesState, error: Failure) =>
  'type' in error && isFirmwareUpdating(information) ? information : null;

/** What is known of the firmware belongs to the first charger. */
const setChargers = (state: EvsesState, evses: EvseRecord[]): EvsesState => ({
  ...state,
  ...done,
  evses,
  areKnown: true,
  firmware: evses[0]?.uuid === state.evses[0]?.uuid ? state.firmware : initialState.firmware,
});

export const evses = createReducer(initialState, (builder) =>
  builder
    .addCase(getEVSEMakesRequest, (state) => ({ ...state, makesRequest: running }))
    .addCase(getEVSEMakesSuccess, (state, { payload }) => ({
      ...state,
      makes: payload.makes,
      makesRequest: done,
    }))
    .addCase(getEVSEMakesFailure, (state, { payload }) => ({
      ...state,
      makesRequest: failed(payload.error),
    }))
    // While there is nothing to show, the reason for it stays.
    .addCase(evseClearError, (state) => (state.areKnown ? { ...state, ...idle } : state))
    .addCase(updateChargerLockSuccess, (state, { payload: { charger } }) => ({
      ...state,
      ...done,
      evses: state.evses.map((known) => (known.uuid === charger.uuid ? charger : known)),
    }))
    .addCase(getEVSEFirmwareRequest, (state) =>
      setFirmware(state, { ...running, firmwareUpdateRequest: idle }),
    )
    .addCase(getEVSEFirmwareSuccess, (state, { payload }) =>
      setFirmware(state, { ...done, information: payload.information }),
    )
    .addCase(getEVSEFirmwareFailure, (state, { payload }) =>
      setFirmware(state, {
        ...failed(payload.error),
        information: keepFirmware(state, payload.error),
      }),
    )
    .addCase(startFirmwareUpdateRequest, (state) =>
      setFirmware(state, { firmwareUpdateRequest: running }),
    )
    .addCase(startFirmwareUpdateSuccess, (state, { payload }) =>
      setFirmware(state, { firmwareUpdateRequest: done, information: payload.information }),
    )
    .addCase(startFirmwareUpdateFailure, (state, { payload }) =>
      setFirmware(state, { firmwareUpdateRequest: failed(payload.error) }),
    )
    .addMatcher(
      isAnyOf(getEVSEsRequest, checkEVSESerialNumberRequest, updateChargerLockRequest),
      (state) => ({ ...state, ...running }),
    )
    .addMatcher(isAnyOf(getEVSEsSuccess, checkEVSESerialNumberSuccess), (state, { payload }) =>
      setChargers(state, payload.evses),
    )
    .addMatcher(
      isAnyOf(
        getEVSEsFailure,
        checkEVSESerialNumberFailure,
        updateChargerLockFailure,
        evseLookupFailure,
      ),
      (state, { payload }) => ({ ...state, ...failed(payload.error) }),
    ),
);

export const getEVSE = (state: RootState) => state.evses.evses[0] ?? null;
export const areEVSEsKnown = (state: RootState) => state.evses.areKnown;
export const isFetchingEVSEs = (state: RootState) => state.evses.fetching;
export const getEVSEError = (state: RootState) => state.evses.error;
export const evseFirmwareSelector = (state: RootState) => state.evses.firmware;
/** What the current charger has answered holds, also that nobody can manage its firmware from here. */
export const isFirmwareKnown = ({ evses: { firmware } }: RootState) =>
  firmware.error ? !('type' in firmware.error) : firmware.information !== null;
export const getCannotUpdateReason = (state: RootState) =>
  state.evses.firmware.information?.cannotUpdateReason ?? 'UNKNOWN';

/** Whether there are chargers that this user can set up. As long as nobody knows, there may be. */
export const areChargersOffered = (state: RootState) => state.evses.makes?.length !== 0;

/** A mark for waiting firmware, once its notice was seen or shown often enough. */
export const showFirmwareSettingsIndicatorSelector = createSelector(
  evseFirmwareSelector,
  userProfileFirmwareNotificationSelector,
  ({ information }, notice) => {
    if (!notice || notice.id !== information?.latestFirmware?.id) return false;
    const shown = notice.snackbarShownCount ?? 0;
    const hasSeenNotice = notice.snackbarSeen || shown >= FIRMWARE_SNACKBAR_SHOW_MAX_TIMES;
    return hasSeenNotice && !notice.indicatorSeen;
  },
);
