import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

const OPTIONS = { keychainService: 'myKeychain' };

/** Texts that the phone keeps encrypted. */
export const getSecret = (key: string) => getItemAsync(key, OPTIONS);
export const setSecret = (key: string, value: string) => setItemAsync(key, value, OPTIONS);
export const removeSecret = (key: string) => deleteItemAsync(key, OPTIONS);
