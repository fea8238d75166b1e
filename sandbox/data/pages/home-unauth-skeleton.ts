import type { Page } from "../../frame/pages";

const page: Page = () => ({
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
});

export default page;
