/*
 * Reports presses on header buttons as link clicks. A button passes its analytics key, the table
 * turns it into a link name and destination, and the header's position and page data are added to
 * each report.
 */
import {
  AnalyticsManager,
  HeaderAnalyticsKey,
  LinkPosition,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";

/**
 * Being Partial, the table makes no promise that a key is listed. Both chat keys give the same
 * name and destination, so reports can't tell them apart.
 */
const links: Partial<Record<string, { linkName: string; linkDestinationUrl: string }>> = {
  [HeaderAnalyticsKey.SEARCH]: {
    linkName: "Search",
    linkDestinationUrl: "/myquarvelapp/virtual/search",
  },
  [HeaderAnalyticsKey.CHAT]: {
    linkName: "Zelvo Chat",
    linkDestinationUrl: "/myquarvelapp/virtual/chat",
  },
  [HeaderAnalyticsKey.CHAT_FOOTER]: {
    linkName: "Zelvo Chat",
    linkDestinationUrl: "/myquarvelapp/virtual/chat",
  },
  [HeaderAnalyticsKey.KINDREL]: {
    linkName: "Kindrel Benefits",
    linkDestinationUrl: "/myquarvelapp/virtual/benefitshub",
  },
  [HeaderAnalyticsKey.SHOPPING_CART]: {
    linkName: "Cart",
    linkDestinationUrl: "/myquarvelapp/virtual/cart",
  },
  [HeaderAnalyticsKey.MESSAGE_CENTER]: {
    linkName: "bell",
    linkDestinationUrl: "/myquarvelapp/virtual/services/messages",
  },
  [HeaderAnalyticsKey.PROFILE]: {
    linkName: "Account",
    linkDestinationUrl: "/myquarvelapp/virtual/account",
  },
};

/**
 * An unlisted key still sends a click, only without linkName and linkDestinationUrl, because
 * spreading undefined adds nothing.
 */
export function sendAnalytics({ headerAnalyticsKey }: { headerAnalyticsKey: string }) {
  AnalyticsManager.sendRNLinkClick({
    linkPosition: LinkPosition.HEADER,
    ...links[headerAnalyticsKey],
    optionalData: {
      "page.pageInfo.friendlyPageName": PageName.HEADER,
      "page.location.url": PageUrl[PageName.HEADER],
    },
  });
}
