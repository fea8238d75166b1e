import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { PageSubject } from "@quarvel/frame/pages/subject";

export interface LinkReport {
  linkName?: string;
  linkPosition?: string;
  linkDestinationUrl?: string;
  "&&products"?: string;
  "&&events"?: string;
}

/** A button or link of a card: its words, where it leads, and what is reported of a press. */
export interface HubLink extends NativeFlowRequest {
  adb_reporting?: LinkReport;
}

export function getLinkClickParams(report: LinkReport = {}) {
  const { linkName = "", linkDestinationUrl = "", linkPosition = LinkPosition.BODY } = report;
  const optionalData = { "&&products": report["&&products"], "&&events": report["&&events"] };
  return { linkName, linkDestinationUrl, linkPosition, optionalData };
}

/** Follows it for the line that its page is about, unless it names one itself. */
export function followLink(link: HubLink, line: PageSubject): void {
  AnalyticsManager.sendRNLinkClick(getLinkClickParams(link.adb_reporting));
  nativeFlowNavigationHandler.navigate({ ...line, ...link });
}
