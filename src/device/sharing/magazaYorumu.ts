import * as StoreReview from 'expo-store-review';

/** Asks the reader to rate the app, where the store lets it. */
export async function magazaYorumuIste() {
  if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
}
