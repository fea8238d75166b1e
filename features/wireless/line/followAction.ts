import type { LinkClick } from "@quarvel/core/analytics";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import type { PageLine } from "./pageLine";

/** A button or row that the server describes. */
export interface LineAction {
  title?: string;
  cta?: NativeFlowRequest;
  linkClick?: LinkClick;
}

/** Reports the press and follows it, for the line of the page that it stands on. */
export function followAction({ cta, linkClick }: LineAction, line: PageLine): void {
  reportClick(linkClick);
  if (cta) nativeFlowNavigationHandler.navigate({ ...cta, ...line });
}
