import { APP_CONFIG } from '#/config/appConfig';
import { OFF_PEAK_RATE } from '#/config/constants';
import { CarExternalApiState } from '#/config/enumerations';
import { convertCurrencyToMinorUnits } from '#/i18n/currency';
import { carSelector } from './carsById/slice';
import { getChosenSettings, readPriceThreshold } from './chargingSettings/slice';
import { updateChargerLockRequest } from './evses/slice';
import type { EvseRecord } from './evses/types';
import type { RootState } from './rootReducer';
import { getUnsaved } from './saving';
import type { ScheduleGroup } from './smartSchedule/types';
import { carStatusByIdSelector } from './statusByCarId/slice';
import type { MobileAppSettings } from './userProfile/types';

type State = RootState;

const NO_GROUPS: ScheduleGroup[] = [];
const NO_SETTINGS: MobileAppSettings = {};

const { Dumb, NotSetUp } = CarExternalApiState;
const NEVER_LINKED: (string | undefined)[] = [Dumb, NotSetUp, undefined];

const getSchedule = (state: State) => state.smartSchedule.schedule;
const getSettings = (state: State) => state.chargingSettings.settings;
const getHardware = (state: State) => carStatusByIdSelector(state)?.hardware_state;

/** A bound of the tariff in minor units. Fractions that only binary numbers have are cut off. */
function getBound(state: State, bound: 'min' | 'max', unknown: number) {
  const tariff = getSettings(state)?.tariff;
  const price = tariff?.[bound];
  if (price === undefined || price === null) return unknown;
  return Number(convertCurrencyToMinorUnits(price, tariff?.currency).toFixed(6));
}

/** What screens ask of several slices at once. The charger is always the user's first. */
export const selectors = {
  getSelectedCar: (state: State) => (state.carsById.selectedCarById ? carSelector(state) : null),
  getSelectedCarMake: (state: State) => selectors.getSelectedCar(state)?.trim?.model?.make?.make,
  isTesla: (state: State) => selectors.getSelectedCarMake(state) === 'Tesla',
  /** Only a car that is linked to its maker reports its level. */
  isCarIntegrated: (state: State) =>
    typeof carStatusByIdSelector(state)?.charge_level_percentage === 'number',
  isCarOffline: (state: State) => getHardware(state)?.vehicle?.state === 'OFFLINE',
  isChargerOffline: (state: State) => getHardware(state)?.charger?.state === 'OFFLINE',
  isCarIntegratedAndOnline: (state: State) =>
    selectors.isCarIntegrated(state) && !selectors.isCarOffline(state),
  /** Nothing reaches a car that was never linked to its maker, unless there is a charger. */
  isSteerable: (state: State) =>
    selectors.hasCharger(state) || !NEVER_LINKED.includes(carSelector(state)?.external_api_state),
  canSmartCharge: (state: State) =>
    (selectors.hasCharger(state) && !selectors.isChargerOffline(state)) ||
    selectors.isCarIntegratedAndOnline(state),

  getCharger: (state: State) => state.evses.evses[0],
  /** While the chargers can't be loaded, the car's status still tells whether there is one. */
  hasCharger: (state: State) =>
    state.evses.areKnown ? state.evses.evses.length > 0 : Boolean(getHardware(state)?.charger),
  getChargerLastContacted: (state: State) => selectors.getCharger(state)?.modified_at_externally,
  getChargerLockMode: (state: State) =>
    getUnsaved<EvseRecord>(updateChargerLockRequest)(state).lock_mode ??
    selectors.getCharger(state)?.lock_mode,
  getChargerOfflineHelpUrl: (state: State) =>
    state.errorMessages.errorMessages.find(({ message_id }) => message_id === 'EVSE_OFFLINE')
      ?.external_link || APP_CONFIG.CHARGER_VEHICLE_OFFLINE_FAQ,

  getDefaultReadyByTime: (state: State) => getSchedule(state)?.default_ready_by_time,
  getNextReadyByTime: (state: State) => getSchedule(state)?.next_ready_by_time,
  getScheduleGroups: (state: State) => getSchedule(state)?.schedule_groups ?? NO_GROUPS,
  getScheduleGroupWithMonday: (state: State) =>
    selectors.getScheduleGroups(state).find(({ days }) => days.includes('MON')),

  canTrickleCharge: (state: State) => getSettings(state)?.can_trickle_charge,
  isTrickleChargeEnabled: (state: State) => getChosenSettings(state).trickle_charge_enabled,
  getPriceThreshold: (state: State) => readPriceThreshold(getChosenSettings(state).price_threshold),
  getOffPeakMin: (state: State) => getBound(state, 'min', OFF_PEAK_RATE.MIN),
  getOffPeakMax: (state: State) => getBound(state, 'max', OFF_PEAK_RATE.MAX),
  getTariffCurrency: (state: State) => getSettings(state)?.tariff?.currency || APP_CONFIG.CURRENCY,

  getAppData: (state: State) => state.userProfile.profile.mobile_app_settings ?? NO_SETTINGS,
  getUserPendingDeletion: (state: State) => state.userProfile.profile.pending_deletion,
  getUsersEmail: (state: State) => state.userProfile.email,
  getTimezones: (state: State) => state.timezonesById.timezones,
};
