/*
 * Shows a title and a piece of HTML that both come ready in the route params, so the page itself
 * loads nothing.
 */
import { PageName } from "@quarvel/core/analytics";
import { pageLoad } from "@quarvel/features/upgrade/order/items";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { Words } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";

/** Small print in full length. */
export function LegalDetailsPage({ route }: Pick<ScreenProps<"LegalDetailsPage">, "route">) {
  const { title, htmlContent, pageName = PageName.LEGAL_DETAILS_PAGE } = route.params;
  // Reports again if pageName changes while the page stays mounted; useLongLegal passes none, so
  // its visits go under the default.
  useEffect(() => pageLoad(pageName), [pageName]);
  return (
    <Page>
      <Words isTitle styleName="headingLgBold" text={title} />
      <HtmlRenderContent htmlText={htmlContent} />
    </Page>
  );
}
