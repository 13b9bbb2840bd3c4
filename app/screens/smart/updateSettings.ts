import type { Dispatch } from '@reduxjs/toolkit';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { updateChargingSettingsRequest } from '#/redux/chargingSettings/slice';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import { getErrorMessagesRequest } from '#/redux/errorMessages/slice';
import { handleErrorMessages } from '../dashboard/handleErrorMessages';

/** Sends a change of the car's settings, and says when it is saved. */
export const updateChargingSettings = (
  dispatch: Dispatch,
  chargingSettings: Partial<ChargingSettings>,
  onSaved?: () => void,
) =>
  dispatch(
    updateChargingSettingsRequest({
      chargingSettings,
      onSuccess: () => {
        SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC);
        onSaved?.();
      },
    }),
  );

/** After a new price limit: it may be too low for the car to be ready in time. */
export const onPriceThresholdUpdateSuccess = (dispatch: Dispatch) =>
  dispatch(
    getErrorMessagesRequest({
      onSuccess: (messages) => {
        const warning = messages.find(
          ({ message_id }) => message_id === 'PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT',
        );
        if (warning) handleErrorMessages([warning]);
        else SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC);
      },
    }),
  );
