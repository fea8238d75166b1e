/*
 * Makes the analytics records for each page of the Velora flow from the id tables of the feature.
 * wbbReports goes through the page ids, and pageOf uses a page's key to find its links and events,
 * and its id for the words and the address. tableOf then turns each set of ids into records under
 * those same ids.
 */
import type { WbbAnalytics, WbbPageAnalytics } from "@quarvel/features/wbb/feed";
import {
  WbbAnalyticsComponentIds,
  WbbAnalyticsImpressionClickEventIds,
  WbbAnalyticsImpressionEventIds,
  WbbAnalyticsPageIds,
  WbbAnalyticsSystemEventIds,
} from "@quarvel/features/wbb/names";

/** "helpMeDecide" → "Help me decide" */
const wordsOf = (id: string) =>
  id
    .replace(/[A-Z](?![A-Z])/g, (letter) => ` ${letter.toLowerCase()}`)
    .trim()
    .replace(/^./, (letter) => letter.toUpperCase());

/**
 * The id "helpMeDecide" ends up as "help-me-decide" in the path.
 */
const urlOf = (pageId: string) =>
  `/myquarvelapp/virtual/velora/${wordsOf(pageId).toLowerCase().replaceAll(" ", "-")}`;

/**
 * Keys each record by the id's value, not by its name in the table. A missing table gives an empty
 * record, so a page without events of some kind needs no entry, and an id that occurs twice
 * appears once.
 */
function tableOf<Entry>(ids: object | undefined, entry: (id: string) => Entry): Record<string, Entry> {
  return Object.fromEntries(Object.values(ids ?? {}).map((id: string) => [id, entry(id)]));
}

const impression = (id: string) => ({
  componentName: wordsOf(id),
  componentOrder: 1,
  contentFriendlyName: wordsOf(id),
  contentSystem: "FOLGRANE",
  slotOrder: 1,
});

const { CheckoutTC, RewardModal } = WbbAnalyticsComponentIds;

/** All terms at the checkout have the same two buttons, and the reward's window stands on two pages. */
const LINKS = {
  ...WbbAnalyticsComponentIds,
  PDP: { ...WbbAnalyticsComponentIds.PDP, ...RewardModal },
  Checkout: { ...WbbAnalyticsComponentIds.Checkout, ...RewardModal },
  ElectronicConsentTC: CheckoutTC,
  ConsumerServiceAgreementTC: CheckoutTC,
  PaperlessBillingTC: CheckoutTC,
  AutopayTC: CheckoutTC,
};

/**
 * Looks a table up by a page's key. For a page that has none the result is undefined, which
 * tableOf and the spread in pageOf both accept.
 */
const eventsOf = (table: Record<string, object>, key: string) => table[key];

function pageOf(key: string, pageId: string): WbbPageAnalytics {
  const linkOn = (id: string) => ({
    linkName: wordsOf(id),
    linkPosition: "Body",
    linkDestinationUrl: urlOf(pageId),
  });
  // The id goes into the code unchanged, not in words: "save" becomes "myQuarvel_Velora_save".
  const outcome = (id: string) => ({ statusCode: "0", successFlag: 1, eventCode: `myQuarvel_Velora_${id}` });
  // Each link of the page can also be submitted, so submitEvent repeats the links with an outcome
  // added. "save" is added to them on all pages, even on one that has no links.
  return {
    pageLoad: {
      friendlyPageName: `myQuarvel Native Velora ${wordsOf(pageId)} Pg`,
      locationUrl: urlOf(pageId),
      pageFunction: "Sales",
      lineOfBusiness: "Broadband",
      flowCode: "DSMIG",
      optionalData: { "page.attributes.productType": "Wireless Broadband" },
    },
    pageUrl: urlOf(pageId),
    linkClick: tableOf(eventsOf(LINKS, key), linkOn),
    submitEvent: tableOf({ ...eventsOf(LINKS, key), save: "save" }, (id) => ({
      ...linkOn(id),
      ...outcome(id),
    })),
    systemEvent: tableOf(eventsOf(WbbAnalyticsSystemEventIds, key), outcome),
    impressionEvent: tableOf(eventsOf(WbbAnalyticsImpressionEventIds, key), impression),
    impressionClickEvent: tableOf(eventsOf(WbbAnalyticsImpressionClickEventIds, key), (id) => ({
      ...impression(id),
      ...linkOn(id),
    })),
  };
}

/** What the flow reports, page by page. */
export const wbbReports = (): WbbAnalytics =>
  Object.fromEntries(
    Object.entries(WbbAnalyticsPageIds).map(([key, pageId]) => [pageId, pageOf(key, pageId)]),
  );
