import type { SkeletonCardEntry } from "@quarvel/core/types";

/** A card that is fetched again after a payment or a change of autopay, and after the other events named. */
export const refreshedWithTheBill = (name: string, ...otherEvents: string[]): SkeletonCardEntry => ({
  name,
  preference: "PRIORITY",
  events: {
    consumedEvents: ["BILL_PAY_STATUS_CHANGED", "AUTOPAY_OCCURRED", ...otherEvents].map((event) => ({
      event,
      actions: [{ action: "refreshCard", options: { waitTime: 1000, clearCache: true } }],
    })),
  },
});
