import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const billSummary: SkeletonCardEntry = {
  name: "BILL_SUMMARY_CARD",
  preference: "PRIORITY",
  events: {
    consumedEvents: ["BILL_PAY_STATUS_CHANGED", "AUTOPAY_OCCURRED"].map((event) => ({
      event,
      actions: [{ action: "refreshCard", options: { waitTime: 1000, clearCache: true } }],
    })),
  },
};

const ownCards: Record<string, SkeletonCardEntry[]> = {
  luis: [{ name: "AD_SLOT_CARD" }],
  nell: [{ name: "FIRST_STEPS_CARD" }],
  studio: [{ name: "DATA_PACK_CARD" }],
};

const page: Page = forGuests(({ customer }) => ({
  sections: customer
    ? [{ id: "today", title: "", cards: [{ name: "SLIM_ORDER_CARD" }, billSummary, ...(ownCards[customer.userId] ?? [])] }]
    : [],
  analytics: {
    pageLoad: {
      friendlyPageName: "Home",
      locationUrl: "/myquarvelapp/virtual/home",
      pageFunction: "Account Management",
      lineOfBusiness: "Crossproduct",
      flowCode: "NA",
    },
  },
}));

export default page;
