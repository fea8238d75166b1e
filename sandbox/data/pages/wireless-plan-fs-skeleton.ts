/*
 * Builds the guests' wireless plan page: five cards in one section and one group, with page-load
 * analytics. The offers and the price are mandatory, since a plan can't be chosen without them.
 * The header and the two cards between offers and price hide on error, so the page can do without
 * them.
 */
import { PlansNativeCards } from "@quarvel/features/buying/names";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [
    {
      id: "plan",
      title: "",
      cards: [
        { name: "WIRELESS_PLAN_FS_HEADER_CARD", groupName: "plan", hideOnError: true },
        { name: "WIRELESS_PLAN_FS_PLANS_OFFERS_CARD", groupName: "plan", preference: "MANDATORY" },
        { name: PlansNativeCards.WIRELESS_PLAN_FACT_SHEET_CARD, groupName: "plan", hideOnError: true },
        { name: PlansNativeCards.WIRELESS_PLAN_CONF_STRIVO_CARD, groupName: "plan", hideOnError: true },
        { name: PlansNativeCards.WIRELESS_PLAN_CONF_PRICE_CARD, groupName: "plan", preference: "MANDATORY" },
      ],
    },
  ],
  analytics: {
    pageLoad: {
      friendlyPageName: "myQuarvel Native Wireless Plans Pg",
      locationUrl: "/myquarvelapp/virtual/buy/wireless/plans",
      flowCode: "DSAAL",
      pageFunction: "Sales",
      lineOfBusiness: "Wireless",
    },
  },
}));

export default page;
