import type { ItemFallbackImageResolver } from "@quarvel/features/broadband/cart";
import { FIBER_CART_INTERNET_LUMARO_PRO_ITEM_TYPE } from "@quarvel/features/fiber/names";
import lumaroProItem from "./assets/fiberCartDefaultLumaroProItem.png";

/** Only fiber brings Lumaro Pro, so the cards that all internet carts share have no picture of it. */
export const fiberCartItemFallbackImageResolver: ItemFallbackImageResolver = (itemType) =>
  itemType === FIBER_CART_INTERNET_LUMARO_PRO_ITEM_TYPE ? lumaroProItem : undefined;
