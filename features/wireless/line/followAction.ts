import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { PageLine } from "./pageLine";

/** A button or row that the server describes. */
export interface LineAction {
  title?: string;
  cta?: NativeFlowRequest;
  linkClick?: LinkClick;
}

/** Reports the press and follows it, for the line of the page that it stands on. */
export function followAction({ cta, linkClick }: LineAction, line: PageLine): void {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
  if (cta) nativeFlowNavigationHandler.navigate({ ...cta, ...line });
}
