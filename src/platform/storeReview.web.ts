/**
 * Resolves to false, as a browser has no store to ask.
 */
export const isStoreReviewAvailable = () => Promise.resolve(false);

export function requestStoreReview() {}
