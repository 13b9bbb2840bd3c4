import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';

export const showSaveFailure = () =>
  SnackbarProvider.show({
    type: 'ERROR',
    message: translate('errorMessage.errorUpdatingLocation'),
  });
