import { openInbox as open } from 'react-native-email-link';
import { translate } from '#/i18n/translator';

/** Opens the mail app; whoever has several chooses. Without one, nothing happens. */
export const openInbox = () =>
  open({
    title: translate('chargeSessionExport.buttonTitleSuccess'),
    // An iPhone's list would have an English question and button.
    message: '',
    cancelLabel: translate('Cancel'),
  }).catch(() => {});
