/*
 * Turns the click data that came with a template card into one link-click event for the analytics
 * handler. The card's place on the page is written into the products string first, by the same
 * helper that prepares impression strings. The account overview's page model goes along as the
 * last argument.
 */
import { analyticsHandler, EVENTS, PRODUCTS, TEMPLATE_INDEX } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { accountOverviewModel } from "./accountOverviewModel";

export const DEFAULT_LINK_DESTINATION_URL = "initialfeed";

/** What the server wants reported of a tap on a template card. */
export interface TemplateClick {
  "&&products"?: string;
  "&&events"?: string;
  linkDestinationUrl?: string;
  linkPosition?: string;
  linkName?: string;
  segmentId?: string;
  variationId?: string;
  inventorySpaceId?: string;
  contentProductGroup?: string;
  contentId?: string;
}

/** Only the app knows where on the page a card came to stand. */
export const createClickImpressionWithUpdatedCardIndex = (
  products: string,
  cardIndex: number | string,
): string => products.replace(TEMPLATE_INDEX, String(cardIndex));

export class AoTemplateCardAnalytics {
  /**
   * Gaps are filled with ??, so only null and undefined get a default: an empty linkDestinationUrl
   * is sent as it is. Without a cardIndex the slot becomes "0".
   */
  reportLinkClick(click: TemplateClick, cardIndex?: number | string): void {
    logger.info("reporting AO template card link click");
    analyticsHandler.trackLinkClick(
      { linkPosition: click.linkPosition ?? "", linkName: click.linkName ?? "" },
      {
        [PRODUCTS]: createClickImpressionWithUpdatedCardIndex(click[PRODUCTS] ?? "", cardIndex ?? "0"),
        [EVENTS]: click[EVENTS] ?? "",
        linkDestinationUrl: click.linkDestinationUrl ?? DEFAULT_LINK_DESTINATION_URL,
        segmentId: click.segmentId ?? "",
        variationId: click.variationId ?? "",
        inventorySpaceId: click.inventorySpaceId ?? "",
        contentProductGroup: click.contentProductGroup ?? "",
        contentId: click.contentId ?? "",
      },
      accountOverviewModel(),
    );
  }
}
