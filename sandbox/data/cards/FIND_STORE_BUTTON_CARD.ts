/*
 * Titles the button to the store finder in the call's language and reports clicks as the shared
 * stores link does.
 */
import type { FindStoreButtonData } from "@quarvel/features/shop/lander";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toStores } from "../shop/links";

export default forGuests(
  (call): FindStoreButtonData => ({
    title: speaking(call)("Find a store", "Encuentra una tienda"),
    clickAnalytics: toStores.linkClick,
  }),
);
