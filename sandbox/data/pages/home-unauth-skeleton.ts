/*
 * Returns a welcome section with a join card and a shop card, both in one group.
 */
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [
    {
      id: "welcome",
      title: "",
      cards: [
        { name: "JOIN_TRYQUARVEL_CARD", groupName: "welcome" },
        { name: "SHOP_ENTRY_CARD", groupName: "welcome" },
      ],
    },
  ],
}));

export default page;
