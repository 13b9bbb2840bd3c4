import { call, put, select, take } from 'typed-redux-saga';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { ONBOARDING_STEPS_MAPPING } from '#/config/appConfig';
import { ChargerMakes, OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { push, rememberScreen, replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { get, isRefusal, patch, post } from '#/utils/rest/client';
import { bodyOf, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { loginSuccess } from '../oauth/slice';
import type { RootState } from '../rootReducer';
import { isReplaced } from '../saving';
import { executeUserProfilePatch } from '../userProfile/requests';
import { writeProfile } from '../userProfile/sagas';
import {
  patchUserProfileFailure,
  patchUserProfileRequest,
  patchUserProfileSuccess,
} from '../userProfile/slice';
import { type Asked, createWriter, endRequest, latest, untilLoaded, untilSaved } from '../workers';
import {
  getDemoFirmwareResponse,
  getDemoStartUpdateResponse,
  isFirmwareSimulated,
} from './firmwareSimulation';
import {
  areEVSEsKnown,
  checkEVSESerialNumberFailure,
  checkEVSESerialNumberRequest,
  checkEVSESerialNumberSuccess,
  evseFirmwareSelector,
  evseLookupFailure,
  evseLookupRequest,
  evseSetup,
  getEVSE,
  getEVSEFirmwareFailure,
  getEVSEFirmwareRequest,
  getEVSEFirmwareSuccess,
  getEVSEMakesFailure,
  getEVSEMakesRequest,
  getEVSEMakesSuccess,
  getEVSEsFailure,
  getEVSEsRequest,
  getEVSEsSuccess,
  isFetchingEVSEs,
  isFirmwareKnown,
  isFirmwareUpdating,
  startFirmwareUpdateFailure,
  startFirmwareUpdateRequest,
  startFirmwareUpdateSuccess,
  updateChargerLockFailure,
  updateChargerLockRequest,
  updateChargerLockSuccess,
} from './slice';
import type { EvseFirmwareInformation, EvseRecord, FirmwareUpdateAnswer } from './types';

const write = createWriter();

/** Whose chargers couldn't be loaded is asked for one, until another load has found it. */
function* openChargerStep() {
  const { ConfirmChargerDetails } = AppStackRouteNames;
  const first = ONBOARDING_STEPS_MAPPING[OnboardingStep.ChargerSetup];
  const isFound = Boolean(yield* select(getEVSE));
  push(isFound || !first ? ConfirmChargerDetails : first);
  if (isFound || (yield* select(areEVSEsKnown))) return;
  const isStillThere = rememberScreen();
  if (!(yield* select(isFetchingEVSEs))) yield* put(getEVSEsRequest());
  yield* untilLoaded(({ evses }) => evses);
  if ((yield* select(getEVSE)) && isStillThere()) replace(ConfirmChargerDetails);
}

export const requestChargers = async () =>
  bodyOf(await apiService.getEVSEsForLoggedInUser(), translate('errorMessage.loadData'));

function* loadChargers() {
  yield* put(getEVSEsSuccess({ evses: yield* call(requestChargers) }));
  if (!(yield* select(isFirmwareKnown))) yield* put(getEVSEFirmwareRequest());
}

/** Makes whose "not found" screen has help of its own. */
const NOT_FOUND_HELP: Record<string, ChargerMakes> = {
  EO: ChargerMakes.EO,
  Wallbox: ChargerMakes.Wallbox,
  Zaptec: ChargerMakes.Zaptec,
};

type Import = Pick<
  ReturnType<typeof checkEVSESerialNumberRequest>['payload'],
  'provider' | 'serialNumber'
>;

/** Makers write their numbers with blanks and dashes, or without. */
const bare = (serialNumber?: string) => serialNumber?.replace(/\W/g, '').toLowerCase();

const requestImport = ({ provider, serialNumber }: Import, known?: EvseRecord[]) =>
  createOnce({
    kind: 'charger',
    known,
    looksFirst: true,
    load: requestChargers,
    // Whoever corrects the number or takes another make means another charger.
    find: (now, before) =>
      now.find(
        ({ uuid, serial_number }) =>
          before.every((one) => one.uuid !== uuid) &&
          (!serialNumber || bare(serial_number) === bare(serialNumber)),
      ),
    ask: async () => {
      const body = serialNumber ? { serial_number: serialNumber } : {};
      const response = await apiService.getEVSEsFromProvider(provider, body);
      return bodyOf(response, translate('errorMessage.evseLookupError'));
    },
  });

/** Ends on the charger, or on the help for one that wasn't found. Any other failure stays here. */
function* importCharger(
  { payload }: ReturnType<typeof checkEVSESerialNumberRequest>,
  { isStillThere }: Asked,
) {
  const { provider, isInBackground, onCompletion } = payload;
  const isWaitedFor = () => !isInBackground && isStillThere();
  try {
    // EO finds a charger by the address that its owner has given a moment ago.
    if (provider === 'EO') yield* untilSaved(patchUserProfileRequest);
    const { areKnown, evses } = yield* select((state: RootState) => state.evses);
    const charger = yield* call(requestImport, payload, areKnown ? evses : undefined);
    yield* put(checkEVSESerialNumberSuccess({ evses: [charger] }));
    if (isWaitedFor()) push(AppStackRouteNames.ConfirmChargerDetails);
    else {
      const message = translate('snackbarMessages.successChargerHomeAdded');
      SnackbarProvider.show({ type: 'SUCCESS', message });
    }
  } catch (error) {
    if (isRefusal(error) && isWaitedFor()) {
      const selectedEVSE = safeObjectValue(NOT_FOUND_HELP, provider);
      push(AppStackRouteNames.ChargerNotFound, selectedEVSE && { selectedEVSE });
    }
    yield* endRequest(error, checkEVSESerialNumberFailure);
  } finally {
    onCompletion?.();
  }
}

function* loadMakes() {
  const response = yield* call(apiService.getEVSEMakes);
  const makes = bodyOf(response, translate('errorMessage.gettingChargerMake'));
  yield* put(getEVSEMakesSuccess({ makes }));
}

/** The charger's installer may have registered it under another address. */
function* findByEmail(
  { payload: { email } }: ReturnType<typeof evseLookupRequest>,
  { isStillThere }: Asked,
) {
  try {
    const response = yield* call(executeUserProfilePatch, { secondary_email: email });
    const profile = bodyOf(response, translate('errorMessage.loadData'));
    yield* put(patchUserProfileSuccess({ profile }));
  } catch (error) {
    yield* endRequest(error, patchUserProfileFailure);
    throw new KnownFailure(translate('errorMessage.secondaryEmailError'));
  }
  yield* put(getEVSEsRequest());
  const loaded = yield* take([getEVSEsSuccess.type, getEVSEsFailure.type]);
  if (!getEVSEsSuccess.match(loaded)) {
    throw new KnownFailure(translate('errorMessage.evseLookupError'));
  }
  if (!isStillThere()) return;
  const hasCharger = loaded.payload.evses.length > 0;
  push(AppStackRouteNames[hasCharger ? 'ConfirmChargerDetails' : 'ChargerNotFound']);
}

async function requestFirmware(evseId: string, known: EvseFirmwareInformation | null) {
  if (isFirmwareSimulated()) return { data: getDemoFirmwareResponse(known) };
  return get<EvseFirmwareInformation>({ endpoint: API_CONFIG.getEvseFirmwareEndpoint(evseId) });
}

function* loadFirmware() {
  const charger = yield* select(getEVSE);
  if (!charger?.uuid) {
    throw new KnownFailure('Cannot fetch firmware information without an EVSE ID');
  }
  const known = yield* select(evseFirmwareSelector);
  const response = yield* call(requestFirmware, charger.uuid, known.information);
  const information = bodyOf(response, 'Error fetching firmware information');
  if (information.cannotUpdateReason === 'CANT_MANAGE_FIRMWARE') {
    throw new KnownFailure('EVSE does not support firmware updates');
  }
  yield* put(getEVSEFirmwareSuccess({ information }));
}

/** An update that has failed is tried again, otherwise a new one starts. */
async function requestFirmwareUpdate(evseId: string, known: EvseFirmwareInformation) {
  if (isFirmwareSimulated()) return { data: getDemoStartUpdateResponse(known) };
  const last = known.updateStatus;
  const endpoint =
    last?.status === 'FAILURE'
      ? API_CONFIG.retryEvseFirmwareUpdateEndpoint(evseId, last.id)
      : API_CONFIG.startEvseFirmwareUpdateEndpoint(evseId);
  return post<FirmwareUpdateAnswer>({ endpoint, body: {} });
}

/** Takes over an update that runs or has ended already, begun without an answer or on another phone. */
function* joinFirmwareUpdate() {
  yield* loadFirmware();
  const { information } = yield* select(evseFirmwareSelector);
  if (!information) return false;
  if (information.updateAvailable && !isFirmwareUpdating(information)) return false;
  yield* put(startFirmwareUpdateSuccess({ information }));
  return true;
}

/** Why an update is refused that somebody else has asked for. */
const BEGUN_BEFORE = ['IS_IN_PROGRESS', 'ALREADY_UPDATED'];

function* startFirmwareUpdate() {
  const { information } = yield* select(evseFirmwareSelector);
  if (!information) {
    throw new KnownFailure('Cannot start firmware update without firmware information');
  }
  const charger = yield* select(getEVSE);
  if (!charger?.uuid) {
    throw new KnownFailure('Cannot start firmware update without an EVSE ID');
  }
  let answer: FirmwareUpdateAnswer;
  try {
    const response = yield* call(requestFirmwareUpdate, charger.uuid, information);
    answer = bodyOf(response, 'Error starting firmware update');
  } catch (error) {
    if (isUnanswered(error) && (yield* joinFirmwareUpdate())) return;
    throw error;
  }
  if (answer.reason) {
    if (BEGUN_BEFORE.includes(answer.reason) && (yield* joinFirmwareUpdate())) return;
    // Something has changed since the last read, and the screens say what.
    const cannotUpdateReason = answer.reason;
    yield* put(getEVSEFirmwareSuccess({ information: { ...information, cannotUpdateReason } }));
    throw new KnownFailure('EVSE does not support firmware updates');
  }
  yield* put(startFirmwareUpdateSuccess({ information: { ...information, updateStatus: answer } }));
}

function* changeLock({ payload }: ReturnType<typeof updateChargerLockRequest>) {
  const charger = yield* select(getEVSE);
  if (!charger?.uuid) throw new KnownFailure(translate('errorMessage.wentWrong'));
  const endpoint = API_CONFIG.getEvseEndpoint(charger.uuid);
  const body = { lock_mode: payload.lockMode };
  try {
    const answer = yield* call(patch<Partial<EvseRecord>>, { endpoint, body });
    if (answer.status !== 200) throw new KnownFailure(translate('errorMessage.wentWrong'));
    // It needn't say anything, and what else it holds may have another form than in the list.
    const lock_mode = answer.data?.lock_mode ?? payload.lockMode;
    yield* put(updateChargerLockSuccess({ charger: { ...charger, lock_mode } }));
  } catch (error) {
    // Without an answer nobody knows whether the lock has changed.
    if (isUnanswered(error)) yield* put(getEVSEsRequest());
    throw error;
  }
  if (!(yield* select(isReplaced(updateChargerLockRequest)))) payload.onSuccess?.();
}

export function* getEVSEsSaga() {
  yield* latest(evseSetup, openChargerStep);
  yield* latest(getEVSEsRequest, loadChargers, {
    failure: getEVSEsFailure,
    overtakenBy: [checkEVSESerialNumberSuccess, updateChargerLockSuccess],
  });
  yield* latest(loginSuccess, function* () {
    yield* put(getEVSEsRequest());
  });
  yield* write(checkEVSESerialNumberRequest, importCharger);
  yield* latest(getEVSEMakesRequest, loadMakes, { failure: getEVSEMakesFailure });
  yield* writeProfile(evseLookupRequest, findByEmail, { failure: evseLookupFailure });
  yield* latest(getEVSEFirmwareRequest, loadFirmware, {
    failure: getEVSEFirmwareFailure,
    overtakenBy: [startFirmwareUpdateSuccess],
  });
  yield* write(startFirmwareUpdateRequest, startFirmwareUpdate, {
    failure: startFirmwareUpdateFailure,
  });
}

export function* chargerLockSaga() {
  yield* write(updateChargerLockRequest, changeLock, {
    failure: updateChargerLockFailure,
    getChanges: ({ payload }) => ({ lock_mode: payload.lockMode }),
  });
}
