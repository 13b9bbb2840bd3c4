import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import * as Device from 'expo-device';
import { I18nManager, Platform, Settings } from 'react-native';

/** The phone's own name of its locale, such as en_GB. */
export function getDeviceLocale(): string | undefined {
  if (Platform.OS === 'android') return I18nManager.getConstants().localeIdentifier ?? undefined;
  return Settings.get('AppleLocale') ?? Settings.get('AppleLanguages')?.[0];
}

export const getUniqueDeviceId = async () =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');

export const deviceName = Device.modelName ?? 'unknown';
export const osVersion = Device.osVersion ?? 'unknown';
