import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { openAppSettings } from '#/platform/appSettings';

/** Only the phone's settings can allow the position now: offers the way there. */
export const showPermissionsBlockedAlert = () =>
  showAlert(translate('locationAccess.title'), translate('locationAccess.body'), [
    { text: translate('locationAccess.buttonCancel') },
    { text: translate('locationAccess.buttonSettings'), onPress: openAppSettings },
  ]);
