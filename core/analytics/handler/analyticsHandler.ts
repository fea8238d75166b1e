/*
 * Translates page models, product strings and loose option objects into the events of
 * AnalyticsManager. Each track method merges its sources, strips redundant fields and passes the
 * result on. A page load goes first and the impressions from its product string follow, because
 * they depend on what the page load leaves in checks/repeats. The handler keeps no state of its
 * own.
 */
import { AnalyticsManager } from "../AnalyticsManager";
import { assignOptionalExtraData, parseAdobeProductString } from "../checks/productString";
import { isRepeatedImpression, updatePrevImpressionData } from "../checks/repeats";
import { neverFailing } from "../neverFailing";
import { presentFields } from "../presentFields";
import type { FormResponse, Impression, OptionalData, PageModel, ReportField } from "../types";
import { addToCardEvents, EVENTS, PRODUCTS, upgradeSubmitEvents } from "../vocabulary/fields";
import { PageName } from "../vocabulary/pages";
import {
  removeFieldsRedundantForAllMorvaskEvents,
  removeFieldsRedundantForPageLoad,
  removeRedundantFieldsForMorvaskFormResponse,
} from "./redundantFields";

export interface Link {
  linkName?: string;
  linkPosition?: string;
}

/**
 * Falsy values, 0 among them, become an empty string.
 */
const textOf = (value: unknown): string => (value ? String(value) : "");

/** Pages on which a submitted product is an order. */
const PRODUCT_EVENTS: Record<string, string> = {
  [PageName.CHOOSE_NEW_DEVICE]: addToCardEvents,
  [PageName.CHOOSE_CURRENT_DEVICE]: upgradeSubmitEvents,
};

/** The older way to report: takes page models and product strings and makes the manager's events of them. */
export class AnalyticsHandler {
  trackLinkClick = neverFailing((link: Link = {}, data: OptionalData = {}, pageModel?: PageModel): void => {
    // What the caller passes for this click overrides the page's values.
    const all = { ...pageModel?.optionalData, ...presentFields(data) };
    const optionalData = removeFieldsRedundantForAllMorvaskEvents(all);
    // A product string means that a card was pressed, so the click goes out as an impression click
    // instead of a plain one.
    if (data[PRODUCTS]) {
      this.sendImpressionLinkClick(String(data[PRODUCTS]), optionalData, data, link);
      return;
    }
    const { linkName, linkPosition } = link;
    const linkDestinationUrl = textOf(data.linkDestinationUrl);
    AnalyticsManager.sendRNLinkClick({ linkDestinationUrl, linkName, linkPosition, optionalData });
  });

  sendImpressionLinkClick = (
    products: string,
    optionalData: OptionalData,
    data: OptionalData,
    { linkName = "", linkPosition = "" }: Link,
  ): void => {
    // A string that holds no impression still sends the click, just without the impression fields.
    const parsed = parseAdobeProductString(products);
    // Takes accountInFocus out, so that it does not travel with the impression's fields.
    const { accountInFocus: _, ...impression } = parsed?.evtDetails ?? {};
    AnalyticsManager.sendRNImpressionClick({
      ...(impression as Impression),
      linkDestinationUrl: textOf(data.linkDestinationUrl),
      linkName,
      linkPosition,
      optionalData: { ...optionalData, ...parsed?.optionalData },
    });
  };

  trackSubmitEvent = neverFailing(
    (
      { linkName, linkPosition }: Link = {},
      { product, morvaskOptionalData, ...data }: OptionalData = {},
      pageName?: string,
      _pageUrl?: string,
      _errorCodes?: unknown,
      eventCode?: string,
      pageModel?: PageModel,
    ): void => {
      // For other pages, or without a product, no order fields are added and the form response
      // goes out without them.
      const events = PRODUCT_EVENTS[pageName ?? ""];
      const order = product && events ? { [PRODUCTS]: product, [EVENTS]: events } : {};
      // Status and success are read from the merged data, so a page model that sets them outranks
      // the caller.
      const all = this.prepareEventActionData(order, data, pageModel);
      const { statusCode, successFlag } = all as FormResponse;
      // The morvaskOptionalData is merged last and wins over the rest, but it reaches the optional
      // data alone, not the status or the destination.
      AnalyticsManager.sendRNFormResponse({
        linkDestinationUrl: textOf(all.linkDestinationUrl),
        linkName,
        linkPosition,
        statusCode,
        successFlag,
        eventCode,
        optionalData: removeRedundantFieldsForMorvaskFormResponse({
          ...all,
          ...(morvaskOptionalData as object),
        }),
      });
    },
  );

