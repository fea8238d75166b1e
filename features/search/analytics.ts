/*
 * Turns what a customer does in the search flyout into analytics events. Opening a result is sent
 * as a form response that describes both the tapped row and everything listed around it; removing
 * one history item or clearing the history is sent as a link click. The functions return nothing
 * and keep no state.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import type { SearchItem } from "./history";
import type { FlyoutSection } from "./sections";

const SearchAnalyticsEventCodes = {
  GBL_SEARCH_TEXT_SUBMIT: "GBL_Search_Text_Submit",
  GBL_SEARCH_NATIVE_RESULT_CLICK_SUBMIT: "GBL_Search_Native_Result_Click_Submit",
} as const;

const SEARCH_PAGE = "/myquarvelapp/virtual/search";

interface ResultClick {
  item: SearchItem;
  /** In its section, counted from 1. */
  position: number;
  /**
   * The section that holds the tapped row, while `shown` lists the sections on screen, this one
   * included.
   */
  section: FlyoutSection;
  shown: FlyoutSection[];
  searchTerm: string;
}

/**
 * The flag is read at each call and picks the event code. Types are joined and rows are added up
 * over the shown sections: types `A` and `B` with 3 and 2 rows give `A~B` and a count of `5`.
 */
export function sendResultClickAnalytics({ item, position, section, shown, searchTerm }: ResultClick): void {
  AnalyticsManager.sendRNFormResponse({
    eventCode: featureFlagsManager.getFeatureFlag("SVC_ENABLE_NEW_SEARCH")
      ? SearchAnalyticsEventCodes.GBL_SEARCH_TEXT_SUBMIT
      : SearchAnalyticsEventCodes.GBL_SEARCH_NATIVE_RESULT_CLICK_SUBMIT,
    statusCode: "0",
    successFlag: 1,
    linkName: item.label,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: item.destinationUrl,
    optionalData: {
      searchTerm,
      searchResultsType: shown.map(({ type }) => type).join("~"),
      linkDisplayedItemCount: String(shown.reduce((count, { data }) => count + data.length, 0)),
      searchResultPosition: String(position),
      searchSectionTitle: section.title,
    },
  });
}

/**
 * `position` is sent as given, so the caller must count from 1. The destination is the search page
 * itself, as removing an item leads nowhere else.
 */
export function sendDeleteItemAnalyticsEvent(label: string, position: number): void {
  AnalyticsManager.sendRNLinkClick({
    linkName: "Remove search history item",
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: SEARCH_PAGE,
    optionalData: { searchResultLabel: label, searchResultPosition: String(position) },
  });
}

export function sendDeleteAllAnalyticsEvent(): void {
  AnalyticsManager.sendRNLinkClick({
    linkName: "Clear search history",
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: SEARCH_PAGE,
  });
}
