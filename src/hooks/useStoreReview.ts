import { useFocusEffect } from "expo-router";
import { STORE_REVIEW } from "@/core/constants";
import { addStoreReview, getStoreReview } from "@/core/storage";
import { useStoreGames } from "@/core/stores";
import { isStoreReviewAvailable, requestStoreReview } from "@/platform/storeReview";

/** Asks for a review in the store once for each mark that the number of games reaches. */
export async function askForReview() {
  if (!(await isStoreReviewAvailable())) return;
  const marks = getStoreReview() ?? STORE_REVIEW;
  const count = useStoreGames.getState().games.length;
  const reached = marks.find((mark) => mark.number === count && !mark.wasShown);
  if (reached) requestStoreReview();
  addStoreReview(marks.map((mark) => (mark === reached ? { ...mark, wasShown: true } : mark)));
}

export function useStoreReview() {
  useFocusEffect(onFocus);
}

function onFocus() {
  askForReview();
}
