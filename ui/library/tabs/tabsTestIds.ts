/*
 * Holds the test ids that the tab components set and the tests look up.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const TabsListTestIds = {
  ...createIdsMap(
    ["tabListContainer", "scrollableContainer", "fixedContainer", "contentScrollContainer", "content"],
    "TabsList",
  ),
  // Takes a label for a fixed tab and an index for a page, "1" being the second.
  getTabListId: (name: string) => getGeneratedTestID(name, "tab_list"),
};

export const TabsTestIds = {
  ...createIdsMap(["container", "tabLabelContainer", "tabLabel"], "Tabs"),
  getTabTestId: (name: string) => getGeneratedTestID(name, "tab"),
};
