/*
 * Returns a single update card and no analytics, whatever the call holds.
 */
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [{ id: "update", title: "", cards: [{ name: "FORCE_UPGRADE_CARD", groupName: "update" }] }],
}));

export default page;
