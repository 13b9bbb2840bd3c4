/*
 * Builds the configs that callers hand to the provider, so that type, icon and translation key are
 * paired in one place. Fixed messages are objects made once, when the module loads; those that
 * name something are made by a function on each call. The difference matters where a config is an
 * effect's dependency, as in `useLeaveGone`: a fixed entry stays the same object between renders,
 * whereas a getter's result is new each time and would run the effect again.
 */
import { type TranslationKey, translate } from '#/i18n/translator';
import type { SnackbarConfig, SnackbarType } from './Snackbar';

/** The text is translated when it is read, so it follows the language. */
const standard = (type: SnackbarType, key: TranslationKey, icon?: 'schedule'): SnackbarConfig => ({
  type,
  icon,
  // A getter, because the entries are created at load, when a plain value would freeze the
  // language of that moment. Spreading an entry reads it once and stores the string: the provider
  // does so when it shows a message, and a copy made earlier keeps the language of its own time.
  get message() {
    return translate(key);
  },
});

/** The standard messages, for `SnackbarProvider.show`. To add a press handler, copy the entry. */
export const SNACKBAR_CONFIG = {
  ERROR_CHARGER_LOCK_OFFLINE: standard('ERROR', 'snackbarMessages.errorChargerLockOffline'),
  ERROR_GENERIC: standard('ERROR', 'snackbarMessages.errorGeneric'),
  ERROR_HOLIDAY_LOCK: standard('ERROR', 'snackbarMessages.errorHolidayLock'),
  ERROR_NOT_ENOUGH_SOLAR: standard('ERROR', 'snackbarMessages.errorNotEnoughSolar'),
  ERROR_OFFLINE: standard('ERROR', 'snackbarMessages.errorOffline'),
  ERROR_REWARDS_DATA_SHARING: standard('ERROR', 'snackbarMessages.errorRewardsDataSharing'),
  ERROR_SOLAR_GRID: standard('ERROR', 'snackbarMessages.errorSolarGrid'),
  ERROR_SOLAR_OFF_PEAK_CONFLICT: standard('ERROR', 'snackbarMessages.errorSolarOffPeakConflict'),
  INFO_CAR_REMOVED: standard('INFO', 'snackbarMessages.infoCarRemoved'),
  INFO_REWARD_GONE: standard('INFO', 'rewardDetailScreen.notAvailable'),
  INFO_SCHEDULE_CHANGED: standard('INFO', 'snackbarMessages.infoScheduleChanged'),
  INFO_SCHEDULE_SELECT_DAY: standard('INFO', 'snackbarMessages.infoScheduleSelectDay'),
  SUCCESS_ACCOUNT_CLOSURE_CANCELLED: standard(
    'SUCCESS',
    'snackbarMessages.successAccountClosureCancelled',
  ),
  SUCCESS_ADDRESS_UPDATED: standard('SUCCESS', 'snackbarMessages.successAddressUpdated'),
  SUCCESS_CAR_LINKED: standard('SUCCESS', 'snackbarMessages.successCarLinked'),
  SUCCESS_CHARGE_SCHEDULED: standard(
    'SUCCESS',
    'snackbarMessages.successChargeScheduled',
    'schedule',
  ),
  SUCCESS_GENERIC: standard('SUCCESS', 'snackbarMessages.successGeneric'),
  SUCCESS_INPUT_COPIED: standard('SUCCESS', 'snackbarMessages.successInputCopied'),
  SUCCESS_LOCATION_UPDATED: standard('SUCCESS', 'snackbarMessages.successLocationUpdated'),
  SUCCESS_PASSWORD_CHANGED: standard('SUCCESS', 'snackbarMessages.successPasswordUpdated'),
  SUCCESS_RBT_OVERRIDE_SAVED: standard('SUCCESS', 'snackbarMessages.successRbtOverrideSaved'),
  SUCCESS_SCHEDULE_SAVED: standard('SUCCESS', 'snackbarMessages.successScheduleSaved'),
  SUCCESS_SOLAR_ONLY_GRID_DISABLED: standard(
    'SUCCESS',
    'snackbarMessages.successSolarOnlyGridDisabled',
  ),
  SUCCESS_VEHICLE_ADDED: standard('SUCCESS', 'snackbarMessages.successVehicleAdded'),
  UNABLE_TO_CHANGE_TIER: standard('INFO', 'snackbarMessages.unableToChangeRate'),
};

/**
 * The caller chooses the type here, so the same text can come as an error or as mere information.
 */
type VehicleOffline = { carMakeName?: string; onPress?: () => void; type: SnackbarType };

/** The standard messages that name something. */
export const SNACKBAR_CONFIG_GETTERS = {
  // A missing or empty `carMakeName` leads to the generic text, so no gap shows where the name
  // would be. With `onPress` set, the bar doesn't leave by itself while a screen reader is on.
  getErrorVehicleOffline: ({ carMakeName, onPress, type }: VehicleOffline): SnackbarConfig => ({
    type,
    onPress,
    message: carMakeName
      ? translate('snackbarMessages.errorVehicleOffline', { carMakeName })
      : translate('snackbarMessages.errorVehicleOfflineGeneric'),
  }),
  // The text is translated at the call and doesn't follow a later change of language.
  getInfoScheduleNoChanges: ({ defaultRbt }: { defaultRbt: string }): SnackbarConfig => ({
    type: 'INFO',
    message: translate('snackbarMessages.infoScheduleNoChanges', { defaultRbt }),
  }),
};
