/*
 * Keeps the test ids of the lander's cards, one map for each card, with a separate word for each
 * map.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const wirelessAccountLockTestIds = {
  WAL_CONFIRMATION_SWIPE_TO_CARD: createIdsMap(["termsContainer", "termsText", "termsLink"], "WalSwipeCard"),
  WAL_ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD: createIdsMap(
    ["carousel", "carouselItemWrapper"],
    "WalFocusedAdvantages",
  ),
  WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD: createIdsMap(["iconContainer"], "WalListAdvantages"),
};
