import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(({ headers }) => ({
  sections: [
    {
      id: "welcome",
      title: "",
      cards: [
        {
          name: headers["trial-status"] ? "TRYQUARVEL_ENROLLED_CARD" : "JOIN_TRYQUARVEL_CARD",
          groupName: "welcome",
        },
        { name: "SHOP_ENTRY_CARD", groupName: "welcome" },
      ],
    },
  ],
}));

export default page;
