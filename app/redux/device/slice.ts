import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO } from '#/config/build';
import { formatAppVersion } from '#/i18n/formats';
import type { MeasurementSystem } from '#/utils/devicePreferences';
import type { RootState } from '../rootReducer';

type DeviceState = {
  measurementSystem: MeasurementSystem;
  /** The running over-the-air update, once it is known. */
  codePushUpdateLabel?: string;
};

export const setMeasurementSystem = createAction<{ system: MeasurementSystem }>(
  'SET_MEASUREMENT_SYSTEM',
);
export const setCodePushUpdateLabel = createAction<{ codePushUpdateLabel: string }>(
  'SET_CODEPUSH_UPDATE_LABEL',
);
/** The app is about to be left by the hardware back button. */
export const exitApp = createAction('EXIT_APP');

const initialState: DeviceState = { measurementSystem: APP_CONFIG.MEASUREMENT_SYSTEM };

export const deviceReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setMeasurementSystem, (state, { payload }) => {
      state.measurementSystem = payload.system;
    })
    .addCase(setCodePushUpdateLabel, (state, { payload }) => {
      state.codePushUpdateLabel = payload.codePushUpdateLabel;
    }),
);

export const measurementSystemSelector = (state: RootState) => state.device.measurementSystem;
export const formattedAppVersionSelector = createSelector(
  (state: RootState) => state.device.codePushUpdateLabel,
  (label) => formatAppVersion(BUILD_INFO, label),
);
