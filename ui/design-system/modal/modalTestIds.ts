/*
 * Test ids for the grabber and the popup's close icon.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const bottomSheetTestIds = createIdsMap(["GRABBER"], "bottomSheet");
export const popupModalBarTestIds = createIdsMap(["CLOSE_ICON"], "popupModalBar");
