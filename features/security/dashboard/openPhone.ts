/*
 * Reports a pressed phone's link click, if it carries one, and then opens the details screen for
 * its line number.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { MsdbStackScreenName } from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { DeviceData } from "./cardData";

export function openPhone({ lineNumber, linkClick }: DeviceData): void {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
  rootNavigation.navigate(MsdbStackScreenName.MSDB_DEVICE_DETAILS, { lineNumber });
}
