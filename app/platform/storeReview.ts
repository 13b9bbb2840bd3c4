import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone ask for a review in the app. Where it can't, nothing happens. */
export async function requestStoreReview() {
  if (await isAvailableAsync()) await requestReview();
}
