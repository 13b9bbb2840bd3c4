import { requireOptionalNativeModule } from 'expo';

type WebStorage = { clear: () => Promise<void> };

/** Deletes what web pages have stored. Only Android keeps it beyond a page. */
export const clearWebStorage = async () =>
  requireOptionalNativeModule<WebStorage>('WebStorage')?.clear();
