/*
 * Holds the ids that the protection card, its question sheet and their reports have in common.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

/**
 * Showing, hiding and rendering the classic sheet all use this one id and have to agree on it.
 */
export const FIBER_ADDONS_FAQ_MODAL_ID = "FIBER_ADDONS_FAQ_MODAL_ID";
export const HOME_TECH_PROTECTION_FAQ_MODAL_PAGE_URL =
  "/myquarvelapp/virtual/buy/internet/hometechprotectionfaq/modal";

export const fiberAddonsHomeTechProtectionCardTestIds = createIdsMap(
  ["imageAndTextsContainer", "descriptionLink", "buttonContainer", "seeOurFaqLine"],
  "FiberAddonsHomeTechProtectionCard",
);

export const fiberAddonsFaqModalTestId = createIdsMap(
  ["scrollView", "topDivider", "bottomDivider", "headerContainer", "faqContainer", "footer"],
  "FiberAddonsFaqModal",
);
