export const getDeviceLocale = (): string | undefined => navigator.language.replace('-', '_');

export const getUniqueDeviceId = async () => 'browser';
