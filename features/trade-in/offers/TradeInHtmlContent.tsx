import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import type { TradeInStepProps } from "./types";

/** A page of the partner's, such as where to find an IMEI. */
export function TradeInHtmlContent({ routeParams }: TradeInStepProps) {
  usePageLoad(routeParams.pageLoad);
  return (
    <Page>
      <HtmlRenderContent htmlText={routeParams.htmlContent} />
    </Page>
  );
}
