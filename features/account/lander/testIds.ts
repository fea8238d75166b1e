/*
 * Builds the test IDs of the lander's two cards from an element's name and its card's name, so
 * equal element names can stand on different cards.
 */
import { setTestID } from "@quarvel/core/utils/pure";

export const accountLanderBanInFocusCardServicesListTestId = setTestID(
  "services_list",
  "account_lander_ban_in_focus_card",
);
export const accountLanderWalCardChevronTestId = setTestID("chevron", "account_lander_wal_card");
export const accountLanderWalCardIconLockedTestId = setTestID("iconLocked", "account_lander_wal_card");
export const accountLanderWalCardIconUnlockedTestId = setTestID("iconUnlocked", "account_lander_wal_card");
