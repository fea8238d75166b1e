import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";

export interface CallToAction extends NativeFlowRequest {
  analyticsLinkClick?: LinkClick;
}

export function follow(action: CallToAction): void {
  nativeFlowNavigationHandler.navigate(action);
  if (action.analyticsLinkClick) AnalyticsManager.sendRNLinkClick(action.analyticsLinkClick);
}
