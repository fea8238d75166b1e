import type { FindStoreButtonData } from "@quarvel/features/shop/lander";
import { forGuests } from "../../frame/routes";
import { sayingOf, toStores } from "../shop/links";

export default forGuests(
  (call): FindStoreButtonData => ({
    title: sayingOf(call)("Find a store", "Encuentra una tienda"),
    clickAnalytics: toStores.linkClick,
  }),
);
