import { applicationId } from 'expo-application';

/** The app's bundle id; a browser has none of its own. */
export const bundleId = applicationId ?? 'orvane.browser';
