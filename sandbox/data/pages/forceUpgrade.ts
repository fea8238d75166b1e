import type { Page } from "../../frame/pages";

const page: Page = () => ({
  sections: [{ id: "update", title: "", cards: [{ name: "FORCE_UPGRADE_CARD", groupName: "update" }] }],
});

export default page;
