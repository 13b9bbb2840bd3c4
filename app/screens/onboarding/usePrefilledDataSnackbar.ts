import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { useMount } from '#/utils/hooks/useMount';

/** Says once, when a form opens, that a part of it is filled in already. */
export function usePrefilledDataSnackbar(isPrefilled: boolean, message: string) {
  useMount(() => {
    if (isPrefilled) SnackbarProvider.show({ message, type: 'SUCCESS' });
  });
}
