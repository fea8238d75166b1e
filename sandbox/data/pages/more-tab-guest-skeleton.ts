/*
 * Builds the guests' More tab from two plain cards, without analytics.
 */
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [{ id: "more", title: "", cards: [{ name: "PROFILE_MORE_CARD" }, { name: "MENU_MORE_CARD" }] }],
}));

export default page;
