import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts that stay on the device. Nothing secret goes here: see secureStore. */
export const getPreference = (key: string) => AsyncStorage.getItem(key);
export const setPreference = (key: string, value: string) => AsyncStorage.setItem(key, value);
export const removePreference = (key: string) => AsyncStorage.removeItem(key);