  /** Here, other than in a link click, the page has the last word. */
  prepareEventActionData = (
    begun: OptionalData,
    data: OptionalData,
    pageModel?: PageModel,
  ): OptionalData => ({
    ...begun,
    ...presentFields(data),
    ...pageModel?.optionalData,
  });

  sendSystemEvent = neverFailing(
    (data: OptionalData = {}, _errorCodes?: unknown, eventCode?: string): void => {
      // A missing success flag is sent as 0 and a missing status code as an empty string.
      AnalyticsManager.sendRNSystemEvent({
        statusCode: textOf(data.statusCode),
        successFlag: (data.successFlag as number) || 0,
        eventCode,
        optionalData: removeFieldsRedundantForAllMorvaskEvents(presentFields(data)),
      });
    },
  );

  pageLoad = neverFailing(
    (
      extraData?: OptionalData | ReportField[] | null,
      friendlyPageName?: string,
      pageUrl?: string,
      sendOnlyIfNew?: boolean | null,
      pageModel?: PageModel,
    ): void => {
      // Accepts both forms: a list of name and value pairs becomes an object, where pairs lacking
      // either half are dropped and the last of a repeated name wins.
      const extra = Array.isArray(extraData) ? assignOptionalExtraData(extraData) : (extraData ?? {});
      const visit = { ...pageModel, optionalData: { ...pageModel?.optionalData, ...extra } };
      // Must run before the impressions. A page that is sent clears the remembered impressions, so
      // its products are reported even if the page before showed the same, and they take their
      // location from it. A page skipped as a repeat leaves that memory alone, so the same
      // products stay unsent.
      this.sendRNPageLoadIfNeeded(visit, friendlyPageName, pageUrl, sendOnlyIfNew);
      this.sendRNImpressionIfNeeded(extra);
    },
  );

  sendRNPageLoadIfNeeded = neverFailing(
    (
      visit: PageModel = {},
      friendlyPageName?: string,
      pageUrl?: string,
      sendOnlyIfNew?: boolean | null,
    ): void => {
      const optionalData = visit.optionalData ?? {};
      // The name prefers the page model over the argument, while the location prefers the
      // argument, then the model, then the link that led here. A null or absent sendOnlyIfNew
      // counts as true.
      AnalyticsManager.sendRNPageLoad(
        {
          friendlyPageName: visit["page.pageInfo.friendlyPageName"] || friendlyPageName || "",
          locationUrl: pageUrl || visit["page.location.url"] || textOf(optionalData.linkDestinationUrl),
          pageFunction: textOf(optionalData["page.category.pageFunction"]),
          flowCode: textOf(optionalData["page.pageInfo.flowCode"]) || "CASPERY",
          lineOfBusiness: textOf(optionalData["page.pageInfo.lineOfBusiness"]),
          optionalData: removeFieldsRedundantForPageLoad(optionalData),
        },
        sendOnlyIfNew ?? true,
      );
    },
  );

  /** One impression for each product in the string, unless the page showed just these before. */
  sendRNImpressionIfNeeded = neverFailing((data: OptionalData = {}): void => {
    // For ";impression;;;event353=1;eVar243=~1~~~2~AEM~Upgrade~See phones~~" this gives ";" and
    // the rest. The ";" has no eVar243, so it parses to nothing and is filtered out below.
    const products = textOf(data[PRODUCTS]).split("impression").filter(Boolean);
    if (products.length === 0 || isRepeatedImpression(products)) return;
    const impressions = products
      .map(parseAdobeProductString)
      .filter((parsed) => parsed && Object.keys(parsed.evtDetails).length > 0);
    for (const parsed of impressions) {
      AnalyticsManager.sendRNImpression({ ...parsed?.evtDetails, optionalData: parsed?.optionalData });
    }
    // Remembers the raw pieces that the check above compares. If none held an impression, the
    // earlier memory stays.
    if (impressions.length > 0) updatePrevImpressionData(products);
  });
}

export const analyticsHandler = new AnalyticsHandler();
