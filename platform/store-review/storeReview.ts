import * as StoreReview from "expo-store-review";

/** Asks for a rating in the app's store; false where the system shows no such question. */
export async function requestReview(): Promise<boolean> {
  if (!(await StoreReview.hasAction())) return false;
  return StoreReview.requestReview().then(
    () => true,
    () => false,
  );
}
