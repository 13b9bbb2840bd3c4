import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';

const TYPES = ['ERROR', 'WARNING', 'INFO', 'SUCCESS'] as const;

/** Shows the first of a car's messages, which is the most important one. */
export function handleErrorMessages([first]: DeviceErrorMessage[]) {
  if (!first) return;
  SnackbarProvider.show({
    type: TYPES.find((type) => type === first.category) ?? 'INFO',
    title: first.short_text_title,
    message: first.short_text_body,
    onPress: () => navigate(AppStackRouteNames.NotificationDetails, { notificationId: first.id }),
  });
}
