/*
 * Makes the test ids for the search header and flyout; a result's id is made from its text, or
 * from a fixed phrase when none is given.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const searchHeaderTestIds = createIdsMap(
  ["cancelBtn", "textInput", "searchBarContainer", "clearBtn", "loadingLottieAnimation"],
  "SearchHeader",
);

export const searchFlyoutTestIds = createIdsMap(
  ["removeItem", "internalTextTestId", "searchModal", "searchPanel"],
  "SearchFlyout",
);

export const getSearchFlyoutTestIdByText = (text = "result title") =>
  getGeneratedTestID(text, "SearchFlyout");
