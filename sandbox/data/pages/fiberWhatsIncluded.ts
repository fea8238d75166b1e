/*
 * Returns a page of one card and its sales analytics; the call is not read, so the content does
 * not vary.
 */
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [{ id: "included", title: "", cards: [{ name: "FIBER_WHATS_INCLUDED_CARD" }] }],
  analytics: {
    pageLoad: {
      friendlyPageName: "myQuarvel Fiber Included Services Pg",
      locationUrl: "/myquarvelapp/virtual/buy/internet/includedservices",
      pageFunction: "Sales",
      lineOfBusiness: "Internet",
    },
  },
}));

export default page;
