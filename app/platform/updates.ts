import * as Updates from 'expo-updates';

export type Download = { isDownloading: boolean; progress: number | null };

/** The label of the downloaded update that runs, if it isn't the bundle that was installed. */
export const getRunningUpdateLabel = () =>
  Updates.isEnabled && !Updates.isEmbeddedLaunch ? Updates.updateId?.slice(0, 8) : undefined;

type Manifest = { id?: string; extra?: { expoClient?: { extra?: { isMandatory?: boolean } } } };

/** Looks for a newer bundle. Its app configuration tells whether the user may put it off. */
export async function findUpdate() {
  if (!Updates.isEnabled) return undefined;
  const found = await Updates.checkForUpdateAsync();
  if (!found.isAvailable) return undefined;
  const { id, extra } = found.manifest as Manifest;
  return { id, isMandatory: extra?.expoClient?.extra?.isMandatory === true };
}

/** Downloads the newer bundle and starts the app anew with it. */
export async function installUpdate() {
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}

export function useDownload(): Download {
  const { isDownloading, downloadProgress } = Updates.useUpdates();
  return { isDownloading, progress: downloadProgress ?? null };
}
