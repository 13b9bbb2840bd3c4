type InstallData = { status: string; isFirstLaunch: boolean; link?: string };

/**
 * The install-attribution service. Its client starts only with the key of a paid account, so this
 * place stays empty until there is one: the device has no attribution id and no install data comes.
 */
export const attribution = {
  start: (_onInstallData: (data: InstallData) => void) => {},
  getDeviceId: async (): Promise<string | undefined> => undefined,
  logEvent: (_name: string, _properties: Record<string, unknown>) => {},
};
