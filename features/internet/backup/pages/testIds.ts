/*
 * Builds the test ids for the backup pages, one map for each group of elements. The listed names
 * are the keys by which an id is read, so renaming one means changing the places that read it too.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const IBActivationTestIds = createIdsMap(
  [
    "headerTitle",
    "headerDescription",
    "contentTitle",
    "contentCTA",
    "cardTitle",
    "cardDescription",
    "footerTitle",
    "footerDescription",
    "checkbox",
    "swipeButton",
    "textContainer",
    "cardContainer",
  ],
  "IBActivation",
);
export const IBDetailsTestIds = createIdsMap(
  ["card", "childComponent", "image", "title", "description"],
  "IBDetails",
);
export const IBSettingsHeaderTestIds = createIdsMap(
  ["title", "description", "permissionsCTALabel"],
  "IBSettingsHeader",
);
export const IBDevicesListTestIds = createIdsMap(["subTitle", "label"], "IBDevicesList");
export const IBSettingsToggleModalTestIds = createIdsMap(["title", "body"], "IBSettingsToggleModal");
