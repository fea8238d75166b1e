/*
 * Gives an account's categories in their order, leaving out the network one unless its feature
 * flag is on.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { type AccountPreference, type CategoryPreference, NETWORK_CATEGORY } from "../preferences";

export function useShownCategories({ categories }: AccountPreference): CategoryPreference[] {
  const hasNetwork = useFeatureFlagEnabled("SVC_ENABLE_NETWORK_NOTIFICATION_CATEGORY");
  return categories.filter(({ categoryId }) => hasNetwork || categoryId !== NETWORK_CATEGORY);
}
