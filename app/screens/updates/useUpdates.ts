import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { getIsInDevMode } from '#/config/build';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { findUpdate, getRunningUpdateLabel, installUpdate, useDownload } from '#/platform/updates';
import { setCodePushUpdateLabel } from '#/redux/device/slice';
import { logError, setTag, TAGS } from '#/utils/crashReporting';
import { useMount } from '#/utils/hooks/useMount';
import { useReturn } from '#/utils/hooks/useReturn';
import { netInfoStore } from '#/utils/stores/netInfoStore';

const text = (name: 'title' | 'mandatoryUpdateMessage' | 'optionalUpdateMessage') =>
  translate(`codePushDialog.${name}`);

/** The question or the download is still open: coming back to the app doesn't ask anew. */
let isOffered = false;
/** The last look has failed, or its offer has no answer: the next return looks again, however soon. */
let isDue = false;
/** The bundle that the user didn't want now: it is offered again after the next start. */
let putOff: string | undefined;

/** Without a network nothing was looked for, and the next return looks again. */
const reportFailedLook = (error: unknown) => {
  if (netInfoStore.getState().isInternetReachable) logError(error);
};

/** Offers a newer bundle; one that must be installed can't be put off. */
async function offerUpdate() {
  isDue = true;
  const update = await findUpdate();
  isDue = false;
  if (!update || isOffered) return;
  if (!update.isMandatory && update.id === putOff) return;
  isOffered = true;
  const close = () => {
    isOffered = false;
    isDue = true;
  };
  const install = () =>
    installUpdate()
      .catch((error) => {
        logError(error);
        SnackbarProvider.showFailure(error);
      })
      .finally(close);
  const ignore = () => {
    putOff = update.id;
    close();
  };
  if (update.isMandatory) {
    const label = translate('codePushDialog.mandatoryContinueButtonLabel');
    const buttons = [{ text: label, onPress: install }];
    showAlert(text('title'), text('mandatoryUpdateMessage'), buttons, close);
    return;
  }
  const buttons = [
    { text: translate('codePushDialog.optionalIgnoreButtonLabel'), onPress: ignore },
    { text: translate('codePushDialog.optionalInstallButtonLabel'), onPress: install },
  ];
  showAlert(text('title'), text('optionalUpdateMessage'), buttons, close);
}

/** Looks for updates at the start and when the app has been away for a while; tells of a download. */
export function useUpdates() {
  const dispatch = useDispatch();
  const look = useCallback(() => {
    if (!getIsInDevMode()) offerUpdate().catch(reportFailedLook);
  }, []);
  useReturn((isBrief) => {
    if (!isBrief || isDue) look();
  });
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
