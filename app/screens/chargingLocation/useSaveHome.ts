import { useNavigation } from '@react-navigation/native';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { OutcomeUnknown } from '#/utils/rest/errors';
import { useUpdateHomeChargingLocation } from './queries';

/** Saves the place that a map shows, then goes on; a failure is told, and the user stays. */
export function useSaveHome(goOn: () => void) {
  const navigation = useNavigation();
  return useUpdateHomeChargingLocation({
    onSuccess: () => {
      // An earlier failure is no longer true.
      SnackbarProvider.hide();
      if (navigation.isFocused()) goOn();
    },
    onError: (error) =>
      SnackbarProvider.show({
        type: 'ERROR',
        message:
          error instanceof OutcomeUnknown
            ? error.message
            : translate('errorMessage.errorUpdatingLocation'),
      }),
  });
}
