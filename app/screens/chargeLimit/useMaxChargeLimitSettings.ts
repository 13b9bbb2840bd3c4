import { useRef, useState } from 'react';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { vibrateLight } from '#/platform/haptics';
import { useChargeSettingsQuery, usePatchChargeSettingsQuery } from './queries';

const SLIDER_HAPTIC_FEEDBACK_INTERVAL = 10;

/** The battery level at which a car stops charging, as it is stored and as it is being changed. */
export function useMaxChargeLimitSettings({ vehicleId }: { vehicleId?: number }) {
  const { isDemoMode } = useDemoMode();
  const navigation = useAppStackNavigation();
  const settings = useChargeSettingsQuery({ vehicleId, isDemoMode });
  /** What the user has moved the limit to. */
  const [moved, setMoved] = useState<number>();
  const maxLimit = moved ?? (settings.data?.max_charge_percent || undefined);

  const save = usePatchChargeSettingsQuery({
    onSuccess: () => {
      if (navigation.isFocused()) {
        navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });
      }
      SnackbarProvider.show({
        type: 'SUCCESS',
        message: translate('snackbarMessages.successMaxChargeLimit'),
      });
    },
    // Here the page says it.
    onError: () => {
      if (navigation.isFocused()) return;
      SnackbarProvider.show({
        type: 'ERROR',
        message: translate('snackbarMessages.errorMaxChargeLimit'),
        onPress: () => latest.current(),
      });
    },
  });
  const updateMaxChargeLimit = () => {
    if (maxLimit && vehicleId) save.mutate({ maxChargePercent: maxLimit, vehicleId });
  };
  // A retry from the message sends the limit of that moment.
  const latest = useRef(updateMaxChargeLimit);
  latest.current = updateMaxChargeLimit;

  const unsavedChanges = moved !== undefined && moved !== settings.data?.max_charge_percent;

  return {
    enabled: settings.data?.toggle_features?.includes('ENABLE_MAX_CHARGING_LIMIT') ?? false,
    maxLimit,
    unsavedChanges,
    // A limit may have been saved although the answer was lost.
    hasFailed: save.isError && unsavedChanges,
    isLoading: save.isPending,
    settings,
    updateMaxChargeLimit,
    handleValueChange: (value: number) => {
      // It would be lost: the screen closes with what is being saved.
      if (save.isPending) return;
      if (value !== maxLimit && value % SLIDER_HAPTIC_FEEDBACK_INTERVAL === 0) vibrateLight();
      setMoved(value);
      if (save.isError) save.reset();
    },
  };
}
