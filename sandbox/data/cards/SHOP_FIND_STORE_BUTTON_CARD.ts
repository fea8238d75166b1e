/*
 * Builds a single button: its title follows the call's language, its destination comes from
 * `toStores`.
 */
import type { ShopButton } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toStores } from "../shop/links";

export default forGuests((call): { data: ShopButton } => ({
  data: { title: speaking(call)("Find a store", "Encuentra una tienda"), ...toStores },
}));
