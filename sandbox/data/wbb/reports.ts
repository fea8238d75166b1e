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

const urlOf = (pageId: string) =>
  `/myquarvelapp/virtual/velora/${wordsOf(pageId).toLowerCase().replaceAll(" ", "-")}`;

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

const eventsOf = (table: Record<string, object>, key: string) => table[key];

function pageOf(key: string, pageId: string): WbbPageAnalytics {
  const linkOn = (id: string) => ({
    linkName: wordsOf(id),
    linkPosition: "Body",
    linkDestinationUrl: urlOf(pageId),
  });
  const outcome = (id: string) => ({ statusCode: "0", successFlag: 1, eventCode: `myQuarvel_Velora_${id}` });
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
    linkClick: tableOf(eventsOf(WbbAnalyticsComponentIds, key), linkOn),
    submitEvent: tableOf({ ...eventsOf(WbbAnalyticsComponentIds, key), save: "save" }, (id) => ({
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

/** Closes the product page's reward, which has a table of its own. */
const rewardModal = { ...WbbAnalyticsComponentIds.PDP, ...WbbAnalyticsComponentIds.RewardModal };

/** What the flow reports, page by page. */
export function wbbReports(): WbbAnalytics {
  const pages = Object.entries(WbbAnalyticsPageIds).map(([key, pageId]) => [pageId, pageOf(key, pageId)]);
  const all: WbbAnalytics = Object.fromEntries(pages);
  const productPage = all[WbbAnalyticsPageIds.PDP]!;
  productPage.linkClick = tableOf(rewardModal, (id) => ({
    linkName: wordsOf(id),
    linkPosition: "Body",
    linkDestinationUrl: urlOf(WbbAnalyticsPageIds.PDP),
  }));
  return all;
}
