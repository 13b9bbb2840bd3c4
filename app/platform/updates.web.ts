// A browser always runs the newest bundle.
import type { Download } from './updates';

export const getRunningUpdateLabel = () => undefined;

export const findUpdate = async (): Promise<{ id?: string; isMandatory: boolean } | undefined> =>
  undefined;

export const installUpdate = async () => {};

const NONE: Download = { isDownloading: false, progress: null };
export const useDownload = () => NONE;
