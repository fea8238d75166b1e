/*
 * Follows a pressed link: the click is reported first, then the app navigates. Either part may be
 * missing and is skipped, so a link with neither does nothing.
 */
import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";

/** What the server says of something that can be pressed. */
export interface CardLink {
  cta?: NativeFlowRequest;
  analytics?: { linkClick?: ImpressionClick };
}

export function followCardLink({ cta, analytics }: CardLink): void {
  if (analytics?.linkClick) AnalyticsManager.sendRNImpressionClick(analytics.linkClick);
  if (cta) nativeFlowNavigationHandler.navigate(cta);
}
