/*
 * Builds the home page by looking up the customer's id in a table of card lists. Entries with
 * events are defined once above the table and reused in it.
 */
import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const technicianVisit: SkeletonCardEntry = {
  name: "TECHNICIAN_VISIT_CARD",
  hideOnError: true,
  events: {
    consumedEvents: [
      {
        event: "TECH_APPOINTMENT_UPDATED",
        actions: [{ action: "refreshCard", options: { waitTime: 0, clearCache: true } }],
      },
    ],
  },
};

/**
 * Each of the two events gets the same refresh, with a waitTime of 1000 where the technician card
 * has 0.
 */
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

const usageSummary: SkeletonCardEntry = { name: "USAGE_SUMMARY_CARD" };

/**
 * The lists share their entry objects, so changing billSummary in place would change it for six of
 * the seven customers here.
 */
const cardsOf: Record<string, SkeletonCardEntry[]> = {
  jane: [technicianVisit, billSummary, usageSummary],
  ravi: [billSummary, { name: "ADD_WIRELESS_CARD" }, usageSummary],
  dana: [billSummary, { name: "PAYMENT_ARRANGEMENT_CARD" }],
  omar: [{ name: "LINE_SUSPENDED_CARD" }, billSummary],
  luis: [billSummary, { name: "AD_SLOT_CARD" }],
  nell: [{ name: "FIRST_STEPS_CARD" }, { name: "FIRST_BILL_CARD" }],
  studio: [billSummary, { name: "DATA_PACK_CARD" }],
};

/**
 * A call without a customer gets no section. A customer who is not in the table gets the bill
 * summary alone.
 */
const page: Page = forGuests(({ customer }) => ({
  sections: customer ? [{ id: "today", title: "", cards: cardsOf[customer.userId] ?? [billSummary] }] : [],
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
