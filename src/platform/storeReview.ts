import { isAvailableAsync, requestReview } from "expo-store-review";

export const isStoreReviewAvailable = () => isAvailableAsync().catch(() => false);

/** Shows the store's own review request; the store decides whether the player sees it. */
export function requestStoreReview() {
  requestReview().catch(() => {});
}
