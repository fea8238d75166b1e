/*
 * Builds the test ids for the header's parts. Those of the title and the back label are made from
 * the text that is shown, so they change with its wording and language.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const TITLE_ELEMENT = "app_header_title_element";

export const headerTestIds = {
  headerTitle: (name = "headerText") => getGeneratedTestID(name, TITLE_ELEMENT),
  backButtonLabel: (name = "backBtnText") => getGeneratedTestID(name, TITLE_ELEMENT),
  headerCancelBtn: getGeneratedTestID("headerCancelBtn", TITLE_ELEMENT),
  backButtonIconID: getGeneratedTestID("headerBackButtonIcon"),
};

export const headerRightButtonsTestIds = createIdsMap(["headerButtonsContainer"], "headerButtonsContainer");

export const appHeaderTestIds = createIdsMap(["searchBarSafeAreaView", "backButton"], "Search");
