import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { getIsInDevMode } from '#/config/build';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { findUpdate, getRunningUpdateLabel, installUpdate, useDownload } from '#/platform/updates';
import { setCodePushUpdateLabel } from '#/redux/device/slice';
import { logError, setTag, TAGS } from '#/utils/crashReporting';
import { useAppState } from '#/utils/hooks/useAppState';
import { useMount } from '#/utils/hooks/useMount';

const text = (name: 'title' | 'mandatoryUpdateMessage' | 'optionalUpdateMessage') =>
  translate(`codePushDialog.${name}`);

/** The question or the download is still open: coming back to the app doesn't ask anew. */
let isOffered = false;

/** Offers a newer bundle; one that must be installed can't be put off. */
async function offerUpdate() {
  const update = await findUpdate();
  if (!update || isOffered) return;
  isOffered = true;
  const close = () => {
    isOffered = false;
  };
  const install = () => installUpdate().catch(logError).finally(close);
  if (update.isMandatory) {
    const label = translate('codePushDialog.mandatoryContinueButtonLabel');
    showAlert(text('title'), text('mandatoryUpdateMessage'), [{ text: label, onPress: install }]);
    return;
  }
  showAlert(text('title'), text('optionalUpdateMessage'), [
    { text: translate('codePushDialog.optionalIgnoreButtonLabel'), onPress: close },
    { text: translate('codePushDialog.optionalInstallButtonLabel'), onPress: install },
  ]);
}

/** Looks for updates at the start and each time the app comes back; tells of a download. */
export function useUpdates() {
  const dispatch = useDispatch();
  const look = useCallback(() => {
    if (!getIsInDevMode()) offerUpdate().catch(logError);
  }, []);
  useAppState({ onForeground: look });
  useMount(() => {
    const codePushUpdateLabel = getRunningUpdateLabel();
    if (codePushUpdateLabel) {
      dispatch(setCodePushUpdateLabel({ codePushUpdateLabel }));
      setTag(TAGS.jsBundle, codePushUpdateLabel);
    }
    look();
  });
  return useDownload();
}
