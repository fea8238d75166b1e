/*
 * Carries out a tapped action by handing it to the native flow handler and then reporting the
 * click.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { reportClick } from "@quarvel/frame/pages/plain-page";

export interface CallToAction extends NativeFlowRequest {
  analyticsLinkClick?: LinkClick;
}

/**
 * The report is made even when the action has no `analyticsLinkClick`; it then gets undefined.
 */
export function follow(action: CallToAction): void {
  nativeFlowNavigationHandler.navigate(action);
  reportClick(action.analyticsLinkClick);
}
