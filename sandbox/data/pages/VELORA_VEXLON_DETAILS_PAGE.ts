/*
 * Returns a page with one mandatory details card and its sales analytics. The wrapped function
 * takes no arguments, so the result is the same for any call that reaches it.
 */
import { VeloraVexlonDetailsSkeletonCards } from "@quarvel/features/broadband/names";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [
    {
      id: "details",
      title: "",
      cards: [{ name: VeloraVexlonDetailsSkeletonCards.VELORA_VEXLON_DETAILS_CARD, preference: "MANDATORY" }],
    },
  ],
  analytics: {
    pageLoad: {
      friendlyPageName: "myQuarvel Internet Security Details Pg",
      locationUrl: "/myquarvelapp/virtual/buy/internet/securitydetails",
      pageFunction: "Sales",
      lineOfBusiness: "Internet",
    },
  },
}));

export default page;
