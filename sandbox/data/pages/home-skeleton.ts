/*
 * Builds the home page for a call with a customer, and an empty list of sections for a call
 * without one. cardsOf gives one ordered list; the page takes its first card for the welcome
 * section, puts the slips for the call after it and the remaining cards into the section called
 * today. The order in cardsOf therefore decides which card stands on top.
 */
import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { Page } from "../../frame/pages";
import { type Call, forGuests } from "../../frame/routes";
import { refreshedWithTheBill } from "../bills/refreshed";
import { slipsOnSkeleton } from "../home/hurriedEditor";
import { homeAnalytics } from "../homeAnalytics";
import { reloadedAfter, reloadedAfterChange } from "../services/reloading";

/** Cards that the page can do without come in one request, and say nothing when it fails. */
const extras = (groupName: string, ...names: string[]): SkeletonCardEntry[] =>
  names.map((name) => ({ name, groupName, hideOnError: true }));

/**
 * Looked up by userId; a user who is not a key here gets no extra card.
 */
const ownCards: Record<string, SkeletonCardEntry[]> = {
  luis: [{ name: "AD_SLOT_CARD" }],
  nell: [{ name: "FIRST_STEPS_CARD" }],
  studio: [{ name: "DATA_PACK_CARD" }],
};

/**
 * The welcome card must stay first, since the page splits off position 0.
 */
const cardsOf = ({ userId }: Call["customer"]): SkeletonCardEntry[] => [
  { ...refreshedWithTheBill("welcomeCenterCard", "TECH_APPOINTMENT_UPDATED"), hideOnError: true },
  // The refresh configuration reloads these two after a payment and after an order.
  { name: "SUSPENDED_CANCELED_CARD", preference: "PRIORITY", hideOnError: true },
  { ...reloadedAfter("SLIM_ORDER_CARD", ["TECH_APPOINTMENT_UPDATED"]), preference: "PRIORITY" },
  refreshedWithTheBill("BILL_AND_PAYMENT_CARD"),
  ...(ownCards[userId] ?? []),
  { ...reloadedAfter("OPEN_CASES_CARD", ["CASE_UPDATED"]), groupName: "status", hideOnError: true },
  ...extras("status", "EQUIPMENT_RETURN_CARD", "SLIM_ONBOARDING_CARD"),
  reloadedAfterChange("MSDB_CARD"),
  ...extras(
    "offers",
    "SMR_FOR_YOU_CARD",
    "SLIM_RECENTLY_VIEWED_CARD",
    "TRADE_IN_OFFER_CARD",
    "UPGRADE_DEVICES_CARD",
  ),
  ...extras("more", "HOME_NETWORK_APP_CARD", "PROMOS_CARD", "HELP_LINKS_CARD"),
];

const page: Page = forGuests((call) => {
  // Without a customer the empty array leaves welcome undefined, and the check on welcome below
  // then gives no sections.
  const [welcome, ...cards] = call.customer ? cardsOf(call.customer) : [];
  return {
    sections: welcome
      ? [
          { id: "welcome", title: "", cards: [welcome] },
          ...slipsOnSkeleton(call),
          { id: "today", title: "", cards },
        ]
      : [],
    analytics: homeAnalytics,
  };
});

export default page;
