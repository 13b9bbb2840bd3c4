import { showAlert } from './alert';

/** Most browsers have no share sheet: then a dialog shows what would be shared. */
export const shareText = (message: string) =>
  new Promise<boolean>((resolve) => {
    showAlert('', message, [{ text: 'OK', onPress: () => resolve(true) }]);
  });
