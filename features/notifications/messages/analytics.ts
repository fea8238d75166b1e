import {
  AnalyticsManager,
  FlowCodeValues,
  FriendlyName,
  LineOfBusinessValues,
  type LinkClick,
  LinkPosition,
  PageFunctionCategoryName,
  type PageLoad,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import type { RequestStatus } from "./loading";
import { selectExtendedData } from "./state";

// The records here stand in where the back end has brought none.
const records = () => getAppSelector(selectExtendedData)?.analytics;

const fallbackPageLoad = (page: PageName): PageLoad => ({
  friendlyPageName: FriendlyName[page],
  locationUrl: PageUrl[page],
  pageFunction: PageFunctionCategoryName.SERVICE,
  lineOfBusiness: LineOfBusinessValues.GENERAL,
  flowCode: FlowCodeValues.CASPERY,
});

const extendedDataRetryLinkClick: LinkClick = {
  linkName: "retry",
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: PageUrl[PageName.MESSAGE_CENTER_MAIN],
};

/** With `byServerAlone`, a page that the server doesn't describe is none to report. */
export function reportInboxShown(byServerAlone = false): void {
  const own = byServerAlone ? undefined : fallbackPageLoad(PageName.MESSAGE_CENTER_MAIN);
  AnalyticsManager.sendRNPageLoad(records()?.messageCenterPage?.pageLoad ?? own);
}

export function reportMessageShown(): void {
  AnalyticsManager.sendRNPageLoad(
    records()?.expandedViewPage?.pageLoad ?? fallbackPageLoad(PageName.MESSAGE_CENTER_EXPANDED_VIEW),
  );
}

export function reportErrorSystemEvent(status?: RequestStatus): void {
  AnalyticsManager.sendRNSystemEvent({
    eventCode: "myQuarvel_Native_System_Generic_Error_Display",
    statusCode: String(status ?? "-1"),
    successFlag: 0,
  });
}

export function reportRetry(): void {
  AnalyticsManager.sendRNLinkClick(
    records()?.messageCenterPage?.errorRetryClick ?? extendedDataRetryLinkClick,
  );
}

export function reportLinkClick(link: LinkClick): void {
  AnalyticsManager.sendRNLinkClick({
    linkPosition: LinkPosition.BODY,
    ...records()?.expandedViewPage?.linkClick,
    ...link,
  });
}
