import type { ShopButton } from "@quarvel/features/shop/pages";
import { forGuests } from "../../frame/routes";
import { sayingOf, toStores } from "../shop/links";

export default forGuests((call): { data: ShopButton } => ({
  data: { title: sayingOf(call)("Find a store", "Encuentra una tienda"), ...toStores },
}));
