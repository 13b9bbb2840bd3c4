export const getDeviceLocale = (): string | undefined => navigator.language.replace('-', '_');

export const getUniqueDeviceId = async () => 'browser';

export const deviceName = 'Browser';
export const osVersion = navigator.userAgent;
