import { analyticsHandler, EVENTS, LinkPosition, PageName, PRODUCTS } from "@quarvel/core/analytics";
import { createIdsMap } from "@quarvel/core/utils/pure";
import {
  accountOverviewModel,
  createClickImpressionWithUpdatedCardIndex,
  type TemplateClick,
} from "@quarvel/features/account-overview/analytics";

export const internetCardTestIds = createIdsMap(["container", "linksContainer"], "InternetCard");

/** Reports a tap on one of the internet card's links. */
export function sendWbbLinkClick(click: TemplateClick = {}, templateIndex: number | string = -1): void {
  const products = click[PRODUCTS];
  analyticsHandler.trackLinkClick(
    { linkName: click.linkName ?? "", linkPosition: click.linkPosition ?? LinkPosition.BODY },
    {
      linkDestinationUrl: click.linkDestinationUrl,
      [PRODUCTS]: products && createClickImpressionWithUpdatedCardIndex(products, templateIndex),
      [EVENTS]: click[EVENTS],
    },
    accountOverviewModel({ pageName: PageName.ACCOUNT_OVERVIEW_PAGE }),
  );
}
