import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useMount } from '#/utils/hooks/useMount';

/**
 * Says once, when a form opens, that a part of it is filled in already. What a link has told that
 * nobody vouches for may be wrong, and isn't passed off as known.
 */
export function usePrefilledDataSnackbar(isPrefilled: boolean, message: string, isSure = true) {
  useMount(() => {
    if (!isPrefilled) return;
    SnackbarProvider.show(
      isSure
        ? { message, type: 'SUCCESS' }
        : { message: translate('createAccount.linkData'), type: 'INFO' },
    );
  });
}
