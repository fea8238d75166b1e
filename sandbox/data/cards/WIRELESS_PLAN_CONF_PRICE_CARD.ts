/*
 * Pairs the call's price data with a fixed add-to-cart report, which stays the same whatever the
 * call's language or plan.
 */
import type { PlanPriceCardAnalytics } from "@quarvel/features/buying/plans";
import { forGuests } from "../../frame/routes";
import { priceData } from "../shop/planPage";

const analytics: PlanPriceCardAnalytics = {
  addToCartFormEvent: {
    data: {
      eventCode: "myQuarvel_Add_To_Cart_Submit",
      linkName: "Continue",
      linkPosition: "Footer",
      linkDestinationUrl: "/buy/cart",
    },
  },
};

export default forGuests((call) => ({ data: priceData(call), analytics }));
