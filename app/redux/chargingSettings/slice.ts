import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';
import { getDemoChargingSettings } from '#/demo/chargingSettings';
import { readTime } from '#/i18n/sessionFormats';
import { carsByIdSelect, carsByIdSuccess } from '../carsById/slice';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed, idle } from '../requestState';
import type { RootState } from '../rootReducer';
import { getUnsaved } from '../saving';
import type { ChargingSettings } from './types';

export type ChargingSettingsState = {
  settings?: Partial<ChargingSettings>;
  fetching: boolean;
  /** Null while a request runs. */
  success: boolean | null;
  error: Failure | null;
};

type Callbacks = { onSuccess?: () => void; onError?: (failure: unknown) => void };
type Settings = { settings: Partial<ChargingSettings> };

export const getChargingSettingsRequest = createAction<{ carId?: number }>(
  'GET_CHARGING_SETTINGS_REQUEST',
);
export const getChargingSettingsSuccess = createAction<Settings>('GET_CHARGING_SETTINGS_SUCCESS');
export const getChargingSettingsFailure = createErrorAction('GET_CHARGING_SETTINGS_FAILURE');
export const updateChargingSettingsRequest = createAction<
  Callbacks & { chargingSettings: Partial<ChargingSettings> }
>('UPDATE_CHARGING_SETTINGS_REQUEST');
export const updateChargingSettingsSuccess = createAction<Settings>(
  'UPDATE_CHARGING_SETTINGS_SUCCESS',
);
/**
 * A change has reached the server, from the store or from a query: both take it over. Without the
 * settings both ask for them.
 */
export const chargingSettingsStored = createAction<{ carId: number; settings?: ChargingSettings }>(
  'CHARGING_SETTINGS_STORED',
);
export const updateChargingSettingsFailure = createErrorAction('UPDATE_CHARGING_SETTINGS_FAILURE');
/** A price limit belongs to the tariff for which it was set. */
export const endPriceLimitsRequest = createAction<{ carIds: number[] }>('END_PRICE_LIMITS_REQUEST');
export const endPriceLimitsFailure = createErrorAction('END_PRICE_LIMITS_FAILURE');
export const updateChargingSettingsUnmount = createAction('UPDATE_CHARGING_SETTINGS_UNMOUNT');
export const chargingSettingsClearError = createAction('CHARGING_SETTINGS_CLEAR_ERROR');
export const chargingSettingsSetDemoMode = createAction('CHARGING_SETTINGS_SET_DEMO_MODE');

const initialState: ChargingSettingsState = idle;

export const chargingSettingsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(carsByIdSelect, () => initialState)
    .addCase(carsByIdSuccess, (state, { payload }) =>
      payload.cars.length > 0 ? state : initialState,
    )
    .addCase(updateChargingSettingsUnmount, () => initialState)
    // While there is nothing to show, the reason for it stays.
    .addCase(chargingSettingsClearError, (state) =>
      state.settings ? { ...state, ...idle } : state,
    )
    .addCase(chargingSettingsSetDemoMode, () => ({ ...idle, settings: getDemoChargingSettings() }))
    .addMatcher(isAnyOf(getChargingSettingsRequest, updateChargingSettingsRequest), (state) => ({
      ...state,
      fetching: true,
      success: null,
    }))
    .addMatcher(
      isAnyOf(getChargingSettingsSuccess, updateChargingSettingsSuccess),
      (state, { payload }) => ({
        ...state,
        error: null,
        fetching: false,
        settings: payload.settings,
        success: true,
      }),
    )
    .addMatcher(
      isAnyOf(getChargingSettingsFailure, updateChargingSettingsFailure),
      (state, { payload }) => ({ ...state, ...failed(payload.error) }),
    ),
);

/** A price limit as a number; null where there is none. */
export function readPriceThreshold(text?: string | null) {
  const limit = Number.parseFloat(text ?? '');
  return Number.isNaN(limit) ? null : limit;
}

/** The settings as the user has chosen them, also what isn't stored yet. */
export const getChosenSettings = (state: RootState): Partial<ChargingSettings> => ({
  ...state.chargingSettings.settings,
  ...getUnsaved<ChargingSettings>(updateChargingSettingsRequest)(state),
});

/** Whether the user has chosen this setting and it isn't stored yet. */
export const isBeingSaved = (key: keyof ChargingSettings) => (state: RootState) =>
  key in getUnsaved<ChargingSettings>(updateChargingSettingsRequest)(state);

const field =
  <Key extends keyof ChargingSettings>(key: Key) =>
  (state: RootState) =>
    state.chargingSettings.settings?.[key];

export const chargingSettingsFetchingSelector = (state: RootState) =>
  state.chargingSettings.fetching;
export const chargingSettingsKeepBatteryWarmSelector = field('keep_battery_warm');
export const chargingSettingsDynamicChargingEnabledSelector = field('dynamic_charging_enabled');
export const chargingSettingsOnlyChargeOffPeakSelector = (state: RootState) =>
  getChosenSettings(state).only_charge_off_peak;
export const chargingSettingsAutoDisabledSmartChargingSelector = field(
  'auto_disabled_smart_charging',
);
export const chargingSettingsAutoReenabledSmartChargingSelector = field(
  'auto_reenabled_smart_charging',
);
export const chargingSettingsPriceThresholdSelector = createSelector(
  field('price_threshold'),
  readPriceThreshold,
);
export const chargingSettingsChargedBySelector = createSelector(
  field('required_charge_time'),
  (time) => (time ? readTime(time) : undefined),
);
