/*
 * Builds the test ids of the sales blocks and of the selection card, each map from its own list of
 * names.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const vozidiSalesTestIds = createIdsMap(
  [
    "imageBannerContainer",
    "imageBanner",
    "modalContent",
    "bottomsheetCloseBtn",
    "selectionList",
    "headerTestId",
  ],
  "VozidiSales",
);

export const dialogFlowTestIds = createIdsMap(
  ["selectionCardList", "selectionCardToggle", "selectionCardMultiSubmit"],
  "VozidiDialogFlowTestIds",
);
